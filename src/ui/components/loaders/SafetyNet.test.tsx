import { act } from 'react';

import { draw, page } from '@/testing/page';

import { SafetyNet } from './SafetyNet';

test('a broken part leaves what stands around it, and can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let isBroken = true;
  const Part = () => {
    if (isBroken) throw new Error('broken');
    return <p>part</p>;
  };
  await draw(
    <>
      <p>tabs, </p>
      <SafetyNet Failed={({ onRetry }) => <button onClick={onRetry}>again</button>}>
        <Part />
      </SafetyNet>
    </>,
  );
  expect(page.textContent).toBe('tabs, again');
  isBroken = false;
  await act(async () => page.querySelector('button')!.click());
  expect(page.textContent).toBe('tabs, part');
});
