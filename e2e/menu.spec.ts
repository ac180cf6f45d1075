/*
 * Checks that the menu offers each role its own entries and that they lead to the right pages,
 * then tries the tax service and the opinion form. The table `menus` feeds a loop that declares
 * one test per role; it signs in, opens the menu, and for each entry clicks, compares the path and
 * returns to the menu before the next one. `taxes` must run before the menu is loaded, since it
 * sets the banner answer that the tax entry is expected to follow.
 */
import { heading, press } from './controls';
import { type Control, expect, people, signIn, test } from './fixtures';

/**
 * The title is put into a regular expression unescaped, so characters special there would change
 * what it matches. The path only has to be the beginning of the one reached.
 */
type Entry = [title: string, path: string];

const shared: Entry[] = [
  ['내 수업', '/MyLessonListPage'],
  ['학습자료 찾기', '/LearningContentMainPage'],
  ['대학 합격사례', '/UniversityGalleryPage'],
  ['벨모과외 회원혜택', '/MembershipBenefitPage'],
  ['벨모과외 궁금증 해결센터', '/ControlledWebView'],
  ['안전한 과외장소 찾기', '/SafeTutoringPlaceDescriptionPage'],
];
/**
 * Spread into the menus of the student and the parent, but not into the tutor's.
 */
const learners: Entry[] = [
  ['내 공고 관리', '/MyLessonRequestListPage'],
  ['궁금증 해결센터', '/ControlledWebView'],
  ['과외선생님 찾기', '/MainPage/LessonTab'],
  ['다른 학생학부모 목록', '/SearchLessonRequestPage'],
  ['합격예측기', '/CommonWebView'],
];

/**
 * `role` only names the test, while `who` signs in. `name` is also the title of the entry that
 * leads to the profile.
 */
interface Menu {
  role: string;
  who: string;
  name: string;
  entries: Entry[];
  /** Those that open beside the app. */
  outside: string[];
  /**
   * Titles that must not appear for this role.
   */
  others: string[];
}

const menus: Menu[] = [
  {
    role: 'tutor',
    who: people.tutor,
    name: '민지쌤',
    entries: [
      ['내 소개서 관리', '/MyLessonTutorDetailPage'],
      ['인증서류 관리', '/AuthenticationPage'],
      ['과외학생 찾기', '/MainPage/LessonTab'],
      ['다른 선생님 소개서 참고하기', '/SearchLessonTutorPage'],
      ['학원강사 채용공고', '/SearchJobOfferPage'],
      ['선생님 광장', '/CommunityGalleryTutorPage'],
      ['멘토링', '/CommunityGalleryMentoringPage'],
      ['학부모 상담', '/CommunityGalleryTutorParentPage'],
      ...shared,
    ],
    outside: ['과외 잘 구하는 법', '수업 잘하는 법', '고객센터 카카오톡 플러스 친구'],
    others: ['합격예측기', '지역별 엄마살롱', '학생 광장', '궁금증 해결센터'],
  },
  {
    role: 'student',
    who: people.student,
    name: '고래밥',
    entries: [
      ['멘토링', '/CommunityGalleryMentoringPage'],
      ['학생 광장', '/CommunityGalleryTuteePage'],
      ...learners,
      ...shared,
    ],
    outside: ['고객센터 카카오톡 플러스 친구'],
    others: ['학원강사 채용공고', '지역별 엄마살롱', '선생님들에게', '대치 인강'],
  },
  {
    role: 'parent',
    who: people.parent,
    name: '서준맘',
    entries: [
      ['지역별 엄마살롱', '/CommunitySalonPage'],
      ['선생님들에게', '/CommunityGalleryTutorParentPage'],
      ...learners,
      ...shared,
    ],
    outside: ['대치 인강', '고객센터 카카오톡 플러스 친구'],
    others: ['학원강사 채용공고', '멘토링', '학생 광장', '선생님 광장'],
  },
];

// Runs while the tests are being collected, so another item in `menus` is enough to get another
// test.
for (const { role, who, name, entries, outside, others } of menus) {
  test(`every entry in the menu of a ${role} leads where it says`, async ({
    page,
    control,
    errors,
  }) => {
    await signIn(page, control, who);
    const open = () => page.getByRole('tab', { name: '전체 메뉴' }).click();
    // Allows for a badge, as in "멘토링 NEW" or "멘토링HOT". The anchors matter: without `^`, 궁금증 해결센터
    // would also match 벨모과외 궁금증 해결센터, which the tutor does have, and the check for absent entries
    // would fail.
    const entry = (title: string) =>
      page.getByRole('button', { name: new RegExp(`^${title}( HOT| NEW|HOT|NEW)?$`) });
    await open();
    for (const other of others) await expect(entry(other)).toHaveCount(0);
    for (const [title, path] of [[name, '/MyProfilePage'], ['설정', '/SettingPage'], ...entries]) {
      await test.step(title, async () => {
        await entry(title).click();
        await page.waitForURL(({ pathname }) => pathname.startsWith(path));
        // Paths under `/MainPage` are tabs beside the menu, so the menu is reopened by its tab;
        // other pages are left through the history.
        if (path.startsWith('/MainPage')) await open();
        else await page.goBack();
        await expect(entry(name)).toBeVisible();
      });
    }
    for (const title of outside) {
      // The popup is awaited from before the click so that its event can't slip by.
      const opened = page.waitForEvent('popup');
      await entry(title).click();
      await (await opened).close();
    }
    expect(errors).toEqual([]);
  });
}

const taxes = async (control: Control) => {
  const mainList = [{ id: 4, mainTitle: '종합소득세 신고', landingType: 'inApp' }];
  const body = { isSuccess: true, mainList, chatList: [], rankingList: [] };
  // The home may still be asking, too.
  await control.reply({ role: 'user', path: '/api/user/adBanner', body, times: 9 });
};

test('the menu helps with taxes while they are due, and takes opinions', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.tutor);
  await taxes(control);
  await page.goto('/MainPage/MenuTab');
  await page.getByRole('button', { name: /^5월 종소세 신고 지원 서비스/ }).click();
  await page.waitForURL(/ControlledWebView/);
  await page.goBack();

  const opinion = page.getByRole('button', { name: '벨모과외에 의견 보내기' });
  const send = page.getByRole('button', { name: '의견 보내기', exact: true });
  const text = page.getByRole('textbox', { name: '벨모과외에 의견 보내기' });
  await opinion.click();
  await expect(send).toBeDisabled();
  await text.fill('다크 모드가 있으면 좋겠어요.');
  // Nor is what was left.
  await press(page, '취소');
  // Nothing is typed again here. An empty text keeps the button disabled, so the click below only
  // works if the draft outlived 취소.
  await opinion.click();
  // Fails once only, which lets the second attempt with the same text go through.
  await control.reply({ role: 'user', path: '/api/setting/opinion', status: 500, times: 1 });
  await send.click();
  // What could not be sent is not lost.
  await opinion.click();
  await expect(text).toHaveValue('다크 모드가 있으면 좋겠어요.');
  await send.click();
  await expect(page.getByText('의견을 보내주셔서 감사합니다.')).toBeVisible();
  const logs = await control.state('logs');
  // Two attempts were made, but only the one that succeeded may be recorded.
  expect(logs.filter(({ kind }) => kind === 'opinion')).toHaveLength(1);
  await expect(heading(page, '기타')).toBeVisible();
});
