import type { ComponentType } from 'react';
import { View } from 'react-native';

import { Color } from '@/theme';

import type { PictureProps } from './pictures';

export interface CustomIconProps {
  icon?: ComponentType<PictureProps>;
  color?: string;
  size?: number;
}

/** A picture of the app's own in a given size and colour. */
export function CustomIcon({ icon: Icon, color = Color.Grayscale_8, size = 16 }: CustomIconProps) {
  if (!Icon) return null;
  return (
    <View>
      <Icon width={size} height={size} color={color} />
    </View>
  );
}
