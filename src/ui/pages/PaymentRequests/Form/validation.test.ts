/*
 * Pins down the messages of the four validators in one table: what is missing, what is out of
 * range, and which message wins when several apply.
 */
import {
  ValidatePaymentRequest,
  ValidatePaymentRequestSession,
  ValidateRequestContent,
  ValidateRequestNextPlan,
} from './validation';

/**
 * Sits on the edges that still pass: 100 lessons and a fee of 1000. The cases go one step beyond,
 * to 101 and 999.
 */
const plan = { totalSessionCount: 100, lessonFee: 1000, firstLessonDate: '2024-05-01' };
const lesson = { plan, subjects: [{ id: '201' }], lessonType: 'normal' };
/**
 * The highest fee that passes; 10_000_000 is refused.
 */
const makeUp = { makeUpSessionLessonDate: '2024-05-01', makeUpSessionLessonFee: 9_999_999 };

// The validators run while the table is built, so each row already holds a result. Position 0 or
// none leaves the lesson unnamed, while position 1 reads "수업 2의". In the row with 101 lessons and
// no fee both checks fail, and the fee message wins because it is tested first.
test.each([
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
  // toEqual ignores properties that are undefined, so a success passes with or without an
  // undefined systemMessage.
  expect(result).toEqual(
    message ? { isSuccess: false, systemMessage: message } : { isSuccess: true },
  );
});
