import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { openLiveChat } from '@/testing/liveChat';
import { wrapper as Wrapper } from '@/testing/wrapper';

import { LiveChatContext } from './useLiveChat';
import { useDepositNews, useRoomNews } from './useRoomNews';

function openRoom() {
  const { connection, say } = openLiveChat();
  connection.setUser('7');
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Wrapper>
      <LiveChatContext value={connection}>{children}</LiveChatContext>
    </Wrapper>
  );
  return { say, wrapper };
}

test('news that come during a load are loaded once after it, however many they are', async () => {
  const { say, wrapper } = openRoom();
  const answers: ((state: string) => void)[] = [];
  const load = () => new Promise<string>((answer) => answers.push(answer));
  const { result } = await renderHook(
    () => {
      const deal = useSyncQuery('deal', load);
      useRoomNews(1, deal.refetch);
      return deal.data;
    },
    { wrapper },
  );
  // The connection is there a moment after the page.
  await act(async () => answers.shift()?.('asked'));
  await act(async () => answers.shift()?.('asked'));
  expect(answers).toHaveLength(0);

  const hear = () => say('onMessageReceived', { roomId: 1, data: { body: 'A card' } });
  await act(async () => hear());
  await act(async () => hear());
  await act(async () => hear());
  await act(async () => answers.shift()?.('asked'));
  expect(answers).toHaveLength(1);
  await act(async () => answers.shift()?.('paid'));
  expect(answers).toHaveLength(0);
  expect(result.current).toBe('paid');
});

test('a page that says where to pay learns of another account that no card tells of', async () => {
  jest.useFakeTimers();
  const ask = jest.fn();
  const { wrapper } = openRoom();
  const { unmount } = await renderHook(() => useDepositNews(1, ask), { wrapper });
  ask.mockClear();
  await act(() => jest.advanceTimersByTimeAsync(70_000));
  expect(ask).toHaveBeenCalledTimes(2);
  await unmount();
  await jest.advanceTimersByTimeAsync(70_000);
  expect(ask).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
