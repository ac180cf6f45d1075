/*
 * Checks, with plain calls and no mocks, which step and which kind of request the opening flags
 * lead to, what a next plan sends, and when the parent counts as having decided.
 */
import { askedBy, contentStepOf, hasParentDecided } from './requestForm';

const { isRequestPaymentNextPlan, isMakeupSession, isChangeToNormal, isInitialPaymentRequest } = {
  isRequestPaymentNextPlan: true,
  isMakeupSession: true,
  isChangeToNormal: true,
  isInitialPaymentRequest: true,
};

// With both the next-plan and the make-up flag, the step follows the first and the kind the
// second, because the two functions test the flags in different orders. The list holds one empty
// entry since askedBy reads the first entry's plan.
test.each([
  [{ isInitialPaymentRequest }, 'SettlementLessonInfo', 'initial'],
  [{ isChangeToNormal, isInitialPaymentRequest }, 'SettlementLessonInfo', 'changeToNormal'],
  [{ isRequestPaymentNextPlan, isChangeToNormal }, 'SettlementLessonInfoNextPlan', 'nextPlan'],
  [{ isMakeupSession, isChangeToNormal }, 'SettlementLessonInfoMakeupSession', 'makeup'],
  [{ isRequestPaymentNextPlan, isMakeupSession }, 'SettlementLessonInfoNextPlan', 'makeup'],
  [{}, 'SettlementLessonInfo', undefined],
])('a form opened with %j asks by %s and sends "%s"', (flags, step, kind) => {
  expect([contentStepOf(flags), askedBy(flags, { id: 5 }, [{}])?.kind]).toEqual([step, kind]);
});

// The entry also has a lesson type and the plan an id and seq; toEqual fails if any of them gets
// through.
test('of the next month no more than date, count and fee is told', () => {
  const told = { firstLessonDate: '2027-02-01', totalSessionCount: 8, lessonFee: 480_000 };
  const entry = { lessonType: 'normal' as const, plan: { id: 1, seq: 2, ...told } };
  expect(askedBy({ isRequestPaymentNextPlan }, { id: 5 }, [entry])).toEqual({
    kind: 'nextPlan',
    classId: 5,
    plan: told,
  });
});

const matching = { firstLessonDate: '2027-01-01', lessonFee: 1 };

// An upcoming plan without a payment state decides at once. A running plan with no next one says
// no, even beside a complete matching. Otherwise the matching needs both date and fee, and a fee
// of 0 counts as missing.
test.each([
  [{ plan: {}, nextPlan: { lessonFee: 1 } }, true],
  [{ plan: {}, nextPlan: { paymentState: 'requested' as const } }, false],
  [{ plan: {}, matching }, false],
  [{ matching }, true],
  [{ matching: { ...matching, lessonFee: 0 } }, false],
])('of %j the parent has decided first: %s', (escrowClass, isDecided) => {
  expect(hasParentDecided(escrowClass)).toBe(isDecided);
});
