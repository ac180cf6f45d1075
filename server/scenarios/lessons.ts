/*
 * Builds classes under safe payment at a chosen stage. teach gets an offer from agree, adds the
 * class, then goes through the paid periods with their plans, payments and journals, then the
 * make-up lessons, and last the period that comes next. Payments and settlements go through the
 * server's own safe payment functions, and their dates are then moved into the past. Ids come from
 * the town's counter, so several classes can be built in one town.
 */
import type { EscrowTransactionState, SessionReportState } from '@/records/escrow';
import type { LessonType } from '@/records/matching';
import type { Account } from '../records/account';
import type { StoredOffer } from '../records/offer';
import type { StoredClass, StoredPlan, StoredSession } from '../records/safePayment';
import { completePayment, requestPayment, settle } from '../safePayment';
import type { Town } from '../town';
import { daysAgo, hoursAgo, post, talk } from './build';

/** How a journal stands; `settling`: the fee of the lesson is on its way to the tutor. */
export type Journal = SessionReportState | 'settling' | 'settledAlone';

interface MakeUp {
  state: EscrowTransactionState;
  journal?: Journal;
  /**
   * 80,000 if left out, the same as one lesson of a regular period (320,000 for four).
   */
  lessonFee?: number;
}

export interface Lessons {
  title?: string;
  lessonType?: LessonType;
  subjectIds?: string[];
  /** The journals of each paid period, the trial first if there was one. */
  periods: Journal[][];
  /**
   * Makes the first period number 0, the trial, and lets the following ones count from 1.
   */
  hadTrial?: boolean;
  /** How the payment of the following period stands, and in how many days that begins. */
  next?: [state: EscrowTransactionState, inDays: number];
  makeUps?: MakeUp[];
  /**
   * Laid over the finished class at the very end, so these values win over what teach has set.
   */
  class_?: Partial<StoredClass>;
}

interface Pair {
  tutor: Account;
  parent: Account;
}

const SESSIONS = 4;
const day = (days: number) => daysAgo(days).slice(0, 10);

/** A consultation under safe payment that has come to an agreement. */
export function agree(
  town: Town,
  { tutor, parent }: Pair,
  title = '안심결제 과외',
  subjectIds = ['201', '204'],
): StoredOffer {
  // The request is 120 days old and the talk starts 100 days ago, both before the lessons of up to
  // three periods, the first of which then begins 81 days ago.
  const request = post(town, parent, {
    id: String(town.nextId()),
    daysAgo: 120,
    title,
    requirementState: 'not_needed',
    gender: 'M',
    lessonGradeId: 7,
    canOfflineClass: true,
    subjectIds,
    address: parent.address ?? {},
    paymentMethod: 'escrow',
  });
  const { offer } = talk(town, {
    tutor,
    request,
    startedBy: tutor,
    since: 24 * 100,
    lines: [[parent, '안심결제로 진행할게요.', 24 * 99]],
  });
  return Object.assign(offer, { isEscrowAgreed: true });
}

/**
 * Turns the two extra kinds of journal into real report states: 'settling' is a confirmed report
 * whose settlement started two hours ago, and 'settledAlone' is a report still 'created' that has
 * autoSettledAt. Other values are stored as they are.
 */
function writeJournal(town: Town, session: StoredSession, journal: Journal, at: string) {
  const isSettling = journal === 'settling';
  session.report = {
    id: town.nextId(),
    lessonDate: at.slice(0, 10),
    content: JSON.stringify(['4d597e68-5bd6-43ba-940b-84317b841abe']),
    homeworkGrade: '100',
    comment: '그래프를 직접 그려보며 기울기를 찾아냈어요.',
    state: isSettling ? 'confirmed' : journal === 'settledAlone' ? 'created' : journal,
    createdAt: journal === 'created' || isSettling ? hoursAgo(3) : at,
    autoSettledAt: journal === 'settledAlone' ? at : undefined,
  };
  // A journal that waits for an answer or was canceled gets no settlement.
  if (journal === 'created' || journal === 'canceled') return;
  settle(town, session);
  // Comes after settle, because it changes the settlement which that call is expected to leave on
  // the session.
  session.settlement!.startedAt = isSettling ? hoursAgo(2) : at;
}

