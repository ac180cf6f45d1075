/*
 * Turns the chosen search filter into the flat query for the request list: picked options shrink
 * to their codes, while plain values pass through as they are. Regions count only for lessons that
 * are not online, and an order is filled in when none is chosen.
 */
import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import { regionIds } from '@/utils/regionIds';

/**
 * An absent list stays undefined and an empty one stays empty; `[{ code: 3 }, { code: 7 }]` gives
 * `[3, 7]`.
 */
const codesOf = <Code>(items?: readonly { code?: Code }[]) => items?.map(({ code }) => code);

/** What the server is asked for. A member without a value, or an empty list, narrows nothing. */
export function toRequestListQuery(filter: LessonRequestSearchFilter) {
  // Addresses may still stand in the filter when the method is online; spreading `false` below
  // adds no member, so they don't narrow the search.
  const isOnline = filter.lessonMethod?.code === 'online';
  return {
    gender: filter.gender,
    budgetPrice: filter.budgetPrice,
    lessonGradeIds: codesOf(filter.lessonGrades),
    ...(!isOnline && regionIds(filter.addresses, true)),
    subjectIds: codesOf(filter.subjects),
    requirementState: filter.requirementState?.code,
    lessonMethod: filter.lessonMethod?.code,
    placeIds: codesOf(filter.places),
    authChild: filter.authChild,
    authSchool: filter.authSchool,
    searchOrder: filter.searchOrder?.code || 'order_created',
    keyword: filter.keyword,
    temperatureChat: filter.temperatureChat?.code || undefined,
    temperatureLesson: filter.temperatureLesson?.code || undefined,
  };
}
