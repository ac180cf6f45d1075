/*
 * Lets members enter an event while it runs and ask to hear of the next one once it is over.
 * Entries and wishes are two separate sets of marks, and eventOf decides from the clock which
 * applies.
 */
import { Refusal, tellRefusal, type Call, type Operations } from '../../call';

function eventOf({ town, query }: Call) {
  const event = town.events.get(query.text('eventName'));
  if (!event) throw new Refusal('이벤트를 찾을 수 없어요.');
  const now = new Date().toISOString();
  // Times are compared as text, which works as long as the stored ones have the same UTC ISO form.
  // The end moment itself counts as over.
  return { id: event.id, hasBegun: event.startedAt <= now, isOver: event.finishedAt <= now };
}

export const eventOperations: Operations = {
  'GET /api/user/event': (call) => {
    const { town, query } = call;
    const { id, isOver } = eventOf(call);
    const { id: userId, membership } = town.member(query.text('userId'));
    return {
      canApply: !isOver && !town.hasMark(town.eventEntries, userId, id),
      membershipLevel: membership.level,
      isEndEvent: isOver,
      applyCount: town.eventWishes.size,
    };
  },
  'POST /api/user/event': (call) => {
    const { town, query } = call;
    const { id, hasBegun, isOver } = eventOf(call);
    const { id: userId, membership } = town.member(query.text('userId'));
    const marks = isOver ? town.eventWishes : town.eventEntries;
    // Must be read before setMark, or a first request would already look like a repeated one.
    const isKnown = town.hasMark(marks, userId, id);
    // These conditions hold for entries alone; a wish needs no membership level.
    if (!isOver) {
      if (!hasBegun) throw tellRefusal('아직 시작하지 않은 이벤트예요. 조금만 기다려 주세요!');
      if (!membership.level) throw tellRefusal('멤버십 레벨 1부터 응모할 수 있어요.');
      if (isKnown) throw tellRefusal('이미 응모하셨어요. 당첨 소식을 기다려 주세요!');
    }
    town.setMark(marks, userId, id, true);
    if (!isOver) return;
    return {
      alertMessage: isKnown ? '이미 신청하셨어요. 고마워요!' : '다음 이벤트 때 꼭 알려드릴게요!',
      applyCount: town.eventWishes.size,
    };
  },
};
