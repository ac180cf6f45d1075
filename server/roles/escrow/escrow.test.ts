/*
 * Takes a tutor and a parent through paid lessons by calling the escrow, finance, chat and lesson
 * roles of the servers. The hooks open servers before each test and close them after it. The
 * helpers read the shared `servers` and `offerId` when they are called, so no request may be sent
 * before the hook has filled them. The tutor's request yields a transaction whose id drives the
 * payment, while the class ids in it lead on to reports, settlements, later plans and make-up
 * lessons. The nested block replaces the starting data with a scenario of lessons in different
 * states.
 */
import { openServers } from '../../testing';

const [tutor, parent] = ['102', '302'];
type Servers = Awaited<ReturnType<typeof openServers>>;
let servers: Servers;
let offerId: string;

beforeEach(async () => {
  servers = await openServers();
  const offers = await servers.control('GET', 'state/offers');
  const requests = await servers.control('GET', 'state/requests');
  // An offer names its request but not the parent, so the owner has to be looked up through the
  // request.
  const ofParent = (id: string) =>
    requests.find((one: { id: string; userId: string }) => one.id === id)?.userId === parent;
  offerId = offers.find(
    (one: { tutorId: string; requestId: string }) =>
      one.tutorId === tutor && ofParent(one.requestId),
  ).id;
});
afterEach(() => servers.close());

/**
 * Only the first space is replaced, so 'GET /api/x' becomes 'GET escrow /api/x' and the path stays
 * as it is. The member goes along as `userId` in the query, where a test may add further fields.
 */
const as =
  (userId: string) =>
  (operation: string, body?: object, query: object = {}) =>
    servers.ask(operation.replace(' ', ' escrow '), { query: { userId, ...query }, body });
const [byTutor, byParent] = [as(tutor), as(parent)];

const plan = { firstLessonDate: '2027-01-05', totalSessionCount: 2, lessonFee: 200_000 };
const ask = (classes: object[]) => byTutor(`POST /api/lesson/offer/${offerId}/class`, { classes });
/**
 * Payment takes two steps in this order: the callback puts the transaction in progress, then the
 * deposit completes it. The amount has to be what the transaction currently asks for, or the
 * callback fails.
 */
const pay = async (transactionId: number, amount: number) => {
  await servers.ask(`GET finance /toss/callback/payment/${transactionId}/in-progress`, {
    query: { amount: String(amount) },
  });
  await servers.control('POST', 'deposit', { body: { transactionId } });
};
const classesAs = async (userId: string, state = 'in_progress') =>
  (await as(userId)(`GET /api/user/${userId}/lesson/class`, undefined, { state })).classes;

