/*
 * Checks which listed rows count as ticked for a choice, and which region each row hands back. The
 * two go together: a row is ticked when its own `choice` equals the value.
 */
import type { RegionChoice } from '@/records/selection';
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';

import { choiceRows, isSameChoice } from './regionChoice';

const [seoul, gyeonggi] = DefaultCommonCode.addresses;
const gangnam = seoul.cities.find(({ name }) => name === '강남구')!;
const state = { id: seoul.id, name: '서울특별시', shortName: '서울' };
const city = { id: gangnam.id, name: '강남구' };
const nonhyeon = gangnam.towns.find(({ name }) => name === '논현동')!;
const town = { id: nonhyeon.id, name: '논현동' };

/**
 * With a state alone it reads the state's list, with a city the list of that city.
 */
const ticked = (value: RegionChoice | undefined, ...place: [typeof seoul, typeof gangnam?]) =>
  choiceRows(...place)
    .filter(({ choice }) => isSameChoice(value, choice))
    .map(({ name }) => name);

// A chosen city ticks "강남구 전체" in its own list, but not "서울 전체", which stands for more.
test.each<[string, RegionChoice | undefined, string[], string[]]>([
  ['nothing', undefined, [], []],
  ['a state', { state }, ['서울 전체'], []],
  ['a city', { state, city }, [], ['강남구 전체']],
  ['a town', { state, city, town }, [], ['논현동']],
])('ticks %s where it is listed, and there alone', (_, value, inState, inCity) => {
  expect(ticked(value, seoul)).toEqual(inState);
  expect(ticked(value, seoul, gangnam)).toEqual(inCity);
  expect(ticked(value, gyeonggi)).toEqual([]);
});

// `toEqual` would fail on extra fields, so the rows must hand back small records, not those of the
// table.
test('hands back the region of each row', () => {
  expect(choiceRows(seoul)[0].choice).toEqual({ state });
  const rows = choiceRows(seoul, gangnam);
  expect(rows[0].choice).toEqual({ state, city });
  expect(rows.find(({ name }) => name === '논현동')!.choice).toEqual({ state, city, town });
});
