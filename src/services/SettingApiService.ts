import type { AlarmSetting, AlarmType } from '@/records/alarm';
import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';

const api = serverApi('UserServer');

export const SettingApiService = {
  sendOpinion: (userId: Id, ment: string) =>
    api.post('/api/setting/opinion', { body: { opinion: { userId, ment } } }),

  /** Answers the one that is named in `item`, without a name all of them in `list`. */
  getAlarm: (userId: Id, alarmType?: AlarmType, signal?: AbortSignal) =>
    api.get<{ item: AlarmSetting; list: AlarmSetting[] }>('/api/setting/alarm', {
      query: { userId, alarmType },
      signal,
    }),

  SaveAlarm: (query: { userId: Id; alarmType: AlarmType; isOff: boolean }) =>
    api.post('/api/setting/alarm', { query }),

  /** Withdraws the account for good. */
  ExitUser: (userId: Id, type: string, ment: string) =>
    api.post('/api/setting/exitmember', { body: { exit: { userId, type, ment } } }),

  GetIsPublicWebProfile: (userId: Id, signal?: AbortSignal) =>
    api.get<{ isClose: boolean }>('/api/setting/webprofile', { query: { userId }, signal }),

  SaveIsPublicWebProfile: (userId: Id, isClose: boolean) =>
    api.post('/api/setting/webprofile', { query: { userId, isClose } }),
};
