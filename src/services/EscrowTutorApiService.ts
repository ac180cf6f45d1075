import type { Id } from '@/utils/ids';

import { path } from './query';
import { serverApi } from './serverApi';

interface TutorOfUser {
  userId: Id;
  tutorId: Id;
}

const api = serverApi('EscrowServer');

/** The tutor's standing consent to safe payment. */
export const EscrowTutorApiService = {
  agreeEscrowPayment: ({ userId, tutorId }: TutorOfUser) =>
    api.patch(path`/api/lesson/tutor/${tutorId}/escrow/agree`, { query: { userId } }),

  disagreeEscrowPayment: ({ userId, tutorId }: TutorOfUser) =>
    api.patch(path`/api/lesson/tutor/${tutorId}/escrow/disagree`, { query: { userId } }),
};
