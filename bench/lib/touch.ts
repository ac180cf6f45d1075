import { setTimeout as wait } from 'node:timers/promises';

import type { CDPSession } from '@playwright/test';

const FRAME = 1000 / 60;
const MIDDLE = { x: 195, y: 500 };

/** Moves a finger by a distance at the speed of a quick flick; the page goes on by itself. */
export async function flick(session: CDPSession, { x = 0, y = 0 }, frames = 12) {
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', part?: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        part === undefined ? [] : [{ x: MIDDLE.x + x * part, y: MIDDLE.y + y * (part - 0.5) }],
    });
  // A finger waits for no answer of the page.
  const sent = [send('touchStart', 0)];
  const begin = performance.now();
  for (let frame = 1; frame <= frames; frame++) {
    await wait(Math.max(0, begin + frame * FRAME - performance.now()));
    sent.push(send('touchMove', frame / frames));
  }
  sent.push(send('touchEnd'));
  await Promise.all(sent);
}

export async function scroll(session: CDPSession) {
  for (let i = 0; i < 5; i++) {
    await flick(session, { y: -480 });
    await wait(600);
  }
  await flick(session, { y: 480 });
  await wait(1000);
}

export async function swipe(session: CDPSession) {
  for (const x of [-180, 180]) {
    await flick(session, { x });
    await wait(800);
  }
}

/** Presses what lies there, such as a tab. */
export async function tap(session: CDPSession, point: { x: number; y: number }) {
  await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [point] });
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await wait(1000);
}
