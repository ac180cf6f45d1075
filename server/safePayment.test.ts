/*
 * Follows the money and the state of lessons through a town. Each test builds a fresh town with
 * one tutor and one parent, lets teach lay out periods of lessons between them, and then reads the
 * class, its plans, the chat room or the members' balances. Balances and unread counts are taken
 * before the step under test, as the expectations are differences and not fixed totals.
 */
import { balanceOf } from './cash';
import { unreadBy } from './records/chat';
import { say, sayCard } from './rooms';
import { pointsOf } from './roles/user/membership';
import { awaitsNext, catchUp, settle } from './safePayment';
import { type Lessons, teach } from './scenarios/lessons';
import { addLearners, addTutors } from './scenarios/members';
import { Town } from './town';
import { classSeenBy } from './views/safePayment';

const held = 'confirmed' as const;
const makeUp = { state: 'completed', journal: held } as const;

// catchUp ends a class when enough regular lessons are given and every given lesson is settled.
// Two make-ups do not fill the places of two regular lessons, so that class goes on. A paid
// make-up still to come is given but not settled, and holds the end back; an unpaid one is left
// out of the count.
test.each<[string, Partial<Lessons>, string]>([
  ['two of four lessons', { periods: [[held, held]] }, 'in_progress'],
  [
    'two lessons and two more',
    { periods: [[held, held]], makeUps: [makeUp, makeUp] },
    'in_progress',
  ],
  ['all four', {}, 'finished'],
  ['all four, and one more to come', { makeUps: [{ state: 'completed' }] }, 'in_progress'],
  [
    'all four, and one more that nobody has paid',
    { makeUps: [{ state: 'requested' }] },
    'finished',
  ],
])('lessons for a while, after %s', (_, lessons, state) => {
  const town = new Town(() => {});
  const pair = { tutor: addTutors(town).minji, parent: addLearners(town).seojun };
  // The lessons of a case are spread over these, so a case without periods keeps all four
  // confirmed. The type matters: catchUp finishes no class of another type.
  const all = { lessonType: 'short_term', periods: [[held, held, held, held]] } as const;
  const class_ = teach(town, pair, { ...all, ...lessons } as Lessons);
  catchUp(town);
  expect(class_.state).toBe(state);
});

test('the tutor is reminded of the next month until it is settled', () => {
  const town = new Town(() => {});
  const pair = { tutor: addTutors(town).minji, parent: addLearners(town).seojun };
  const class_ = teach(town, pair, { periods: [[held, held, held, held]] });
  expect(awaitsNext(town, class_)).toBe(true);
  // awaitsNext asks just whether this is set, so the date itself plays no part.
  class_.escrowCanceledAtByTutor = '2027-01-01';
  expect(awaitsNext(town, class_)).toBe(false);
});

test('a journal that a tutor sends reads none of what the parent has written', () => {
  const town = new Town(() => {});
  const pair = { tutor: addTutors(town).minji, parent: addLearners(town).seojun };
  const { offerId } = teach(town, pair, { periods: [[]] });
  const offer = town.offers.get(offerId)!;
  const room = town.rooms.get(offer.chatRoomId)!;
  // A function, so that the count is taken again after the card is sent.
  const unread = () => unreadBy(room, pair.tutor.id).length;
  say(town, room, pair.parent.id, '내일 뵐게요.');
  const before = unread();
  sayCard(town, offer, pair.tutor.id, { title: '수업일지를 작성했어요.' });
  expect(unread()).toBe(before);
});

test('what both sides read of a month comes out to the won', () => {
  const town = new Town(() => {});
  const pair = { tutor: addTutors(town).minji, parent: addLearners(town).seojun };
  const class_ = teach(town, pair, { periods: [[held], [held, held, held]], hadTrial: true });
  const plan = town.plans.all().at(-1)!;
  const month = town.sessions.filter(({ planId }) => planId === plan.id);
  // Three lessons do not divide 400,000 evenly: two get 133,333 and the last 133,334. The count
  // must equal the number of sessions, or the rounding would not come out.
  Object.assign(plan, { lessonFee: 400_000, totalSessionCount: month.length });
  for (const session of month) {
    // settle fills in a settlement just where there is none, so an old one would keep its amount
    // from before the fee was changed.
    session.settlement = undefined;
    settle(town, session);
  }
  const sumFor = ({ id }: { id: string }) =>
    classSeenBy(town, class_, id).plan!.transactions!.reduce((sum, one) => sum + one.amount!, 0);
  expect(sumFor(pair.parent)).toBe(400_000);
  // A quarter stays with the service, less what it has kept of the trial.
  expect(sumFor(pair.tutor)).toBe(307_500);
});

test('the month after a trial earns points for what the trial has not paid yet', () => {
  const town = new Town(() => {});
  const pair = { tutor: addTutors(town).minji, parent: addLearners(town).seojun };
  const before = pair.tutor.membership.point;
  const { benefit } = teach(town, pair, { periods: [[held], []], hadTrial: true });
  // keptOf takes the trial's fee off the month's, so both together come to one quarter of the
  // month's fee, not to more.
  const earned = benefit.lessonFee! / 4;
  expect(pair.tutor.membership.point).toBe(before + earned);
  expect(pointsOf(town, pair.tutor).reduce((sum, { point }) => sum + point!, 0)).toBe(earned);
});

test('the first month paid earns points for both, and cash for the tutor', () => {
  const town = new Town(() => {});
  const pair = { tutor: addTutors(town).minji, parent: addLearners(town).seojun };
  const points = () => [pair.tutor.membership.point, pair.parent.membership.point];
  const [tutor, parent] = points();
  const cash = balanceOf(town, pair.tutor.id);
  const { benefit } = teach(town, pair, { periods: [[], []] });
  // With a lesson fee of 400,000 this is 100,000 points for each side, and a twentieth of it,
  // 5,000, in cash for the tutor.
  const usageFee = benefit.lessonFee! / 4;
  expect(points()).toEqual([tutor + usageFee, parent + usageFee]);
  expect(balanceOf(town, pair.tutor.id)).toBe(cash + usageFee / 20);
  // completePayment copies the date from periods with a seq below 2, so later months leave it
  // alone.
  expect(benefit.firstLessonDate).toBe(town.plans.all()[0].firstLessonDate);
});
