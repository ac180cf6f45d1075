import 'fake-indexeddb/auto';
import { links } from '@/platform/links';
import { navigationRef } from '@/platform/navigation';

import { followNotice } from './followNotice';

const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue(true);
const isReady = jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);

const notice = (identifier: string) => ({ identifier, payload: { landing: 'lesson_tutor' } });
const followed = () => openUrl.mock.calls.map(([url]) => /_notification=(\w+)/.exec(url)?.[1]);

test('what the phone hands out again, at any later start, opens nothing', async () => {
  for (const id of ['first', 'second', 'first', 'second']) await followNotice(notice(id));
  expect(followed()).toEqual(['first', 'second']);
});

test('a notice that starts the app waits for its pages', async () => {
  openUrl.mockClear();
  isReady.mockReturnValue(false);
  const pages = jest.spyOn(navigationRef, 'addListener').mockReturnValue(() => {});
  const following = followNotice(notice('early'));
  while (!pages.mock.calls.length) await new Promise((resolve) => setTimeout(resolve));
  expect(followed()).toEqual([]);
  pages.mock.calls[0][1]({} as never);
  await following;
  expect(followed()).toEqual(['early']);
});
