import type { CallToAction } from '@/records/cta';
import type {
  LessonRequest,
  LessonRequestExtraProfile,
  RequestRequirementState,
} from '@/records/request';
import { isOpen } from '@/rules/request';
import { type Id, sameId } from '@/utils/ids';

import { MyLessonRequestListState } from '../atoms/lessons';
import { requests } from '../records';
import { store } from '../store';
import { dropCall, putCallFirst } from './calls';

const toRegister: CallToAction = {
  id: 999,
  name: 'lesson_request_not_registered',
  landing: 'lesson_request_register',
};
const toAuthenticate: CallToAction = {
  id: 0,
  name: 'user_auth_self_not_completed',
  landing: 'user_auth_self',
};

/** A list that was never loaded stays so: it would show one request as all there are. */
const putOnTop = (request: LessonRequest) =>
  store.set(
    MyLessonRequestListState,
    (rows) => rows && [request, ...rows.filter(({ id }) => !sameId(id, request.id))],
  );

const now = () => new Date().toISOString();

/*
 * What happened to a member's requests, to be told once the server has accepted it. Lists and pages
 * follow.
 */

export function requestAdded(request: LessonRequest, isAuth: boolean | undefined) {
  requests.put(request);
  putOnTop(request);
  dropCall(toRegister);
  if (request.paymentMethod === 'escrow') dropCall({ name: 'escrow_request_not_registered' });
  if (!isAuth) putCallFirst(toAuthenticate);
}

export function requestModified({ reviews: _, ...request }: LessonRequest) {
  // Only the detail of a request comes with its reviews.
  requests.put(request);
}

export function requestStateChanged(requestId: Id, requirementState: RequestRequirementState) {
  const open = store.get(MyLessonRequestListState)?.filter(isOpen) ?? [];
  const wasLastOpen = open.length === 1 && sameId(open[0]?.id, requestId);
  const isClosed = !isOpen({ requirementState });
  requests.change(requestId, { requirementState, ...(!isClosed && { updatedAt: now() }) });
  // Closing the last open request invites the member to post another.
  if (!isClosed) dropCall(toRegister);
  else if (wasLastOpen) putCallFirst(toRegister);
}

/** The member's answer to whether a tutor is wanted holds for all requests. */
export function allRequestStatesChanged(requirementState: RequestRequirementState) {
  const rows = store.get(MyLessonRequestListState) ?? [];
  for (const { id } of rows) requests.change(id, { requirementState });
  if (rows.length && isOpen({ requirementState })) dropCall(toRegister);
}

export function requestLifted(request: LessonRequest) {
  putOnTop(request);
  requests.change(request.id, { updatedAt: now() });
}

export const extraProfileSaved = (requestId: Id, extraProfile: LessonRequestExtraProfile) =>
  requests.change(requestId, { extraProfile });
