import { navigationRef, pageInFront } from './navigation';

/** Runs `leave` once another page comes to the front, as a notice may do. Returns what ends the watch. */
export function whenPageChanges(leave: () => void) {
  const page = pageInFront();
  const stop = navigationRef.addListener('state', () => {
    if (pageInFront() === page) return;
    stop();
    leave();
  });
  return stop;
}
