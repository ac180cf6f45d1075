/*
 * Shows a rounded picture with a delete mark centered on its top right corner. The picture and the
 * mark are pressed separately, and both only call back to the parent, which holds the address.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Color, Radius } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import { defaultAvatar, type ProfileUser } from './profile';
import { UrlImage } from './UrlImage';

interface Props {
  url?: string;
  user?: ProfileUser | null;
  /**
   * The side of the picture alone. With 80 and an `iconSize` of 20 the outer box is 100 with a
   * padding of 10, and the margin of -10 brings the room it takes back to 80.
   */
  size: number;
  radius?: number;
  iconSize?: number;
  /** Asks for another picture. */
  onPress?: () => void;
  onPressDelete?: () => void;
  /**
   * Comes after the negative margin, so a `margin` given here replaces it and the overhang takes
   * up room again.
   */
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({ badge: { position: 'absolute', top: 0, right: 0 } });

export const RectProfileImageWithDelete = ({
  url,
  user,
  size,
  radius = Radius.md,
  iconSize = 20,
  onPress,
  onPressDelete,
  style,
}: Props) => (
  // The mark hangs over the corner, and the picture takes no more room for it.
  <View
    style={[
      { width: size + iconSize, height: size + iconSize, padding: iconSize / 2 },
      { margin: -iconSize / 2 },
      style,
    ]}
  >
    <ThrottledPressable aria-label={onPress && '사진 변경'} onPress={onPress}>
      <UrlImage url={url} defaultSource={defaultAvatar(user)} size={size} radius={radius} />
    </ThrottledPressable>
    <ThrottledPressable
      aria-label="사진 삭제"
      hitSlop={8}
      style={[styles.badge, { width: iconSize, height: iconSize }]}
      onPress={() => onPressDelete?.()}
    >
      <VectorIcon name="close-circle" size={iconSize} color={Color.Grayscale_8} />
    </ThrottledPressable>
  </View>
);
