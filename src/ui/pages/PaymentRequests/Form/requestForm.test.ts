import { ApiHelper } from '@/services/ApiHelper';

import {
  contentStepOf,
  findRequestFor,
  hasParentDecided,
  sendRequest,
  sentKindOf,
} from './requestForm';

const { isRequestPaymentNextPlan, isMakeupSession, isChangeToNormal, isInitialPaymentRequest } = {
  isRequestPaymentNextPlan: true,
  isMakeupSession: true,
  isChangeToNormal: true,
  isInitialPaymentRequest: true,
};

test.each([
  [{ isInitialPaymentRequest }, 'SettlementLessonInfo', 'initial'],
  [{ isChangeToNormal, isInitialPaymentRequest }, 'SettlementLessonInfo', 'changeToNormal'],
  [{ isRequestPaymentNextPlan, isChangeToNormal }, 'SettlementLessonInfoNextPlan', 'nextPlan'],
  [{ isMakeupSession, isChangeToNormal }, 'SettlementLessonInfoMakeupSession', 'makeup'],
  [{ isRequestPaymentNextPlan, isMakeupSession }, 'SettlementLessonInfoNextPlan', 'makeup'],
  [{}, 'SettlementLessonInfo', undefined],
])('a form opened with %j asks by %s and sends "%s"', (flags, step, kind) => {
  expect([contentStepOf(flags), sentKindOf(flags)]).toEqual([step, kind]);
});

const execute = jest.spyOn(ApiHelper, 'ExecuteAsync');
beforeEach(() => execute.mockReset().mockResolvedValue({ statusCode: 200 }));

const plan = { id: 1, firstLessonDate: '2027-02-01', totalSessionCount: 8, lessonFee: 480_000 };
const { id: _, ...told } = plan;
const subjects = [{ id: '201', name: '수학' }];
const lesson = { makeUpSessionLessonDate: '2027-02-03', makeUpSessionLessonFee: 50_000 };
const class_ = { id: 5, offer: { id: 7 } };

type Case = [...Parameters<typeof sendRequest>, requests: [operation: string, body: object][]];
const sent = (entry: object, of: object = class_) => ({ userId: 1, class_: of, entries: [entry] });

test.each<Case>([
  [
    'initial',
    sent({ lessonType: 'short_term', subjects, shortAgree: true, demoAgree: true, plan }),
    [
      [
        'POST /api/lesson/offer/7/class',
        { classes: [{ lessonType: 'short_term', subjects, shortAgree: true, plan: told }] },
      ],
    ],
  ],
  ['initial', sent({ plan }, { id: 5 }), []],
  ['nextPlan', sent({ plan }), [['POST /api/lesson/class/5/plan', { plan: told }]]],
  ['nextPlan', sent({ plan: { ...plan, firstLessonDate: undefined } }), []],
  [
    'changeToNormal',
    sent({ lessonType: 'short_term', plan: { lessonFee: 1000 } }),
    [
      [
        'PATCH /api/lesson/class/5/continue',
        {
          class_: {
            lessonType: 'short_term',
            subjects: [],
            shortAgree: true,
            plan: { firstLessonDate: '', totalSessionCount: 1, lessonFee: 1000 },
          },
        },
      ],
    ],
  ],
  [
    'makeup',
    sent({ plan: { sessions: [{ id: 1, ...lesson }] } }),
    [['POST /api/lesson/class/5/session/make-up', { sessions: [lesson] }]],
  ],
  ['makeup', sent({ plan }, { offer: { id: 7 } }), []],
  [undefined, sent({ plan }), []],
])('a request of the kind "%s" for %j goes out as %j', async (kind, request, expected) => {
  await sendRequest(kind, request);
  const requests = execute.mock.calls.map(([method, { path, body: content }]) => [
    `${method} ${path}`,
    content,
  ]);
  expect(requests).toEqual(expected);
});

test('a request whose answer got lost is known by its lessons', () => {
  const other = { ...lesson, makeUpSessionLessonFee: 60_000 };
  const requests = [
    { id: 1, sessions: [{ id: 8, ...lesson }] },
    {
      id: 2,
      sessions: [
        { id: 9, ...lesson },
        { id: 10, ...other },
      ],
    },
  ];
  expect(findRequestFor([other, lesson], requests)?.id).toBe(2);
  expect(findRequestFor([other], requests)).toBeUndefined();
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
