/*
 * Checks which server call, if any, `sendRequest` makes for each kind of request. The spy sits on
 * `ApiHelper.ExecuteAsync`, below the API services, so their paths and bodies are tested along
 * with the function itself.
 */
import { ApiHelper } from '@/services/ApiHelper';

import { type Asked, sendRequest } from './sendRequest';

const execute = jest.spyOn(ApiHelper, 'ExecuteAsync');
// The reset drops the calls of the row before, which would otherwise be counted again, and also
// the mocked answer, which is why that is set anew.
beforeEach(() => execute.mockReset().mockResolvedValue({ statusCode: 200 }));

const plan = { firstLessonDate: '2027-02-01', totalSessionCount: 8, lessonFee: 480_000 };
const subjects = [{ id: '201', name: '수학' }];
const lesson = { makeUpSessionLessonDate: '2027-02-03', makeUpSessionLessonFee: 50_000 };
const short = { lessonType: 'short_term', subjects, shortAgree: true } as const;
const classId = 5;

// A row holds the request, then the expected operation and body. A row with the request alone
// expects no call, because an id or a needed value is missing. Ids of plans and sessions and the
// `demoAgree` flag are given in some rows but must not appear in the body.
test.each<[Asked, ...sent: [operation: string, body: object] | []]>([
  [
    {
      kind: 'initial',
      offerId: 7,
      classes: [{ ...short, demoAgree: true, plan: { id: 1, ...plan } }],
    },
    'POST /api/lesson/offer/7/class',
    { classes: [{ ...short, plan }] },
  ],
  [{ kind: 'initial', classes: [{ plan }] }],

  [{ kind: 'nextPlan', classId, plan }, 'POST /api/lesson/class/5/plan', { plan }],
  [{ kind: 'nextPlan', classId, plan: { ...plan, firstLessonDate: undefined } }],

  [
    {
      kind: 'changeToNormal',
      classId,
      class_: { lessonType: 'short_term', plan: { lessonFee: 1 } },
    },
    'PATCH /api/lesson/class/5/continue',
    {
      class_: {
        lessonType: 'short_term',
        subjects: [],
        shortAgree: true,
        plan: { firstLessonDate: '', totalSessionCount: 1, lessonFee: 1 },
      },
    },
  ],

  [
    { kind: 'makeup', classId, sessions: [{ id: 1, ...lesson }] },
    'POST /api/lesson/class/5/session/make-up',
    { sessions: [lesson] },
  ],
  [{ kind: 'makeup', sessions: [lesson] }],

  [
    { kind: 'refused', classId, planId: 3, plan },
    'PATCH /api/lesson/class/5/plan/3/payment',
    { plan },
  ],
  [{ kind: 'refused', classId, plan }],

  [
    { kind: 'refusedMakeup', classId, sessionId: 1, session: { id: 1, ...lesson } },
    'PATCH /api/lesson/class/5/session/make-up/1/payment',
    { session: lesson },
  ],
  [{ kind: 'refusedMakeup', classId, session: lesson }],
])('%j goes out as it should', async (asked, ...sent) => {
  await sendRequest(1, asked);
  // Each call becomes two entries, operation and body, to match the rest of a row. No call gives
  // an empty list, and a second call would make the list too long. `toEqual` ignores properties
  // that are undefined.
  const requests = execute.mock.calls.flatMap(([method, { path, body }]) => [
    `${method} ${path}`,
    body,
  ]);
  expect(requests).toEqual(sent);
});
