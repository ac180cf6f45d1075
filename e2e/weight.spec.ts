import { modulesRun, watchModules } from '../bench/lib/modules';
import { expect, people, signIn, test } from './fixtures';

/** What ran on the main page in January 2027. `npm run bench` prints today's number. */
const MODULES = 470;

test('the main page stays as light as it is', async ({ page, context, control }) => {
  await watchModules(context);
  await signIn(page, control, people.parent);
  const modules = await modulesRun(page);
  const advice =
    `${modules} modules run before the main page can be used, a tenth more than ${MODULES}. ` +
    'Import what the first screen does not show where it is first needed: by `import()`, or in a ' +
    'component that is drawn later. An index file names what it hands on, so that the rest waits.';
  expect(modules, advice).toBeLessThan(MODULES * 1.1);
});
