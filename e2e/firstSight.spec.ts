/*
 * Looks at screens whose data or code are still on their way: what they show already, what they
 * keep back, and whether things stay in place when the rest arrives. Most tests call `holdBack`
 * for an address, do what needs it, check the unfinished screen and then call the returned
 * function. The hold must stand before the request is made, and after any loading that it
 * shouldn't catch.
 */
import type { Page } from '@playwright/test';

import { button, choose, closeSheet, heading, press, pressUntil, untilAnswered } from './controls';
import { asMember, enterCode, expect, expectToast, people, test } from './fixtures';

/**
 * Finds progress bars alone. The sign of a press under way has the same name but the role `img`.
 */
const waiting = (page: Page) => page.getByRole('progressbar', { name: '불러오는 중' });

/** Keeps answers back until the returned function lets them through. */
async function holdBack(page: Page, address: RegExp) {
  // A promise runs its function at once, so the empty `release` is replaced before it is returned.
  // One call frees all requests held so far, and later ones pass without waiting.
  let release = () => {};
  const until = new Promise<void>((resolve) => (release = resolve));
  await page.route(address, async (route) => {
    await until;
    await route.continue();
  });
  return release;
}

// `knows` is a text that the row has already, `tells` one that comes with the details, and
// `action` the button that must wait for them.
for (const { who, list, notice, row, knows, detail, tells, action } of [
  {
    who: people.parent,
    list: '/SearchLessonTutorPage',
    row: '도윤쌤',
    knows: /영어영문학과/,
    detail: /api\/lesson\/tutor\?.*tutorId=/,
    tells: '수업 한줄 소개',
    action: '과외 상담하기',
  },
  {
    who: people.dealTutor,
    list: '/SearchLessonRequestPage',
    notice: '서울 강남구에서 안심결제 시범운영 중',
    row: '파란우산',
    knows: '과외급함',
    detail: /api\/lesson\/request\?.*requestId=/,
    tells: '수업받을 학생 정보',
    action: '과외 제안하기',
  },
]) {
  test(`${row} opens with what the row knew, and acts once all is there`, async ({
    page,
    control,
    errors,
  }) => {
    await asMember(page, control, who);
    await page.goto(list);
    await page.getByText(row, { exact: true }).waitFor();
    // The sheet with the notice would lie over the row, so it is awaited and closed before the row
    // is pressed.
    if (notice) {
      await page.getByText(notice).waitFor();
      await closeSheet(page);
    }
    const release = await holdBack(page, detail);
    await page.getByText(row, { exact: true }).click();

    await expect(page.getByRole('heading', { name: row })).toBeVisible();
    // The row in the list bears the same words, so the last match is taken, on the page opened
    // over it.
    await expect(page.getByText(knows).last()).toBeVisible();
    await expect(waiting(page).first()).toBeVisible();
    await expect(button(page, action)).toBeHidden();
    release();
    await expect(button(page, action)).toBeVisible();
    await expect(page.getByText(tells)).toBeVisible();
    await expect(waiting(page)).toHaveCount(0);
    expect(errors).toEqual([]);
  });
}

test('a class opens with all that its row knew, and its buttons wait', async ({
  page,
  control,
}) => {
  await control.reset('safepayment');
  await asMember(page, control, people.tutor);
  await page.goto('/MyLessonListPage');
  await page.getByRole('tab', { name: '안심결제' }).click();
  await page.getByRole('radio', { name: '수업 진행중' }).click();
  // Set after the list has loaded; the number in the pattern limits it to the details of a class.
  const release = await holdBack(page, /api\/lesson\/class\/\d+\?/);
  await button(page, '한 달을 마침').click();

  const ask = button(page, '수업료 결제 요청하기');
  // Here the button is shown from the start and merely disabled, whereas the actions in the tests
  // above stay hidden.
  await expect(ask).toBeDisabled();
  release();
  await expect(ask).toBeEnabled();
});

