import { StyleSheet } from 'react-native';

import { Color, Radius, Space } from '@/theme';

/** For rows that stand in a frame of their own. */
export const SelectorStyles = StyleSheet.create({
  roundedItem: {
    marginTop: Space.lg,
    borderWidth: 1,
    borderColor: Color.Grayscale_3,
    borderRadius: Radius.md,
  },
});
