/*
 * Draws a button with an icon, as a pill with its title or as a circle without it. `isAtTop` alone
 * picks the shape, so the caller has to follow the list and pass it. The offsets are worked out
 * from the safe area and the given spaces.
 */
import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Color, Font, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { CustomIcon } from '../icons/CustomIcon';
import { type PictureProps, QuestionMarkIcon } from '../icons/pictures';
import { CText } from '../text/CText';

interface Props {
  title?: string;
  /** Wide with its title while the list stands at its top, a circle once it has scrolled. */
  isAtTop?: boolean;
  position?: ViewStyle['position'];
  bottomSpace?: number;
  rightSpace?: number;
  icon?: ComponentType<PictureProps>;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  pill: Style({ layout: ['row', 'center'], bgColor: Color.Grayscale_9, r: 40, py: 8, px: 16 }),
  circle: Style({ layout: ['center'], bgColor: Color.Grayscale_9, r: 38, w: 38, h: 38 }),
  title: { marginLeft: 4, textAlign: 'center' },
});

export function DynamicWidthBottomFloatingButton({
  title,
  isAtTop,
  position,
  bottomSpace = 0,
  rightSpace,
  icon = QuestionMarkIcon,
  onPress,
  style,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  // An inset of 34 with a `bottomSpace` of 16 gives a bottom of 50. `style` is applied after these
  // values, so it can override them.
  const place = { position, bottom: bottom + bottomSpace, right: rightSpace };
  // The label keeps the title for screen readers while the circle hides it. Without a title the
  // pill holds just the icon.
  return (
    <ThrottledPressable
      aria-label={title}
      style={[isAtTop ? styles.pill : styles.circle, place, style]}
      onPress={() => onPress?.()}
    >
      <CustomIcon icon={icon} size={18} color={Color.White} />
      {isAtTop && title ? (
        <CText fontStyle={Font.style.Body1_R} fontColor={Color.White} style={styles.title}>
          {title}
        </CText>
      ) : null}
    </ThrottledPressable>
  );
}
