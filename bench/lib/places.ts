/*
 * Describes, as data, the pages to be measured: where each is found, what shows that it is ready
 * and which gestures to make on it. The gestures come from the touch helpers and go to the browser
 * through a DevTools session. A still page without any script stands beside the real ones for
 * comparison.
 */
import type { CDPSession } from '@playwright/test';

import { scroll, swipe, tap } from './touch';

export interface Place {
  name: string;
  /** The app itself, or the one that shows a single component over long lists. */
  build: 'app' | 'lists';
  /**
   * In the lists build the part after # must be a key of the table in bench/apps/ListsApp.tsx.
   */
  path: string;
  /** What the page holds once it can be used. */
  ready: string;
  act: (session: CDPSession) => Promise<void>;
  /** Makes its rows while it scrolls. */
  isRecycling?: boolean;
}

const cards = Array.from(
  { length: 1000 },
  (_, i) => `<div class="card"><b>${i + 1}. 고2 미적분</b><p>미적분, 수학Ⅱ</p><i>고2</i></div>`,
);
/** The least that a page can do. */
export const still = `<!doctype html>
  <meta name="viewport" content="width=device-width">
  <style>
    body { margin: 0 }
    main { height: 100vh; overflow: auto; background: #f8f8f8 }
    .card { margin: 12px 16px; padding: 16px; border-radius: 12px; background: #fff }
  </style>
  <main>${cards.join('')}</main>`;

/**
 * Three equal tabs on a screen 390 wide have their middles at 65, 195 and 325. The left one is
 * tapped last, so the swipe that follows has a neighbour to go to and come back from.
 */
const tabs = (y: number) => async (session: CDPSession) => {
  for (const x of [195, 325, 65]) await tap(session, { x, y });
  await swipe(session);
};
const requests = '/MyLessonRequestListPage';
const usable = '[data-testid=usable]';
const card = '[role=button][aria-label]';

/**
 * Entries may share a path and differ in their gestures, so the name tells them apart. TabView is
 * not marked as recycling because its tabs mount their hundred cards at once.
 */
export const places: Place[] = [
  { name: 'yardstick: a still page', build: 'lists', path: '/still', ready: 'main', act: scroll },
  { name: 'home', build: 'app', path: '/', ready: '[data-testid=home-usable]', act: scroll },
  { name: '100 own requests', build: 'app', path: requests, ready: card, act: scroll },
  { name: '100 own requests, tabs', build: 'app', path: requests, ready: card, act: tabs(80) },
  {
    name: 'posts with pictures',
    build: 'app',
    path: '/CommunityGalleryTutorPage',
    ready: '[aria-label="글쓰기"]',
    act: scroll,
    isRecycling: true,
  },
  {
    name: 'List',
    build: 'lists',
    path: '/#List',
    ready: usable,
    act: scroll,
    isRecycling: true,
  },
  { name: 'TabView', build: 'lists', path: '/#TabView', ready: usable, act: scroll },
  {
    name: 'HeaderTabView',
    build: 'lists',
    path: '/#HeaderTabView',
    ready: usable,
    act: scroll,
    isRecycling: true,
  },
  {
    name: 'HeaderTabView, tabs',
    build: 'lists',
    path: '/#HeaderTabView',
    ready: usable,
    act: tabs(224),
  },
];
