/*
 * Builds a town where one tutor and one parent have lessons under safe payment in many different
 * states, with a few more pairs around them. fill first adds benefits and members, then runs the
 * lessons table through teach, and last adds the cases that table doesn't cover: first payments
 * still waiting and parents who left or were blocked. Accounts have to exist before teach or agree
 * can pair them. The table is built when the module loads, so its relative dates are worked out
 * then, and those inside the functions when fill runs.
 */
import { addPlan } from '../roles/escrow/offers';
import type { Account } from '../records/account';
import type { Town } from '../town';
import type { Person } from '.';
import { fillBenefits } from './benefits';
import { addMember, daysAgo, post } from './build';
import { agree, askFor, type Journal, type Lessons, teach } from './lessons';
import { addLearners, addTutors } from './members';

/**
 * The phone numbers have to match accounts that fill creates: three come from members.ts, and 유나맘
 * is added in fill itself.
 */
export const people: Person[] = [
  { role: '선생님', name: '민지쌤', phoneNumber: '01000000101' },
  { role: '선생님', name: '도윤쌤', phoneNumber: '01000000102', note: '수업이 하나예요' },
  { role: '학부모', name: '서준맘', phoneNumber: '01000000301' },
  { role: '학부모', name: '유나맘', phoneNumber: '01000000323', note: '안심결제가 처음이에요' },
];

/**
 * Four confirmed journals make a full month. Many entries share this one array, and [month, month]
 * holds it twice, so it must not be changed in place.
 */
const month: Journal[] = ['confirmed', 'confirmed', 'confirmed', 'confirmed'];
/**
 * as const keeps the literal type, which lets the spread fit lessonType in Lessons.
 */
const trial = { lessonType: 'demo_class' } as const;
const short = { lessonType: 'short_term' } as const;

/** Named after how they stand. */
const lessons: Lessons[] = [
  { title: '첫 달 진행 중', periods: [['confirmed', 'settling']] },
  { title: '일지 확인 전', periods: [['confirmed', 'settledAlone', 'created']] },
  { title: '한 달을 마침', periods: [month] },
  { title: '둘째 달을 마침', periods: [month, month] },
  { title: '취소된 수업이 있음', periods: [['confirmed', 'confirmed', 'confirmed', 'canceled']] },
  { title: '보충수업 일지 전', periods: [month], makeUps: [{ state: 'completed' }] },
  {
    title: '보충수업 결제 중',
    periods: [['confirmed']],
    makeUps: [{ state: 'requested' }, { state: 'check_payment' }, { state: 'rejected' }],
  },
  { title: '다음 달 예약됨', periods: [month], next: ['scheduled', 20] },
  { title: '다음 달 요청함', periods: [month], next: ['requested', 5] },
  { title: '다음 달 미납', periods: [month], next: ['requested', -1] },
  { title: '다음 달 계좌 발급', periods: [month], next: ['in_progress', 5] },
  { title: '다음 달 입금 확인 중', periods: [month], next: ['check_payment', 5] },
  { title: '다음 달 거절됨', periods: [month], next: ['rejected', 5] },
  { title: '다음 달 결제됨', periods: [['confirmed', 'confirmed']], next: ['completed', 5] },
  { title: '다음 달 협의 중', periods: [month], class_: { state: 'in_discussion' } },
  { title: '시범 전', ...trial, periods: [[]] },
  { title: '시범을 마침', ...trial, periods: [['confirmed']] },
  { title: '시범이 취소됨', ...trial, periods: [['canceled']] },
  {
    title: '시범 후 고민 중',
    ...trial,
    periods: [['settling']],
    class_: { state: 'in_considering' },
  },
  {
    title: '시범 후 계속하기로 함',
    ...trial,
    periods: [['confirmed']],
    class_: { continued: { firstLessonDate: daysAgo(-9).slice(0, 10), lessonFee: 360_000 } },
  },
  { title: '시범에서 이어진 첫 달', hadTrial: true, periods: [['confirmed'], ['confirmed']] },
  { title: '단기 진행 중', ...short, periods: [['confirmed', 'created']] },
  {
    title: '선생님이 해지 요청',
    periods: [['confirmed']],
    class_: { escrowCanceledAtByTutor: daysAgo(1) },
  },
  {
    title: '학부모가 해지 요청',
    periods: [['confirmed']],
    class_: { escrowCanceledAt: daysAgo(1) },
  },
  { title: '끝난 정규', periods: [month, month], class_: ended(10) },
  { title: '끝난 단기', ...short, periods: [month], class_: ended(20) },
  { title: '끝난 시범', ...trial, periods: [['confirmed']], class_: ended(30) },
];

/**
 * A function declaration on purpose of order: the table above calls it while the module loads,
 * where a const arrow would not be initialised yet.
 */
function ended(days: number) {
  return { state: 'finished', finishedAt: daysAgo(days) } as const;
}

