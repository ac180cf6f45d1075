import { StyleSheet, View } from 'react-native';

import { Color, Font } from '@/theme';
import { Text } from '@/ui/components/native';
import { Dot } from '@/ui/components/text/Dot';

import type { TabItem } from './types';

interface Props {
  item: TabItem;
  isSelected: boolean;
}

export function TabLabel({ item, isSelected }: Props) {
  return (
    <View>
      <Text numberOfLines={1} style={[styles.label, isSelected && styles.selected]}>
        {item.name}
      </Text>
      {item.badgeEnabled && <Dot style={styles.badge} />}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { ...Font.style.Header3_M, color: Color.Grayscale_5 },
  selected: { color: Color.Grayscale_8 },
  badge: { position: 'absolute', top: 3, right: -8 },
});
