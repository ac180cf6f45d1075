/**
 * What it costs to scroll a list of a thousand talks while people write in them, in a browser of a
 * phone's size whose processor is slowed four times.
 */
import { setTimeout as wait } from 'node:timers/promises';

import { HubConnectionBuilder, LogLevel } from '@microsoft/signalr';
import type { Page } from '@playwright/test';

import type { StoredRoom } from '../server/records/chat';
import { openBigTown } from './lib/bigTown';
import { countBlanks } from './lib/blanks';
import { slowDown } from './lib/phone';
import { median, milliseconds, printTable } from './lib/table';
import { flick } from './lib/touch';

const RUNS = Number(process.env.RUNS || 3);
const FAMOUS_TUTOR = '01001000001';
const MESSAGES_A_SECOND = 20;

interface Seen {
  /** How often a place in view had no row yet. */
  blanks: number;
  /** The longest time without a new picture, in milliseconds. */
  pause: number;
}

/** Lets the others in the rooms write, one after the other, until it is told to stop. */
async function startTalking(origin: string, rooms: StoredRoom[]) {
  const hub = new HubConnectionBuilder()
    .withUrl(`${origin}/servers/livechat/liveChat/lesson`)
    .configureLogging(LogLevel.None)
    .build();
  await hub.start();
  let said = 0;
  const timer = setInterval(() => {
    const { id, seats } = rooms[(++said * 37) % rooms.length];
    void hub.send('ConnectUser', seats[1].userId);
    void hub.send('SendMessage', id, seats[1].userId, { message: `새 소식 ${said}` });
  }, 1000 / MESSAGES_A_SECOND);
  return () => {
    clearInterval(timer);
    return hub.stop();
  };
}

function watchPauses() {
  const watched = Object.assign(window, { pause: 0 });
  let last = performance.now();
  requestAnimationFrame(function next(now) {
    watched.pause = Math.max(watched.pause, now - last);
    last = now;
    requestAnimationFrame(next);
  });
}

async function scrollList(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: /채팅/ }).click();
  await page.getByText('새 소식').first().waitFor();
  await wait(3000);
  const session = await slowDown(page);
  await page.evaluate(countBlanks);
  await page.evaluate(watchPauses);
  for (const y of [-480, -480, -480, -480, 480, 480]) {
    await flick(session, { y });
    await wait(500);
  }
  return page.evaluate(() => {
    const { blanks, pause } = window as never as Seen;
    return { blanks, pause };
  });
}

async function main() {
  const town = await openBigTown(FAMOUS_TUTOR);
  const all: StoredRoom[] = await town.servers.control('GET', 'state/rooms');
  const rooms = all.filter(({ seats }) => seats[0].userId === '100001');
  const stopTalking = await startTalking(town.servers.origin, rooms);
  const runs: Seen[] = [];
  for (let run = 0; run < RUNS; run++) {
    const phone = await town.openPhone();
    runs.push(await scrollList(await phone.newPage()));
    await phone.close();
  }
  await stopTalking();
  await town.close();

  printTable(
    [`${rooms.length} talks`],
    [
      ['longest pause', milliseconds(median(runs.map(({ pause }) => pause)))],
      ['blanks, scrolling', String(median(runs.map(({ blanks }) => blanks)))],
    ],
  );
}

void main();
