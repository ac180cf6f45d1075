/*
 * Shows a round picture with a pencil badge at its lower right. It keeps no state: the parent
 * passes the address and gets the press, and `user` serves only to choose the default avatar.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Color, Layout } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import { defaultAvatar, type ProfileUser } from './profile';
import { UrlImage } from './UrlImage';

interface Props {
  url?: string;
  user?: ProfileUser | null;
  size: number;
  iconSize: number;
  /**
   * Room on each side of the pencil. An `iconSize` of 24 with a padding of 4 leaves a glyph of 16,
   * so this must stay below half of `iconSize`.
   */
  iconPadding: number;
  /**
   * Without it the badge still shows, and a press does nothing.
   */
  onPressEdit?: () => void;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', right: 0, bottom: 0, backgroundColor: Color.Grayscale_2 },
});

export const CircleProfileImageWithEdit = ({
  url,
  user,
  size,
  iconSize,
  iconPadding,
  onPressEdit,
  style,
}: Props) => (
  <View style={[style, { width: size, height: size }]}>
    <UrlImage url={url} defaultSource={defaultAvatar(user)} size={size} radius={size / 2} />
    <ThrottledPressable
      aria-label="사진 변경"
      style={[
        styles.badge,
        Layout.center,
        { width: iconSize, height: iconSize, borderRadius: iconSize / 2 },
      ]}
      onPress={() => onPressEdit?.()}
    >
      <VectorIcon name="pencil" size={iconSize - 2 * iconPadding} />
    </ThrottledPressable>
  </View>
);
