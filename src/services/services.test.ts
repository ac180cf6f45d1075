import { Platform } from 'react-native';

import { settings } from '@/settings';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';

import { AcademyAdApiService } from './AcademyAdApiService';
import { AcademyApiService } from './AcademyApiService';
import { ApiHelper, type ApiRequest, type ApiResult } from './ApiHelper';
import { ChatApiService } from './ChatApiService';
import { EscrowLessonClassApiService } from './EscrowLessonClassApiService';
import { LearningContentApiService } from './LearningContentApiService';
import { LearningContentCashApiService } from './LearningContentCashApiService';
import { LessonApiService } from './LessonApiService';
import { LessonOfferApiService } from './LessonOfferApiService';
import { LessonRequestApiService } from './LessonRequestApiService';
import { LessonTutorApiService } from './LessonTutorApiService';
import { StartApiService } from './StartApiService';
import { UserApiService } from './UserApiService';

/**
 * serverApi looks the function up on ApiHelper at each exchange, so replacing it there reaches
 * services that were built when their modules loaded.
 */
const execute = jest.spyOn(ApiHelper, 'ExecuteAsync');
/**
 * The given members win over the status 200. Without a body the services take the exchange as
 * failed, whatever the status.
 */
const answer = (result: Partial<ApiResult>) =>
  execute.mockResolvedValue({ statusCode: 200, ...result });

// The reset also drops the answer that an earlier test set, so the plain success has to be given
// again after it, not before.
beforeEach(() => {
  execute.mockReset();
  answer({ body: { isSuccess: true } });
});

/** What went out, as the client would write it. */
const sent = () => {
  const [method, { host, path, ...request }] = execute.mock.lastCall as [string, ApiRequest];
  // The JSON round trip drops members that are undefined, so a row need not list them, while null
  // stays visible. The abort signal is a separate argument and does not appear here.
  return { call: `${method} ${path}`, host, ...JSON.parse(JSON.stringify(request)) };
};

