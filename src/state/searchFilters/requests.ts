/*
 * Describes each criterion of the lesson request search once, with how it is asked of the server
 * and how it is kept on the device. The query and the device copy are both made from this one
 * table, so a criterion is added or changed in a single place. The two sides may differ: the view
 * setting gridView is kept but not sent, and places are asked for as placeIds but kept as
 * listPlaceIds.
 */
import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import type { LessonRequestSearchFilterDataSchema } from '@/storage/schemas';
import { regionIds } from '@/utils/regionIds';

import { isOnline, notSent, sent, sentCode, sentCodes } from './asked';
import { copyBy, type Fields, queryBy } from './fields';
import { itemOf, kept, keptCode, keptItems } from './kept';

type Filter = LessonRequestSearchFilter;
type Stored = typeof LessonRequestSearchFilterDataSchema;

/** The tutors' search of lesson requests. */
const fields: Fields<Filter, Stored> = {
  keyword: { ask: sent('keyword'), keep: kept('keyword') },
  subjects: {
    ask: sentCodes('subjectIds'),
    keep: keptItems('subjectIds', String, ({ subjects }) => subjects),
  },
  addresses: {
    // Needs the whole filter, because the lesson method decides: for online lessons the region
    // properties are left out altogether.
    ask: (regions, filter) => (isOnline(filter) ? {} : regionIds(regions, true)),
    keep: kept('address'),
  },
  lessonMethod: { ask: sentCode('lessonMethod'), keep: keptCode('lessonMethod') },
  budgetPrice: { ask: sent('budgetPrice'), keep: kept('budgetPrice') },
  requirementState: {
    ask: sentCode('requirementState'),
    keep: {
      write: keptCode('requirementStateCode').write,
      // Unlike the other codes this one reads as an item even when nothing is stored: the code ''
      // is written as undefined and comes back as ''.
      read: ({ requirementStateCode: code = '' }) => ({ code, name: '' }),
    },
  },
  temperatureChat: { ask: sentCode('temperatureChat'), keep: keptCode('temperatureChat') },
  temperatureLesson: { ask: sentCode('temperatureLesson'), keep: keptCode('temperatureLesson') },
  lessonGrades: {
    ask: sentCodes('lessonGradeIds'),
    keep: keptItems('lessonGradeIds', Number, ({ lessonGrades }) => lessonGrades),
  },
  gender: { ask: sent('gender'), keep: kept('gender') },
  places: {
    ask: sentCodes('placeIds'),
    keep: keptItems('listPlaceIds', String, ({ lessonRequestPlaces }) => lessonRequestPlaces),
  },
  authChild: { ask: sent('authChild'), keep: kept('authChild') },
  authSchool: { ask: sent('authSchool'), keep: kept('authSchool') },
  searchOrder: {
    // An order with an empty code falls back too, which ?? would let through.
    ask: (order) => ({ searchOrder: order?.code || 'order_created' }),
    keep: {
      write: keptCode('searchOrder').write,
      // An empty order is stored as undefined, so the default is filled in again here.
      read: ({ searchOrder }) => itemOf(searchOrder || 'order_created'),
    },
  },
  gridView: { ask: notSent, keep: kept('gridView') },
};

export const toRequestListQuery = queryBy<Filter>(fields);
/**
 * Reading needs the code tables, since subjects, grades and places are kept without names.
 */
export const requestFilterCopy = copyBy<Filter, Stored>(fields);
