/*
 * Turns a tutor's request for money into the one API call that fits its kind. The `kind` field
 * selects the branch, which checks the ids it needs, fills gaps or trims the data, and hands back
 * the service's promise. When a needed value is missing the function returns undefined at once
 * instead of a promise, so callers must handle both.
 */
import type { EscrowClass, EscrowPlan, EscrowSession, EscrowTransaction } from '@/records/escrow';
import { EscrowLessonClassApiService as classApi } from '@/services/EscrowLessonClassApiService';
import {
  EscrowLessonOfferApiService as offerApi,
  type RequestedClass,
} from '@/services/EscrowLessonOfferApiService';
import type { ServiceResult } from '@/services/serverApi';
import type { Id } from '@/utils/ids';

/** One class, the next month, or the make-up lessons in `plan.sessions`. */
export type RequestEntry = EscrowClass & RequestedClass;

/**
 * What a tutor asks money for. Asked again, the last request counts; one that the parent has
 * refused and one for a make-up lesson are corrected in their place.
 */
export type Asked =
  | { kind: 'initial'; offerId?: Id; classes?: readonly RequestEntry[] }
  | { kind: 'nextPlan'; classId?: Id; plan?: EscrowPlan }
  | { kind: 'changeToNormal'; classId?: Id; class_: EscrowClass }
  | { kind: 'makeup'; classId?: Id; sessions?: readonly EscrowSession[] }
  | { kind: 'refused'; classId?: Id; planId?: Id; class_?: EscrowClass; plan?: EscrowPlan }
  | { kind: 'refusedMakeup'; classId?: Id; sessionId?: Id; session?: EscrowSession };

type Answer = Promise<ServiceResult<{ transaction: EscrowTransaction }>>;

/** Nothing goes out, and nothing comes back, where it is not known what the request is for. */
export function sendRequest(userId: Id, asked: Asked): Answer | undefined {
  // Handled before the others because it goes by an offer; the kinds below all need a `classId`.
  if (asked.kind === 'initial') {
    const { offerId, classes } = asked;
    if (offerId === undefined || !classes) return undefined;
    // The spread makes a new, mutable array from the readonly list.
    return offerApi.requestClassPayment({ userId, offerId, classes: [...classes] });
  }
  if (asked.classId === undefined) return undefined;
  const ids = { userId, classId: asked.classId };
  switch (asked.kind) {
    case 'nextPlan': {
      const { firstLessonDate, totalSessionCount, lessonFee } = asked.plan ?? {};
      // Tests for falsy values, so an empty date, a count of 0 or a fee of 0 stops the request
      // just as a missing plan does.
      if (!firstLessonDate || !totalSessionCount || !lessonFee) return undefined;
      return classApi.requestNextPlanPayment({ ...ids, plan: asked.plan! });
    }
    case 'changeToNormal': {
      // Unlike `nextPlan`, this kind fills gaps instead of stopping. A `short_term` class with
      // just a fee of 1 goes out with no subjects, an empty date, 1 session and `shortAgree` true.
      // The `||` below also turns a count of 0 into 1, while a fee of 0 stays 0.
      const { lessonType = 'normal', subjects = [], plan = {} } = asked.class_;
      const { firstLessonDate = '', totalSessionCount, lessonFee = 0 } = plan;
      return classApi.changeToNormalEscrowClass({
        ...ids,
        lessonType,
        subjects,
        shortAgree: lessonType === 'short_term' || undefined,
        plan: { firstLessonDate, totalSessionCount: totalSessionCount || 1, lessonFee },
      });
    }
    // Copies date and fee alone, so ids and other session fields stay out of the request. Missing
    // sessions become an empty list.
    case 'makeup':
      return classApi.requestMakeUpSessionPayment({
        ...ids,
        sessions: (asked.sessions ?? []).map(
          ({ makeUpSessionLessonDate, makeUpSessionLessonFee }) => ({
            makeUpSessionLessonDate,
            makeUpSessionLessonFee,
          }),
        ),
      });
    case 'refused': {
      const { planId, class_, plan } = asked;
      // The plan's id is part of the address of the call. `findLostRequest` can supply a fresh one
      // before a repeat.
      if (planId === undefined) return undefined;
      return classApi.modifyPlanPaymentRequest({ ...ids, planId, class_, plan });
    }
    case 'refusedMakeup': {
      const { sessionId, session } = asked;
      // The id is taken from `sessionId`, not from the session, whose own `id` is ignored.
      if (sessionId === undefined || !session) return undefined;
      const { makeUpSessionLessonDate = '', makeUpSessionLessonFee = 0 } = session;
      return classApi.modifyMakeUpSessionPaymentRequest({
        ...ids,
        sessionId,
        session: { makeUpSessionLessonDate, makeUpSessionLessonFee },
      });
    }
  }
}
