/*
 * Plays presses on the city picker against the real code table and compares the bubble names that
 * result. `press` feeds each selection into the next toggle, so the order of the places matters in
 * each case.
 */
import type { RegionSelection } from '@/records/selection';
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';

import { cityMembersOf, isCityTicked, opened, toggleCity, toggleState } from './citySelection';
import { withoutMember } from './selection';

const state = (shortName: string) =>
  DefaultCommonCode.addresses.find((one) => one.shortName === shortName)!;
const [seoul, gyeonggi, busan, sejong] = ['서울', '경기', '부산', '세종'].map(state);

/** Presses "서울" for the whole state and "서울 강남구" for a city. */
const press = (selection: RegionSelection, ...places: string[]) =>
  places.reduce((all, place) => {
    // The words after the first are joined again, so a city name may contain spaces. "서울" alone
    // leaves an empty name and toggles the state.
    const [shortName, ...city] = place.split(' ');
    const pressed = state(shortName);
    const name = city.join(' ');
    return name
      ? toggleCity(
          all,
          pressed,
          pressed.cities.find((one) => one.name === name)!,
        )
      : toggleState(all, pressed);
  }, selection);
const names = (selection: RegionSelection) => cityMembersOf(selection).map(({ name }) => name);
const citiesOf = ({ shortName, cities }: typeof seoul) =>
  cities.map(({ name }) => `${shortName} ${name}`);

// Only the latest city moves to the front; the others fall back to table order. Pressing 강북구, 강남구,
// 강동구 thus gives 강동구, 강남구, 강북구.
test.each<[string, string[], string[]]>([
  ['a state', ['서울'], ['서울 전체']],
  ['a state twice', ['서울', '서울'], []],
  ['the latest city first', ['서울 강남구', '서울 강북구'], ['서울 강북구', '서울 강남구']],
  [
    'the latest city before the others in their order',
    ['서울 강북구', '서울 강남구', '서울 강동구'],
    ['서울 강동구', '서울 강남구', '서울 강북구'],
  ],
  ['a state with some of its cities', ['서울 강남구', '경기', '서울'], ['서울 전체', '경기 전체']],
  ['the last city taken back', ['서울 강남구', '경기', '서울 강남구'], ['경기 전체']],
  ['every city', citiesOf(seoul), ['서울 전체']],
  ['the only city of a state', citiesOf(sejong), ['세종 전체']],
  ['one city taken out of a state', ['부산', citiesOf(busan)[2]], citiesOf(busan).toSpliced(2, 1)],
  [
    'two states and three cities',
    ['서울', '경기', ...citiesOf(busan).slice(0, 3)],
    ['서울 전체', '경기 전체', ...[2, 0, 1].map((index) => citiesOf(busan)[index])],
  ],
])('chooses %s', (_, places, expected) => {
  expect(names(press([], ...places))).toEqual(expected);
});

test('hands back small records, and leaves the selection that it got as it was', () => {
  // An empty list of cities is one of two ways to say that a state is whole; `opened` turns it
  // into the other, no list.
  const given: RegionSelection = [
    { id: gyeonggi.id, name: '경기도', shortName: '경기', orderSeq: 2, cities: [] },
  ];
  const before = structuredClone(given);
  const selection = press(opened(given), '서울 강남구');
  expect(selection).toEqual([
    { id: gyeonggi.id, name: '경기도', shortName: '경기', orderSeq: 2 },
    {
      id: seoul.id,
      name: '서울특별시',
      shortName: '서울',
      cities: [{ id: seoul.cities[0].id, name: '강남구' }],
    },
  ]);
  // `toEqual` takes an undefined property for a missing one, so the absence of the key needs its
  // own check.
  expect(selection[0]).not.toHaveProperty('cities');
  expect(gyeonggi.cities.every((city) => isCityTicked(selection, gyeonggi, city))).toBe(true);
  // Takes 경기 out, makes 서울 whole and takes it out. The result is dropped, as only `given` is
  // compared.
  press(selection, '경기', '서울', '서울');
  expect(given).toEqual(before);
});

test('takes out what a bubble stands for', () => {
  const selection = press([], '서울 강남구', '서울 강북구', '경기');
  // 강북구 was pressed after 강남구 and so stands before it.
  const [north, south, state] = cityMembersOf(selection);
  expect(names(withoutMember(selection, north))).toEqual(['서울 강남구', '경기 전체']);
  // With its last city gone the state must go too: an entry without cities would read as the whole
  // state.
  expect(names(withoutMember(withoutMember(selection, north), south))).toEqual(['경기 전체']);
  expect(names(withoutMember(selection, state))).toEqual(['서울 강북구', '서울 강남구']);
});