describe('requests', () => {
  // A row holds a title, the operation, the method with its path, and the expected members of the
  // request; an empty object leaves only the call to compare. The id '..' must become %252E%252E:
  // encodeURIComponent leaves dots alone, and a segment of two dots would take its neighbour out
  // of the path. For a career the id chooses the method: 0 gives POST, 5 gives PATCH.
  test.each<[string, () => Promise<unknown>, string, object]>([
    [
      'a signup without a push token',
      () => UserApiService.SignupTutor(true, { nickname: '벨모' } as object, { id: 1 }),
      'POST /api/user/signup',
      {
        query: { agreeMarketing: true },
        body: { user: { nickname: '벨모', tutors: [{ id: 1 }] } },
      },
    ],
    [
      'a signup with a push token',
      () => UserApiService.SignupTuteeParents(false, { fcmToken: 't' }, { title: 'a' }),
      'POST /api/user/signup',
      {
        query: { agreeMarketing: false, newToken: 't' },
        body: { user: { fcmToken: 't', requests: [{ title: 'a' }] } },
      },
    ],
    [
      'a block of another chat',
      () => UserApiService.DoBlock({ userId: 1, targetUserId: 2, state: true, type: 'academy' }),
      'POST /api/user/block',
      { query: { userId: 1, targetUserId: 2, state: true, type: 'academy' } },
    ],
    [
      'a block without a type',
      () => UserApiService.DoBlock({ userId: 1, targetUserId: 2, state: false }),
      'POST /api/user/block',
      { query: { userId: 1, targetUserId: 2, state: false, type: 'lesson' } },
    ],
    [
      'a report, which holds its values twice',
      () => UserApiService.DoReport({ userId: 1, targetUserId: 2, comment: 'c', type: 't' }),
      'POST /api/user/report',
      {
        query: { userId: 1, targetUserId: 2, comment: 'c' },
        body: { report: { userId: 1, targetUserId: 2, comment: 'c', type: 't' } },
      },
    ],
    [
      'an id that would change the path',
      () => LessonRequestApiService.GetMyRequests('../a?b'),
      'GET /api/lesson/request/..%2Fa%3Fb',
      {},
    ],
    [
      'an id that would drop a part of the path',
      () => LessonRequestApiService.GetMyRequests('..'),
      'GET /api/lesson/request/%252E%252E',
      {},
    ],
    [
      'a request search without its empty members',
      () =>
        LessonRequestApiService.GetList({
          gender: null,
          subjectIds: [],
          keyword: '',
          authChild: false,
          page: 1,
        }),
      'GET /api/lesson/request',
      { query: { authChild: false, page: 1 } },
    ],
    [
      'a tutor search with all its members',
      () => LessonTutorApiService.GetList({ keyword: '', page: 1 }),
      'GET /api/lesson/tutor',
      { query: { keyword: '', page: 1 } },
    ],
    [
      'a new request, to its owner',
      () => LessonRequestApiService.Add(7, { title: 'a' }),
      'POST /api/lesson/request',
      { body: { request: { user: { id: 7 }, title: 'a' } } },
    ],
    [
      'the first save of an admission story',
      () =>
        LessonTutorApiService.writePassNote(7, {
          passCategory: { id: 1, name: 'x' },
          passType: { id: 2, name: 'y' },
          openPassSugi: false,
        }),
      'POST /api/lesson/tutor/passnote',
      {
        body: {
          passNote: {
            user: { id: 7 },
            passCategory: { id: 1 },
            passType: { id: 2 },
            openPassSugi: false,
          },
        },
      },
    ],
    [
      'a new career',
      () => LessonTutorApiService.SaveCareer({ id: 0, userId: 7, career: {} }),
      'POST /api/lesson/tutor/etccareer',
      {},
    ],
    [
      'a changed career',
      () => LessonTutorApiService.SaveCareer({ id: 5, userId: 7, career: {} }),
      'PATCH /api/lesson/tutor/etccareer',
      {},
    ],
    [
      'a lesson room to leave',
      () => ChatApiService.Exit({ userId: 7, roomId: 3 }),
      'DELETE /api/chat',
      { query: { userId: 7, roomId: 3 } },
    ],
    [
      'an academy room to leave',
      () => AcademyApiService.Exit({ userId: 7, roomId: 3 }),
      'DELETE /chat/room',
      { query: { user_id: 7, room_id: 3 } },
    ],
    [
      'a bookmark of an academy room',
      () => AcademyApiService.SaveBookmark({ userId: 7, roomId: 3, isBookmarked: true }),
      'POST /chat/bookmark',
      { query: { userId: 7, roomId: 3, state: true } },
    ],
    [
      'shown advertisements, without the overlay',
      () => AcademyAdApiService.UpdateExposure({ userId: 7, history: [] }),
      'POST /velmoacademyAd/setAdExposure?tutor_id=7',
      { body: { list_advertising: [] }, needLoading: false },
    ],
    [
      'the balance',
      () => LearningContentCashApiService.GetMyCash(7),
      'GET /api/learningcontent/cash',
      { query: { userId: 7, page: 1 } },
    ],
    [
      'my files',
      () => LearningContentApiService.GetMyContents({ userId: 7, searchTab: 'bookmark' }),
      'GET /api/learningcontent/file',
      { query: { userId: 7, searchTab: 'bookmark', searchType: 'my' } },
    ],
  ])('%s', async (_, run, call, request) => {
    await run();
    // A partial match, so a row may leave out members such as needLoading that it does not care
    // about.
    expect(sent()).toMatchObject({ call, ...request });
    // The match above would let surplus members pass inside query and body, such as a gender of
    // null in the request search. Where a row names one of the two, it must therefore be equal as
    // a whole.
    const { query, body } = request as ApiRequest;
    if (query) expect(sent().query).toEqual(query);
    if (body) expect(sent().body).toEqual(body);
  });

  test('iOS puts the searched words into the path', async () => {
    // withKeyword reads the platform at each call, so replacing it for this one call is enough.
    const os = jest.replaceProperty(Platform, 'OS', 'ios');
    await LessonTutorApiService.GetList({ keyword: '수학 과외', page: 1 });
    // Restored before the expectation, so that a failing one does not leave iOS to the tests that
    // follow.
    os.restore();
    expect(sent()).toMatchObject({
      call: `GET /api/lesson/tutor?keyword=${encodeURIComponent('수학 과외')}`,
      query: { page: 1 },
    });
  });

  test('a patch of an introduction touches only what changed', async () => {
    // The ids of 666 must lose against the arguments 5 and 7. The two undefined members fare
    // differently: highschoolId replaces its null and vanishes from the JSON, while appeal inside
    // classInfo is turned back into null.
    await LessonTutorApiService.ModifyTutor(5, 7, {
      lessonRecruitmentCount: 2,
      highschoolId: undefined,
      user: { id: 666 },
      id: 666,
      classInfo: { minPayPrice: 30, appeal: undefined },
    });
    const { classInfo, user, id, ...tutor } = sent().body.tutor;
    expect({ user, id }).toEqual({ user: { id: 7 }, id: 5 });
    expect(tutor.lessonRecruitmentCount).toBe(2);
    expect(tutor).not.toHaveProperty('highschoolId');
    // Of the 20 names in TUTOR_MEMBERS, lessonRecruitmentCount has a value and highschoolId is
    // gone, which leaves 18. A name added to that list changes this number.
    expect(Object.values(tutor).filter((value) => value === null)).toHaveLength(18);
    expect(classInfo.minPayPrice).toBe(30);
    // Of the 21 names in CLASS_INFO_MEMBERS only minPayPrice has a value; appeal counts among the
    // 20 nulls.
    expect(Object.values(classInfo).filter((value) => value === null)).toHaveLength(20);
  });
});

