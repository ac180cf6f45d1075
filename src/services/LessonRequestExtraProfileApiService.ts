import type { LessonRequestExtraProfile } from '@/records/request';
import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';

const api = serverApi('LessonServer');
const PATH = '/api/lesson/request/extra';

/** The extra conditions of a request, read and written whole. */
export const LessonRequestExtraProfileApiService = {
  GetProfile: (requestId: Id, signal?: AbortSignal) =>
    api.get<{ extraProfile: LessonRequestExtraProfile }>(PATH, { query: { requestId }, signal }),

  SaveProfile: (requestId: Id, extraProfile: LessonRequestExtraProfile) =>
    api.post(PATH, { query: { requestId }, body: { extraProfile } }),
};
