/*
 * Serves the lessons of a class: reports on regular and make-up lessons, and the payment requests
 * that make-up lessons need. Handlers find their class or lesson through ownClass or ownSession,
 * then narrow to one side with asTutor or asParent where tutor and parent differ. A report starts
 * as created, becomes confirmed or canceled, and can be deleted once canceled, which frees the
 * lesson for a new report. A make-up lesson and its payment point at each other, through paymentId
 * and sessionIds, so a change on one side has to be carried over to the other.
 */
import type { SessionReport } from '@/records/escrow';
import { sameId, type Id } from '@/utils/ids';
import type { Call, Operations } from '../../call';
import { isJustMade } from '../../records/repeat';
import type { StoredClass, StoredSession } from '../../records/safePayment';
import { sayCard } from '../../rooms';
import {
  alert,
  isPaid,
  paymentOf,
  paymentsOf,
  periodsOf,
  refuseIfPaying,
  replacePayment,
  requestPayment,
  sessionsOf,
  settle,
} from '../../safePayment';
import type { Town } from '../../town';
import { paymentSeenBy, reportsOf, reportView, sessionSeen } from '../../views/safePayment';
import { asParent, asTutor, ownClass } from './access';
import { answering, answerPayment } from './offers';

interface WantedLesson {
  makeUpSessionLessonDate: string;
  makeUpSessionLessonFee: number;
}

/**
 * A lesson of another class gets the same refusal as an unknown one. The access of ownClass is
 * spread into the result, so asTutor and asParent can take it just as they take that of ownClass.
 */
function ownSession(call: Call) {
  const access = ownClass(call);
  const session = call.town.sessions.get(call.params.sessionId);
  if (!session || session.classId !== access.class_.id) throw alert('수업을 찾을 수 없어요.');
  return { ...access, session };
}

/** A request for just these make-up lessons, sent again because its line broke. */
function justRequested(town: Town, class_: StoredClass, wanted: WantedLesson[]) {
  // Number makes a fee typed as text equal to the stored one: "30000" and 30000 give the same
  // text. The order of the lessons counts too, so the same two dates the other way round are a
  // different request.
  const textOf = (lessons: Partial<WantedLesson>[]) =>
    lessons
      .map((one) => `${one.makeUpSessionLessonDate} ${Number(one.makeUpSessionLessonFee)}`)
      .join();
  // The payments are those of the whole offer, which may have other classes, hence the check that
  // the lessons belong to this class. A payment that was replaced is passed over, as it can no
  // longer be answered.
  return paymentsOf(town, class_.offerId).find((payment) => {
    const lessons = payment.sessionIds.flatMap((id) => town.sessions.get(id) ?? []);
    return (
      isJustMade(payment) &&
      !payment.isReplaced &&
      lessons.every(({ classId }) => classId === class_.id) &&
      textOf(lessons) === textOf(wanted)
    );
  });
}

/**
 * Serves both a new request and, with before, a second request for one lesson whose date or fee
 * has changed. The lesson then keeps its id and seq but gets a new payment.
 */
function requestLessons(call: Call, wanted: WantedLesson[], before?: StoredSession) {
  const { town } = call;
  const { class_, offer, userId } = asTutor(ownClass(call));
  const { current } = periodsOf(town, class_);
  // Written as not greater than zero so that a missing fee or one that is no number is refused
  // along with zero and negatives. One bad lesson refuses the whole request before anything is
  // stored.
  if (wanted.some((one) => !one.makeUpSessionLessonDate || !(one.makeUpSessionLessonFee > 0))) {
    throw alert('수업 정보를 확인해주세요.');
  }
  // Only new requests are looked up. A changed lesson goes on to a new payment even if its words
  // are the same as before.
  const held = !before && justRequested(town, class_, wanted);
  if (held) return { transaction: paymentSeenBy(town, held, userId) };
  // Read before the lesson is stored anew, because the new record has no paymentId until the loop
  // below sets it.
  const replaced = before && paymentOf(town, before);
  replacePayment(replaced);
  const sessions = wanted.map(({ makeUpSessionLessonDate, makeUpSessionLessonFee }, i) =>
    town.sessions.add({
      id: before?.id ?? town.nextId(),
      classId: class_.id,
      planId: current.id,
      seq: before?.seq ?? sessionsOf(town, class_.id).length + i + 1,
      type: 'make_up_session',
      makeUpSessionLessonDate,
      makeUpSessionLessonFee: Number(makeUpSessionLessonFee),
    }),
  );
  // What was asked for together stays so.
  const sessionIds = replaced?.sessionIds ?? sessions.map(({ id }) => id);
  const payment = requestPayment(town, offer, { planIds: [], sessionIds });
  // A replaced request may hold lessons that were not edited, and they must follow to the new
  // payment as well. If lessons 7 and 8 were asked for together and 8 changes, the new payment
  // holds both and both get its id. The lookup relies on withdrawn lessons having been taken out
  // of sessionIds.
  for (const id of sessionIds) town.sessions.get(id)!.paymentId = payment.id;
  const transaction = paymentSeenBy(town, payment, userId);
  const type = 'tutor_request_payment_make_up_session';
  // A repeated request gets its own card type and names the payment it replaces, so the earlier
  // card can be matched to it.
  sayCard(town, offer, userId, {
    type: replaced ? `${type}_again` : type,
    title: '보충수업 수업료를 요청했어요.',
    transaction,
    canceledTransactionId: replaced?.id,
  });
  return { transaction };
}

