/*
 * Keeps the request list, the calls to action and the opened request detail in step after a change
 * to one request. The functions whose names start with after work out the next lists from the
 * present ones without touching the store; change reads both atoms, runs one of them and writes
 * both results back. The members of shared combine such a run with an update of the shown detail
 * where one is due, while extraProfileSaved touches the detail alone.
 */
import type { CallToAction } from '@/records/cta';
import type {
  LessonRequest,
  LessonRequestExtraProfile,
  RequestRequirementState,
} from '@/records/request';
import { CTAState, LessonRequestDetailState, MyLessonRequestListState } from '@/state/atoms';
import { store } from '@/state/store';
import { type Id, sameId } from '@/utils/ids';

/** What every screen knows of the member's requests; either list may not be loaded yet. */
export interface SharedLists {
  requests?: LessonRequest[];
  calls?: CallToAction[];
}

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

const without = (calls: CallToAction[] | undefined, { name }: CallToAction) =>
  calls?.filter((call) => call.name !== name);
/**
 * Drops calls of the same name before adding, so the name stands there once: x, y with y added
 * gives y, x. Without a list the call becomes the only entry.
 */
const withFirst = (calls: CallToAction[] | undefined, call: CallToAction) => [
  call,
  ...(without(calls, call) ?? []),
];

/**
 * Tests for the one closed state, so a state that the app doesn't know counts as open.
 */
export const isOpen = ({ requirementState }: LessonRequest) => requirementState !== 'not_needed';

/**
 * Without a loaded list the new request becomes the whole list. An isAuth of undefined counts as
 * not verified.
 */
export function afterAdd(
  { requests = [], calls }: SharedLists,
  request: LessonRequest,
  isAuth: boolean | undefined,
): SharedLists {
  const others = without(calls, toRegister);
  return {
    requests: [request, ...requests],
    calls: isAuth ? others : withFirst(others, toAuthenticate),
  };
}

export const afterModify = (
  { requests = [], calls }: SharedLists,
  request: LessonRequest,
): SharedLists => ({
  requests: requests.map((row) => (sameId(row.id, request.id) ? request : row)),
  calls,
});

/** Closing the last open request invites the member to post another. */
export function afterStateChange(
  { requests, calls }: SharedLists,
  requestId: Id,
  requirementState: RequestRequirementState,
): SharedLists {
  const isClosed = requirementState === 'not_needed';
  // Counted before the change is applied. With 1 open and 2 closed, closing 1 adds the invitation;
  // closing 2 again does not, since 2 is not the open one.
  const open = requests?.filter(isOpen) ?? [];
  const wasLastOpen = open.length === 1 && sameId(open[0].id, requestId);
  return {
    requests: requests?.map((row) =>
      sameId(row.id, requestId) ? { ...row, requirementState } : row,
    ),
    calls: isClosed
      ? wasLastOpen
        ? withFirst(calls, toRegister)
        : calls
      : without(calls, toRegister),
  };
}

export const afterLift = (
  { requests = [], calls }: SharedLists,
  request: LessonRequest,
): SharedLists => ({
  requests: [request, ...requests.filter(({ id }) => !sameId(id, request.id))],
  calls,
});

function change(next: (lists: SharedLists) => SharedLists) {
  const { requests, calls } = next({
    requests: store.get(MyLessonRequestListState),
    calls: store.get(CTAState),
  });
  store.set(MyLessonRequestListState, requests);
  store.set(CTAState, calls);
}

const now = () => new Date().toISOString();

/** The request page may lie beneath the screen on which its request changed. */
function changeShown(requestId: Id, fields: Partial<LessonRequest>) {
  const shown = store.get(LessonRequestDetailState);
  if (shown && sameId(shown.id, requestId)) {
    store.set(LessonRequestDetailState, { ...shown, ...fields });
  }
}

/** To be called once the server has accepted the change. */
export const shared = {
  added: (request: LessonRequest, isAuth: boolean | undefined) =>
    change((lists) => afterAdd(lists, request, isAuth)),
  modified(request: LessonRequest) {
    change((lists) => afterModify(lists, request));
    // Here the detail is replaced, not patched: fields that the new request lacks are gone
    // afterwards. The reviews are carried over, unless the request brings its own.
    const shown = store.get(LessonRequestDetailState);
    if (!shown || !sameId(shown.id, request.id)) return;
    // Only the detail of a request comes with its reviews.
    store.set(LessonRequestDetailState, { reviews: shown.reviews, ...request });
  },
  stateChanged(requestId: Id, requirementState: RequestRequirementState) {
    change((lists) => afterStateChange(lists, requestId, requirementState));
    const isReopened = requirementState !== 'not_needed';
    // Spreading false adds nothing, so closing leaves updatedAt as it was, and reopening sets it
    // to the device's present time.
    changeShown(requestId, { requirementState, ...(isReopened && { updatedAt: now() }) });
  },
  lifted(request: LessonRequest) {
    change((lists) => afterLift(lists, request));
    changeShown(request.id, { updatedAt: now() });
  },
  extraProfileSaved: (requestId: Id, extraProfile: LessonRequestExtraProfile) =>
    changeShown(requestId, { extraProfile }),
};
