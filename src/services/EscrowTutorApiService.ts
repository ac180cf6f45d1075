/*
 * Sets and withdraws a tutor's consent to safe payment, and reads and registers the account for
 * it. The tutor is named in the address and the acting member in the query, as two separate ids.
 */
import type { TutorEscrowAccount } from '@/records/escrow';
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

  // The only call here with needUsingAlertOrSystemMessage. `showApprovalRequired` comes beside the
  // account, not in it.
  getTutorEscrowAccount: ({ userId, tutorId }: TutorOfUser, signal?: AbortSignal) =>
    api.get<{ account: TutorEscrowAccount; showApprovalRequired: boolean }>(
      path`/api/lesson/tutor/${tutorId}/escrow/account`,
      { query: { userId }, signal, needUsingAlertOrSystemMessage: true },
    ),

  // Posts to the address that getTutorEscrowAccount reads, with the account nested under the same
  // name as in that reply.
  registerTutorEscrowAccount: ({
    userId,
    tutorId,
    account,
  }: TutorOfUser & { account: TutorEscrowAccount }) =>
    api.post(path`/api/lesson/tutor/${tutorId}/escrow/account`, {
      query: { userId },
      body: { account },
    }),
};
