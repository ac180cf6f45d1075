/*
 * Searches the lesson requests that tutors look through. The query is turned into one test that a
 * request must pass in full, and the matches are sorted by a date, cut into a page and turned into
 * what the viewer may see. Filters that are absent from the query let every request pass. The
 * viewer's own requests are left out, and so are those of owners who are deleted, blacklisted or
 * blocked in either direction.
 */
import { isOpen } from '@/rules/request';
import type { Call } from '../../call';
import type { Query } from '../../http';
import { pageOf } from '../../page';
import { isAccepted } from '../../records/account';
import type { StoredRequest } from '../../records/request';
import type { Town } from '../../town';
import { requestSeenBy } from '../../views/request';
import { mentions, oneOf, regionFits } from './search';

/**
 * Any non-empty temperatureChat or temperatureLesson in the query asks for at least this value;
 * what the filter's text says is not read.
 */
const WARM = 36.5;

/**
 * Reads the shared parts of the query once and returns the test for single requests. A request
 * without a budget counts as 0, so it drops out as soon as a budget above 0 is asked for.
 */
function fits(town: Town, query: Query) {
  const budget = query.number('budgetPrice');
  const method = query.text('lessonMethod');
  const places = query.list('placeIds');
  const viewerId = query.text('userId');
  return (request: StoredRequest): boolean => {
    const owner = town.members.get(request.userId);
    return (
      isOpen(request) &&
      owner !== undefined &&
      !owner.deletedAt &&
      !owner.isBlack &&
      owner.id !== viewerId &&
      !town.hasMark(town.blocks, viewerId, owner.id) &&
      !town.hasMark(town.blocks, owner.id, viewerId) &&
      oneOf(query.list('gender'), request.gender) &&
      oneOf(query.list('requirementState'), request.requirementState) &&
      oneOf(query.list('lessonGradeIds'), request.lessonGrade?.id) &&
      (budget === undefined || (request.budgetPrice ?? 0) >= budget) &&
      (method !== 'online' || request.canOnlineClass === true) &&
      (method !== 'offline' || request.canOfflineClass === true) &&
      regionFits(query, request.address) &&
      (!query.list('subjectIds').length ||
        request.subjects.some(({ id }) => query.list('subjectIds').includes(id))) &&
      (!places.length ||
        (request.extraProfile?.listPlace ?? []).some(({ id }) => places.includes(id))) &&
      (!query.flag('authChild') || isAccepted(owner, 'auth_child')) &&
      (!query.flag('authSchool') ||
        request.extraProfile?.authSchool?.authSchoolState === 'approved') &&
      (!query.text('temperatureChat') || owner.temperatureChat >= WARM) &&
      (!query.text('temperatureLesson') || owner.temperatureLesson >= WARM) &&
      mentions(query.text('keyword'), request.title, request.requestComment, owner.nickname)
    );
  };
}

export function searchRequests({ town, query }: Call) {
  // The owner can be taken for granted here because fits has already dropped requests whose owner
  // is not found; sorting before filtering would break that.
  const order = (request: StoredRequest) =>
    query.text('searchOrder') === 'order_accessed'
      ? town.members.get(request.userId)!.accessedAt
      : request.updatedAt;
  const found = town.requests
    .filter(fits(town, query))
    .map((request) => ({ request, order: order(request) }))
    .sort((a, b) => b.order.localeCompare(a.order));
  return {
    list: pageOf(found, query.page).map(({ request }) =>
      requestSeenBy(town, request, query.text('userId')),
    ),
  };
}
