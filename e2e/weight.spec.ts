/*
 * Measures what the app costs a browser at its start: modules run, bytes of scripts and letters,
 * and requests sent twice. Counting is set up on the context before sign-in and read from the page
 * afterwards. Other tests sum the browser's own resource timings, and the last group compares the
 * requests that the control fixture hands back.
 */
import { watchWeight, weightOf } from '../bench/lib/weight';
import { asMember, expect, people, signIn, test } from './fixtures';

/** What the main page ran in January 2027. `npm run bench -- start` prints today's numbers. */
const MODULES = 480;
/** Scripts of an app that shows nothing, of the same stack: the bench builds and weighs it anew. */
const EMPTY_APP = 893;

test('the main page weighs at most a quarter more than an empty app', async ({
  page,
  context,
  control,
}) => {
  await watchWeight(context);
  await signIn(page, control, people.parent);
  const { modules, bytes } = await weightOf(page);
  const kilobytes = bytes / 1024;
  const advice =
    `${modules} modules run and ${Math.round(kilobytes)} KB of scripts load before the main page ` +
    `can be used, a tenth more than ${MODULES} or a quarter more than ${EMPTY_APP}. Import what the ` +
    'first screen does not show where it is first needed: by `import()`, or in a component that is ' +
    'drawn later. An index file names what it hands on, so that the rest waits.';
  expect(modules, advice).toBeLessThan(MODULES * 1.1);
  // This allows up to 1116.25 KB, that value included, while 528 modules already fail the line
  // above.
  expect(kilobytes, advice).toBeLessThanOrEqual(EMPTY_APP * 1.25);
});

test('a slow line shows the logo at once, and the login within seconds', async ({ page }) => {
  let go = () => {};
  const held = new Promise<void>((resolve) => (go = resolve));
  await page.route('**/_expo/**', (route) => held.then(() => route.continue()));
  // The load event may wait for the held scripts, so the test goes on once the navigation is
  // committed.
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.locator('#logo')).toBeInViewport();
  go();
  await expect(page.getByRole('heading', { name: '휴대폰 번호를 인증해주세요' })).toBeVisible();
  await expect(page.locator('#logo')).toHaveCount(0);
  const kilobytes = await page.evaluate(() => {
    const loaded = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const { responseEnd } = loaded.find(({ name }) => name.includes('LoginByPhonePage'))!;
    // Whatever started before the login page's script had arrived shared the line with it, so it
    // counts in full, even if it ended later.
    return loaded
      .filter(({ startTime }) => startTime < responseEnd)
      .reduce((sum, { transferSize }) => sum + transferSize / 1024, 0);
  });
  // Eight seconds, at 50 KB each.
  expect(kilobytes).toBeLessThan(400);
});

test('the home loads the letters it shows, not whole typefaces', async ({ page, control }) => {
  await signIn(page, control, people.parent);
  const kilobytes = () =>
    page.evaluate(() => {
      const loaded = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const letters = loaded.filter(({ name }) => name.endsWith('.woff2'));
      return letters.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1024;
    });
  // Without this lower bound, a page that has not loaded any letters yet would sum to 0 and pass
  // the limit below.
  await expect.poll(kilobytes).toBeGreaterThan(100);
  await page.waitForLoadState('networkidle');
  expect(await kilobytes()).toBeLessThan(600);
});

for (const [who, path] of [
  ['tutor', '/'],
  ['tutor', '/MyLessonListPage'],
  ['tutor', '/MyLessonTutorDetailPage'],
  ['tutor', '/AuthenticationPage?initialTabIndex=1'],
  ['parent', '/SearchLessonTutorPage'],
  ['tutor', '/CommunityGalleryTutorPage'],
  ['student', '/CommunityGalleryMentoringPage'],
] as const) {
  test(`a ${who} who opens ${path} asks for nothing twice`, async ({ page, control }) => {
    await asMember(page, control, people[who]);
    // Whether an answer came before or after a drawing is a matter of luck.
    for (let starts = 0; starts < 4; starts++) {
      // Leaving the old page first keeps its late requests from falling into the next start.
      await page.goto('about:blank');
      await control.reset('default');
      await page.goto(path);
      await page.waitForLoadState('networkidle');
      // What a page draws last asks last.
      await page.waitForTimeout(500);
      // Requests count as the same when role, path and `page` (or else `state`) agree; a
      // difference in another query parameter does not tell them apart.
      const asked = (await control.requests({ method: 'GET' })).map(
        ({ role, path: to, query }) => `${role} ${to} ${query.page ?? query.state ?? ''}`,
      );
      // Keeps the repeats only: of a, b, a the last stays, as its first index is 0, not 2.
      expect(asked.filter((one, index) => asked.indexOf(one) !== index)).toEqual([]);
    }
  });
}
