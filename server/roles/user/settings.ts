/*
 * Handles alarm settings, opinions, the web profile and leaving the service. An alarm's state is
 * worked out from defaults and overridden by what the account stores, and writing an alarm
 * replaces that stored entry. Leaving marks the account as deleted instead of removing it.
 */
import type { AlarmSetting, AlarmType } from '@/records/alarm';
import { isRunningClass } from '@/rules/class';
import { type Call, Refusal, type Operations } from '../../call';
import type { Account } from '../../records/account';
import { classesOf } from '../../safePayment';

const alarmTypes: AlarmType[] = [
  'push_chat',
  'push_notice',
  'push_information',
  'push_academy',
  'push_community',
  'push_marketing',
  'kakao_chat',
  'kakao_information',
  'kakao_service',
  'kakao_academy_chat',
  'kakao_learning_content',
  'kakao_academy',
];

const chatAlarms: readonly AlarmType[] = ['push_chat', 'kakao_chat'];

function alarmOf(account: Account, alarmType: AlarmType): AlarmSetting {
  const { alarms, agreesMarketing, createdAt } = account;
  // Chat stands for two ways and is off only when both are: push_chat off with kakao_chat on gives
  // isOff false. Marketing is off by default only after an explicit false, and the stored setting,
  // spread last, overrides these defaults.
  const isOff =
    alarmType === 'chat'
      ? chatAlarms.every((way) => alarms[way]?.isOff)
      : alarmType === 'push_marketing' && agreesMarketing === false;
  return { alarmType, isOff, createdAt, ...alarms[alarmType] };
}

function withdraw({ town, body }: Call) {
  const exit = body<{ userId: string; type?: string; ment?: string }>('exit');
  const member = town.member(exit.userId);
  // The check runs before any change, so a refused member keeps devices and certification.
  if (town.offersWith(member.id).some(({ id }) => classesOf(town, id).some(isRunningClass))) {
    throw new Refusal('안심결제로 진행 중인 수업이 있어 탈퇴할 수 없어요.');
  }
  member.deletedAt = new Date().toISOString();
  member.devices = [];
  // Without this entry, a plain signup with the number needs it certified afresh.
  town.certifications.delete(member.phoneNumber);
  town.log('exit', exit);
}

export const settingOperations: Operations = {
  'GET /api/setting/alarm': ({ town, query }) => {
    const account = town.member(query.text('userId'));
    const one = query.text('alarmType') as AlarmType | undefined;
    return one
      ? { item: alarmOf(account, one) }
      : { list: alarmTypes.map((alarmType) => alarmOf(account, alarmType)) };
  },
  'POST /api/setting/alarm': ({ town, query }) => {
    const account = town.member(query.text('userId'));
    const alarmType = query.text('alarmType') as AlarmType;
    const set = { isOff: query.flag('isOff'), createdAt: new Date().toISOString() };
    // Chat is written to both of its ways, which alarmOf then reads.
    for (const way of alarmType === 'chat' ? chatAlarms : [alarmType]) account.alarms[way] = set;
  },
  'POST /api/setting/opinion': ({ town, body }) =>
    town.logOnce('opinion', body<Record<string, unknown>>('opinion')),
  'GET /api/setting/webprofile': ({ town, query }) => {
    const { id, webProfileClosed = false } = town.member(query.text('userId'));
    const tutor = town.tutors.get(id);
    // A tutor's own record decides and holds the opposite sense, open rather than closed; the
    // account's flag serves those without one.
    return { isClose: tutor ? !tutor.openWebProfile : webProfileClosed };
  },
  'POST /api/setting/webprofile': ({ town, query }) => {
    const account = town.member(query.text('userId'));
    account.webProfileClosed = query.flag('isClose');
    const tutor = town.tutors.get(account.id);
    if (tutor) tutor.openWebProfile = !account.webProfileClosed;
  },
  'POST /api/setting/exitmember': withdraw,
};