test('a lesson is asked for, partly accepted, paid, taught, confirmed and asked for again', async () => {
  const subjects = [{ id: 1, name: '국어' }];
  const asked = await ask([
    { lessonType: 'normal', subjects, plan },
    { lessonType: 'normal', subjects, plan: { ...plan, lessonFee: 300_000 } },
  ]);
  const { id, classes } = asked.transaction;
  expect(asked.transaction).toMatchObject({ state: 'requested', amount: 500_000 });

  // Accepting one of the two classes splits the request: the same transaction id stays with the
  // accepted 200_000, and the 300_000 leaves it.
  const answer = await byParent(`POST /api/lesson/offer/${offerId}/class/payment`, {
    acceptedClassIds: [classes[0].id],
  });
  expect(answer.transaction).toMatchObject({ id, amount: 200_000 });
  // 500_000 was right before the parent's answer and is now out of date. The failed callback must
  // also leave the transaction payable, as the next step pays it with the correct sum.
  const wrong = await servers.ask(`GET finance /toss/callback/payment/${id}/in-progress`, {
    query: { amount: '500000' },
  });
  expect(wrong.isSuccess).toBe(false);
  await pay(id, 200_000);
  // The last word is the parent's own, with the tutor's request still unread before it.
  const { rooms } = await servers.ask('GET chat /api/chat', { query: { userId: parent } });
  const paid = { data: { body: { type: 'parent_payment_complete' } } };
  expect(rooms[0].messages.slice(-2)).toMatchObject([{ userId: tutor }, paid]);

  const [lesson] = await classesAs(tutor);
  expect(lesson).toMatchObject({ id: classes[0].id, plan: { seq: 1, paymentState: 'completed' } });
  const K = `/api/lesson/class/${lesson.id}`;
  const report = { lessonDate: '2027-01-05', homeworkGrade: 'A', content: '[]' };
  // The report is posted under session 0, and the reply names the real session. Later calls have
  // to use that `sessionId`.
  const sent = await byTutor(`POST ${K}/session/0/report`, { report });
  expect(sent.report).toMatchObject({ state: 'created', session: { seq: 1 } });
  // The tutor may not confirm a report of their own, and the attempt must leave it open for the
  // parent to confirm.
  expect(
    (await byTutor(`PATCH ${K}/session/${sent.report.sessionId}/report/confirm`)).isSuccess,
  ).toBe(false);
  await byParent(`PATCH ${K}/session/${sent.report.sessionId}/report/confirm`);
  const settlement = { type: 'settlement', state: 'in_progress' };
  const { transactions } = await byTutor(`GET ${K}/transaction`);
  // A quarter of the first month stays with the service.
  expect(transactions[0]).toMatchObject({ ...settlement, amount: 75_000 });
  // 200_000 for 2 sessions makes 100_000 a lesson, which is what the parent sees. The tutor's
  // 75_000 is the same lesson less 25_000.
  const seenByParent = await byParent(`GET ${K}/transaction`);
  expect(seenByParent.transactions[0]).toMatchObject({ ...settlement, amount: 100_000 });

  // The second plan begins far in the future, so it comes back as `scheduled` rather than
  // `requested`, and it is numbered 2 because the paid plan is 1.
  const next = await byTutor(`POST ${K}/plan`, {
    plan: { ...plan, firstLessonDate: '2099-01-05' },
  });
  expect(next.transaction).toMatchObject({ state: 'scheduled', class_: { nextPlan: { seq: 2 } } });
});

test('a refused request is changed; one that is being paid is not', async () => {
  const first = await ask([{ lessonType: 'normal', plan }]);
  // An empty list refuses everything. With a single plan there is nothing to split off, so the
  // transaction itself turns to rejected.
  await byParent(`POST /api/lesson/offer/${offerId}/class/payment`, { acceptedClassIds: [] });
  const again = await ask([{ lessonType: 'normal', plan: { ...plan, lessonFee: 150_000 } }]);
  expect(again.transaction.id).not.toBe(first.transaction.id);
  // Neither the refused request of 200_000 nor any trace of its replacement may show up here, so
  // one amount is left.
  const waiting = await byParent(`GET /api/user/${parent}/lesson/class/by-transaction`);
  expect(waiting.transactions.map((one: { amount: number }) => one.amount)).toEqual([150_000]);

  // This is the first half of `pay` without the deposit, which leaves the payment under way. From
  // here on the tutor can no longer replace the request.
  await servers.ask(`GET finance /toss/callback/payment/${again.transaction.id}/in-progress`, {
    query: { amount: '150000' },
  });
  const late = await ask([{ lessonType: 'normal', plan }]);
  expect(late).toMatchObject({ isSuccess: false });
  expect(late.alertMessage).toContain('이미 결제를 진행');
});

test('lessons that have not begun are asked for anew in their place', async () => {
  const { transaction } = await ask([{ lessonType: 'normal', plan }]);
  const K = `/api/lesson/class/${transaction.classes[0].id}`;
  // The class is still unpaid, so the new plan takes the place of the first one and keeps number 1
  // instead of becoming a second period.
  const again = await byTutor(`POST ${K}/plan`, { plan: { ...plan, lessonFee: 150_000 } });
  expect(again.transaction).toMatchObject({
    state: 'requested',
    class_: { plan: { seq: 1, lessonFee: 150_000 } },
  });
  const waiting = await byParent(`GET /api/user/${parent}/lesson/class/by-transaction`);
  expect(waiting.transactions.map((one: { id: number }) => one.id)).toEqual([again.transaction.id]);
});

