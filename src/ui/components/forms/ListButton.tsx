import type { ReactNode } from 'react';

import { Color, Layout, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  title: string;
  /** The current value. */
  description?: string;
  onPress?: () => void;
  /** Greys the row. A press still reaches `onPress`: some rows open what takes the grey away. */
  disabled?: boolean;
  /** Clears the value: its icon takes the chevron's place while there is one. */
  onPressValueDelete?: () => void;
  /** Shown under the row, above its line. */
  children?: ReactNode;
}

const frame = Style({ bb: 1, bColor: Color.Grayscale_2 });
const row = Style({ px: 15, py: 20, g: 8 });
/** The clear icon is a button beside the row's own: one may not hold the other. */
const beforeClear = { paddingRight: 8 };
const clear = { marginRight: 15 };
const label = [Style({ t: 'b1-r' }), { flexGrow: 1 }];
const value = [Style({ t: 'b1-r', tx: 'right' }), { flexShrink: 1 }];

/** A row of a filter page: what it filters by, and the value chosen. */
export function ListButton({
  title,
  description,
  onPress,
  disabled,
  onPressValueDelete,
  children,
}: Props) {
  const canClear = !!description && !!onPressValueDelete;
  return (
    <Column style={frame}>
      <Row>
        <Row
          style={[row, Layout.fit, canClear && beforeClear]}
          onPress={onPress && (() => onPress())}
        >
          <Text style={[label, { color: disabled ? Color.Grayscale_3 : Color.Grayscale_8 }]}>
            {title}
          </Text>
          {!!description && (
            <Text
              style={[value, { color: disabled ? Color.ZuzodiRizuz_L1 : Color.ZuzodiRizuz_D1 }]}
            >
              {description}
            </Text>
          )}
          {!canClear && (
            <VectorIcon
              name="chevron-forward"
              size={16}
              color={disabled ? Color.Grayscale_4 : Color.Grayscale_8}
            />
          )}
        </Row>
        {canClear && (
          <ThrottledPressable
            aria-label={`${title} 지우기`}
            hitSlop={10}
            style={clear}
            onPress={() => onPressValueDelete()}
          >
            <VectorIcon name="close-circle" size={16} color={Color.Grayscale_7} />
          </ThrottledPressable>
        )}
      </Row>
      {children}
    </Column>
  );
}
