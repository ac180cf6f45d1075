import {
  classNameOf,
  classPeriod,
  getEscrowPlanRoundCount,
  getEscrowSubjects,
  hasParentDecided,
  isEndingRequested,
  periodLabel,
  requestKindOf,
  scheduledRequestDate,
  sessionCounts,
  ValidatePaymentRequest,
  ValidatePaymentRequestSession,
  ValidateRequestContent,
  ValidateRequestNextPlan,
  ValidateWriteSessionReport,
} from './class';

test('a class that is not there yet', () => {
  expect(getEscrowPlanRoundCount({})).toBe(0);
  expect(getEscrowSubjects(undefined)).toBe('');
});

const plan = { totalSessionCount: 100, lessonFee: 1000, firstLessonDate: '2024-05-01' };
const lesson = { plan, subjects: [{ id: '201' }], lessonType: 'normal' };
const makeUp = { makeUpSessionLessonDate: '2024-05-01', makeUpSessionLessonFee: 9_999_999 };

test.each([
  [ValidateWriteSessionReport({ homeworkGrade: 'A', content: '[1]' }), undefined],
  [ValidateWriteSessionReport({ homeworkGrade: 'A' }), '필수항목을 모두 선택해주세요.'],

  [ValidateRequestNextPlan(plan), undefined],
  [ValidateRequestNextPlan({}), '수업 횟수를 입력해주세요.'],
  [ValidateRequestNextPlan({ totalSessionCount: 8 }), '수업료를 입력해주세요.'],
  [ValidateRequestNextPlan({ ...plan, firstLessonDate: '' }), '첫 수업일을 선택해주세요.'],
  [ValidateRequestNextPlan({ ...plan, totalSessionCount: 101 }), '정확한 수업 횟수를 입력해주세요'],
  [ValidateRequestNextPlan({ ...plan, lessonFee: 999 }), '정확한 수업료를 입력해주세요'],
  [ValidateRequestNextPlan({ ...plan, lessonFee: 10_000_000 }), '정확한 수업료를 입력해주세요'],

  [ValidatePaymentRequestSession(makeUp, 1), undefined],
  [ValidatePaymentRequestSession({}, 0), '수업 날짜를 선택해주세요.'],
  [
    ValidatePaymentRequestSession({ ...makeUp, makeUpSessionLessonFee: 0 }, 1),
    '수업 2의 수업료를 입력해주세요.',
  ],
  [
    ValidatePaymentRequestSession({ ...makeUp, makeUpSessionLessonFee: 999 }, 1),
    '정확한 수업료를 입력해주세요',
  ],

  [ValidatePaymentRequest(lesson, 1), undefined],
  [ValidatePaymentRequest({}, 0), '첫 수업일을 선택해주세요.'],
  [ValidatePaymentRequest({}, 1), '수업 2의 첫 수업일을 선택해주세요.'],
  [ValidatePaymentRequest({ plan, subjects: [] }), '수업 과목을 선택해주세요.'],
  [
    ValidatePaymentRequest({ ...lesson, plan: { ...plan, totalSessionCount: 0 } }, 2),
    '수업 3의 수업 횟수를 입력해주세요.',
  ],
  [
    ValidatePaymentRequest({
      ...lesson,
      plan: { ...plan, totalSessionCount: undefined },
      lessonType: 'demo_class',
    }),
    undefined,
  ],
  [
    ValidatePaymentRequest({ ...lesson, plan: { ...plan, totalSessionCount: 101 } }, 1),
    '정확한 수업 횟수를 입력해주세요',
  ],

  [ValidateRequestContent([lesson, lesson], false), undefined],
  [
    ValidateRequestContent([{ plan: { ...plan, totalSessionCount: 101 } }, lesson], false),
    '정확한 수업 횟수를 입력해주세요',
  ],
  [
    ValidateRequestContent([{ plan: { totalSessionCount: 101 } }, lesson], false),
    '정확한 수업료를 입력해주세요',
  ],
  [ValidateRequestContent([{ plan: { sessions: [makeUp] } }], true), undefined],
  [
    ValidateRequestContent(
      [{ plan: { sessions: [makeUp, { makeUpSessionLessonFee: 10_000_000 }] } }],
      true,
    ),
    '정확한 수업료를 입력해주세요',
  ],
])('%j', (result, message) => {
  expect(result).toEqual(
    message ? { isSuccess: false, systemMessage: message } : { isSuccess: true },
  );
});

