/*
 * Plays presses on the town picker against the real code table and compares the names of what is
 * chosen. The cases cover how a whole region splits when a part is taken out, how parts join into
 * a whole, and where new entries stand. The later tests cover removal, sorting and that the input
 * stays as it was.
 */
import type { RegionSelection } from '@/records/selection';
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';

import { membersOf, withoutMember } from './selection';
import { sorted, toggleCity, toggleState, toggleTown } from './townSelection';

const [seoul, gyeonggi] = DefaultCommonCode.addresses;
const sejong = DefaultCommonCode.addresses.find(({ shortName }) => shortName === '세종')!;

/** Presses "서울", "서울 강남구" or "서울 강남구 논현동". */
const press = (selection: RegionSelection, ...places: string[]) =>
  places.reduce((all, place) => {
    // The number of words decides the level: one toggles the state, two the city, three the town.
    const [stateName, cityName, townName] = place.split(' ');
    const state = DefaultCommonCode.addresses.find(({ shortName }) => shortName === stateName)!;
    const city = state.cities.find(({ name }) => name === cityName);
    const town = city?.towns.find(({ name }) => name === townName);
    if (!city) return toggleState(all, state);
    return town ? toggleTown(all, state, city, town) : toggleCity(all, state, city);
  }, selection);
const names = (selection: RegionSelection) => membersOf(selection).map(({ name }) => name);

const cities = seoul.cities.map(({ name }) => `서울 ${name}`);
const otherCities = cities.filter((name) => name !== '서울 강북구');
const whole = (places: string[]) => places.map((name) => `${name} 전체`);
/**
 * These are all the towns of 강북구, in table order, so pressing the four makes the city whole.
 */
const north = ['미아동', '번동', '수유동', '우이동'].map((town) => `서울 강북구 ${town}`);

// When a whole state is split, its cities come in table order, and 강북구 keeps its place among them
// with three towns left. Only newly added entries go to the front.
test.each<[string, string[], string[]]>([
  ['a town', ['서울 강남구 논현동'], ['서울 강남구 논현동']],
  ['a town twice', ['서울 강남구 논현동', '서울 강남구 논현동'], []],
  ['every town of a city', north, ['서울 강북구 전체']],
  [
    'a state without a town',
    ['서울', north[1]],
    [
      ...whole(cities.slice(0, cities.indexOf('서울 강북구'))),
      north[0],
      north[2],
      north[3],
      ...whole(cities.slice(cities.indexOf('서울 강북구') + 1)),
    ],
  ],
  ['a state without a city', ['서울', '서울 강북구'], whole(otherCities)],
  ['a city without a town', ['서울 강북구', north[0]], north.slice(1)],
  ['a city that had some towns', [north[0], '서울 강북구'], ['서울 강북구 전체']],
  ['a city taken back', ['서울 강남구', '서울 강북구', '서울 강남구'], ['서울 강북구 전체']],
  ['every city', cities, ['서울 전체']],
  ['the last city, where another has only a town', [north[0], ...otherCities], ['서울 전체']],
  [
    'the latest first',
    ['경기', '서울 강남구', '서울 강북구'],
    whole(['서울 강북구', '서울 강남구', '경기']),
  ],
])('chooses %s', (_, places, expected) => {
  expect(names(press([], ...places))).toEqual(expected);
});

// Putting the town back makes 강북구 whole, but the state keeps its list of cities and is not folded
// into "서울 전체".
test('keeps the cities of a state whose last town makes a city whole', () => {
  const allButOne = press([], '서울', north[0]);
  expect(press(allButOne, north[0])[0].cities).toHaveLength(seoul.cities.length);
});

// Taking the only city out leaves an empty list, which removes the state's entry.
test('takes the only city out of a whole state', () => {
  expect(press([], '세종', `세종 ${sejong.cities[0].name}`)).toEqual([]);
});

// The members are 경기, 번동, 미아동 and 강남구, in this order. Taking out one must leave the other three as
// they were.
test('takes out what a bubble stands for, and what is empty then', () => {
  const selection = press([], '서울 강남구', north[0], north[1], '경기');
  for (const [index, member] of membersOf(selection).entries())
    expect(names(withoutMember(selection, member))).toEqual(names(selection).toSpliced(index, 1));
  // Removes them one after another, so that emptied cities and states must vanish as well.
  expect(membersOf(selection).reduce(withoutMember, selection)).toEqual([]);
});

test('answers in the order of the code table, without changing what it got', () => {
  // The whole state is given with an empty list here, the form that the rules must read but not
  // alter.
  const given: RegionSelection = [{ ...gyeonggi, cities: [] }];
  const before = structuredClone(given);
  const selection = press(given, north[2], north[0], '서울 강남구');
  // The presses left 강남구 before 강북구 and 미아동 before 수유동, with 경기 last; sorting must agree with the
  // table.
  expect(names(sorted(selection))).toEqual(['서울 강남구 전체', north[0], north[2], '경기 전체']);
  press(selection, '경기', '서울');
  expect(given).toEqual(before);
});
