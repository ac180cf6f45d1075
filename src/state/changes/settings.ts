/*
 * Sends an alarm or web profile setting through saveRecord and then, only if the answer is a
 * success, brings the local records that depend on it into line. A failed answer goes back to the
 * caller before any of these dependent records is touched.
 */
import type { AlarmSetting, AlarmType, WebProfile } from '@/records/alarm';
import { SettingApiService } from '@/services/SettingApiService';
import type { Id } from '@/utils/ids';

import { alarms, saveRecord, tutors, webProfiles } from '../records';
import { ownTutor } from './saveTutor';

const chatAlarms: readonly AlarmType[] = ['push_chat', 'kakao_chat'];

/** Turns an alarm on or off. */
export async function saveAlarm(userId: Id, alarmType: AlarmType, isOff: boolean) {
  const answer = await saveRecord<AlarmSetting, unknown>(alarms, alarmType, {
    changes: { isOff },
    send: () => SettingApiService.SaveAlarm({ userId, alarmType, isOff }),
    learn: () => ({ isOff, createdAt: new Date().toISOString() }),
  });
  if (!answer.isSuccess) return answer;
  // The 'chat' alarm stands above both ways, so switching it sets each of them alike.
  if (alarmType === 'chat') for (const way of chatAlarms) alarms.change(way, { isOff });
  else if (chatAlarms.includes(alarmType)) {
    // 'chat' is off only once both ways are off: with push_chat off and kakao_chat on it stays on.
    // A way without a record counts as on.
    alarms.change('chat', { isOff: chatAlarms.every((way) => alarms.get(way)?.isOff) });
  }
  return answer;
}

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
