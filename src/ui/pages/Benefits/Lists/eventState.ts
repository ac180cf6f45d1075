import type { EventApplyStatus } from '@/records/membership';

/** What a press on the event's button does. */
export type EventStep = 'wish' | 'tellLevel' | 'enter' | 'tellEntered';

/** Only those who have found pupils here may enter; who is too early reads that before all else. */
export function eventStep({ isEndEvent, membershipLevel = 0, canApply }: EventApplyStatus) {
  if (isEndEvent) return 'wish';
  if (membershipLevel < 1) return 'tellLevel';
  return canApply ? 'enter' : 'tellEntered';
}

const titles: Record<Exclude<EventStep, 'wish'>, string> = {
  tellLevel: '이벤트 응모하기',
  enter: '이벤트 응모하기',
  tellEntered: '응모 완료',
};

export function eventTitle(status: EventApplyStatus): string {
  const step: EventStep = eventStep(status);
  return step === 'wish'
    ? `다음에 또 해주세요! (${status.applyCount ?? 0}명 신청중)`
    : titles[step];
}
