import type { AlarmSetting, AlarmType, WebProfile } from '@/records/alarm';
import { SettingApiService } from '@/services/SettingApiService';
import type { Id } from '@/utils/ids';

import { alarms, saveRecord, tutors, webProfiles } from '../records';
import { ownTutor } from './saveTutor';

/** Turns an alarm on or off. */
export const saveAlarm = (userId: Id, alarmType: AlarmType, isOff: boolean) =>
  saveRecord<AlarmSetting, unknown>(alarms, alarmType, {
    changes: { isOff },
    send: () => SettingApiService.SaveAlarm({ userId, alarmType, isOff }),
    learn: () => ({ isOff, createdAt: new Date().toISOString() }),
  });

/** Shows the member on the web site, or no longer. */
export async function saveWebProfile(userId: Id, isClose: boolean) {
  const answer = await saveRecord<WebProfile, unknown>(webProfiles, userId, {
    changes: { isClose },
    send: () => SettingApiService.SaveIsPublicWebProfile(userId, isClose),
  });
  // An introduction that stands there can be shared.
  if (answer.isSuccess) tutors.change(ownTutor().tutorId, { openWebProfile: !isClose });
  return answer;
}
