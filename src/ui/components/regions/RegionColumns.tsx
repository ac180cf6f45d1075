import { useCallback, useMemo } from 'react';

import type { City } from '@/records/codes';

import { TickColumns } from './TickColumns';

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
    (): { name: string; city?: City }[] => [
      { name: '전체' },
      ...cities.map((one) => ({ name: one.name, city: one })),
    ],
    [cities],
  );
  const pressCity = useCallback((row: { city?: City }) => onCityPress(row.city), [onCityPress]);
  return (
    <TickColumns
      topOf={stateId}
      wholes={rows}
      current={rows.find((row) => row.city === city)}
      onWholePress={pressCity}
      parts={towns}
      ticked={ticked}
      onPartPress={onTownPress}
    />
  );
}
