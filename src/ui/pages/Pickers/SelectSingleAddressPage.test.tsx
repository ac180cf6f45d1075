/*
 * Checks that two quick presses on the button give one answer if the caller closes the page, and
 * two if it leaves the page open.
 */
import type { RegionChoice } from '@/records/selection';
import { openStack } from '@/testing/stack';

import SelectSingleAddressPage from './SelectSingleAddressPage';

// No regions are needed: the initial value already enables the button.
jest.mock('@/state/codes', () => ({ useSystemCode: () => ({ states: [] }) }));

const HomePage = () => null;
const initialValue: RegionChoice = { state: { id: '1', name: '서울특별시', shortName: '서울' } };

test.each([
  ['closes it', 1, ['HomePage']],
  ['leaves it open', 2, ['HomePage', 'SelectSingleAddressPage']],
])('while its caller %s, two presses answer %i time(s)', async (way, times, routes) => {
  const stack = await openStack({
    HomePage: { component: HomePage },
    SelectSingleAddressPage: { component: SelectSingleAddressPage },
  });
  const answers: RegionChoice[] = [];
  const onComplete = (choice: RegionChoice, close: () => void) => {
    answers.push(choice);
    // Only here is the page closed, since it leaves that to its caller.
    if (way === 'closes it') close();
  };
  await stack.open('SelectSingleAddressPage', { initialValue, onComplete });
  await stack.press('선택 완료', 2);
  expect(answers).toEqual(Array(times).fill(initialValue));
  expect(stack.routes()).toEqual(routes);
  await stack.close();
});
