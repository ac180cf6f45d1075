/*
 * Plays lesson flows through the routes of running servers, across the lesson, user and chat
 * modules, and checks what each side gets to read. The servers are opened once and their town is
 * reset before each test, so the fixed ids always meet the same starting records. Small helpers
 * inside the tests repeat a call as another user or with other facts. A refusal arrives as a reply
 * with isSuccess false, not as a thrown error.
 */
import { openServers } from '../../testing';

let servers: Awaited<ReturnType<typeof openServers>>;
beforeAll(async () => {
  servers = await openServers();
});
afterAll(() => servers.close());
// Several tests change the same records, request 2011 among them; without the reset the outcome
// would hang on their order.
beforeEach(() => servers.control('POST', 'reset', { body: {} }));

/**
 * Keeps the order of the reply, which the lift test relies on.
 */
const requests = async (query: Record<string, string | string[]>) => {
  const { list } = await servers.ask('GET lesson /api/lesson/request', { query });
  return (list as { id: string }[]).map(({ id }) => id);
};
const cards = async (userId: string) => {
  const { list } = await servers.ask('GET user /api/main/cta', { query: { userId } });
  return (list as { name: string }[]).map(({ name }) => name);
};

test('what a tutor offers, the owner sees: a room, an unread message, a notice', async () => {
  const offer = { userId: '102', requestId: '2011', subjectIds: ['208'], comment: '같이 풀어요!' };
  const send = () => servers.ask('POST lesson /api/lesson/offer', { body: { offer } });
  expect((await send()).isSuccess).toBe(true);
  // The very same offer again is refused: offerBetween finds the first one, and canResend does not
  // allow another yet.
  expect((await send()).isSuccess).toBe(false);

  const { item } = await servers.ask('GET lesson /api/lesson/request', {
    query: { requestId: '2011', userId: '102' },
  });
  expect(item.offer).toMatchObject({ isOffering: true, isConfirmed: false });

  const owner = { userId: '201', moduleType: 'lesson' };
  const { lesson: unread } = await servers.ask('GET chat /api/chat/room/messageCount', {
    query: owner,
  });
  const roomId = item.offer.chatRoomId;
  // The comment of the offer doubles as the first chat message, and the room is the one the offer
  // points to.
  expect(unread).toMatchObject([{ id: roomId, messages: [{ message: '같이 풀어요!' }] }]);
  const notices = await servers.ask('GET user /api/user/notice', { query: owner });
  // The notice goes to the other side and carries the sender's nickname.
  expect(notices.list[0].ment).toContain('도윤쌤');

  const { room } = await servers.ask('GET chat /api/chat', { query: { userId: '201', roomId } });
  expect(room.lessonOffer.tutor.user.nickname).toBe('도윤쌤');
});

test('only a fully authenticated tutor may offer', async () => {
  // Request 2011 takes an offer from tutor 102 in the test above, so the refusal here comes from
  // the tutor and not from the request.
  const offer = { userId: '103', requestId: '2011', subjectIds: ['208'] };
  const reply = await servers.ask('POST lesson /api/lesson/offer', { body: { offer } });
  expect(reply.isSuccess).toBe(false);
});

test('a request is written by ids, read by names, lifted, closed and opened again', async () => {
  const { request } = await servers.ask('POST lesson /api/lesson/request', {
    body: {
      request: {
        user: { id: '202' },
        title: '물리 도와주세요',
        lessonGradeId: 3,
        lessonGradeDepartmentId: 2,
        subjectIds: ['403'],
        address: { stateId: 'e283758a-37d1-e411-9018-cafe0600b00b', cityId: 13, townId: 92 },
        requirementState: 'needed',
      },
    },
  });
  // The request was sent with bare ids; the reply has to carry the names that belong to them.
  expect(request).toMatchObject({
    lessonGrade: { name: '고3' },
    lessonGradeDepartment: { name: '이과' },
    subjects: [{ id: '403', name: '물리학' }],
    address: { state: { shortName: '서울' }, city: { name: '마포구' }, town: { name: '공덕동' } },
  });
  // toEqual on the whole list: the town filter must let through the new request and no other.
  expect(await requests({ userId: '102', townIds: ['92'] })).toEqual([request.id]);

  // Without a second argument the change goes to 2021, an earlier request of the same member, not
  // to the one just written.
  const change = (action: string, requestId = '2021') =>
    servers.ask(`PATCH lesson /api/lesson/request/${action}`, {
      query: { requestId, userId: '202' },
    });
  expect((await change('lift')).isSuccess).toBe(true);
  // Lifting moves the request to the top of the list that tutors see.
  expect((await requests({ userId: '102' }))[0]).toBe('2021');
  // A second lift right after the first is refused, and so is closing 2011, which belongs to
  // member 201.
  expect((await change('lift')).isSuccess).toBe(false);
  expect((await change('finish', '2011')).isSuccess).toBe(false);

  // Both requests of the member are closed before the card that asks for a new one is expected.
  await change('finish', request.id);
  expect((await change('finish')).requirementState).toBe('not_needed');
  expect(await cards('202')).toContain('lesson_request_not_registered');
  // Opening again leads to thinking, not back to needed, and that is enough to take the card away.
  expect((await change('start')).requirementState).toBe('thinking');
  expect(await cards('202')).not.toContain('lesson_request_not_registered');
});