test('make-up lessons asked for together stay so when one is changed or dropped', async () => {
  const first = await ask([{ lessonType: 'normal', plan }]);
  await pay(first.transaction.id, 200_000);
  const M = `/api/lesson/class/${first.transaction.classes[0].id}/session/make-up`;
  const lesson = { makeUpSessionLessonDate: '2027-01-06', makeUpSessionLessonFee: 10_000 };
  // Three lessons of 10_000 share one transaction of 30_000. Raising one to 50_000 gives 50_000 +
  // 10_000 + 10_000 = 70_000, and dropping another leaves 60_000.
  const asked = await byTutor(`POST ${M}`, { sessions: [lesson, lesson, lesson] });
  const [one, two] = asked.transaction.sessions;
  const changed = await byTutor(`PATCH ${M}/${one.id}/payment`, {
    session: { ...lesson, makeUpSessionLessonFee: 50_000 },
  });
  expect(changed.transaction.amount).toBe(70_000);
  await byTutor(`DELETE ${M}/${two.id}/payment`);
  // A single entry proves that the remaining lessons were not split up. Its id is compared with
  // the one that the change returned, not with the first request's.
  const { transactions } = await byParent(`GET ${M}/by-transaction`);
  expect(transactions).toMatchObject([{ id: changed.transaction.id, amount: 60_000 }]);
});

test('nobody reads or changes the lessons of others', async () => {
  const stranger = as('201');
  expect((await stranger('GET /api/lesson/class/5001')).isSuccess).toBe(false);
  // The body holds a plan with a date and a fee, so the class request cannot be turned down for
  // its contents. What is tested is who sends it.
  for (const operation of [
    'PATCH /api/lesson/class/5001/finish',
    `POST /api/lesson/offer/${offerId}/class`,
  ]) {
    expect((await stranger(operation, { classes: [{ plan }] })).isSuccess).toBe(false);
  }
});

