import type { Id } from '@/utils/ids';

import { callAcademyServer } from './snakeCaseServer';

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

/** A tutor's applications to academies. */
export const AcademyApplyApiService = {
  /** Takes a job that an academy has offered. */
  Accept: ({ jobOfferId, userId }: { jobOfferId: Id; userId: Id }) =>
    callAcademyServer<ApplyReply, { applyResult: ApplyResult }>(
      'POST',
      '/velmoacademyApply/apply',
      {
        query: { job_offer_id: jobOfferId, type: 'tutor', tutor_id: userId, is_accept: 1 },
        body: {},
      },
      ({ data, ...reply }) => {
        const { chat_room_id, apply_at } = data ?? reply;
        return {
          applyResult: { state: '1:1문의중', chatRoomId: chat_room_id, applyAt: apply_at },
        };
      },
    ),
};
