/*
 * Opens every screen that the test phone lists, one after another in a single run of the app, and
 * gathers what goes wrong under the name of the place where it happened. Screens that need data
 * get it from a fixed table, to which ids of posts are added once somebody has signed in. Nothing
 * stops at the first fault: the one expectation at the end shows them all together.
 */
import { openApp } from '@/testing/phone/openApp';

/** What a screen needs to be more than its empty state. */
const params: Record<string, object> = {
  CommonWebView: { uri: 'https://web.example/page', title: '안내' },
  ControlledWebView: { uri: 'https://web.example/page' },
  LessonRequestDetailPage: { lessonRequest: { id: '3011' } },
  LessonRequestDetailModal: { lessonRequest: { id: '3011' } },
  LessonRequestDetailFormPage: { requestId: '3011', lessonGradeId: 3 },
  DetailProfilePage: { requestId: '3011', lessonGradeId: 3 },
  LearningContentListPage: { category: { id: 1, name: '고등' } },
  LearningContentDetailPage: { content: { id: 1 } },
  LearningContentReviewPage: { file: { id: 1, name: '중2 일차함수 유형 정복' } },
  SelectMultipleLearningContentCategoryPage: {
    categories: [{ id: 1, name: '고등', categories: [{ id: 11, name: '고등국어' }] }],
  },
  SafeTutoringPlaceDetailPage: { safePlaceItem: { id: 4 } },
  PassCaseExamplePage: { univName: '서울대학교', univDept: '경영학과', deptId: 5999 },
  JobOfferDetailPage: { jobOffer: { job_offer_id: 8101 } },
  AcademyDetailPage: { academy: { academy_id: '8001' } },
  AcademyDetailForTuteePage: { _consulting: { id: 1 } },
  CommunitySalonLounge: { salonId: 1, salonTitle: '강남·서초 살롱' },
  CommunityGallerySearch: { communityType: 'salon' },
  CommunityGalleryWrite: { communityType: 'tutor_parent' },
  ReportByTypePage: { targetUserId: '101', targetUserType: 'tutor' },
  ReportTypeSelectBottomSheetModal: { targetUserType: 'tutor' },
};

/**
 * Posts are looked up rather than written down, so the detail screens get an id that the server
 * knows.
 */
async function postParams() {
  const { CommnunityGalleryApiService } = await import('@/services/CommnunityGalleryApiService');
  const { list = [] } = await CommnunityGalleryApiService.GetGalleryList({
    type: 'tutor_parent',
    userId: '301',
    page: 1,
  });
  // A post with replies is preferred, since its page has more to draw. Without one the first post
  // serves, and an empty list fails the test here.
  const { communityId: id, user } = list.find(({ replyCount }) => !!replyCount) ?? list[0];
  return {
    CommunityGalleryPageDetail: { id },
    CommunityGalleryNoticeDetail: { id },
    CommunityGalleryLikeListModal: { likeUserList: [user], onPressProfile() {} },
  };
}
const tabs = ['HomeTab', 'ChatTab', 'LessonTab', 'CommunityTab', 'MenuTab'];

// A first run compiles the whole app.
jest.setTimeout(300_000);

test('a phone draws every screen, and the tabs of parents and tutors', async () => {
  const faults: Record<string, string[]> = {};
  let place = 'login';
  // A message repeated at the same place is kept once, so a screen that draws many times does not
  // flood the report.
  const note = (fault: string) => {
    const known = (faults[place] ??= []);
    if (!known.includes(fault)) known.push(fault);
  };
  // A screen that breaks is replaced by a message, and React tells why. That the app also moves
  // between two touches is no fault.
  jest.spyOn(console, 'error').mockImplementation((...parts) => {
    const text = parts.join(' ');
    if (!text.includes('not wrapped in act')) note(text);
  });

  const app = await openApp();
  const visit = async (name: string, ...route: Parameters<typeof app.open>) => {
    // The place is set before the screen opens, so that errors logged during opening are filed
    // under it. Visits must therefore follow one another and never overlap.
    place = name;
    await app.open(...route);
    app.faults().forEach(note);
  };
  const visitTabs = async () => {
    for (const tab of tabs) await visit(tab, 'MainPage', { screen: tab });
  };

  await app.signIn('01000000301');
  await visitTabs();
  Object.assign(params, await postParams());
  // A screen without an entry in the table opens with empty params.
  for (const name of app.screens) await visit(name, name, params[name] ?? {});
  await app.signOut();
  await app.signIn('01000000101');
  await visitTabs();
  await app.close();

  expect(faults).toEqual({});
});