describe('with lessons in every state', () => {
  const [minji, seojun] = [as('101'), as('301')];
  // This runs after the outer hook, so `offerId` was chosen from the data before the reset. Tests
  // in this block find their classes by title instead.
  beforeEach(() => servers.control('POST', 'reset', { body: { scenario: 'safepayment' } }));

  const pathOf = async (title: string) => {
    const classes = await servers.control('GET', 'state/classes');
    return `/api/lesson/class/${classes.find((one: { title?: string }) => one.title === title).id}`;
  };
  const decision = { firstLessonDate: '2099-01-05', lessonFee: 300_000 };
  // The two sides answer a trial differently: the tutor sends a full plan to be paid for, the
  // parent just a date and a fee under `matching`.
  const goOn = { class_: { lessonType: 'normal', plan } };
  const decide = { class_: { lessonType: 'normal', matching: decision } };

  test('of two answers after a trial the later one is refused with its reason', async () => {
    const K = await pathOf('시범을 마침');
    // The order matters. Once the parent has decided, the tutor can no longer finish the class but
    // can ask for payment, and after that the parent's decision is closed.
    expect((await seojun(`PATCH ${K}/continue`, decide)).isSuccess).toBe(true);
    expect((await minji(`PATCH ${K}/finish`)).alertMessage).toContain('결정');
    expect((await minji(`PATCH ${K}/continue`, goOn)).isSuccess).toBe(true);
    expect((await seojun(`PATCH ${K}/continue`, decide)).alertMessage).toContain('결제를 요청');
  });

  test('a parent keeps a decision until the request for it is sent, and may change it', async () => {
    const K = await pathOf('시범 후 계속하기로 함');
    const later = { ...plan, firstLessonDate: '2099-01-12' };
    const askForLater = () =>
      minji(`PATCH ${K}/continue`, { class_: { lessonType: 'normal', plan: later } });
    const nextPlan = async () => (await seojun(`GET ${K}`)).class_.nextPlan;
    // Payments in this list have an id of their own. Entries without one are decisions still
    // waiting for the tutor's request, and they are narrowed to the class under test.
    const decided = async (userId: string) => {
      const path = `GET /api/user/${userId}/lesson/class/by-transaction`;
      const { transactions } = await as(userId)(path);
      return transactions.filter(
        ({ id, class_ }: { id?: number; class_?: { id: number } }) =>
          !id && K.endsWith(`/${class_?.id}`),
      );
    };
    await askForLater();
    // The tutor's plan of 200_000 and the parent's earlier decision of 360_000 stand side by side,
    // because a scheduled request has not reached the parent yet.
    expect(await nextPlan()).toMatchObject({
      paymentState: 'scheduled',
      lessonFee: later.lessonFee,
      matching: { lessonFee: 360_000 },
    });
    // The parent still sees the decision as open, while for the tutor it is dealt with as soon as
    // a next plan exists.
    expect(await decided('301')).toHaveLength(1);
    expect(await decided('101')).toHaveLength(0);

    // A new decision withdraws the scheduled request: the next plan shows the parent's own date
    // and fee without a transaction, and the tutor is to ask once more.
    expect((await seojun(`PATCH ${K}/continue`, decide)).isSuccess).toBe(true);
    const now = await nextPlan();
    expect(now).toMatchObject(decision);
    expect(now).not.toHaveProperty('paymentTransaction');
    expect(await decided('101')).toHaveLength(1);

    await askForLater();
    // Taking the decision back removes the tutor's scheduled plan with it, so no next plan
    // remains.
    await seojun(`DELETE ${K}/continue/matching`);
    expect(await nextPlan()).toBeNull();
  });

  test.each([
    ['the tutor', minji, goOn],
    ['the parent', seojun, decide],
  ])('a trial that has ended runs again once %s goes on', async (_, side, answer) => {
    const K = await pathOf('시범 후 고민 중');
    // The tutor ends the trial first. Going on must then clear both the end date and the mark of
    // the tutor's cancellation, whichever side answers.
    await minji(`PATCH ${K}/finish`);
    await side(`PATCH ${K}/continue`, answer);
    const { class_ } = await seojun(`GET ${K}`);
    expect(class_).toMatchObject({ state: 'in_progress', finishedAt: null });
    expect(class_.escrowCanceledAtByTutor).toBeNull();
  });

  test('a journal that is sent twice stands for one lesson, and a deleted one frees its own', async () => {
    const K = await pathOf('일지 확인 전');
    const send = (seq: number) =>
      minji(`POST ${K}/session/0/report`, { report: { homeworkGrade: '0', session: { seq } } });
    // In this scenario number 3 is refused and 4 can be sent, but just once.
    expect((await send(3)).isSuccess).toBe(false);
    const { report } = await send(4);
    expect((await send(4)).isSuccess).toBe(false);
    // The parent cancels the report before the tutor deletes it. Afterwards number 4 is free and
    // can be sent again.
    await seojun(`PATCH ${K}/session/${report.sessionId}/report/cancel`, { reason: '' });
    await minji(`DELETE ${K}/session/${report.sessionId}/report`);
    expect((await send(4)).report.session.seq).toBe(4);
  });
});

test('a deal calls its class as it was renamed', async () => {
  // The title is written through the escrow role and read through the lesson role, so both have to
  // draw on the same class.
  await as('301')('PATCH /api/lesson/class/5001', { class_: { title: '함수부터' } });
  const query = { matchingKey: '5301' };
  const { matching } = await servers.ask('GET lesson /api/lesson/matching', { query });
  expect(matching.class_).toEqual({ id: 5001, title: '함수부터' });
});