/** Lessons that have come this far, with everything that was paid and written on the way. */
export function teach(town: Town, pair: Pair, lessons: Lessons): StoredClass {
  const { title, lessonType = 'normal', periods, hadTrial, next, makeUps = [] } = lessons;
  const offer = agree(town, pair, title, lessons.subjectIds);
  const class_ = town.classes.add({
    id: town.nextId(),
    offerId: offer.id,
    title,
    state: 'in_progress',
    createdAt: daysAgo(100),
    benefit: { key: town.nextId() },
  });
  const isTrial = lessonType === 'demo_class';
  // With a trial, periods 0 and 1 get seq 0 and 1; without one they get 1 and 2. Seq 0 is what
  // makes a plan a trial, with one lesson for 50,000.
  const seqOf = (index: number) => index + (isTrial || hadTrial ? 0 : 1);
  const typeOf = (seq: number): LessonType => {
    if (seq === 0) return 'demo_class';
    // After a class that began as a trial, the next period is a normal one.
    return isTrial ? 'normal' : lessonType;
  };
  // paymentId is 0 until pay or askFor puts the real one in, so each call must be followed by one
  // of the two.
  const addPeriod = (index: number, firstLessonDate: string): StoredPlan => {
    const seq = seqOf(index);
    return town.plans.add({
      id: town.nextId(),
      classId: class_.id,
      seq,
      lessonType: typeOf(seq),
      subjects: offer.subjects,
      totalSessionCount: seq === 0 ? 1 : SESSIONS,
      lessonFee: seq === 0 ? 50_000 : 320_000,
      firstLessonDate,
      createdAt: daysAgo(1),
      paymentId: 0,
    });
  };
  const pay = (plan: StoredPlan, at: string) => {
    const payment = requestPayment(town, offer, { planIds: [plan.id], sessionIds: [] });
    plan.paymentId = payment.id;
    completePayment(town, payment);
    // Set after completePayment, so that the date given here is the one that remains.
    payment.completedAt = at;
  };

  periods.forEach((journals, index) => {
    // The latest period began 21 days ago and earlier ones 30 days before each other: with two
    // periods they began 51 and 21 days ago. Payment is two days earlier, and lessons follow every
    // four days, at 21, 17, 13 and 9 days ago.
    const began = 21 + (periods.length - 1 - index) * 30;
    const plan = addPeriod(index, day(began));
    pay(plan, daysAgo(began + 2));
    journals.forEach((journal, at) => {
      const session = town.sessions.add({
        id: town.nextId(),
        classId: class_.id,
        planId: plan.id,
        seq: at + 1,
        type: 'normal_session',
      });
      writeJournal(town, session, journal, daysAgo(began - at * 4));
    });
  });
  // Taken before the next period is added, so make-up lessons belong to the last period that was
  // taught. With no periods there is no plan, and a make-up lesson would throw.
  const current = town.plans.filter(({ classId }) => classId === class_.id).at(-1)!;
  for (const { state, journal, lessonFee = 80_000 } of makeUps) {
    const session = town.sessions.add({
      id: town.nextId(),
      classId: class_.id,
      planId: current.id,
      seq: 1,
      type: 'make_up_session',
      makeUpSessionLessonDate: day(-3),
      makeUpSessionLessonFee: lessonFee,
    });
    const wanted = { planIds: [], sessionIds: [session.id] };
    // The payment is created directly in the wanted state and names the session, not a plan. Here
    // a completed one gets just its date, without completePayment.
    const payment = requestPayment(town, offer, wanted, state);
    session.paymentId = payment.id;
    if (state === 'completed') payment.completedAt = daysAgo(2);
    if (journal) writeJournal(town, session, journal, daysAgo(2));
  }
  if (next) {
    const [state, inDays] = next;
    // A negative age again: inDays of 5 begins five days from now.
    const plan = addPeriod(periods.length, day(-inDays));
    // A completed payment goes the full way and is five hours old; in other states the plan is
    // tied to a payment that still stands there.
    if (state === 'completed') pay(plan, hoursAgo(5));
    else plan.paymentId = askFor(town, offer, [plan], state).id;
  }
  return Object.assign(class_, lessons.class_);
}

export function askFor(
  town: Town,
  offer: StoredOffer,
  plans: StoredPlan[],
  state: EscrowTransactionState,
  isFirst?: boolean,
) {
  const wanted = { planIds: plans.map(({ id }) => id), sessionIds: [], isFirst };
  const account = {
    bankName: '국민은행',
    accountNumber: '901210005400',
    accountHolder: '벨모과외',
    expireTime: daysAgo(-1),
  };
  const isIssued = state === 'in_progress' || state === 'check_payment';
  // Account details, valid until tomorrow, are added in two states. In the others `isIssued &&
  // account` is false, which Object.assign ignores.
  return Object.assign(requestPayment(town, offer, wanted, state), isIssued && account);
}
