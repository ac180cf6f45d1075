import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Color } from '@/theme';

import { VectorIcon, type VectorIconProps } from '../icons/VectorIcon';
import { HeaderImageButton } from './HeaderImageButton';

interface Props {
  iconName: VectorIconProps['name'];
  iconSize?: number;
  iconColor?: string;
  /** Draws the glyph instead of the app's icon set. */
  iconProvider?: ComponentType<VectorIconProps>;
  /** What the button does, for those who can't see the glyph. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function HeaderButton({
  iconName,
  iconSize = 20,
  iconColor = Color.Grayscale_8,
  iconProvider: Icon = VectorIcon,
  ...button
}: Props) {
  return (
    <HeaderImageButton
      {...button}
      icon={<Icon name={iconName} size={iconSize} color={iconColor} />}
    />
  );
}
