/*
 * Opens the form with an older deal while the server's answer is held back, then lets the answer
 * arrive and checks that date and fee follow it. A later change of the stored record has to show
 * as well, since the user has typed nothing that would cover it.
 */
import { act } from 'react';

import type { LessonMatching } from '@/records/matching';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import type { ServiceResult } from '@/services/serverApi';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { matchings } from '@/state/records';
import { store } from '@/state/store';
import { openStack } from '@/testing/stack';

import AddLessonMatchingByTuteeParentPage from './AddLessonMatchingByTuteeParentPage';

const Start = () => null;

test('the form begins with what the server tells, not with what was known before', async () => {
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'parent' });
  // The promise below replaces this with its resolve function, so the test decides when
  // GetMatching answers.
  let tell = (_: ServiceResult<{ matching: LessonMatching }>) => {};
  jest
    .spyOn(LessonOfferApiService, 'GetMatching')
    .mockReturnValue(new Promise((resolve) => (tell = resolve)));
  const known: LessonMatching = { key: 1, firstLessonDate: '2027-01-05', lessonFee: 300_000 };
  // The older deal is in the store as well as in the route, so the form has every chance to settle
  // on it too early.
  matchings.put(known);
  const stack = await openStack({
    Start: { component: Start },
    Form: { component: AddLessonMatchingByTuteeParentPage },
  });
  await stack.open('Form', { offer: { id: 2, matching: known }, matching: known });
  const matching = { ...known, firstLessonDate: '2027-02-09', lessonFee: 400_000 };
  await act(async () => tell({ isSuccess: true, matching }));

  expect(stack.page.textContent).toContain('2월9일');
  expect(stack.page.querySelector<HTMLInputElement>('[aria-label="수업료"]')?.value).toBe('400000');

  await act(async () => matchings.change(1, { firstLessonDate: '2027-03-10' }));
  expect(stack.page.textContent).toContain('3월10일');
  await stack.close();
});