/** Lessons under safe payment in every state, seen from both sides. */
export function fill(town: Town) {
  fillBenefits(town);
  // 하은쌤 and 태오쌤 are registered as well, but take no part in these lessons.
  const { minji, doyun } = addTutors(town);
  const { seojun, jiwoo } = addLearners(town);
  const pair = { tutor: minji, parent: seojun };
  for (const one of lessons) teach(town, pair, one);
  // These two give 민지쌤 a second parent and 도윤쌤 a single lesson, as the note in people says.
  teach(town, { tutor: minji, parent: jiwoo }, { periods: [['confirmed']] });
  teach(town, { tutor: doyun, parent: seojun }, { periods: [['confirmed']] });
  addWaiting(town, pair);
  leaveAndReturn(town, minji);

  const yuna = addMember(town, 'parent', {
    id: '323',
    nickname: '유나맘',
    phoneNumber: '01000000323',
    gender: 'F',
  });
  // 유나맘 has a request but no lesson, in line with the note that safe payment is new to this
  // parent.
  post(town, yuna, {
    id: '3231',
    daysAgo: 1,
    title: '초6 유나 영어',
    requirementState: 'needed',
    gender: 'F',
    lessonGradeId: 9,
    canOfflineClass: true,
    subjectIds: ['301'],
    address: {},
    paymentMethod: 'escrow',
  });

  // Just 민지쌤 gets an account for settlements; 도윤쌤 is left without one.
  town.settlementAccounts.add({
    id: minji.id,
    account: { type: 'INDIVIDUAL', bank: '88', accountNumber: '11012345678', holderName: '김민지' },
    showApprovalRequired: false,
  });
}

/** First requests, and what the parent has told before there is one. */
function addWaiting(town: Town, pair: { tutor: Account; parent: Account }) {
  // Creates one offer with count classes, a plan for each, and a single payment over them. inDays
  // sets the first lesson that many days ahead.
  const ask = (count: number, state: 'requested' | 'rejected', inDays: number) => {
    // More than one class takes three subjects, a single class one.
    const offer = agree(town, pair, '첫 결제 요청', count > 1 ? ['201', '204', '205'] : ['201']);
    // The first plan is the regular one, with 8 sessions for 480,000; later ones are trials of 1
    // session for 40,000. ask(2, ...) therefore asks for 520,000 across two plans.
    const plans = Array.from({ length: count }, (_, index) => {
      const class_ = town.classes.add({
        id: town.nextId(),
        offerId: offer.id,
        state: 'wait_payment',
        createdAt: daysAgo(1),
        benefit: { key: town.nextId() },
      });
      // A negative count of days reaches forward: inDays 6 gives daysAgo(-6), six days from now,
      // and 0 gives today.
      return addPlan(town, class_.id, index === 0 ? 1 : 0, {
        lessonType: index === 0 ? 'normal' : 'demo_class',
        subjects: offer.subjects,
        plan: {
          firstLessonDate: daysAgo(-inDays).slice(0, 10),
          totalSessionCount: index === 0 ? 8 : 1,
          lessonFee: index === 0 ? 480_000 : 40_000,
        },
      });
    });
    const payment = askFor(town, offer, plans, state, true);
    // The link back can't be set earlier, because askFor needs the plans before there is a payment
    // id.
    for (const plan of plans) plan.paymentId = payment.id;
  };
  // Three cases: two plans in one payment, a first lesson that falls today, and a refused request.
  ask(2, 'requested', 6);
  ask(1, 'requested', 0);
  ask(1, 'rejected', 6);
  // Stops after the agreement: no class, plan or payment is made, just the date and fee that the
  // parent entered.
  agree(town, pair, '결정만 입력함').parentEntry = {
    firstLessonDate: daysAgo(-4).slice(0, 10),
    lessonFee: 400_000,
  };
}

/** Parents who can no longer be reached, or whom the tutor does not want to hear from. */
function leaveAndReturn(town: Town, tutor: Account) {
  // Expects a three-digit id, which completes the phone number: 324 gives 01000000324.
  const add = (id: string, nickname: string, facts: Partial<Account> = {}) => {
    const parent = addMember(town, 'parent', {
      id,
      nickname,
      phoneNumber: `01000000${id}`,
      gender: 'F',
    });
    const title = `${nickname}의 수업`;
    teach(town, { tutor, parent }, { title, periods: [month], next: ['requested', 5] });
    // The facts are applied after teach, so the lesson is set up with an ordinary parent who is
    // marked as deleted or barred afterwards.
    return Object.assign(parent, facts);
  };
  add('324', '떠난맘', { deletedAt: daysAgo(2) });
  add('325', '막힌맘', { isBlack: true });
  // The block is the tutor's own mark on the parent, so unlike the two above the parent's account
  // gets no extra facts.
  town.setMark(town.blocks, tutor.id, add('326', '차단맘').id, true);
}
