/*
 * Maps a topic's icon, background and description onto the picture, tint and text of a
 * `PictureRow`, and passes the title, style and press handler through as they are.
 */
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { PictureRow } from '@/ui/components/layout/PictureRow';

interface Props {
  icon?: ImageSourcePropType;
  bgColor?: string;
  title: string;
  description: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const TopicItem = ({
  icon = AppAssets.images.thumbnail._1_by_1.lg,
  bgColor = Color.Grayscale_1,
  description,
  ...row
}: Props) => <PictureRow {...row} picture={icon} size={52} tint={bgColor} text={description} />;
