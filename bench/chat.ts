/**
 * What a long talk costs beside a short one, in a browser of a phone's size whose processor is
 * slowed four times.
 */
import { setTimeout as wait } from 'node:timers/promises';

import type { Page } from '@playwright/test';

import { openBigTown } from './lib/bigTown';
import { countBlanks } from './lib/blanks';
import { slowDown } from './lib/phone';
import { median, milliseconds, printTable } from './lib/table';
import { flick } from './lib/touch';

/**
 * Openings that count for each room. With 7 the loop opens each room eight times, and the median
 * is the fourth of the seven sorted values.
 */
const RUNS = Number(process.env.RUNS || 7);
const TUTOR = '01000000101';

interface Room {
  /** Whom the tutor talks to. */
  partner: string;
  /**
   * The first twelve characters of the room's last message, enough because a text counts as shown
   * when an element begins with it.
   */
  last: string;
}

/** Milliseconds, but for the blanks: how often a place in view had no message yet. */
interface Figures {
  usable: number;
  own: number;
  letter: number;
  blanks: number;
}

/** The page's own helpers: what a driver asks from outside comes late on a slow processor. */
function prepare() {
  // A message that is mounted but scrolled out of view does not count, nor does the field in which
  // the same words were just typed.
  const shown = (text: string) =>
    [...document.querySelectorAll('[dir=auto]:not([aria-hidden])')].some((element) => {
      if (!element.textContent?.startsWith(text) || element.matches('textarea')) return false;
      const { top, bottom } = element.getBoundingClientRect();
      return top > 58 && bottom < innerHeight - 40 && element.checkVisibility();
    });
  const frame = () => new Promise(requestAnimationFrame);
  // Takes the last match in the document. When no button holds the text, nothing is pressed and
  // timeFrom goes on waiting.
  const press = (text: string) =>
    [...document.querySelectorAll<HTMLElement>('[role=button]')]
      .findLast((element) => element.textContent?.includes(text))
      ?.click();
  Object.assign(window, {
    letters: [] as number[],
    /** From a press until a text is on the screen. */
    async timeFrom(pressed: string, text: string) {
      const begin = performance.now();
      press(pressed);
      // The textarea must be there as well, so a text that was on the page before the room opened
      // can't end the wait by itself.
      while (!document.querySelector('textarea') || !shown(text)) await frame();
      // The frame is painted by then.
      await new Promise((resolve) => setTimeout(resolve));
      return performance.now() - begin;
    },
  });
  // The browser reports an event's duration up to the next paint. Without a threshold it would
  // leave out those below 104 ms; 16 is the lowest it takes.
  new PerformanceObserver((list) => {
    for (const { name, duration } of list.getEntries()) {
      if (name === 'keydown' || name === 'input')
        (window as never as Helpers).letters.push(duration);
    }
  }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
}

interface Helpers {
  letters: number[];
  timeFrom: (pressed: string, text: string) => Promise<number>;
}

/**
 * The clock runs inside the page, so the way to the driver and back is not in the result. Both
 * texts travel as one tuple because evaluate passes a single argument.
 */
const timeFrom = (page: Page, pressed: string, text: string) =>
  page.evaluate(([from, to]) => (window as never as Helpers).timeFrom(from, to), [
    pressed,
    text,
  ] as const);

/**
 * The start and the list of talks load at full speed; the slowing begins just before the room
 * opens. The helpers live on window, so the page must not be loaded again after prepare.
 */
async function measureRoom(page: Page, { partner, last }: Room): Promise<Figures> {
  await page.goto('/');
  await page.getByRole('tab', { name: /채팅/ }).click();
  await page.getByText(partner, { exact: true }).last().waitFor();
  await wait(3000);
  const session = await slowDown(page);
  await page.evaluate(prepare);
  const usable = await timeFrom(page, partner, last);
  await wait(1500);

  await page.getByRole('textbox').focus();
  // The time makes the text unique: a message from an earlier run can't pass for this one.
  const text = `지금 보내는 말 ${Date.now()}`;
  await page.keyboard.type(text, { delay: 80 });
  await wait(500);
  // The worst of the typed letters; 0 when none was slow enough to be reported.
  const letter = await page.evaluate(() => Math.max(0, ...(window as never as Helpers).letters));
  const own = await timeFrom(page, '전송', text);
  await wait(1500);

  // Starts the count at zero here, so that scrolling while the room opened is left out.
  await page.evaluate(countBlanks);
  for (let i = 0; i < 6; i++) {
    // The finger goes down from y 260 to 740, which brings older messages into view.
    await flick(session, { y: 480 });
    await wait(500);
  }
  const blanks = await page.evaluate(() => (window as never as { blanks: number }).blanks);
  return { usable, own, letter, blanks };
}

async function main() {
  const town = await openBigTown(TUTOR);
  const stored = await town.servers.control('GET', 'state/rooms');
  // Names and stored rooms are paired by position, and the long talk must come first: the columns
  // and the ratio rely on the same order.
  const rooms = ['서준맘', '고래밥'].map((partner, i) => ({
    partner,
    last: stored[i].messages.at(-1).message.slice(0, 12),
  }));
  const runs = rooms.map((): Figures[] => []);
  for (let run = 0; run <= RUNS; run++) {
    // The rooms take turns within a run, so a machine that gets slower over time burdens both
    // alike.
    for (const [i, room] of rooms.entries()) {
      const phone = await town.openPhone();
      const figures = await measureRoom(await phone.newPage(), room);
      await phone.close();
      // The first opening warms the server up and does not count.
      if (run > 0) runs[i].push(figures);
    }
  }
  await town.close();

  const [long, short] = stored.map(({ messages }: { messages: object[] }) => messages.length);
  // The inner map makes a new array for each figure, which matters because median sorts in place.
  const medians = (key: keyof Figures) =>
    runs.map((all) => median(all.map((figures) => figures[key])));
  // The ratio is long to short: 300 ms against 200 ms prints 1.50. The blanks go without one,
  // since their median may be zero.
  const row = (name: string, key: keyof Figures) => {
    const [a, b] = medians(key);
    return [name, milliseconds(a), milliseconds(b), (a / b).toFixed(2)];
  };
  printTable(
    [`${long} said`, `${short} said`, 'ratio'],
    [
      row('room usable', 'usable'),
      row('own message shown', 'own'),
      row('slowest letter', 'letter'),
      ['blanks, scrolling back', ...medians('blanks').map(String)],
    ],
  );
}

void main();
