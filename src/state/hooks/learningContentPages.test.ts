/*
 * Checks where an added file lands in the cached pages: behind the last file of a list without
 * chosen categories, and nowhere in a list narrowed to some.
 */
import { QueryClient } from '@tanstack/react-query';

import type { LearningContentFile } from '@/records/learningContent';

import { changeLoadedPages } from './learningContentPages';

const file = (id: number) => ({ id }) as LearningContentFile;

test.each([
  ['never filtered', undefined, [[file(1), file(2)], []]],
  ['whose filter was cleared', [], [[file(1), file(2)], []]],
  ['of single categories', [3], [[file(1)], []]],
])('a list %s takes an added file where it surely belongs', (_, categories, pages) => {
  const client = new QueryClient();
  const key = ['bookmarks', categories];
  client.setQueryData(key, { pages: [[file(1)], []], pageParams: [undefined, 2] });
  changeLoadedPages(client, 'bookmarks').add(file(2));
  expect(client.getQueryData(key)).toMatchObject({ pages });
  // Drops the query together with its garbage collection timer, which could otherwise outlast the
  // test.
  client.clear();
});
