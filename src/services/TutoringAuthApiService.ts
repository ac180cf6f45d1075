import type { TutoringAuthMyInfo } from '@/records/verification';
import type { Picture } from '@/records/user';
import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';

export interface BusinessDocument {
  docType: string;
  photo: Picture;
  /** The papers of the full authentication are looked at in its place. */
  isSubstitutionDoc?: true;
}

const api = serverApi('UserServer');

export const TutoringAuthApiService = {
  GetTutoringAuthMyInfo: (userId: Id, signal?: AbortSignal) =>
    api.get<TutoringAuthMyInfo>('/api/user/authentication/businessDoc/my', {
      query: { userId },
      signal,
    }),

  SendTutoringAuthBusinessDoc: (userId: Id, item: BusinessDocument) =>
    api.post<{ authPhotos: Picture[] }>('/api/user/authentication/businessDoc', {
      query: { userId },
      body: { item },
    }),
};
