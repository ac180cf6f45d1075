import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { toast, ToastOverlay } from '.';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('a toast shows over the app until its time is over or it is hidden', async () => {
  jest.useFakeTimers();
  const page = document.createElement('div');
  const root = createRoot(page);
  const onHidden = jest.fn();
  await act(async () => {
    root.render(<ToastOverlay />);
    toast.show({ text: '먼저.', duration: 3000, onHidden });
  });
  let handle = 0;
  await act(async () => {
    handle = toast.show({ text: '나중.', onHidden });
  });
  expect(page.textContent).toBe('먼저.나중.');
  await act(async () => toast.hide(handle));
  expect(page.textContent).toBe('먼저.');
  await act(async () => jest.advanceTimersByTime(3000));
  expect(page.textContent).toBe('');
  expect(onHidden).toHaveBeenCalledTimes(2);
  await act(async () => root.unmount());
  jest.useRealTimers();
});
