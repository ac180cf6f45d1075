import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const MINUTE = 60_000;
const readers = new Set<() => void>();
const tellAll = () => readers.forEach((tell) => tell());

function start() {
  const clock = setInterval(tellAll, MINUTE);
  // Timers stand still while the app sleeps.
  const subscription = AppState.addEventListener('change', tellAll);
  return () => {
    clearInterval(clock);
    subscription.remove();
  };
}

let stop: (() => void) | undefined;

function subscribe(tell: () => void) {
  readers.add(tell);
  stop ??= start();
  return () => {
    readers.delete(tell);
    if (readers.size > 0) return;
    stop?.();
    stop = undefined;
  };
}

/**
 * What depends on the time, such as "어제": read again as time goes on, and when the app comes back.
 * Only who reads something else than before is drawn again.
 */
export const useUpToDate = <T extends string | boolean>(read: () => T): T =>
  useSyncExternalStore(subscribe, read);
