/*
 * Answers the escrow requests that concern a member as a whole: consent, settlement account, lists
 * of classes and payments, and the money still to be settled. It also joins these routes with
 * those for classes, offers and sessions into one table. The member's routes mostly start from
 * `offersOf`, which brings the town up to date and picks the offers, and then go from offers to
 * classes, plans and sessions. What leaves is passed through the views, so that the result fits
 * the member who looks.
 */
import { isFinished, isRunningClass } from '@/rules/class';
import { Refusal, type Call, type Operations } from '../../call';
import {
  isSettled,
  type SettlementAccount,
  type StoredPlan,
  type StoredSession,
} from '../../records/safePayment';
import {
  catchUp,
  classesOf,
  isPaid,
  keptOf,
  paymentsOf,
  periodsOf,
  sessionsOf,
  shareOfUsageFee,
} from '../../safePayment';
import type { Town } from '../../town';
import { memberSeenBy } from '../../views/account';
import { classSeenBy, partiesOf, paymentSeenBy } from '../../views/safePayment';
import { tutorSeenBy } from '../../views/tutor';
import { classOperations } from './classes';
import { offerPayments } from './offers';
import { sessionOperations } from './sessions';

/** Nobody but the tutor speaks for the introduction. */
function ownTutor({ town, params, query }: Call) {
  const tutor = town.tutors.get(params.tutorId);
  // An unknown introduction and one of another tutor are refused with the same message.
  if (!tutor || tutor.id !== query.text('userId')) throw new Refusal('내 소개서가 아니에요.');
  return tutor;
}

/** The tutor's standing consent to safe payment. */
const setConsent = (isEscrowAgreed: boolean) => (call: Call) => {
  ownTutor(call).isEscrowAgreed = isEscrowAgreed;
};

/**
 * The record is created on first use, even when it is merely read. The holder's name starts as the
 * verified name if there is one, otherwise as the nickname.
 */
const accountOf = (town: Town, id: string): SettlementAccount =>
  town.settlementAccounts.get(id) ??
  town.settlementAccounts.add({
    id,
    account: {
      type: 'INDIVIDUAL',
      holderName: town.member(id).authName ?? town.member(id).nickname,
    },
    showApprovalRequired: false,
  });

/**
 * The user must be a party to the offer: anyone who is not its tutor is taken for the parent and
 * gets the tutor's id.
 */
const counterpartOf = (town: Town, userId: string, offerId: number) => {
  const offer = town.offers.get(offerId)!;
  return offer.tutorId === userId ? town.requests.get(offer.requestId)!.userId : offer.tutorId;
};

/** Consultations of the member, with one other if the app asks for that. */
function offersOf({ town, params, query }: Call) {
  // This has to come before the offers are read, since the callers derive states and amounts from
  // them.
  catchUp(town);
  const target = query.text('targetUserId');
  return town
    .offersWith(params.userId)
    .filter(({ id }) => !target || counterpartOf(town, params.userId, id) === target);
}

/**
 * What still waits for money, and what the parent has decided before the tutor asked. A request for
 * later has not been sent yet; one that the parent has refused is for the tutor to correct.
 */
function waitingPayments(call: Call) {
  const { town, params } = call;
  const viewerId = params.userId;
  return offersOf(call).flatMap((offer) => {
    const isTutor = offer.tutorId === viewerId;
    // Completed and scheduled payments are hidden from both sides. Rejected ones are hidden from
    // the parent alone, so the tutor still finds them.
    const done = ['completed', 'scheduled', ...(isTutor ? [] : ['rejected'])];
    const parties = partiesOf(town, offer, viewerId);
    // Three kinds of entries share the list: payments, decisions on a running class with `offer`
    // and `class_`, and decisions before any class with `offer` alone. In the second kind the
    // values of `continued` override those of the offer's matching.
    return [
      ...paymentsOf(town, offer.id)
        .filter(({ state, isReplaced }) => !done.includes(state) && !isReplaced)
        .map((payment) => paymentSeenBy(town, payment, viewerId)),
      ...classesOf(town, offer.id)
        // The tutor has asked for money already, for later.
        .filter((class_) => class_.continued && !(isTutor && periodsOf(town, class_).next))
        .map((class_) => ({
          offer: { ...parties, matching: { ...parties.matching, ...class_.continued } },
          class_: classSeenBy(town, class_, viewerId),
        })),
      ...(offer.parentEntry ? [{ offer: parties }] : []),
    ];
  });
}

/**
 * The routes written out below come after the spreads, so a key repeated here would win over the
 * one spread in.
 */
