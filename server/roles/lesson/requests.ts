/*
 * Handles the life of a lesson request: posting, changing, lifting, closing, reopening, its extra
 * profile and its page. Written forms go through fromWritten, which turns ids into named records
 * and leaves out what was not sent, so the same function serves new requests and partial changes.
 * Changes are made directly on the stored object, and answers are built from it by requestSeenBy.
 * The updatedAt stamp matters beyond display, since the request search sorts by it.
 */
import { isDeepStrictEqual } from 'node:util';
import type {
  LessonRequestBody,
  LessonRequestExtraProfile,
  RequestRequirementState,
} from '@/records/request';
import { isOpen } from '@/rules/request';
import { getTodayDate } from '@/utils/format/dates';
import { sameId, type Id } from '@/utils/ids';
import { Refusal, type Call, type Operations } from '../../call';
import { namedAddress, namedGrade, namedSubjects } from '../../codes';
import type { Account } from '../../records/account';
import { isJustMade } from '../../records/repeat';
import { canLift, type StoredRequest } from '../../records/request';
import type { Town } from '../../town';
import { requestSeenBy } from '../../views/request';
import { reviewsOfRequest } from './reviews';
import { searchRequests } from './requestSearch';

/**
 * Fields that are undefined have to disappear, not just stay empty: Object.assign and object
 * spreads copy undefined too, and would wipe a stored value or a default. A null is kept and does
 * overwrite.
 */
const told = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T;

/** The written form names grade, subjects and region by id; the stored one knows their names. */
function fromWritten(written: LessonRequestBody): Partial<StoredRequest> {
  // Picks the day fields such as monSchedule by their form, exactly three characters before
  // Schedule. extraSchedule has five there, so it does not match and is copied by name below.
  const days = Object.entries(written).filter(([key]) => /^\w{3}Schedule$/.test(key));
  const fields = told({
    ...(Object.fromEntries(days) as Partial<StoredRequest>),
    title: written.title,
    requirementState: written.requirementState,
    gender: written.gender,
    canOfflineClass: written.canOfflineClass,
    canOnlineClass: written.canOnlineClass,
    extraSchedule: written.extraSchedule,
    budgetPrice: written.budgetPrice,
    requestComment: written.requestComment,
    subjects: written.subjectIds ? namedSubjects(written.subjectIds) : written.subjects,
    address: written.address && namedAddress(written.address),
  });
  // Another grade also takes the track away.
  return written.lessonGradeId === undefined
    ? fields
    : { ...fields, ...namedGrade(written.lessonGradeId, written.lessonGradeDepartmentId) };
}

/** The one that an answer without a line has left behind. */
const justAdded = (town: Town, owner: Account, written: LessonRequestBody) =>
  town.requestsOf(owner.id).find((held) => {
    // Only facts that were sent are compared, because fromWritten drops the rest. The payment
    // method is the exception: it is compared even when it is undefined. Subjects and address are
    // compared in their named form, as they are stored, and by content instead of by reference.
    const facts = Object.entries({ ...fromWritten(written), paymentMethod: written.paymentMethod });
    return (
      isJustMade(held) &&
      facts.every(([fact, value]) => isDeepStrictEqual(held[fact as keyof StoredRequest], value))
    );
  });

/**
 * The order of the spreads carries the rules: defaults stand before the written fields and give
 * way to them, while id, owner, counters and dates stand after them and cannot be written by the
 * member. A form with nothing but a title becomes a 'thinking' request without subjects, online or
 * offline lessons.
 */
export function addRequest(town: Town, owner: Account, written: LessonRequestBody): StoredRequest {
  const now = new Date().toISOString();
  return town.requests.add({
    title: `공고 ${getTodayDate()}`,
    requirementState: 'thinking',
    canOfflineClass: false,
    canOnlineClass: false,
    subjects: [],
    ...fromWritten(written),
    paymentMethod: written.paymentMethod,
    id: String(town.nextId()),
    userId: owner.id,
    viewCount: 0,
    seenBy: [],
    createdAt: now,
    updatedAt: now,
  });
}

function requestOf(town: Town, id: Id | undefined): StoredRequest {
  const request = town.requests.get(id);
  if (!request) throw new Refusal('공고를 찾을 수 없어요.');
  return request;
}

/** A request that the member named in the query may change. */
function ownRequest({ town, query }: Call): StoredRequest {
  const request = requestOf(town, query.text('requestId'));
  if (!sameId(request.userId, query.text('userId'))) throw new Refusal('내 공고가 아니에요.');
  return request;
}

function detail({ town, query }: Call) {
  const request = requestOf(town, query.text('requestId'));
  const viewerId = query.text('userId');
  // Neither owners nor visitors without an id are counted. Three visits by one member add 3 to
  // viewCount but a single entry to seenBy.
  if (viewerId && !sameId(viewerId, request.userId)) {
    request.viewCount += 1;
    if (!request.seenBy.includes(viewerId)) request.seenBy.push(viewerId);
  }
  return {
    item: {
      ...requestSeenBy(town, request, viewerId),
      reviews: reviewsOfRequest(town, request, viewerId),
    },
  };
}

