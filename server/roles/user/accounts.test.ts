/*
 * Runs the account operations against real test servers, from the texted code through signup to
 * withdrawal and conversion. Tests share the servers but not their data, because a reset runs
 * before each one. Time is moved by replacing Date.now, and the mock is undone after each test.
 * Most flows certify a phone number first, since signup depends on it.
 */
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';
import { openServers } from '../../testing';

const DAY = 24 * 60 * 60 * 1000;
const PHONE = '01000009999';
/**
 * A complete one-pixel PNG, small enough to stand here, so the upload can be fetched back as an
 * image.
 */
const tinyPng =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

let servers: Awaited<ReturnType<typeof openServers>>;
beforeAll(async () => {
  servers = await openServers();
});
afterAll(() => servers.close());
beforeEach(() => servers.control('POST', 'reset', { body: {} }));
afterEach(() => jest.restoreAllMocks());

/**
 * Fixes the clock that Date.now reports until the next call or the restore. A bare new Date() does
 * not go through Date.now and keeps the real time.
 */
const at = (time: number) => jest.spyOn(Date, 'now').mockReturnValue(time);

/**
 * The user's fields come after the phone number, so a test could override it.
 */
const signup = (user: object) =>
  servers.ask('POST user /api/user/signup', {
    query: { agreeMarketing: 'true' },
    body: { user: { phoneNumber: PHONE, ...user } },
  });
const [school] = DefaultCommonCode.highschools;
const student = { userRole: 'tutee', requests: [{ lessonGradeId: 5, requirementState: 'needed' }] };
/**
 * The high school name carries a region in brackets, as a signup may send it; a later test checks
 * that the stored name has lost it.
 */
const tutor = {
  userRole: 'tutor',
  nickname: '새쌤',
  primaryProfileImage: { fileData: tinyPng },
  tutors: [
    {
      univGradeId: 25,
      highschool: { id: school.id, name: `[서울] ${school.name}` },
      classInfo: { minPayPrice: 40 },
    },
  ],
};

describe('a code', () => {
  const check = (certCode: string) =>
    servers.ask('PATCH user /api/user/certification', { body: { phoneNumber: PHONE, certCode } });
  // Asks for a code and then reads it through the control channel, in place of a phone.
  const send = async () => {
    await servers.ask('POST user /api/user/certification', { body: { phoneNumber: PHONE } });
    return (await servers.control('GET', 'sms', { query: { phoneNumber: PHONE } })).code as string;
  };

  test('is good for 180 seconds, also when it is entered again', async () => {
    const code = await send();
    const now = Date.now();
    // The late attempt comes first and the clock then goes back, which also shows that a failed
    // attempt does not use up the code.
    at(now + 181_000);
    expect(await check(code)).toMatchObject({ isSuccess: false, type: 'incorrect' });
    at(now + 179_000);
    expect(await check(code)).toMatchObject({ isSuccess: true, users: [] });
    expect(await check(code)).toMatchObject({ isSuccess: true, users: [] });
  });

  test('that is wrong is refused', async () => {
    const code = await send();
    // Picks a code that is sure to differ, even if the one sent happens to be 0000.
    const other = code === '0000' ? '0001' : '0000';
    expect(await check(other)).toMatchObject({ isSuccess: false, type: 'incorrect' });
  });
});

test.each([
  ['one account logs in', '01000000101', { isSuccess: true, users: [{ id: '101' }] }],
  ['two accounts give the choice', '01000000302', { users: [{ id: '104' }, { id: '302' }] }],
  [
    'a suspended member is told why',
    '01000000901',
    { isSuccess: false, type: 'black', blackReason: expect.stringContaining('연락처') },
  ],
  [
    'a member who left yesterday has to wait',
    '01000000902',
    { isSuccess: false, users: [{ deletedAt: expect.any(String) }] },
  ],
])('%s', async (_name, phoneNumber, expected) => {
  const reply = await servers.certify(phoneNumber);
  expect(reply).toMatchObject(expected);
  // toMatchObject lets extra fields pass, so the missing type needs a check of its own. It tells
  // this refusal apart from that of a suspended member.
  if (phoneNumber === '01000000902') expect(reply.type).toBeUndefined();
});