test('what a parent may write about a tutor stands there at once, or not yet', async ({
  page,
  control,
}) => {
  await control.reset('safepayment');
  await asMember(page, control, people.parent);
  await page.goto('/MyLessonListPage');
  await page.getByRole('radio', { name: '수업 진행중' }).click();
  // Of the two answers about reviews and notes, this one is held and the other let through. With
  // half of the knowledge there, no button may appear.
  const release = await holdBack(page, /api\/lesson\/review\?/);
  const notes = page.waitForResponse(/api\/lesson\/reputation\?/);
  await button(page, '한 달을 마침').click();
  // A response is reported once its head has come; `finished` waits for the body too.
  await (await notes).finished();
  // Long enough for the answer to show.
  await page.waitForTimeout(500);
  // A count of zero passes at once, so without the pause before it this would succeed even if the
  // button were about to appear.
  await expect(button(page, '평판 남기기')).toHaveCount(0);
  release();
  await expect(button(page, '평판 남기기').first()).toBeVisible();
  await expect(button(page, '후기 남기기').first()).toBeVisible();
});

test('who finds few tutors sees by which filter', async ({ page, control }) => {
  await asMember(page, control, people.student);
  await page.goto('/SearchLessonTutorPage');
  const chosen = page.getByRole('button', { name: '미적분 외 1' });
  await expect(chosen).not.toBeInViewport({ ratio: 1 });
  // The hint hangs on a chip at the beginning of the line.
  await button(page, '닫기').click();
  await expect(chosen).toBeInViewport({ ratio: 1 });
  // With the hint closed before, a fresh load has to bring the chosen filter wholly into view by
  // itself.
  await page.reload();
  await expect(chosen).toBeInViewport({ ratio: 1 });
});

test('the filters of a list that only has an order stand from the first one on', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.newTutor);
  await page.goto('/SearchLessonRequestPage');
  await button(page, '닫기').click();
  await page.reload();
  // The order need only exist, wherever the line is scrolled; it is the first button that has to
  // be seen whole.
  await expect(button(page, '최근 등록 순')).toBeAttached();
  await expect(button(page, '필터')).toBeInViewport({ ratio: 1 });
});

test('a press whose screen is on its way says so, and can be taken back', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.parent);
  await page.goto('/');
  const busy = page.getByRole('img', { name: '불러오는 중' });
  const notices = page.getByRole('button', { name: /^알림/ });
  await page.getByRole('tab', { name: '홈' }).waitFor();
  await expect(busy).toHaveCount(0);
  // Scripts fetched ahead must have arrived before the hold is set, which is then left with those
  // that a press asks for.
  await page.waitForLoadState('networkidle');

  const release = await holdBack(page, /_expo\/.*\.js/);
  await page.getByRole('tab', { name: '전체 메뉴' }).click();
  await expect(busy).toBeVisible();
  // Pressing the tab that is open takes the waiting press back, as the arrow does further down.
  await page.getByRole('tab', { name: '홈' }).click();
  await expect(busy).toHaveCount(0);
  await notices.click();
  await expect(busy).toBeVisible();
  await button(page, '뒤로가기').click();
  await expect(busy).toHaveCount(0);
  await notices.click();
  // Frees whatever scripts the abandoned presses asked for as well, and still the notices must be
  // what opens.
  release();
  await expect(page.getByRole('heading', { name: '알림' })).toBeVisible();
  await expect(busy).toHaveCount(0);
});

test('who signs up finds the first pages and sheets here when they come to them', async ({
  page,
  control,
}) => {
  await page.goto('/');
  await page.getByLabel('휴대폰 번호').waitFor();
  // What the login page fetches ahead has to be complete by now, since the hold that follows stops
  // further scripts.
  await page.waitForLoadState('networkidle');
  const release = await holdBack(page, /_expo\/.*\.js/);
  await enterCode(page, control, '01055550001');
  for (const name of ['약관에 모두 동의', '동의하기', '학부모'])
    await page.getByText(name, { exact: true }).click();
  await expect(page.getByText('학부모님의 성별을 알려주세요')).toBeVisible();
  // Released after the last check, so the steps of the sign-up can't have relied on a script
  // fetched late.
  release();
});

