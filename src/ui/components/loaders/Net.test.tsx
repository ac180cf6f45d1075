/*
 * Checks that Net puts Failed in place of a child that throws, keeps its siblings, and draws the
 * child again on retry.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { Net } from './Net';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('a broken part leaves what stands around it, and can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let isBroken = true;
  const Part = () => {
    if (isBroken) throw new Error('broken');
    return <p>part</p>;
  };
  const place = document.createElement('div');
  const page = (
    <>
      <p>tabs, </p>
      <Net Failed={({ onRetry }) => <button onClick={onRetry}>again</button>}>
        <Part />
      </Net>
    </>
  );
  await act(async () => createRoot(place).render(page));
  expect(place.textContent).toBe('tabs, again');
  // Has to change before the click: the retry draws Part at once, and it would throw again.
  isBroken = false;
  await act(async () => place.querySelector('button')!.click());
  expect(place.textContent).toBe('tabs, part');
});
