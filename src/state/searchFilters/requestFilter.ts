/*
 * Translates the filter for lesson requests into the record stored for a user, and such a record
 * back into a filter. Choices are reduced to codes on the way in; on the way out the grades,
 * subjects and places are matched with the code tables, and the other coded choices get no name
 * from them. Both functions list every property by hand, so a new criterion has to be added to
 * both.
 */
import type { InputOf, RecordOf } from '@/platform/database';
import type { LessonGrade, Place, SubjectGroup } from '@/records/codes';
import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import type { RegionSelection } from '@/records/selection';
import type { Gender } from '@/records/user';
import type { LessonRequestSearchFilterDataSchema } from '@/storage/schemas';

import {
  itemOf,
  itemsOf,
  numberCodes,
  subjectsOf,
  textCode,
  textCodes,
  withoutEmpty,
} from './items';

export interface RequestFilterCodes {
  /** The subject groups. */
  subjects: SubjectGroup[];
  /**
   * Gives the names for the stored listPlaceIds.
   */
  lessonRequestPlaces: Place[];
  /**
   * Gives the names for the stored lessonGradeIds.
   */
  lessonGrades: LessonGrade[];
}

/**
 * Some properties have another name in the record: addresses is stored as address, places as
 * listPlaceIds and requirementState as requirementStateCode. The regions are handed over whole,
 * not as codes.
 */
export const requestFilterRecord = (
  userId: string,
  filter: LessonRequestSearchFilter,
): InputOf<typeof LessonRequestSearchFilterDataSchema> => ({
  userId,
  keyword: filter.keyword,
  gender: filter.gender,
  budgetPrice: filter.budgetPrice,
  requirementStateCode: textCode(filter.requirementState),
  lessonGradeIds: numberCodes(filter.lessonGrades),
  subjectIds: textCodes(filter.subjects),
  lessonMethod: textCode(filter.lessonMethod),
  address: filter.addresses,
  searchOrder: textCode(filter.searchOrder),
  listPlaceIds: textCodes(filter.places),
  authChild: filter.authChild,
  authSchool: filter.authSchool,
  gridView: filter.gridView,
  temperatureChat: textCode(filter.temperatureChat),
  temperatureLesson: textCode(filter.temperatureLesson),
});

/**
 * Two criteria have a fallback: without a stored code the requirement state gets the code '', and
 * a missing or empty search order becomes 'order_created'. Tables are passed as functions, so the
 * subject list is built only when it is asked for. Gender and address are cast, not checked.
 */
export const requestFilterOf = (
  stored: RecordOf<typeof LessonRequestSearchFilterDataSchema>,
  codes: RequestFilterCodes,
): LessonRequestSearchFilter =>
  withoutEmpty({
    keyword: stored.keyword,
    gender: stored.gender as Gender | undefined,
    budgetPrice: stored.budgetPrice,
    requirementState: { code: stored.requirementStateCode ?? '', name: '' },
    lessonGrades: itemsOf(stored.lessonGradeIds, () => codes.lessonGrades),
    subjects: itemsOf(stored.subjectIds, () => subjectsOf(codes.subjects)),
    lessonMethod: itemOf(stored.lessonMethod),
    addresses: stored.address as RegionSelection,
    searchOrder: itemOf(stored.searchOrder || 'order_created'),
    places: itemsOf(stored.listPlaceIds, () => codes.lessonRequestPlaces),
    authChild: stored.authChild,
    authSchool: stored.authSchool,
    gridView: stored.gridView,
    temperatureChat: itemOf(stored.temperatureChat),
    temperatureLesson: itemOf(stored.temperatureLesson),
  });
