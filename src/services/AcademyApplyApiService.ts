/*
 * Sends a tutor's applications to the academy server and reads and bookmarks the texts written for
 * them. Applying and accepting an offer go through `_Apply` to one endpoint and differ in the
 * `is_accept` of the query and in the body. The two lists differ only in `type`, the two bookmark
 * calls in `state` and the title.
 */
import type { JobApplicationText } from '@/records/academy';
import type { Id } from '@/utils/ids';

import { callAcademyServer } from './snakeCaseServer';

/**
 * The room and the time may come at the top of the reply or under `data`; the reader in `_Apply`
 * takes both forms.
 */
interface ApplyReply {
  chat_room_id?: Id;
  apply_at?: string;
  data?: { chat_room_id?: Id; apply_at?: string };
}

export interface ApplyResult {
  state: string;
  chatRoomId?: Id;
  applyAt?: string;
}

interface JobOfTutor {
  jobOfferId: Id;
  userId: Id;
}

interface TextOfTutor {
  applyId: Id;
  userId: Id;
}

/** The screens tell why it was refused: the job may be gone by now. */
const _Apply = ({ jobOfferId, userId }: JobOfTutor, more: object, body: object) =>
  callAcademyServer<ApplyReply, { applyResult: ApplyResult }>(
    'POST',
    '/velmoacademyApply/apply',
    {
      query: { job_offer_id: jobOfferId, type: 'tutor', tutor_id: userId, ...more },
      body,
      isQuiet: true,
    },
    ({ data, ...reply }) => {
      // `data` is spread last, so its members win: a room 1 at the top and a room 2 under `data`
      // give 2. A missing `data` adds nothing.
      const { chat_room_id, apply_at } = { ...reply, ...data };
      // The state is a fixed text and isn't read from the reply.
      return { applyResult: { state: '1:1문의중', chatRoomId: chat_room_id, applyAt: apply_at } };
    },
  );

const _GetList = (tutorId: Id, type: 'new' | 'bookmark', signal?: AbortSignal) =>
  callAcademyServer<{ data?: { list?: JobApplicationText[] } }, { list: JobApplicationText[] }>(
    'GET',
    '/velmoacademyApply/myList',
    { query: { tutorId, type }, signal },
    ({ data }) => ({ list: data?.list }),
  );

const _SaveBookmark = ({ userId, applyId }: TextOfTutor, state: boolean, body: object) =>
  callAcademyServer('PATCH', '/velmoacademyApply/bookmark', {
    query: { tutorId: userId, applyId, state },
    body,
    needUsingAlertOrSystemMessage: true,
  });

/** A tutor's applications to academies, and the texts written with them. */
export const AcademyApplyApiService = {
  // The introduction is split off so that only the ids reach the query.
  Apply: ({ introduce, ...ids }: JobOfTutor & { introduce: string }) =>
    _Apply(ids, {}, { content_apply: { apply_introduce: introduce } }),

  /** Takes a job that an academy has offered. */
  Accept: (ids: JobOfTutor) => _Apply(ids, { is_accept: 1 }, {}),

  GetRecentList: (userId: Id, signal?: AbortSignal) => _GetList(userId, 'new', signal),
  GetBookmarkedList: (userId: Id, signal?: AbortSignal) => _GetList(userId, 'bookmark', signal),

  // The title travels in the body, the ids in the query; removing sends an empty body.
  AddBookmark: ({ title, ...ids }: TextOfTutor & { title: string }) =>
    _SaveBookmark(ids, true, { title }),
  RemoveBookmark: (ids: TextOfTutor) => _SaveBookmark(ids, false, {}),
};
