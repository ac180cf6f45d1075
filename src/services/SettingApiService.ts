import type { AlarmSetting } from '@/records/alarm';
import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';

const api = serverApi('UserServer');

export const SettingApiService = {
  getAlarm: (userId: Id, alarmType: string, signal?: AbortSignal) =>
    api.get<{ item: AlarmSetting }>('/api/setting/alarm', { query: { userId, alarmType }, signal }),

  SaveAlarm: (query: { userId: Id; alarmType: string; isOff: boolean }) =>
    api.post('/api/setting/alarm', { query }),

  /** Withdraws the account for good. */
  ExitUser: (userId: Id, type: string, ment: string) =>
    api.post('/api/setting/exitmember', { body: { exit: { userId, type, ment } } }),
};
