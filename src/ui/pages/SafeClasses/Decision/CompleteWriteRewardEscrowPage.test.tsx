/*
 * Opens the page for a trial class whose fee must be fetched, lets the first request fail and then
 * retries.
 */
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { openStack } from '@/testing/stack';

import CompleteWriteRewardEscrowPage from './CompleteWriteRewardEscrowPage';

const Start = () => null;

test('a fee that has not come is no fee of nothing', async () => {
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'parent' });
  // Only the first answer fails; the retry and whatever follows get the date and the fee.
  jest
    .spyOn(EscrowLessonClassApiService, 'getChangeToNormalEscrowClass')
    .mockResolvedValueOnce({ isSuccess: false, isUnanswered: true })
    .mockResolvedValue({
      isSuccess: true,
      matching: { firstLessonDate: '2027-01-15', lessonFee: 450_000 },
    });
  const stack = await openStack({
    Start: { component: Start },
    Decision: { component: CompleteWriteRewardEscrowPage },
  });
  // Neither the offer nor its class holds a date or fee, which is what makes the page ask the
  // server.
  const offer = { id: 1, matching: {}, classes: [{ id: 5 }] };
  await stack.open('Decision', { isChangeToNormal: true, offer });
  // A missing fee taken for zero would show up here as '0원'.
  expect(stack.page.textContent).not.toMatch(/\d원/);

  await stack.press('다시 시도');
  expect(stack.page.textContent).toContain('450,000원');
  await stack.close();
});
