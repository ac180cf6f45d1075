/*
 * Checks that a POST which arrives twice gives one stored record, against servers started anew
 * before each test. The same body goes out twice and must bring back the same id. Where the row
 * has a differing body, that one must then bring a new id.
 */
import { readFileSync } from 'node:fs';
import { openServers } from '../testing';

let servers: Awaited<ReturnType<typeof openServers>>;
beforeEach(async () => {
  servers = await openServers({ scenario: 'safepayment' });
});
afterEach(() => servers.close());

const photo = { fileData: readFileSync('server/files/note.png', 'base64') };
const lesson = { makeUpSessionLessonDate: '2030-01-05', makeUpSessionLessonFee: 60_000 };
const request = { user: { id: '301' }, subjectIds: [1], canOnlineClass: true, budgetPrice: 30 };

// What the second differs in is a wish of its own.
test.each([
  ['escrow', 'make-up', { sessions: [lesson] }, { sessions: [lesson, lesson] }],
  ['lesson', 'request', { request }, { request: { ...request, budgetPrice: 40 } }],
  ['lesson', 'tutor/etccareer', { career: { title: '수학' } }, { career: { title: '영어' } }],
  ['lesson', 'tutor/classInformation/photo', { photo }, undefined],
])('%s: a %s that is sent again by itself is stored once', async (role, name, body, other) => {
  const classes = await servers.control('GET', 'state/classes');
  // Needed for the make-up path, which names a class; without a class of this title the
  // destructuring throws and the row fails.
  const { id } = classes.find((one: { title?: string }) => one.title === '첫 달 진행 중');
  const path = name === 'make-up' ? `class/${id}/session/make-up` : name;
  const send = (what: object) =>
    servers.ask(`POST ${role} /api/lesson/${path}`, {
      query: { userId: '101', tutorId: '101' },
      body: { userId: '101', tutorId: '101', ...what },
    });
  // The routes wrap their record under different names, so the first member that has an id is
  // taken.
  const idOf = (answer: object) => Object.values(answer).find((one) => one?.id)?.id;
  const first = idOf(await send(body));
  expect(first).toBeDefined();
  expect(idOf(await send(body))).toBe(first);
  if (other) expect(idOf(await send(other))).not.toBe(first);
});
