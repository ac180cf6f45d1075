/*
 * Draws a tab's name on one line, darker when selected, with an optional label beside it and an
 * optional dot at its corner.
 */
import { StyleSheet, View } from 'react-native';

import { Color, Font } from '@/theme';
import { Label } from '@/ui/components/labels/Label';
import { Text } from '@/ui/components/native';
import { Dot } from '@/ui/components/text/Dot';

import type { TabName } from './types';

interface Props {
  item: TabName;
  isSelected: boolean;
}

export function TabLabel({ item, isSelected }: Props) {
  // The double negation matters for an empty mark: the bare string would land inside a View, where
  // React Native allows no text.
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={[styles.label, isSelected && styles.selected]}>
        {item.name}
      </Text>
      {!!item.mark && <Label title={item.mark} color={Color.ZidudiVov} fontColor={Color.White} />}
      {item.badgeEnabled && <Dot style={styles.badge} />}
    </View>
  );
}

/**
 * The badge is positioned absolutely, so showing or hiding it does not shift the name.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { ...Font.style.Header3_M, color: Color.Grayscale_5 },
  selected: { color: Color.Grayscale_8 },
  badge: { position: 'absolute', top: 3, right: -8 },
});