test.each([
  [{ classes: [{ id: 1 }], class_: { plan: {} } }, 'initial'],
  [{ class_: { plan: { paymentTransaction: {} } }, sessions: [{ id: 1 }] }, 'makeup'],
  [{ class_: {}, session: { id: 1 }, state: 'rejected' as const }, 'makeup'],
  [
    { class_: { plan: { paymentTransaction: {} }, nextPlan: { paymentTransaction: {} } } },
    'nextPlan',
  ],
  [{ class_: { nextPlan: {} } }, 'changeToNormal'],
  [{ classes: [], class_: { plan: { paymentTransaction: {} } } }, 'plan'],
  [{ offer: { id: 1 } }, undefined],
  [{ offer: { id: 1, matching: { firstLessonDate: '2027-01-05', lessonFee: 1 } } }, 'decision'],
  [{ offer: { id: 1, matching: { firstLessonDate: '2027-01-05', lessonFee: 0 } } }, undefined],
])('the request %j is of the kind %s', (transaction, kind) => {
  expect(requestKindOf(transaction)).toBe(kind);
});

test('a class is named after the other side, and dated by how it stands', () => {
  const offer = {
    id: 1,
    tutor: { id: 2, user: { id: 2, nickname: '민지쌤' } },
    request: { id: 3, user: { id: 3, nickname: '서준맘' } },
  };
  expect(classNameOf({ offer }, { isTutor: true })).toBe('서준맘');
  expect(classNameOf({ offer }, { isTutor: false })).toBe('민지쌤');
  expect(classNameOf({ title: '수학', offer }, { isTutor: false })).toBe('수학');
  const dates = { firstLessonDate: '2027-01-05', lastLessonDate: '2027-02-01' };
  expect(classPeriod({ ...dates, state: 'in_progress' })).toBe('2027.01.05 ~');
  expect(classPeriod({ ...dates, state: 'finished' })).toBe('2027.01.05 ~ 2027.02.01');
  expect(classPeriod({ ...dates, lessonType: 'demo_class' })).toBe('2027.01.05');
  expect(periodLabel({ seq: 2 })).toBe('2개월 차');
  expect(periodLabel({ seq: 0, lessonType: 'demo_class' })).toBe('시범과외');
});

test('journals are due for paid make-up lessons too', () => {
  const makeUp = { type: 'make_up_session' as const };
  const sessions = [
    { type: 'normal_session' as const, report: { id: 1 } },
    { type: 'normal_session' as const },
    { ...makeUp, makeUpSessionPaymentState: 'completed' as const },
    { ...makeUp, makeUpSessionPaymentState: 'requested' as const },
  ];
  expect(sessionCounts({ totalSessionCount: 4, sessions })).toEqual({
    regular: 2,
    total: 4,
    due: 4,
  });
  expect(sessionCounts(undefined)).toEqual({ regular: 0, total: 0, due: 0 });
});

test('who has asked for an end', () => {
  const canceled = { escrowCanceledAt: '2027-01-01' };
  expect(isEndingRequested(canceled, { isTutor: false })).toBe(true);
  expect(isEndingRequested(canceled, { isTutor: true })).toBe(false);
  expect(isEndingRequested({ ...canceled, finishedAt: '2027-01-02' }, { isTutor: false })).toBe(
    false,
  );
});

const matching = { firstLessonDate: '2027-01-01', lessonFee: 1 };
test.each([
  [{ plan: {}, nextPlan: { lessonFee: 1 } }, true],
  [{ plan: {}, nextPlan: { paymentState: 'requested' as const } }, false],
  [{ plan: {}, matching }, false],
  [{ matching }, true],
  [{ matching: { ...matching, lessonFee: 0 } }, false],
])('of %j the parent has decided first: %s', (escrowClass, isDecided) => {
  expect(hasParentDecided(escrowClass)).toBe(isDecided);
});

test.each([
  ['2027-01-01T10:00:00', '2027-03-01', '2027.02.22'],
  ['2027-02-25T10:00:00', '2027-03-01', '2027.02.25'],
  [undefined, '2099-03-01', '2099.02.22'],
  [undefined, undefined, ''],
])('a request saved at %s for %s is sent on %s', (createdAt, firstLessonDate, date) => {
  expect(scheduledRequestDate({ createdAt, firstLessonDate })).toBe(date);
});
