/*
 * Checks that cities fold into their state once all are ticked, and unfold when one is taken off.
 */
import type { State } from '@/records/codes';

import { isCityChosen, type RegionEntry, toggleCity, toggleWhole } from './regionEntries';

const city = (id: number, name: string) => ({ id, name, orderSeq: id, towns: [] });
const cities = [city(1, '강남구'), city(2, '강동구')];
const seoul: State = { id: 's', name: '서울특별시', shortName: '서울', orderSeq: 1, cities };
/**
 * Belongs to another state, to show that toggling leaves foreign entries alone and in front.
 */
const elsewhere: RegionEntry = {
  state: { id: 'g', name: '경기도' },
  city: { id: 9, name: '광명시' },
};
const names = (entries: RegionEntry[]) =>
  entries.map(({ state, city: one }) => one?.name ?? state.name);

// Seoul has two cities here, so the second tick completes it, and unticking 강남구 leaves 강동구.
test('all cities of a state are the state itself, and one less are the others', () => {
  const one = toggleCity([elsewhere], seoul, 1);
  expect(names(one)).toEqual(['광명시', '강남구']);
  const whole = toggleCity(one, seoul, 2);
  expect(names(whole)).toEqual(['광명시', '서울특별시 전체']);
  expect(isCityChosen(whole, seoul, 1)).toBe(true);
  expect(names(toggleCity(whole, seoul, 1))).toEqual(['광명시', '강동구']);
  expect(toggleWhole(whole, seoul)).toEqual([elsewhere]);
});
