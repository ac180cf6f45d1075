/*
 * Makes one load fail for each entry of `cases`, then checks that the page admits it and recovers
 * when asked again. An entry names the member, the path that fails, the way to the page and the
 * texts to expect. The order counts: data are reset, the member signs in, the failure is set, and
 * then the page is opened.
 */
import { type Control, expect, people, signIn, test } from './fixtures';
import { button, openClass } from './safePayment';
import { openTutor } from './tutors';

interface Case {
  who: string;
  /**
   * Left out, the default data are used.
   */
  scenario?: 'safepayment';
  /** What doesn't come. */
  path: string;
  /**
   * Takes the type of the page from the first parameter of `signIn`. `control` is there for
   * entries whose way to the page needs it, as the journal's does.
   */
  open: (page: Parameters<typeof signIn>[0], control: Control) => Promise<unknown>;
  failure: string;
  /** What must not be said before it is known. */
  untold?: string;
  /**
   * Shows that the load has succeeded. It is matched exactly, and may occur more than once.
   */
  known: string;
}

const cases: Record<string, Case> = {
  "a tutor's careers": {
    who: people.parent,
    path: '/api/lesson/tutor/matchingcareer',
    async open(page) {
      await openTutor(page, '민지쌤');
      await page.getByRole('tab', { name: '벨모과외 경력' }).click();
    },
    failure: '경력을 불러오지 못했어요',
    untold: '벨모과외에서 과외를 구한 이력이 없어요.',
    known: '첫 수업일',
  },
  'how far a member is verified': {
    who: people.parent,
    path: '/api/user/authentication',
    open: (page) => page.goto('/AuthenticationPage'),
    failure: '인증 정보를 불러오지 못했어요',
    untold: '미인증',
    known: '인증완료',
  },
  "the papers of a tutor's business": {
    who: people.tutor,
    path: '/api/user/authentication/businessDoc/my',
    open: (page) => page.goto('/AuthenticationPage?initialTabIndex=1'),
    failure: '서류 목록을 불러오지 못했어요',
    untold: '0/0',
    known: '내가 인증 가능한 서류',
  },
  "a tutor's own introduction": {
    who: people.tutor,
    path: '/api/lesson/tutor/:userId',
    open: (page) => page.goto('/MyLessonTutorDetailPage'),
    failure: '소개서를 불러오지 못했어요',
    untold: '작성된 선생님 소개서가 없습니다.',
    known: '과외 구함 상태',
  },
  "a member's alarms": {
    who: people.tutor,
    path: '/api/setting/alarm',
    open: (page) => page.goto('/NotificationSettingsPage'),
    failure: '알림 설정을 불러오지 못했어요',
    untold: '수신 동의',
    known: '마케팅 정보 알림',
  },
  "a member's level": {
    who: people.tutor,
    path: '/api/user/membership',
    open: (page) => page.goto('/MyMembershipPage'),
    failure: '멤버십 정보를 불러오지 못했어요',
    untold: 'Lv. 0',
    known: '성사 건수',
  },
  'what academies teach': {
    who: people.searchingTutor,
    path: '/common/getSubject',
    async open(page) {
      await page.goto('/SearchJobOfferPage');
      await button(page, '닫기').click();
      await button(page, '과목').click();
    },
    failure: '과목을 불러오지 못했어요',
    known: '체육',
  },
  'a journal': {
    who: people.parent,
    scenario: 'safepayment',
    path: '/api/lesson/class/:id/session/:session/report',
    async open(page, control) {
      await openClass(page, control, '일지 확인 전', '수업일지');
      await button(page, '수업일지 확인하기').first().click();
    },
    failure: '일지를 불러오지 못했어요',
    untold: '확인 완료(수업료 정산)',
    known: '숙제 수행 정도',
  },
};

for (const [name, one] of Object.entries(cases)) {
  test(`${name} that did not come can be asked for again`, async ({ page, control }) => {
    // Serves twice: for fresh data at the start, and later to drop the failures that are still
    // set.
    const start = () => control.reset(one.scenario ?? 'default');
    await start();
    await signIn(page, control, one.who);
    // So high a number outlasts repeated reads of the page, and the reset ends the failures before
    // it is used up. Other methods on the same path are left alone.
    await control.reply({ method: 'GET', path: one.path, status: 500, times: 99 });
    await one.open(page, control);
    await expect(page.getByText(one.failure)).toBeVisible();
    // Checked after the failure is visible; earlier, the text could be missing just because
    // nothing was drawn yet. The exact match lets longer texts that contain it pass.
    if (one.untold) await expect(page.getByText(one.untold, { exact: true })).toHaveCount(0);

    // Ends the failures, too.
    await start();
    // Pressed after the reset, as a retry before it would meet the next failure.
    await button(page, '다시 시도').click();
    await expect(page.getByText(one.known, { exact: true }).first()).toBeVisible();
    await expect(page.getByText(one.failure)).toBeHidden();
  });
}