/**
 * The extra profile is replaced, not merged: a field missing from the body is gone afterwards.
 * Only the school card outlives a save that does not mention it.
 */
function saveExtraProfile({ town, query, body }: Call) {
  const request = requestOf(town, query.text('requestId'));
  const written = body<LessonRequestExtraProfile>('extraProfile');
  // authSchool is taken apart from the rest so that a state written by the member never reaches
  // the stored profile.
  const { degree, authSchool, extraPhoto, ...rest } = written;
  const before = request.extraProfile?.authSchool;
  // Only a photo that brings file data counts as a new card and goes back to 'waiting'. A form
  // that sends the known card back without data keeps the card and its state, so an 'approved' one
  // stays approved.
  const photo = authSchool?.photo;
  request.extraProfile = {
    ...rest,
    extraPhoto: extraPhoto?.map((picture) => town.keepPicture(picture)),
    // What the review decided is not the member's to write; a new card is reviewed anew.
    authSchool: photo?.fileData
      ? { photo: town.keepPicture(photo), authSchoolState: 'waiting' }
      : before,
  };
}

/**
 * Makes a handler for one fixed state, so that closing and reopening differ only in state and
 * message. The handler checks ownership before it changes anything.
 */
const setState = (requirementState: RequestRequirementState, systemMessage: string) =>
  function change(call: Call) {
    const request = ownRequest(call);
    request.requirementState = requirementState;
    request.updatedAt = new Date().toISOString();
    return { requirementState, systemMessage };
  };

export const requestOperations: Operations = {
  'GET /api/lesson/request': (call) =>
    call.query.text('requestId') ? detail(call) : searchRequests(call),
  'POST /api/lesson/request': ({ town, body }) => {
    const written = body<LessonRequestBody>('request');
    const owner = town.member(written.user?.id);
    if (owner.userRole === 'tutor') throw new Refusal('선생님은 공고를 등록할 수 없어요.');
    // Sending the same form again shortly afterwards returns the request that the first attempt
    // made instead of adding a second one.
    const request = justAdded(town, owner, written) ?? addRequest(town, owner, written);
    return { request: requestSeenBy(town, request, owner.id) };
  },
  'PATCH /api/lesson/request': ({ town, body }) => {
    const written = body<LessonRequestBody>('request');
    // Object.assign writes into the stored request itself, so fields that were not sent keep their
    // values. A body with just a budget changes the budget and updatedAt.
    const request = Object.assign(requestOf(town, written.id), fromWritten(written), {
      updatedAt: new Date().toISOString(),
    });
    return { request: requestSeenBy(town, request, request.userId) };
  },
  'PATCH /api/lesson/request/lift': (call) => {
    const request = ownRequest(call);
    // Both checks come before the stamps are set, so a refused lift leaves the request and its
    // waiting time as they were.
    if (!isOpen(request)) throw new Refusal('마감한 공고는 끌어올릴 수 없어요.');
    if (!canLift(request, Date.now())) {
      throw new Refusal('끌어올리기는 하루에 한 번 할 수 있어요.');
    }
    // updatedAt is what moves the request up, as the search sorts by it by default; liftedAt
    // records the lift itself. Both get the same moment.
    request.liftedAt = request.updatedAt = new Date().toISOString();
    return { systemMessage: '공고를 맨 위로 끌어올렸어요.' };
  },
  'PATCH /api/lesson/request/finish': setState('not_needed', '공고가 마감되었어요.'),
  'PATCH /api/lesson/request/start': setState('thinking', '공고가 다시 열렸어요.'),
  'PATCH /api/lesson/request/state': ({ town, query }) => {
    const state = query.text('state');
    // The query text may be anything, so it is held against the three known states before it is
    // stored.
    if (state !== 'needed' && state !== 'thinking' && state !== 'not_needed') {
      throw new Refusal('알 수 없는 상태예요.');
    }
    const owner = town.member(query.text('userId'));
    // The state belongs to the member here, not to one request: all requests of this member take
    // it over.
    for (const request of town.requestsOf(owner.id)) request.requirementState = state;
  },
  'GET /api/lesson/request/extra': ({ town, query }) => {
    const request = requestOf(town, query.text('requestId'));
    // Built through the owner's eyes, whoever asks, because the request's own userId is passed as
    // the viewer.
    return { extraProfile: requestSeenBy(town, request, request.userId).extraProfile };
  },
  'POST /api/lesson/request/extra': saveExtraProfile,
  'GET /api/lesson/request/:userId': ({ town, params, query }) => ({
    requests: town
      .requestsOf(params.userId)
      .map((request) => requestSeenBy(town, request, params.userId, query.text('tutorId'))),
  }),
};
