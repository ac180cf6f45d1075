/*
 * Checks how the app behaves in a browser window: a list that moves by wheel and by mouse drag, a
 * sheet that Escape closes, a tab that stays reachable beside a passing note, and a long title
 * that keeps within the page. The student is signed in before each test without an app page being
 * left open, so each test goes straight to the route it needs.
 */
import { press } from './controls';
import { asMember, expect, people, test } from './fixtures';

test.beforeEach(({ page, control }) => asMember(page, control, people.student));

test('a mouse reaches every province, by wheel and by dragging', async ({ page }) => {
  await page.goto('/SearchLessonTutorPage');
  await press(page, '필터');
  await page.getByRole('button', { name: /^지역 / }).click();
  const [first, last] = ['서울', '제주'].map((name) => page.getByText(name, { exact: true }));
  const { x, y } = (await first.boundingBox())!;
  await expect(last).not.toBeInViewport();
  await page.mouse.move(x, y);
  await page.mouse.wheel(0, 2000);
  await expect(last).toBeInViewport();
  await page.mouse.wheel(0, -2000);
  await expect(last).not.toBeInViewport();
  // Each drag pulls 340 pixels to the left, from 360 to 20, so four of them cover up to 1360. The
  // steps send moves in between, which a single jump would not.
  for (let n = 0; n < 4; n++) {
    await page.mouse.move(360, y);
    await page.mouse.down();
    await page.mouse.move(20, y, { steps: 5 });
    await page.mouse.up();
  }
  await expect(last).toBeInViewport();
  // What was dragged is not pressed.
  await expect(page.getByRole('radio', { name: '서울' })).toBeChecked();
});

test('Escape closes a sheet that nothing came before', async ({ page }) => {
  await page.goto('/SelectLessonRequirementStateModal');
  const question = page.getByText('과외를 구하는 중이신가요?');
  await expect(question).toBeVisible();
  // Faster than any hand, the key could come before there is a page to return to.
  await expect(async () => {
    // A key that came too early is lost, so the short timeout below lets the next try press it
    // again soon.
    await page.keyboard.press('Escape');
    await expect(question).toHaveCount(0, { timeout: 500 });
  }).toPass();
});

test('the home answers beside a note that passes', async ({ page }) => {
  await page.goto('/MainPage?isDetailProfileWritten=true');
  await page.waitForFunction(() => {
    const note = document.querySelector('[role=status]')?.textContent;
    const tabs = [...document.querySelectorAll('[role=tab]')];
    const tab = tabs.find(({ textContent }) => textContent?.startsWith('채팅'));
    // Note and tab must be there in the same moment, so both are looked up in one call that is
    // repeated until it holds. A note lying over the centre of the tab would be found there
    // instead of the tab.
    if (!tab || note !== '과외 모집공고에 상세조건을 추가했어요') return false;
    const { x, y, width, height } = tab.getBoundingClientRect();
    return tab.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });
});

test('a title without a blank makes no page wider', async ({ page }) => {
  const title = '고등학교2학년수학선생님을급하게구하고있습니다연락주세요';
  await page.route('**/api/lesson/request/*', async (route) => {
    const answer = await route.fetch();
    const text = (await answer.text()).replace(/"title":"[^"]*"/g, `"title":"${title}"`);
    await route.fulfill({ response: answer, body: text });
  });
  await page.goto('/MyLessonRequestListPage');
  await expect(page.getByText(title).first()).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('button', { name: '새 과외 모집공고 등록' })).toBeInViewport({
    ratio: 1,
  });
});