test('a signup needs a number certified shortly before', async () => {
  expect((await signup(student)).isSuccess).toBe(false);
  await servers.certify(PHONE);
  const now = Date.now();
  // Two hours after certification is too late. Going back to the moment of certification then lets
  // the same signup through, so time alone made the difference.
  at(now + 2 * 60 * 60 * 1000);
  expect((await signup(student)).isSuccess).toBe(false);
  at(now);
  const { user } = await signup(student);
  expect(user).toMatchObject({ userRole: 'tutee', requests: [{ lessonGrade: { name: '고1' } }] });
  const known = await servers.ask('GET user /api/user/init', { query: { userId: user.id } });
  expect(known.user.nickname).toBe(user.nickname);
});

test('a second account stands beside the first, and there is no third', async () => {
  await servers.certify(PHONE);
  const { user: first } = await signup(student);
  // Asks the server afresh at each use, because the answer must turn from true to false once the
  // second account exists.
  const canSignUp = async () =>
    (await servers.ask('GET user /api/user', { query: { id: first.id } })).user
      .canSignUpOtherAccount;
  expect(await canSignUp()).toBe(true);
  // The first account is a tutee, so a second tutee is refused and a tutor is accepted.
  expect((await signup({ ...student, beforeUserId: first.id })).isSuccess).toBe(false);
  const other = await signup({ ...tutor, beforeUserId: first.id });
  expect(other.user.tutors[0]).toMatchObject({ id: other.user.id, univGrade: { id: 25 } });
  const tutors = await servers.control('GET', 'state/tutors');
  // The region prefix sent with the signup is gone from the stored name.
  expect(tutors.find(({ id }: { id: string }) => id === other.user.id)).toMatchObject({
    highschool: { name: school.name },
  });
  const photo = await fetch(other.user.primaryProfileImage.fileUrl);
  expect(photo.headers.get('content-type')).toBe('image/png');
  expect(await canSignUp()).toBe(false);
  // Both accounts share the number, so logging in with it now offers two.
  expect((await servers.certify(PHONE)).users).toHaveLength(2);
});

test('somebody else’s account opens no signup for this number', async () => {
  // No code was certified for this number here, and naming account 201, which belongs to another
  // number, does not make up for it.
  expect((await signup({ ...tutor, beforeUserId: '201' })).isSuccess).toBe(false);
});

test('a nickname is given once', async () => {
  await servers.certify(PHONE);
  // The nickname is already taken in the data that the reset brings back.
  expect(await signup({ ...tutor, nickname: '민지쌤' })).toMatchObject({
    isSuccess: false,
    systemMessage: expect.stringContaining('닉네임'),
  });
});

test('whoever withdraws can come back after seven days', async () => {
  await servers.ask('POST user /api/setting/exitmember', {
    body: { exit: { userId: '201', type: '기타', ment: '' } },
  });
  const init = await servers.ask('GET user /api/user/init', { query: { userId: '201' } });
  expect(init.isSuccess).toBe(false);
  expect((await servers.certify('01000000201')).isSuccess).toBe(false);
  // A little over seven days, to be clear of the boundary. The empty list shows that the old
  // account is not offered again; the number counts as new.
  at(Date.now() + 7.1 * DAY);
  expect(await servers.certify('01000000201')).toMatchObject({ isSuccess: true, users: [] });
});

test('a converted member has an introduction under the same id', async () => {
  const query = { userId: '201', userRole: 'tutor' };
  expect(await servers.ask('GET user /api/user/change', { query })).toMatchObject({ id: '201' });
  const { user } = await servers.ask('GET user /api/user/init', { query });
  // The tutor record takes over the member's id, which other lookups rely on.
  expect(user).toMatchObject({ userRole: 'tutor', tutors: [{ id: '201' }] });
});
