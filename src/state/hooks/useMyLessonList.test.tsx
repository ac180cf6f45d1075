/*
 * Follows one class from running to ended through `useMyLessonList`, with the three list calls and
 * the target call stubbed. The class history stub answers by `state` from two variables, which the
 * test swaps between the first load and the reload.
 */
import 'fake-indexeddb/auto';

import { act, renderHook } from '@testing-library/react-native';

import type { EscrowClass } from '@/records/escrow';
import { EscrowUserApiService as api } from '@/services/EscrowUserApiService';
import { wrapper } from '@/testing/wrapper';

import { LoginUserIDState } from '../atoms/session';
import { store } from '../store';
import { useMyLessonList } from './useMyLessonList';

test('a class that has ended meanwhile is found among the ended ones, and never missing', async () => {
  store.set(LoginUserIDState, '7');
  let ended: EscrowClass[] = [];
  let running: EscrowClass[] = [{ id: 1, state: 'in_progress' }];
  jest.spyOn(api, 'getTargetUserList').mockResolvedValue({ isSuccess: true, users: [] });
  jest
    .spyOn(api, 'getClassTransactionWaitingList')
    .mockResolvedValue({ isSuccess: true, transactions: [] });
  jest.spyOn(api, 'getClassHistoryList').mockImplementation(async ({ state }) => ({
    isSuccess: true,
    classes: state === 'finished' ? ended : running,
  }));

  // Takes down `escrowHistoryExist` at every render, since a gap between the two reloads would be
  // gone again by the time the final result is read.
  const wasThere: boolean[] = [];
  const { result } = await renderHook(
    () => {
      const lists = useMyLessonList({ userId: '7' });
      wasThere.push(lists.escrowHistoryExist);
      return lists;
    },
    { wrapper },
  );
  expect(result.current.escrowHistoryList?.inProgressList).toHaveLength(1);

  // Forgets the renders before the first load was done, where nothing was there yet and false is
  // right.
  wasThere.length = 0;
  ended = [{ id: 1, state: 'finished' }];
  running = [];
  await act(() => result.current.refetchClasses());
  expect(result.current.escrowHistoryList).toMatchObject({
    inProgressList: [],
    finishedList: [{ id: 1 }],
  });
  // Were the running list reloaded first, class 1 would be in neither list for a moment and a
  // false would turn up here.
  expect(wasThere).not.toContain(false);
});