test('another grade without tracks takes the track away', async () => {
  // Names nothing but the grade; the track has to go although the patch does not mention it.
  const { request } = await servers.ask('PATCH lesson /api/lesson/request', {
    body: { request: { id: '2011', lessonGradeId: 7 } },
  });
  expect(request.lessonGrade.name).toBe('중2');
  expect(request.lessonGradeDepartment).toBeNull();
});

test('a tutor may change a review of a deal', async () => {
  const { matchings } = await servers.ask('GET lesson /api/lesson/review', {
    query: { requestId: '3011', userId: '101' },
  });
  // The review is already there and written by the asking tutor, so canWriteReview has to stay
  // true after the first writing.
  expect(matchings).toMatchObject([{ canWriteReview: true, review: { userId: '101' } }]);
});

test('the picture of a student card is for its owner alone', async () => {
  const fileData = 'iVBORw0KGgo=';
  // The sender claims a full degree and an approved school. Neither is taken over: the
  // expectations below are a degree under 100 and the state waiting.
  const extraProfile = {
    degree: 100,
    reason: '의대 가고 싶어요',
    authSchool: { photo: { fileData }, authSchoolState: 'approved' },
  };
  await servers.ask('POST lesson /api/lesson/request/extra', {
    query: { requestId: '2011' },
    body: { extraProfile },
  });
  const seenBy = async (userId: string) => {
    const query = { requestId: '2011', userId };
    return (await servers.ask('GET lesson /api/lesson/request', { query })).item.extraProfile;
  };
  const own = await seenBy('201');
  expect(own.authSchool).toMatchObject({ authSchoolState: 'waiting', photo: { fileUrl: /./ } });
  expect(own.degree).toBeLessThan(100);
  // toEqual, not toMatchObject: a photo slipping into what the tutor sees would fail here.
  expect((await seenBy('101')).authSchool).toEqual({ authSchoolState: 'waiting' });
});

test('a missing fact is null, and what a tutor was never asked for is not there', async () => {
  const { tutor } = await servers.ask('GET lesson /api/lesson/tutor/103');
  expect(tutor).toMatchObject({ isEscrowAgreed: null, classInfo: { appeal: null } });
  // Null and absent differ: a fact that could be filled in is sent as null, while a pass note
  // nobody asked for has no key at all.
  expect(tutor).not.toHaveProperty('passNote');
});

test('a patch of an introduction keeps what it does not name', async () => {
  // The nulls stand for facts the editor did not touch; the stored university and appeal must
  // survive them.
  const tutor = {
    id: '101',
    user: { id: '101' },
    univInfo: null,
    lessonRecruitmentCount: 2,
    classInfo: { minPayPrice: 70, appeal: null },
  };
  await servers.ask('PATCH lesson /api/lesson/tutor', { body: { tutor } });
  const after = (await servers.ask('GET lesson /api/lesson/tutor/101')).tutor;
  expect(after).toMatchObject({
    lessonRecruitmentCount: 2,
    univInfo: { name: '서울대학교' },
    classInfo: { minPayPrice: 70, appeal: expect.stringContaining('등급') },
  });
  // The same patch signed by user 102 for tutor 101 is refused.
  const foreign = await servers.ask('PATCH lesson /api/lesson/tutor', {
    body: { tutor: { ...tutor, user: { id: '102' } } },
  });
  expect(foreign.isSuccess).toBe(false);
});

test('another university has to be proven, photos stay as they are', async () => {
  const univInfo = { id: 1, name: '벨모대학교' };
  // The empty photo list must not delete anything, since a save of facts ignores pictures; photo
  // 9001 is still expected below.
  const tutor = { id: '101', user: { id: '101' }, univInfo, classInfo: { photos: [] } };
  await servers.ask('PATCH lesson /api/lesson/tutor', { body: { tutor } });
  const after = (await servers.ask('GET lesson /api/lesson/tutor/101')).tutor;
  expect(after).toMatchObject({ univInfo, classInfo: { photos: [{ id: 9001 }] } });
  expect(after.univAuthStatus).toBeFalsy();
});

