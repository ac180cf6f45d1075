/*
 * Checks how onDemand goes from Waiting to the loaded page, or to Failed and back by a retry. The
 * import is a mock, so each test decides when it arrives or fails.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { onDemand } from './onDemand';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const file = { default: () => <p>page</p> };
const options = {
  Waiting: () => <p>waiting</p>,
  Failed: ({ onRetry }: { onRetry: () => void }) => <button onClick={onRetry}>again</button>,
};

async function draw(Page: ReturnType<typeof onDemand>) {
  const place = document.createElement('div');
  const root = createRoot(place);
  await act(async () => root.render(<Page />));
  return place;
}

test('shows what it loads as soon as it is there, and at once the next time', async () => {
  // Replaced by the promise's resolve once load is called, which lets the test hold the file back.
  let arrive = (_: typeof file) => {};
  const load = jest.fn(() => new Promise<typeof file>((resolve) => (arrive = resolve)));
  const Page = onDemand(load, options);
  const place = await draw(Page);
  expect(place.textContent).toBe('waiting');
  await act(async () => arrive(file));
  expect(place.textContent).toBe('page');
  // A new root mounts a new instance, but the loaded part is kept per onDemand call, so load isn't
  // called again.
  expect((await draw(Page)).textContent).toBe('page');
  expect(load).toHaveBeenCalledTimes(1);
});

test('imports again after an import that failed', async () => {
  // Only the first call rejects; the retry's call gets the file.
  const load = jest.fn(async () => file).mockRejectedValueOnce(new Error('offline'));
  const place = await draw(onDemand(load, options));
  expect(place.textContent).toBe('again');
  await act(async () => place.querySelector('button')!.click());
  expect(place.textContent).toBe('page');
});
