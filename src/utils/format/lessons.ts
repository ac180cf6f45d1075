/*
 * Writes the parts of a lesson as short Korean texts: subjects, regions, weekdays and who the
 * student or parent is. Weekdays pass between flags such as `monSchedule`, codes and names, with
 * the `week` table setting the order for all of them. For regions, an absent or empty list of
 * cities or towns means the whole area in the functions that take chosen regions.
 */
import type { Gender, UserAddress, UserRole } from '@/records/user';
import type { WeekCode, WeekSchedule } from '@/records/schedule';

import { GetGender } from '../labels';
import { joinNames } from './texts';

interface SubjectItem {
  name: string;
  isSpecialized?: boolean;
}

interface SubjectOptions {
  /** How many names are written out. */
  size?: number;
  /** Write the specialised subjects alone, when there are few subjects. */
  checkSpecialized?: boolean;
  /**
   * Leaves out the heading 전문과목 before the specialised subjects.
   */
  onlySubject?: boolean;
  /**
   * The result for a missing or empty list.
   */
  defaultValue?: string;
  /**
   * Leaves out the counter 개, while the number itself stays.
   */
  noNeedCountText?: boolean;
}

export function convertSubjectToString(
  subjects: readonly SubjectItem[] | null | undefined,
  {
    size = 2,
    checkSpecialized = false,
    onlySubject = false,
    defaultValue = '',
    noNeedCountText = false,
  }: SubjectOptions = {},
): string {
  if (!subjects?.length) return defaultValue;
  // Comes before the look at specialised subjects, so `checkSpecialized` has no effect on a long
  // list. Three subjects with a size of 2 give two names and 외 1개, and exactly two are written in
  // full.
  if (subjects.length > size) {
    const rest = `${subjects.length - size}${noNeedCountText ? '' : '개'}`;
    return `${joinNames(subjects.slice(0, size))} 외 ${rest}`;
  }
  const specialized = checkSpecialized ? subjects.filter((subject) => subject.isSpecialized) : [];
  if (!specialized.length) return joinNames(subjects);
  return `${onlySubject ? '' : '전문과목 : '}${joinNames(specialized)}`;
}

interface RegionItem {
  id?: string | number;
  name?: string;
  orderSeq?: number;
}

interface AddressItem {
  state?: RegionItem | null;
  city?: RegionItem | null;
}

/**
 * A region without an order counts as 0 and so goes before those numbered from 1.
 */
const order = (region: RegionItem | null | undefined) => region?.orderSeq ?? 0;

function compareAddresses(a: AddressItem, b: AddressItem): number {
  if (a.state?.id !== b.state?.id) return order(a.state) - order(b.state);
  // Within one state, an address without a city goes before those with one.
  if (!a.city || !b.city) return Number(Boolean(a.city)) - Number(Boolean(b.city));
  return order(a.city) - order(b.city);
}

export function convertAddressToString(
  addresses: readonly AddressItem[] | null | undefined,
): string | undefined {
  if (!addresses?.length) return undefined;
  // `filter` makes a new array, so the sort leaves the caller's list as it was. If no address has
  // a state id the result is an empty text, not undefined.
  return addresses
    .filter(({ state }) => state?.id)
    .sort(compareAddresses)
    .map(({ state, city }) => (city ?? state)?.name)
    .filter(Boolean)
    .join(', ');
}

/** From the province down to the town, as far as it is known. */
export const townText = (address: UserAddress | null | undefined): string =>
  [address?.state, address?.city, address?.town].flatMap((region) => region?.name || []).join(' ');

/**
 * The order of the rows is the order of days in every result below, and each code is the start of
 * a field name in `WeekSchedule`.
 */
const week: [WeekCode, string][] = [
  ['mon', '월'],
  ['tue', '화'],
  ['wed', '수'],
  ['thu', '목'],
  ['fri', '금'],
  ['sat', '토'],
  ['sun', '일'],
];

/** The days on which a lesson can take place. */
export const WeekSchedules = week.map(([code, name]) => ({ code, name: `${name}요일` }));

export const convertWeekToLessonSchedule = (schedule: WeekSchedule): WeekCode[] =>
  week.map(([code]) => code).filter((code) => schedule[`${code}Schedule`]);

export function convertWeekScheduleToString(
  schedule: WeekSchedule,
  isLong = false,
): string | undefined {
  const days = convertWeekToLessonSchedule(schedule);
  // All seven days read as "any day", and none gives undefined. Monday and Wednesday give 월, 수, or
  // 월요일, 수요일 when `isLong` is set.
  if (days.length === week.length) return '요일 무관';
  if (!days.length) return undefined;
  return week
    .filter(([code]) => days.includes(code))
    .map(([, name]) => (isLong ? `${name}요일` : name))
    .join(', ');
}

/**
 * The way back from `convertWeekToLessonSchedule`. All seven flags are set, to false where the
 * code is absent, and unknown codes are ignored.
 */
export const convertWeekCodeToWeekSchedule = (codes: readonly string[]) =>
  Object.fromEntries(
    week.map(([code]) => [`${code}Schedule`, codes.includes(code)]),
  ) as Required<WeekSchedule>;

export function combineUserRoleAndGender(
  userRole: UserRole | undefined,
  gender: Gender | undefined,
): string | undefined {
  if (userRole === 'tutee') return GetGender(gender);
  // An unknown gender of a parent also gives 엄마.
  if (userRole === 'parent') return gender === 'M' ? '아빠' : '엄마';
  return undefined;
}

interface SelectedState {
  shortName?: string;
  cities?: readonly { name: string; towns?: readonly { name: string }[] }[];
}

/** One text for each chosen region, at the depth to which it was chosen. */
export const selectedStatesToName = (states: readonly SelectedState[]): string[] =>
  states.flatMap(({ shortName, cities }) => {
    // 서울 without cities gives 서울 전체. With a city but no towns, 전체 follows the city instead.
    if (!cities?.length) return `${shortName} 전체`;
    return cities.flatMap(({ name, towns }) =>
      towns?.length
        ? towns.map((town) => `${shortName} ${name} ${town.name}`)
        : `${shortName} ${name} 전체`,
    );
  });

/** 경상남도 is 경남, 서울특별시 is 서울. */
export function convertShortStateName(name: string): string {
  // Has to come before the cut to two letters, which would make 경상 of both 경상남도 and 경상북도.
  if (name.includes('남도')) return `${name[0]}남`;
  if (name.includes('북도')) return `${name[0]}북`;
  return name.slice(0, 2);
}

interface ChosenState {
  name: string;
  cities?: readonly { name: string }[];
}

/** 서울특별시 강남구, 서초구, 경기도 전체 */
export const convertRegionsToString = (regions: readonly ChosenState[] = []) =>
  regions
    .map(({ name, cities }) => `${name} ${cities?.length ? joinNames(cities) : '전체'}`)
    .join(', ');
