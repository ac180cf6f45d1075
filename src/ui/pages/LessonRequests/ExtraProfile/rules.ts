import type { Personality, Place } from '@/records/codes';
import type { LessonRequestExtraProfile } from '@/records/request';
import { type Id, sameId } from '@/utils/ids';
import { firstFailure } from '@/utils/validation';

export type PlaceEntry = NonNullable<LessonRequestExtraProfile['listPlace']>[number];

/** Adults, infants and university students. */
const gradesWithoutSchool = [1, 15, 17];

/** Learners without a school are asked for their level instead. */
export const goesToSchool = (lessonGradeId: Id | undefined) =>
  !gradesWithoutSchool.some((id) => sameId(id, lessonGradeId));

export const isAnyPlace = ({ name }: Pick<Place, 'name'>) => name.includes('상관없음');
/** The place that the member names. */
export const isOtherPlace = ({ name }: Pick<Place, 'name'>) => name.includes('기타');

/** `ticked` are the rows now chosen among all but the other place. */
export function tickPlaces(places: readonly PlaceEntry[], ticked: readonly Place[]): PlaceEntry[] {
  const any = ticked.find(isAnyPlace);
  if (any && !places.some(isAnyPlace)) return [any];
  return [...ticked.filter((place) => !isAnyPlace(place)), ...places.filter(isOtherPlace)];
}

export const withoutOtherPlace = (places: readonly PlaceEntry[]) =>
  places.filter((place) => !isOtherPlace(place));

export const withOtherPlace = (
  places: readonly PlaceEntry[],
  other: Place,
  etcPlace: string,
): PlaceEntry[] => [
  ...withoutOtherPlace(places).filter((place) => !isAnyPlace(place)),
  { ...other, etcPlace },
];

/** Places that stay chosen keep what the member wrote about them. */
export const choosePlaces = (
  places: readonly PlaceEntry[],
  chosen: readonly Place[],
): PlaceEntry[] => chosen.map((row) => places.find(({ id }) => id === row.id) ?? row);

export const nameOtherPlace = (places: readonly PlaceEntry[], etcPlace: string): PlaceEntry[] =>
  places.map((place) => (isOtherPlace(place) ? { ...place, etcPlace } : place));

const MAX_PERSONALITIES = 2;

/** One too many leaves the choice as it was; the copy makes the list draw it again. */
export function choosePersonalities(
  before: readonly Personality[] | undefined,
  chosen: readonly Personality[],
) {
  const isRefused = chosen.length > MAX_PERSONALITIES;
  return { list: [...(isRefused ? (before ?? []) : chosen)], isRefused };
}

export const schoolStateOf = ({ schoolStateId, schoolStateName }: LessonRequestExtraProfile) =>
  schoolStateId && schoolStateName ? { id: schoolStateId, name: schoolStateName } : undefined;

/** A learner without a school is shown no school fields, so what they hold cannot be in the way. */
export const checkExtraProfile = (
  profile: LessonRequestExtraProfile,
  lessonGradeId: Id | undefined,
) => (goesToSchool(lessonGradeId) ? ValidateExtraProfile(profile) : { isSuccess: true });

/** The rows of a code table as the entries of a list, each with its record. */
export const rowItems = <Row extends Personality | Place>(
  rows: readonly Row[],
  chosen: readonly Pick<Row, 'id'>[] | undefined,
) =>
  rows.map((data) => ({
    code: data.id,
    name: data.name,
    selected: !!chosen?.some(({ id }) => id === data.id),
    data,
  }));

export const ValidateExtraProfile = ({
  schoolStateId,
  schoolName,
}: Pick<LessonRequestExtraProfile, 'schoolStateId' | 'schoolName'>) =>
  firstFailure([!schoolStateId === !schoolName, '학생 학교정보를 모두 입력해주세요.']);
