/*
 * Takes the page's padding away; the button has its own.
 */
import { StyleSheet } from 'react-native';

import { Color, Style } from '@/theme';

export const pageStyles = StyleSheet.create({
  page: { padding: 0 },
  button: Style({ px: 15, py: 12, bgColor: Color.White }),
});
