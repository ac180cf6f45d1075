/*
 * Opens the ranking tab with a mocked answer, then puts another version of the same member into
 * the shared records and reads the screen.
 */
import type { FlashListProps } from '@shopify/flash-list';
import { act } from 'react';

import { LessonTutorApiService, type RankedTutor } from '@/services/LessonTutorApiService';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { members } from '@/state/records';
import { store } from '@/state/store';
import { openStack } from '@/testing/stack';

import { TutorRankingTab } from './TutorRankingTab';

// The test's browser has no size, in which a list would draw its rows.
jest.mock('@/ui/components/lists/List', () => ({
  List: ({ data, renderItem }: FlashListProps<RankedTutor>) =>
    data?.map((item, index) => renderItem?.({ item, index, target: 'Cell' })),
}));

test('a ranked tutor takes a new name from a board, but not its shorter introduction', async () => {
  // The login is set before the page opens, as the tab reads the user when it asks for the
  // ranking.
  store.set(LoginUserIDState, '201');
  store.set(LoginUserState, { id: '201', userRole: 'parent' } as never);
  const tutors = [{ id: '101', univInfo: { id: 1, name: '한빛대학교' } }];
  const user = { id: '101', nickname: '민지쌤', tutors };
  const list = [{ user }];
  jest.spyOn(LessonTutorApiService, 'GetRankingList').mockResolvedValue({ isSuccess: true, list });
  const stack = await openStack({ Ranking: { component: TutorRankingTab } });
  // The same id with a new nickname, but a tutor without univInfo: the row has to take the name
  // and still show the university it loaded.
  const author = { ...user, nickname: '새 이름', tutors: [{ id: '101' }] };
  // act lets the update reach the screen before the text is read.
  await act(async () => members.put(author));
  expect(stack.page.textContent).toMatch(/새 이름.*한빛대학교/);
  await stack.close();
});
