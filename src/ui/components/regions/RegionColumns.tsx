import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { City } from '@/records/codes';
import { Color, Style } from '@/theme';
import type { Id } from '@/utils/ids';

import { TopList } from '../layout/TopList';
import { CityItem } from './CityItem';
import { TownItem } from './TownItem';

export interface TownRow {
  /** Missing for the row that stands for the whole region. */
  id?: Id;
  name: string;
  selected: boolean;
}

interface CityProps {
  stateId: string;
  cities: readonly City[];
  /** The current city; "전체" without one. */
  cityId?: number;
  /** Must stay the same, so that a tick in the wide column leaves the narrow one alone. */
  onCityPress: (city?: City) => void;
}

interface Props<Row extends TownRow> extends CityProps {
  /** What the wide column shows. */
  towns: readonly Row[];
  onTownPress: (town: Row) => void;
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  cities: Style({ w: 120, bgColor: Color.Grayscale_1 }),
  towns: { flex: 1 },
});

const Cities = memo(function Cities({ stateId, cities, cityId, onCityPress }: CityProps) {
  return (
    <TopList
      topOf={stateId}
      data={[undefined, ...cities]}
      extraData={cityId}
      renderItem={({ item: city }) => (
        <CityItem
          name={city?.name ?? '전체'}
          selected={city?.id === cityId}
          onPress={() => onCityPress(city)}
        />
      )}
    />
  );
});

/** The cities of a state beside the towns of the current one. */
export function RegionColumns<Row extends TownRow>({ towns, onTownPress, ...cities }: Props<Row>) {
  return (
    <View style={styles.columns}>
      <View style={styles.cities}>
        <Cities {...cities} />
      </View>
      <View style={styles.towns}>
        <TopList
          topOf={`${cities.stateId}/${cities.cityId}`}
          data={towns}
          renderItem={({ item: town }) => (
            <TownItem name={town.name} selected={town.selected} onPress={() => onTownPress(town)} />
          )}
        />
      </View>
    </View>
  );
}
