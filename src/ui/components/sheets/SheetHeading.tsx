/*
 * Draws the top of a sheet: a centred title between an optional back arrow and close cross, and
 * the description below. Each button appears only if its callback is given, and the title row
 * widens its side room for them.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  title: ReactNode;
  /** Shows the back arrow. */
  onBack?: () => void;
  /** Shows the close cross. */
  onClose?: () => void;
}

/**
 * An empty title leaves out the text but not the row, whose least height and margin keep room for
 * the buttons.
 */
export function SheetHeading({ title, onBack, onClose }: Props) {
  return (
    <View>
      {onBack && (
        <ThrottledPressable aria-label="뒤로가기" hitSlop={10} style={back} onPress={onBack}>
          <VectorIcon name="arrow-back" />
        </ThrottledPressable>
      )}
      <Row style={[row, (onBack || onClose) && besideButtons]}>
        {!!title && (
          <Text role="heading" aria-level={1} style={text}>
            {title}
          </Text>
        )}
      </Row>
      {onClose && (
        <ThrottledPressable aria-label="닫기" hitSlop={10} style={close} onPress={onClose}>
          <VectorIcon name="close" />
        </ThrottledPressable>
      )}
    </View>
  );
}

/**
 * An empty or missing description renders nothing, so its top margin of 12 goes too.
 */
export function SheetDescription({ children }: { children?: string }) {
  return children ? <Text style={description}>{children}</Text> : null;
}

/**
 * The top of 24 matches the row's top margin, which puts the buttons level with the title. The
 * back arrow is drawn before the row, so it needs the z to stay above it and get the touches.
 */
const back = Style({ position: { t: 24, l: 15 }, z: 2 });
const close = Style({ position: { t: 24, r: 15 }, z: 2 });
const row = Style({ flex: 'center', minH: 24, px: 20, mt: 24 });
/**
 * Applied to both sides even where there is one button, so that the title stays in the middle of
 * the sheet.
 */
const besideButtons = { paddingHorizontal: 48 };
const text = Style({ t: 'h2-m', tx: 'center', tColor: Color.Grayscale_9 });
const description = Style({ t: 'h3-r', tx: 'center', mt: 12, px: 20, tColor: Color.Grayscale_6 });
