import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Color, Style } from '@/theme';

import { CityItem } from './CityItem';
import { TickList } from './TickList';
import { TownItem } from './TownItem';

interface Props<Whole, Part> {
  wholes: readonly Whole[];
  /** The one whose parts stand beside it. */
  current?: Whole;
  onWholePress: (whole: Whole) => void;
  parts: readonly Part[];
  ticked: ReadonlySet<Part>;
  onPartPress: (part: Part) => void;
  /** The narrow column returns to its top whenever this changes. */
  topOf?: unknown;
}

/** Names in a narrow column, beside the parts of the current one, which can be ticked. */
export function TickColumns<Whole extends { name: string }, Part extends { name: string }>({
  wholes,
  current,
  onWholePress,
  parts,
  ticked,
  onPartPress,
  topOf,
}: Props<Whole, Part>) {
  const marked = useMemo(() => new Set(current && [current]), [current]);
  return (
    <View style={styles.columns}>
      <View role="tablist" style={styles.wholes}>
        <TickList
          topOf={topOf}
          rows={wholes}
          ticked={marked}
          item={CityItem}
          onPress={onWholePress}
        />
      </View>
      <View style={styles.parts}>
        <TickList
          topOf={current}
          rows={parts}
          ticked={ticked}
          item={TownItem}
          onPress={onPartPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  wholes: Style({ w: 120, bgColor: Color.Grayscale_1 }),
  parts: { flex: 1 },
});