/**
 * Keyed by the state in the query of the make-up list. A lesson without a payment counts as
 * before_settlement, since undefined is not 'rejected'.
 */
const filters: Record<string, (call: Call, session: StoredSession) => boolean> = {
  before_settlement: ({ town }, session) =>
    paymentOf(town, session)?.state !== 'rejected' && !session.report,
  payment_rejected: ({ town }, session) => paymentOf(town, session)?.state === 'rejected',
  in_scheduled: ({ town }, session) => isPaid(town, session) && !session.report,
};

/**
 * A sessionId of '0' stands for the next regular lesson of the current period, which is created
 * here if need be. Another id names a lesson that exists already, such as a make-up lesson.
 */
function sendReport(call: Call) {
  const { town, params, body } = call;
  const { class_, offer, userId } = asTutor(ownClass(call));
  const { session: about, images, ...written } = body<SessionReport>('report');
  const { current, next: nextPeriod } = periodsOf(town, class_);
  const isRegular = params.sessionId === '0';
  const regular = sessionsOf(town, class_.id).filter(
    (one) => one.planId === current.id && one.type === 'normal_session',
  );
  // A regular lesson without a report is one whose canceled report was deleted, and it is filled
  // before a new lesson is made. With lessons 1 to 3 held and the report of 2 deleted, next is 2;
  // with all three reported, next is 4.
  const free = regular.find(({ report }) => !report);
  if (isRegular && !free && regular.length >= current.totalSessionCount) {
    throw alert('이번 수업의 일지를 모두 작성했어요.');
  }
  // What broke off is sent again by phones and browsers: it must not stand for the next lesson.
  const next = free?.seq ?? regular.length + 1;
  // The sender may say which lesson the report is for. If report 3 arrives twice, the second finds
  // next at 4 and is refused instead of becoming lesson 4. Without a seq the check passes.
  if (isRegular && (about?.seq ?? next) !== next) {
    throw alert('수업 회차가 달라졌어요. 수업일지를 확인하고 다시 전송해주세요.');
  }
  const session = isRegular
    ? (free ??
      town.sessions.add({
        id: town.nextId(),
        classId: class_.id,
        planId: current.id,
        seq: regular.length + 1,
        type: 'normal_session',
      }))
    : ownSession(call).session;
  // Matters for lessons named by id, since the regular branch yields a lesson that has no report
  // yet.
  if (session.report) throw alert('이미 작성한 수업일지예요.');
  // The fields set here follow the spread, so an id, state or creation time in the body cannot
  // replace them.
  session.report = {
    ...written,
    id: town.nextId(),
    state: 'created',
    createdAt: new Date().toISOString(),
    images: images?.map((image) => town.keepPicture(image)),
  };
  // In a period of 4 lessons, report 4 is the last one. If no next period exists by then, the card
  // turns into a reminder to request payment. Make-up lessons do not count towards the period.
  const isLast = isRegular && session.seq >= current.totalSessionCount;
  sayCard(
    town,
    offer,
    userId,
    {
      type: isLast && !nextPeriod ? 'need_payment_request' : undefined,
      title: '수업일지를 작성했어요.',
      classIds: [class_.id],
    },
    '수업일지를 보냈어요. 24시간 안에 확인해주세요.',
  );
  return { report: reportView(town, session) };
}

const R = '/api/lesson/class/:classId/session/:sessionId/report';
const M = '/api/lesson/class/:classId/session/make-up';

