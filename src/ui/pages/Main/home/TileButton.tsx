/*
 * Draws a coloured, pressable tile with its title and description above a picture. The caller
 * supplies both the look and the press handler; the tile keeps no state.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Text } from '@/ui/components/native';

interface Props {
  /**
   * A function rather than a picture: it is called while rendering, so the asset is asked for only
   * when a tile is drawn.
   */
  icon: () => ImageSourcePropType;
  bgColor: string;
  title: string;
  /** The title's colour. */
  tColor?: string;
  description: string;
  onPress: () => void;
}

/** A tile as wide and high as its column lets it be. */
export function TileButton({ icon, bgColor, title, tColor, description, onPress }: Props) {
  return (
    <ThrottledPressable
      needThrottle
      style={[styles.tile, { backgroundColor: bgColor }]}
      onPress={onPress}
    >
      <View>
        <Text style={[styles.title, tColor ? { color: tColor } : null]}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
      <SizedImage source={icon()} size={40} style={styles.picture} />
    </ThrottledPressable>
  );
}

/**
 * `minH` is only the lower bound: with `grow` a tile takes up the height left in its column, and
 * so can end level with a taller column beside it.
 */
const styles = StyleSheet.create({
  tile: Style({ grow: 1, minH: 168, r: 16, p: 16, flex: 'between', w: '100%' }),
  title: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  description: Style({ t: 'c1-r', tColor: Color.Grayscale_7, mt: 4 }),
  picture: { alignSelf: 'flex-end', marginTop: 8 },
});