test('the question after a login covers the home only once it is here', async ({
  page,
  control,
}) => {
  await page.goto('/');
  await page.getByLabel('휴대폰 번호').waitFor();
  await page.waitForLoadState('networkidle');
  // Were the question's script fetched after the login, it would be stuck here and the question
  // would not appear before the release.
  const release = await holdBack(page, /_expo\/SelectLessonRequirementState/);
  await enterCode(page, control, people.student);
  await expect(page.getByText('과외를 구하는 중이신가요?')).toBeVisible();
  release();
});

test('the question after a login waits for the way back from what was opened meanwhile', async ({
  page,
  control,
}) => {
  // Set before the first page opens, so that the script can't slip through while the member signs
  // in.
  const release = await holdBack(page, /AfterHome/);
  await page.goto('/');
  await enterCode(page, control, people.student);
  const lessons = heading(page, '내 수업');
  // The short limit ends a single look, so that the press can be tried again.
  await pressUntil(page.getByText('내 수업', { exact: true }), () =>
    expect(lessons).toBeVisible({ timeout: 1000 }),
  );
  const follows = page.waitForResponse(/AfterHome/);
  release();
  // The code of the question is complete while another page is open. It must wait there and show
  // after the way back.
  await (await follows).finished();
  await page.waitForLoadState('networkidle');
  await page.goBack();
  await expect(page.getByText('과외를 구하는 중이신가요?')).toBeVisible();
});

test('the first words of a talk stay where they are when the talk has loaded', async ({
  page,
  control,
}) => {
  await asMember(page, control, '01000000106');
  await page.goto('/MainPage/ChatTab');
  const words = page.getByText('주말 오전에 두 시간씩, 개념 노트부터 함께 만들어요.').last();
  await words.waitFor();
  await page.waitForLoadState('networkidle');
  // Set when the list of chats is complete, so it is the opened talk that waits, with nothing but
  // the words known from its row.
  const release = await holdBack(page, /servers\/chat\/api\/chat\?/);
  await words.click();
  await button(page, '전송').waitFor();
  const { y } = (await words.boundingBox())!;
  const loaded = page.waitForResponse(/servers\/chat\/api\/chat\?/);
  release();
  await loaded;
  // The answer is drawn a little after it arrives, so the place is measured again after a pause.
  // `toBe` allows no shift at all.
  await page.waitForTimeout(500);
  expect((await words.boundingBox())!.y).toBe(y);
});

test('a banner that comes late moves no chat under the finger, nor keeps the filters waiting', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  // The banner is asked for when the page opens, so the hold has to come first.
  const release = await holdBack(page, /adBanner/);
  await page.goto('/MainPage/ChatTab');
  const row = page.getByText('서준맘', { exact: true });
  await row.waitFor();
  await page.waitForTimeout(500);
  const { y } = (await row.boundingBox())!;
  // Letting the banner through is itself the action whose answer is awaited.
  await untilAnswered(page, /adBanner/, async () => release());
  await page.waitForTimeout(500);
  expect((await row.boundingBox())!.y).toBe(y);
  // The filter has to work as well: a chat that doesn't fit it disappears.
  await choose(page, '안심결제');
  await expect(page.getByText('고래밥', { exact: true })).toHaveCount(0);
  await row.click();
  await press(page, '뒤로가기');
  // Coming back from a talk is where the late banner must be found.
  await expect(page.getByRole('button', { name: /쌓이는 혜택/ })).toBeVisible();
});

test('a field pressed before its lists have come opens once they are there', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  const lists = /DefaultCommonCode/;
  // First the lists fail outright, and the press must answer with a message instead of opening.
  await page.route(lists, (route) => route.abort());
  await page.goto('/UniversityGalleryPage');
  await press(page, '내 합격사례 등록');
  await press(page, '모집구분');
  await expectToast(page, /^잠시 후 다시 시도/);
  await page.unroute(lists);

  // Now they are merely slow, so the same press has to show that it is waiting.
  const release = await holdBack(page, lists);
  await press(page, '모집구분');
  const busy = page.getByRole('img', { name: '불러오는 중' });
  await expect(busy).toBeVisible();
  release();
  // The field isn't pressed again: its list has to open by itself when the answer comes, ready for
  // the choice.
  await choose(page, '정시');
  await expect(busy).toHaveCount(0);
  await expect(button(page, '정시')).toBeVisible();
});