describe('answers', () => {
  // The two rows with status 500 differ only in their message, and that alone decides isOffline.
  // The last row has a body, so it is a refusal and not a failed exchange.
  test.each([
    [
      { statusCode: 404, message: 'no network' },
      { isSuccess: false, systemMessage: 'no network' },
    ],
    [{ statusCode: 204 }, { isSuccess: false }],
    [{ statusCode: 500, message: '(500)' }, { isOffline: false }],
    [{ statusCode: 500, message: API_CALL_NOT_SUCCESS_MESSAGE }, { isOffline: true }],
    [
      { body: { isSuccess: false, systemMessage: 'm' } },
      { isSuccess: false, systemMessage: 'm', isRefused: true },
    ],
  ])('%j gives %j', async (result, expected) => {
    answer(result);
    expect(await StartApiService.Init(7)).toMatchObject(expected);
    // Even the last row fails here: the academy server's success is read from is_success, which
    // that body does not have.
    expect(await AcademyApiService.GetApplies(7)).toMatchObject({ isSuccess: false });
  });

  // A success without the list of academies counts as a failure, yet brings no message of its own.
  test.each([
    [{ isSuccess: true, academies: [], totalCount: 0 }, true],
    [{ isSuccess: true }, false],
  ])('academies of a region: %j', async (body, isSuccess) => {
    answer({ body });
    const result = await LessonApiService.GetAcademyListByAddress({ stateId: 'a', cityId: 1 });
    expect(result).toMatchObject({ isSuccess });
    expect(result.systemMessage).toBeUndefined();
  });

  // A flag from the server stands. Where it is missing or undefined, a first lesson allows a
  // review unless one exists already, on the deal itself or on its offer.
  test.each([
    [{ canWriteReview: false, firstLessonDate: '2020-01-01' }, false],
    [{ firstLessonDate: '2020-01-01' }, true],
    [{ canWriteReview: undefined, firstLessonDate: '2020-01-01', review: { id: 1 } }, false],
    [{ firstLessonDate: '2020-01-01', offer: { id: 1, review: { id: 1 } } }, false],
  ])('the deal %j can be reviewed: %s', async (matching, expected) => {
    answer({ body: { isSuccess: true, matching } });
    const result = await LessonOfferApiService.GetMatching({ offerId: 1 });
    expect(result.matching?.canWriteReview).toBe(expected);
  });

  test('what the escrow server alerts of it has refused', async () => {
    answer({ body: { isSuccess: true, alertMessage: 'm' } });
    const result = await EscrowLessonClassApiService.cancelEscrowPayment({ userId: 7, classId: 3 });
    // The reply called itself a success; the alert alone turns it into a refusal. serverApi does
    // so for the role EscrowServer only.
    expect(result).toEqual({ isSuccess: false, alertMessage: 'm' });
  });

  test('the academy server speaks its own form', async () => {
    const list_subject = [
      { code: 'a', name: '국어' },
      { code: 'b', name: '영어' },
    ];
    answer({ body: { is_success: 1, system_message: '', data: { list_subject } } });
    // The order number is the position in the list, from 0. Members that are undefined, such as
    // alertMessage, do not count in this comparison.
    expect(await AcademyApiService.getAcademySubject()).toEqual({
      isSuccess: true,
      systemMessage: '',
      academySubjects: [
        { id: 'a', name: '국어', orderSeq: 0 },
        { id: 'b', name: '영어', orderSeq: 1 },
      ],
    });

    // The text '1' is not the number 1, so this is no success. The list is still read, and from
    // the top of the reply, not from the empty one under data.
    answer({ body: { is_success: '1', apply_list: [{}], data: { apply_list: [] } } });
    expect(await AcademyApiService.GetApplies(7)).toMatchObject({ isSuccess: false, list: [{}] });
  });

  // A failed exchange gives zeros, whereas a reply that names no versions leaves them undefined.
  test.each([
    [
      { statusCode: 404, message: 'm' },
      { androidVer: 0, iosVer: 0 },
    ],
    [{ body: { forceUpdate: { androidVer: 3, iosVer: 4 } } }, { androidVer: 3, iosVer: 4 }],
    [{ body: { isSuccess: true } }, undefined],
  ])('forced versions of %j: %j', async (result, forceUpdate) => {
    answer(result);
    expect((await StartApiService.checkForcedUpdate()).forceUpdate).toEqual(forceUpdate);
    expect(sent().host).toBe(settings.servers.AdminServer);
  });
});
