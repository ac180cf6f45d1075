/*
 * Checks that pages lying on top of each other show one and the same balance. A stubbed service
 * answers with whatever `myCash` holds at the moment of the call, so the test moves the balance by
 * assigning the variable. The balance moves once with `cashMoved` and once without any notice.
 */
import { LearningContentCashApiService } from '@/services/LearningContentCashApiService';
import { openStack } from '@/testing/stack';
import { Text } from '@/ui/components/native';

import { LoginUserIDState, LoginUserState } from '../atoms/session';
import { queryClient } from '../queryClient';
import { store } from '../store';
import { cashMoved, useMyLearningContentCash } from './useMyLearningContentCash';

const Purse = () => <Text>{`${useMyLearningContentCash().myCash}`}</Text>;
const WebSite = () => null;

test('every page shows the balance that the server has by now', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  let myCash = 0;
  jest
    .spyOn(LearningContentCashApiService, 'GetMyCash')
    .mockImplementation(async () => ({ isSuccess: true, myCash }));
  queryClient.clear();
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'tutor' });
  const stack = await openStack({
    Below: { component: Purse },
    Top: { component: Purse },
    WebSite: { component: WebSite },
  });
  expect(stack.page.textContent).toBe('0');

  // Both pages stay mounted, so the page text joins the two balances: 500 and 500 read as
  // '500500'.
  await stack.open('Top');
  myCash = 500;
  await stack.run(cashMoved);
  expect(stack.page.textContent).toBe('500500');

  // No `cashMoved` follows this change. Coming back to the front has to make the upper page ask
  // again, and the lower one follows because both read the same query.
  await stack.open('WebSite');
  myCash = 900;
  await stack.pressBackKey();
  expect(stack.page.textContent).toBe('900900');
  await stack.close();
});