export const escrow: Operations = {
  ...classOperations,
  ...offerPayments,
  ...sessionOperations,
  'PATCH /api/lesson/tutor/:tutorId/escrow/agree': setConsent(true),
  'PATCH /api/lesson/tutor/:tutorId/escrow/disagree': setConsent(false),
  'GET /api/lesson/tutor/:tutorId/escrow/account': (call) => {
    const { account, showApprovalRequired } = accountOf(call.town, ownTutor(call).id);
    return { account, showApprovalRequired };
  },
  'POST /api/lesson/tutor/:tutorId/escrow/account': (call) => {
    const held = accountOf(call.town, ownTutor(call).id);
    const account = call.body<SettlementAccount['account']>('account');
    // A number must have 10 to 14 digits and nothing else, and a missing one is refused too. Other
    // fields that are not sent keep the values already held.
    if (!/^\d{10,14}$/.test(account.accountNumber ?? '')) {
      throw new Refusal('계좌번호를 확인해주세요.');
    }
    held.account = { ...held.account, ...account };
  },
  'GET /api/user/:userId/lesson/class': (call) => {
    // Any state other than 'finished', including none at all, means running classes.
    const isWanted = call.query.text('state') === 'finished' ? isFinished : isRunningClass;
    return {
      classes: offersOf(call).flatMap((offer) =>
        classesOf(call.town, offer.id)
          .filter(isWanted)
          .map((class_) => classSeenBy(call.town, class_, call.params.userId)),
      ),
    };
  },
  'GET /api/user/:userId/lesson/class/by-transaction': (call) => ({
    transactions: waitingPayments(call).reverse(),
  }),
  'GET /api/user/:userId/lesson/class/escrow/target': (call) => {
    const { town, params } = call;
    const ids = offersOf(call)
      .filter(({ id }) => classesOf(town, id).length > 0)
      .map(({ id }) => counterpartOf(town, params.userId, id));
    // A counterpart with several offers is listed once. `tutors` is left undefined for someone
    // without an introduction.
    return {
      users: [...new Set(ids)].map((id) => ({
        ...memberSeenBy(town, town.members.get(id)!, params.userId),
        tutors: town.tutors.get(id) && [tutorSeenBy(town, town.tutors.get(id)!, params.userId)],
      })),
    };
  },
  'GET /api/user/:userId/settlement/amount': (call) => {
    // For each class this takes what was paid, less the service's part and what has been settled.
    // If 200_000 is paid, `keptOf` gives 50_000 and one lesson settled at 100_000 has a share of
    // 25_000, then 25_000 is still kept and 75_000 is waiting.
    const { town } = call;
    const classes = offersOf(call).flatMap(({ id }) => classesOf(town, id));
    // The service's share never comes to the tutor.
    const unsettled = classes.map(({ id }) => {
      const sessions = sessionsOf(town, id);
      const plans = town.plans.filter((plan) => plan.classId === id && isPaid(town, plan));
      const paid = plans.reduce((sum, plan) => sum + plan.lessonFee, 0);
      // Make-up lessons are paid apart from the plan, so their fees are added from the sessions,
      // and only once their payment has gone through.
      const extras = sessions
        .filter((one) => one.paymentId && isPaid(town, one))
        .reduce((sum, one) => sum + (one.makeUpSessionLessonFee ?? 0), 0);
      const kept = plans.reduce((sum, plan) => {
        const shares = settledOf(sessions, plan).map((one) => shareOfUsageFee(town, plan, one));
        return shares.reduce((rest, share) => rest - share, sum + keptOf(town, plan));
      }, 0);
      // Settled sessions of all types count here, whereas `settledOf` leaves out those that are
      // not normal lessons.
      const received = sessions
        .filter((one) => isSettled(one))
        .reduce((sum, { settlement }) => sum + settlement!.amount, 0);
      return paid + extras - kept - received;
    });
    return {
      isOnEscrowClass: classes.some(isRunningClass),
      waitingSettlementAmount: unsettled.reduce((sum, amount) => sum + amount, 0),
    };
  },
  'GET /api/user/:userId/check/exit': (call) => ({
    canExitState: !offersOf(call).some(({ id }) => classesOf(call.town, id).some(isRunningClass)),
  }),
  'POST /api/user/:userId/send/log': ({ town, params, query }) => {
    // If the room or the member's seat in it is not found, the call does nothing and still
    // succeeds.
    const seat = town.rooms
      .get(query.text('chatRoomId'))
      ?.seats.find(({ userId }) => userId === params.userId);
    if (seat) seat.hasSeenEscrowTip = true;
  },
};

const settledOf = (sessions: StoredSession[], { id }: StoredPlan) =>
  sessions.filter((one) => one.planId === id && one.type === 'normal_session' && isSettled(one));
