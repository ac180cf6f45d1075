/**
 * How long a press waits until the page shows a change, on walks through a big town with a
 * processor slowed four times. Nine of ten should take less than 200 ms.
 */
import { setTimeout as wait } from 'node:timers/promises';

import type { CDPSession, Page } from '@playwright/test';

import { flickTo } from '../e2e/controls';
import { openBigTown } from './lib/bigTown';
import { slowDown, SLOWED } from './lib/phone';
import { pressed, watchPresses } from './lib/presses';
import { median, milliseconds, printTable } from './lib/table';
import { tap } from './lib/touch';
import { type Step, walks } from './lib/walks';

const RUNS = Number(process.env.RUNS || 3);
const QUICK = 200;
/** Of the screen, where nothing covers a list. */
const MIDDLE = 450;

/** Presses the one of that name that lies nearest to the middle. */
async function press(
  page: Page,
  session: CDPSession,
  { press: name, role = 'button', scroll }: Step,
) {
  const all = page.getByRole(role, { name, exact: typeof name === 'string' });
  if (scroll) await all.first().waitFor();
  else await all.first().scrollIntoViewIfNeeded();
  const boxes = await Promise.all((await all.all()).map((one) => one.boundingBox()));
  const middles = boxes.flatMap((box) =>
    box ? [{ x: box.x + box.width / 2, y: box.y + Math.min(box.height / 2, 60) }] : [],
  );
  const far = ({ y }: { y: number }) => Math.abs(y - MIDDLE);
  await tap(
    session,
    middles.reduce((best, next) => (far(next) < far(best) ? next : best)),
  );
  await wait(1500);
  return pressed(page);
}

/** The way there is not measured, so it takes the processor as it is. */
async function scrollTo(page: Page, session: CDPSession, distance: number) {
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.mouse.move(195, 500);
  await flickTo(page, distance);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
}

async function main() {
  const times = new Map<string, number[]>();
  for (const { member, steps } of walks) {
    const town = await openBigTown(member);
    for (let run = 0; run < RUNS; run++) {
      await town.servers.control('POST', 'reset', { body: { scenario: 'large' } });
      const phone = await town.openPhone();
      const page = await phone.newPage();
      await page.addInitScript(watchPresses);
      await page.goto('/');
      await wait(3000);
      const session = await slowDown(page);
      for (const step of steps) {
        if (step.scroll) await scrollTo(page, session, step.scroll);
        if (step.write) await page.getByRole('textbox').last().fill(step.write);
        const time = await press(page, session, step);
        if (time === undefined) throw new Error(`${step.name}: nothing changed`);
        times.set(step.name, [...(times.get(step.name) ?? []), time]);
      }
      await phone.close();
    }
    await town.close();
  }
  const medians = [...times].map(([name, all]) => ({ name, time: median(all) }));
  printTable(
    ['shown after'],
    medians.map(({ name, time }) => [name, milliseconds(time)]),
  );
  const quick = medians.filter(({ time }) => time < QUICK).length;
  console.log(`\n${quick} of ${medians.length} within ${QUICK} ms`);
}

void main();