export const sessionOperations: Operations = {
  'GET /api/lesson/class/:classId/report': (call) => ({
    reports: reportsOf(call.town, ownClass(call).class_),
  }),
  [`GET ${R}`]: (call) => {
    const report = reportView(call.town, ownSession(call).session);
    if (!report) throw alert('수업일지를 찾을 수 없어요.');
    return { report };
  },
  [`POST ${R}`]: sendReport,
  // Only a created report can be confirmed, so a second press is refused before it could settle
  // the lesson again.
  [`PATCH ${R}/confirm`]: (call) => {
    const { session } = asParent(ownSession(call));
    if (session.report?.state !== 'created') throw alert('이미 답변한 수업일지예요.');
    session.report = { ...session.report, state: 'confirmed' };
    settle(call.town, session);
  },
  // The canceled report stays on the lesson until the tutor deletes it. What the parent sent along
  // goes to the log and not into the report.
  [`PATCH ${R}/cancel`]: (call) => {
    const { session, userId } = asParent(ownSession(call));
    if (session.report?.state !== 'created') throw alert('이미 답변한 수업일지예요.');
    session.report = { ...session.report, state: 'canceled' };
    call.town.log('cancel-report', { userId, sessionId: session.id, ...call.whole<object>() });
  },
  [`DELETE ${R}`]: (call) => {
    const { session } = asTutor(ownSession(call));
    // Whoever tries again after a lost answer finds it gone.
    if (!session.report) return;
    // A created or confirmed report must stay. Clearing a canceled one makes the lesson free again
    // for sendReport.
    if (session.report.state !== 'canceled') throw alert('취소된 수업일지만 삭제할 수 있어요.');
    session.report = undefined;
  },
  [`GET ${M}`]: (call) => {
    // A missing or unknown state applies no filter, so the whole list of make-up lessons comes
    // back.
    const keeps = filters[call.query.text('state') ?? ''] ?? (() => true);
    return {
      sessions: sessionsOf(call.town, ownClass(call).class_.id)
        .filter((one) => one.type === 'make_up_session' && keeps(call, one))
        .map((one) => sessionSeen(call.town, one)),
    };
  },
  [`GET ${M}/by-transaction`]: (call) => {
    const { class_, offer, userId } = ownClass(call);
    // Payments belong to the offer, not to the class. One is listed here if at least one of its
    // lessons is in this class and it still waits for an outcome.
    const isOwn = (id: number) => call.town.sessions.get(id)?.classId === class_.id;
    return {
      transactions: paymentsOf(call.town, offer.id)
        .filter(
          ({ sessionIds, state, isReplaced }) =>
            sessionIds.some(isOwn) && !isReplaced && !['completed', 'rejected'].includes(state),
        )
        .map((payment) => paymentSeenBy(call.town, payment, userId)),
    };
  },
  [`POST ${M}`]: (call) => requestLessons(call, call.body<WantedLesson[]>('sessions')),
  [`POST ${M}/transaction/:transactionId/payment`]: (call) => {
    const { town, params } = call;
    const { offer, userId } = asParent(ownClass(call));
    const payment = town.payments.get(params.transactionId);
    // An older card may still point at a payment that a newer request has replaced, and that one
    // must not be paid.
    if (!payment || payment.isReplaced) throw alert('취소된 결제 요청이에요.');
    const ids = call.body<Id[]>('acceptedSessionIds');
    // The callback tells for a lesson of the payment whether the parent accepted it. sameId is
    // used because the ids come from the body.
    answering(town, offer, userId, () =>
      answerPayment(town, payment, 'sessionIds', (id) => ids.some((one) => sameId(one, id))),
    );
  },
  [`PATCH ${M}/:sessionId/payment`]: (call) =>
    requestLessons(call, [call.body<WantedLesson>('session')], ownSession(call).session),
  [`DELETE ${M}/:sessionId/payment`]: (call) => {
    const { session } = asTutor(ownSession(call));
    const payment = paymentOf(call.town, session);
    // Checked before anything changes, so a refusal leaves both the lesson and its payment as they
    // were.
    refuseIfPaying(payment);
    // What was asked for with it stays.
    if (payment && payment.sessionIds.length > 1) {
      // Taking lesson 7 out of a payment for 7 and 8 leaves one for 8 alone. A payment with no
      // other lesson is replaced as a whole in the branch below.
      payment.sessionIds = payment.sessionIds.filter((id) => id !== session.id);
    } else replacePayment(payment);
    call.town.sessions.remove(session.id);
  },
};
