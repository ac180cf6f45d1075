/*
 * Checks how far `PagedList` looks for rows to show when pages come back empty or are filtered
 * out. Each case feeds one answer per page through `usePages` and counts the loads.
 */
import { queryClient } from '@/state/queryClient';
import { usePages } from '@/state/queries/usePages';
import { openStack } from '@/testing/stack';

import { Text } from '../native';
import { PagedList } from './PagedList';

jest.spyOn(console, 'log').mockImplementation(() => {});

const renderRow = (row: string) => <Text>{row}</Text>;

test.each([
  ['says so when nothing has come', [''], 1, true],
  ['looks on behind pages of which nothing is shown', ['blocked', 'blocked', 'shown'], 3, false],
  ['gives up on a server that never comes to an end', Array(99).fill('blocked'), 10, true],
])('a list without rows %s', async (_, answers: string[], asked, isEmpty) => {
  // Pages cached under the key 'rows' by the case before would otherwise be found again.
  queryClient.clear();
  const load = jest.fn(async (page: number) => ({
    isSuccess: true,
    list: [answers[page - 1]].filter((row) => !!row),
  }));
  const Screen = () => {
    const pages = usePages(['rows'], load);
    const rows = pages.rows?.filter((row) => row !== 'blocked');
    return <PagedList pages={{ ...pages, rows }} renderRow={renderRow} empty={<Text>none</Text>} />;
  };
  const stack = await openStack({ Screen: { component: Screen } });
  // Twenty turns let the loads follow one another, well beyond the ten at which the list stops.
  for (let n = 0; n < 20; n++) await stack.run(() => {});
  expect(load).toHaveBeenCalledTimes(asked);
  expect(stack.page.textContent.includes('none')).toBe(isEmpty);
  await stack.close();
});
