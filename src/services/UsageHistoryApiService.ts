import type { LearningContentCashCharge } from '@/records/learningContent';
import type { LessonMatching } from '@/records/matching';
import type { UserRole } from '@/records/user';
import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';

const api = serverApi('UserServer');

export const UsageHistoryApiService = {
  GetLessonMatchingHistory: (userId: Id, userRole: UserRole | undefined, signal?: AbortSignal) =>
    api.get<{ list: LessonMatching[] }>('/api/setting/history/lesson', {
      query: { userId, userRole },
      signal,
    }),

  GetLearningContentPaymentHistory: (userId: Id, page: number, signal?: AbortSignal) =>
    api.get<{ list: LearningContentCashCharge[] }>('/api/setting/history/learningContentPay', {
      query: { userId, page },
      signal,
    }),
};
