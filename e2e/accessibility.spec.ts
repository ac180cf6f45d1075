/*
 * Walks a signed-in parent and a signed-in tutor through long lists of screens and lets axe
 * examine each one, then checks with key presses where the focus goes and whether it comes back.
 * The walks are plain data: a step opens an address or presses a text, waits for another text that
 * shows the screen is drawn, and only then is the page examined. The order of the steps matters,
 * because a text can be pressed only on the screen that the step before has left. Findings are
 * collected for the whole walk and compared once at its end.
 */
import type { AxeResults, RunOptions } from 'axe-core';
import type { Page } from '@playwright/test';

import { button } from './controls';
import { asMember, expect, people, test } from './fixtures';

/**
 * The tags choose the set of rules, and the entries under `rules` then take single ones out or add
 * one. The object is passed into the browser, so it has to stay plain data without functions.
 */
const rules: RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
  rules: {
    // The colours are the brand's.
    'color-contrast': { enabled: false },
    // Browsers let the keyboard into a page that only scrolls.
    'scrollable-region-focusable': { enabled: false },
    // Off by itself: who says what a button reads must reach it.
    'label-content-name-mismatch': { enabled: true },
  },
};

/** What a screen reader or a keyboard would stumble over. */
async function barriers(page: Page): Promise<string[]> {
  // A full page load throws away `window` and axe with it, while a press that stays in the same
  // document keeps it. So the script is added only where it is gone.
  if (!(await page.evaluate(() => 'axe' in window))) {
    await page.addScriptTag({ path: require.resolve('axe-core/axe.min.js') });
  }
  // This function runs in the browser and cannot see variables of the test, which is why the rules
  // come in as an argument and only strings go back.
  return page.evaluate(async (options) => {
    const { axe } = window as unknown as {
      axe: { run: (at: Document, options: object) => Promise<AxeResults> };
    };
    const { violations } = await axe.run(document, options);
    // On phones such a frame hides the buttons from screen readers.
    const frames = [...document.querySelectorAll('[tabindex="0"]:not([role]):has([role=button])')];
    // One line for each element, not for each rule: a rule broken by two elements gives two lines,
    // each with the element's HTML to find it by.
    return [
      ...violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`)),
      ...frames.map(({ textContent }) => `a stop around buttons: ${textContent}`),
    ];
  }, rules);
}

/** An address or a text to press, and what stands there once the screen is drawn. */
type Step = [to: string, shows: string];

/**
 * The key becomes part of the test's title. A step that starts with a slash stands on its own, but
 * one with a text needs its forerunner: '민지쌤' can be pressed because '채팅' was opened just before.
 */
const walks: Record<string, { who: string; steps: Step[] }> = {
  'a parent': {
    who: people.parent,
    steps: [
      ['/', '대학 합격사례'],
      ['채팅', '민지쌤'],
      ['민지쌤', '이 선생님과의 수업'],
      ['/SearchLessonTutorPage', '도윤쌤'],
      ['필터', '초기화'],
      ['/SearchLessonTutorPage', '도윤쌤'],
      ['도윤쌤', '과외 상담하기'],
      ['후기/평판', '평판온도'],
      ['/MyLessonRequestListPage', '끌어올리기'],
      ['초3 둘째 영어 첫걸음', '공고 완성도'],
      ['/LessonRequestFormPage', '벨모과외로 안심결제'],
      ['/ManageChagListPage', '민지쌤'],
      ['/AuthenticationPage', '자녀 신원인증'],
      ['/UniversityGalleryPage', '경제학부'],
      ['/LearningContentMainPage', '바로가기'],
      ['고등', '필터 설정'],
      ['현대시 화자와 상황', '장바구니'],
      [
        '/SearchLearningContentPage',
        '과목명, 출판사, 단원, 저자로 검색하여 원하는 학습자료를 쉽게 찾아보세요.',
      ],
      ['/CommunitySalonPage', '제주 살롱'],
      ['강남·서초 살롱', '아빠도 껴도 되나요'],
      ['아빠도 껴도 되나요', '공유하기'],
      ['/CommunityMyActivityPage', '엄마살롱'],
      ['/SafeTutoringPlaceDescriptionPage', '다시 보지 않기'],
      ['안전한 과외장소 바로 찾기', '개포 도서관옆 공부방'],
      ['필터', '필터 설정 완료'],
      ['필터 설정 완료', '개포 도서관옆 공부방'],
      ['개포 도서관옆 공부방', '편의시설'],
      ['리뷰 (0)', '아직 등록된 리뷰가 없어요.'],
      ['리뷰 작성', '어떤 점이 좋았나요?'],
    ],
  },
  'a tutor': {
    who: people.tutor,
    steps: [
      ['/', '정산 예정 수업료'],
      ['채팅', '서준맘'],
      ['서준맘', '이 학생과의 수업'],
      ['/SearchLessonRequestPage', '자세히 알아보기'],
      ['닫기', '파란우산'],
      ['파란우산', '과외 제안하기'],
      ['/MyLessonTutorDetailPage', '과외 구함 상태'],
      ['선생님 정보', '대학 합격수기'],
      ['/MyLessonListPage', '안심결제'],
      ['안심결제', '수업 진행중'],
      ['수업 진행중', '서준이 수학'],
      ['서준이 수학', '받은 혜택'],
      ['/UniversityGalleryPage', '경제학부'],
      ['경영학과', '합격수기'],
      ['합격수기', '서윤쌤'],
      ['/LearningContentMainPage', '바로가기'],
      ['후기', '지수와 로그 한 장 정리'],
      ['/LearningContentCartPage', '자료 구매'],
      ['/LearningContentMyCashPage', '더보기'],
      ['/LearningContentIAPDetailPage', '사용완료'],
      ['/LearningContentVuduDetailPage', '유의사항'],
      ['/LearningContentResumeHelpDetailPage', '사용완료'],
      ['/MainPage/CommunityTab', '내 커뮤니티 활동점수'],
      ['선생님 광장', '오늘 학생이 그려준 그림 🥹'],
      ['/CommunityGalleryWrite?communityType=tutor', '선택 완료'],
      ['/MyMembershipPage', '성사 건수'],
      ['/MembershipBenefitPage', '다음 레벨 달성 시 이용가능한 혜택'],
      ['/MembershipBenefitPage?tabIndex=1', '쿠폰 재발급하기'],
      ['/MembershipBenefitPage?tabIndex=2', '응모 완료'],
      ['/ApplyForNameCardPage?level=4', '신청 자격'],
      ['/MainPage/MenuTab', '고객센터 운영시간 안내'],
      ['민지쌤', '점수 적립내역'],
      ['정보수정', '저장'],
      ['/SettingPage', '차단계정 관리'],
      ['알림 설정', '마케팅 정보 알림'],
      ['/NoticePage', '새 후기'],
      ['/ReportByTypePage?targetUserId=301&targetUserType=parent', '연락이 두절됐어요'],
    ],
  },
};

for (const [member, { who, steps }] of Object.entries(walks)) {
  test(`${member} meets no barrier, whatever the screen is read or used with`, async ({
    page,
    control,
  }) => {
    // Triples the time limit, as one test goes through the whole walk.
    test.slow();
    await asMember(page, control, who);
    // The same text can stand in several places at once. Hidden ones are left out, and of the rest
    // the last in the document is taken, both for pressing and for waiting.
    const shown = (text: string) =>
      page.getByText(text, { exact: true }).filter({ visible: true }).last();
    const found: Record<string, string[]> = {};
    for (const [to, shows] of steps) {
      if (to.startsWith('/')) await page.goto(to);
      else await shown(to).click();
      // Without this wait axe could examine a half-drawn screen and find nothing wrong with it.
      await shown(shows).waitFor({ timeout: 10_000 });
      const here = await barriers(page);
      if (here.length > 0) found[to] = here;
    }
    // Comparing with an empty object makes a failure print each step together with its barriers.
    expect(found).toEqual({});
  });
}

test('the keyboard reaches what is seen, and comes back to where it was', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.parent);
  await page.goto('/');
  // Focuses and presses Enter instead of clicking, so a control that answers only to a pointer
  // fails here, and the focus has a known place to return to.
  const press = async (role: 'tab' | 'button', name: string) => {
    await page.getByRole(role, { name }).focus();
    await page.keyboard.press('Enter');
  };
  await page.getByText('대학 합격사례').waitFor();
  await press('tab', '전체 메뉴');
  await button(page, '설정').waitFor();

  // Each stop of the Tab key once round the page.
  const stops: string[] = [];
  await page.locator('body').evaluate(() => (document.activeElement as HTMLElement).blur());
  for (let stop = 0; stop < 60; stop++) {
    await page.keyboard.press('Tab');
    stops.push(
      await page.evaluate(() => {
        const { activeElement } = document;
        const isHidden = activeElement?.closest('[aria-hidden=true]');
        // An `aria-label` wins over the text, and the prefix marks a stop inside an `aria-hidden`
        // part, which the filter below looks for. Presses beyond one round only repeat stops and
        // change neither check.
        return `${isHidden ? 'hidden: ' : ''}${activeElement?.ariaLabel ?? activeElement?.textContent}`;
      }),
    );
  }
  // Shows that the Tab key really went through the menu; otherwise an empty list of hidden stops
  // would prove nothing.
  expect(stops.some((stop) => stop.includes('설정'))).toBe(true);
  expect(stops.filter((stop) => stop.startsWith('hidden'))).toEqual([]);

  await press('button', '학습자료 찾기');
  await button(page, '뒤로가기').waitFor();
  await press('button', '뒤로가기');
  await expect(page.getByRole('button', { name: '학습자료 찾기' })).toBeFocused();

  await press('tab', '채팅');
  await press('button', '더보기');
  // The locator matches only while the focus is inside the menu. That it is still visible after
  // six Tabs therefore means the focus has not left it.
  const menu = page.locator('[role=menu]:focus-within');
  await expect(menu).toBeVisible();
  for (let stop = 0; stop < 6; stop++) await page.keyboard.press('Tab');
  await expect(menu).toBeVisible();

  await page.goto('/SearchLessonTutorPage');
  await press('button', '나이');
  await expect(page.getByRole('dialog', { name: '나이' })).toBeFocused();
});

test('the keyboard brings back the head of a page that has scrolled away', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  // A low window, so that the head of the page is out of sight once the button further down has
  // the focus.
  await page.setViewportSize({ width: 390, height: 600 });
  await page.goto('/MyLessonTutorDetailPage');
  await button(page, '자세히 알아보기').focus();
  const photo = button(page, '프로필 사진 크게 보기');
  await expect(photo).not.toBeInViewport();
  // Each try presses Tab once and looks briefly whether the photo has the focus, so the test need
  // not know how many stops lie between.
  await expect(async () => {
    await page.keyboard.press('Tab');
    await expect(photo).toBeFocused({ timeout: 100 });
  }).toPass({ intervals: [0] });
  await expect(photo).toBeInViewport();
});