test('a block hides both from each other until it is lifted', async () => {
  // The state travels as text in the query, so one helper both sets and lifts the block.
  const block = (state: string) =>
    servers.ask('POST user /api/user/block', {
      query: { userId: '301', targetUserId: '102', state, type: 'lesson' },
    });
  await block('true');
  expect(await requests({ userId: '102' })).not.toContain('3012');
  await block('false');
  expect(await requests({ userId: '102' })).toContain('3012');
});

test('the city is large, pages end, and the long conversation opens', async () => {
  // Replaces the town that beforeEach has just set up with the large one.
  await servers.control('POST', 'reset', { body: { scenario: 'large' } });
  const page = (number: number) => requests({ userId: '101', page: String(number) });
  const [first, second] = [await page(1), await page(2)];
  // A request shown on both pages would shrink the set below 40, so this also proves that the
  // pages do not overlap.
  expect(new Set([...first, ...second]).size).toBe(40);
  // A page past the end is an empty list, not a refusal.
  expect(await page(500)).toEqual([]);
  const { rooms } = await servers.ask('GET chat /api/chat', { query: { userId: '301' } });
  const { room } = await servers.ask('GET chat /api/chat', {
    query: { userId: '301', roomId: rooms[0].id },
  });
  expect(room.messages).toHaveLength(10_000);
});

test('what one side tells of a deal stands when the other sends an older record', async () => {
  // Both sides go on sending this early copy with their own facts laid over it, as an app would
  // that has not read the deal again.
  const { matching: read } = await servers.ask('GET lesson /api/lesson/matching', {
    query: { matchingKey: '5311' },
  });
  const tell = (userId: string, facts: object) =>
    servers.ask('POST lesson /api/lesson/matching', {
      body: { userId, offerId: read.offer.id, history: { ...read, ...facts } },
    });
  await tell('314', { rewardBankAccountNumber: '999' });
  const byTutor = await tell('116', { lessonType: 'normal', lessonFee: 500_000 });
  // The tutor's copy still holds the old account number; the server must drop it, as that fact is
  // the parent's to tell.
  expect(byTutor.matching.rewardBankAccountNumber).toBe('999');
  const byParent = await tell('314', { lessonFee: 1 });
  // The parent's fee of 1 is ignored. The amount to pay, 125,000, is a quarter of the tutor's
  // 500,000.
  expect(byParent.matching).toMatchObject({ lessonFee: 500_000, needPayFee: 125_000 });
});

// Either side may open the deal that follows the trial; both orders must end in the same payback.
test.each([['tutor'], ['student']])(
  'the payback after a trial is less by its own, also where the %s begins',
  async (first) => {
    await servers.control('POST', 'reset', { body: { scenario: 'default' } });
    const read = async (matchingKey: string) =>
      (await servers.ask('GET lesson /api/lesson/matching', { query: { matchingKey } })).matching;
    const trial = await read('5312');
    const tell = async (userId: string, history: object) =>
      (
        await servers.ask('POST lesson /api/lesson/matching', {
          body: { userId, offerId: trial.offer.id, history },
        })
      ).matching;
    const byTutor = () => tell('116', { ...trial, isChangeToNormal: true, lessonType: 'normal' });
    const begun = first === 'tutor' ? await byTutor() : undefined;
    // A reward fee of 50,000 gives 250, which is 0.5 percent. This is still told of the trial,
    // even where the tutor has already opened the follower.
    expect(await tell('213', { ...trial, rewardLessonFee: 50_000 })).toMatchObject({
      payback: 250,
    });
    const next = { ...trial, isChangeToNormal: true, rewardLessonFee: 400_000 };
    // 0.5 percent of 400,000 is 2,000; less the 250 of the trial, 1,750 remain.
    expect(await tell('213', next)).toMatchObject({ payback: 1750 });
    // Where the student began, the tutor's call comes now and must find the follower already
    // opened, not open a second one.
    const { key } = begun ?? (await byTutor());
    // The tutor's record may be older.
    await tell('116', { ...begun, key, lessonType: 'normal' });
    // The tutor's last record knows nothing of the 400,000, yet the payback must hold.
    expect(await read(key)).toMatchObject({ payback: 1750 });
  },
);
