/*
 * Reads a member's cash balance with a page of its entries, through one base call that the others
 * narrow. The balance `myCash` comes with every reply, whatever type of entry was asked for.
 */
import type { LearningContentCashEntry } from '@/records/learningContent';
import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';

type CashType = 'save' | 'use';

const api = serverApi('LearningContentServer');

const _GetCash = (
  { userId, type, page }: { userId: Id; type?: CashType; page?: number },
  signal?: AbortSignal,
) =>
  api.get<{ myCash: number; list: LearningContentCashEntry[] }>('/api/learningcontent/cash', {
    query: { userId, page, type },
    needUsingAlertOrSystemMessage: true,
    signal,
  });

export const LearningContentCashApiService = {
  _GetCash,

  // Page 1 is the default here alone; the two calls below send an undefined page if none is given.
  // Without a type, none is asked for.
  GetMyCash: (userId: Id, page = 1, type?: CashType, signal?: AbortSignal) =>
    _GetCash({ userId, page, type }, signal),

  GetSavedCashes: (userId: Id, page?: number, signal?: AbortSignal) =>
    _GetCash({ userId, page, type: 'save' }, signal),

  GetUsedCashes: (userId: Id, page?: number, signal?: AbortSignal) =>
    _GetCash({ userId, page, type: 'use' }, signal),
};
