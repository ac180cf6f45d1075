import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { City } from '@/records/codes';
import { Color, Style } from '@/theme';

import { CityItem } from './CityItem';
import { TickList } from './TickList';
import { TownItem } from './TownItem';

interface Props<Row> {
  stateId: string;
  cities: readonly City[];
  /** The current city; "전체" without one. */
  city?: City;
  onCityPress: (city?: City) => void;
  /** What the wide column shows. */
  towns: readonly Row[];
  ticked: ReadonlySet<Row>;
  onTownPress: (town: Row) => void;
}

const whole: { name: string; city?: City } = { name: '전체' };

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  cities: Style({ w: 120, bgColor: Color.Grayscale_1 }),
  towns: { flex: 1 },
});

/** The cities of a state beside the towns of the current one, which can be ticked. */
export function RegionColumns<Row extends { name: string }>({
  stateId,
  cities,
  city,
  onCityPress,
  towns,
  ticked,
  onTownPress,
}: Props<Row>) {
  const rows = useMemo(
    () => [whole, ...cities.map((one) => ({ name: one.name, city: one }))],
    [cities],
  );
  const current = useMemo(() => new Set(rows.filter((row) => row.city === city)), [rows, city]);
  const pressCity = useCallback((row: typeof whole) => onCityPress(row.city), [onCityPress]);
  return (
    <View style={styles.columns}>
      <View style={styles.cities}>
        <TickList
          topOf={stateId}
          rows={rows}
          ticked={current}
          item={CityItem}
          onPress={pressCity}
        />
      </View>
      <View style={styles.towns}>
        <TickList
          topOf={`${stateId}/${city?.id}`}
          rows={towns}
          ticked={ticked}
          item={TownItem}
          onPress={onTownPress}
        />
      </View>
    </View>
  );
}
