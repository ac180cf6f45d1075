import { createContext, useSyncExternalStore } from 'react';

const holds = new Set<object>();
const listeners = new Set<() => void>();

const change = (run: () => void) => {
  run();
  listeners.forEach((listener) => listener());
};

/** The busy overlay, which the app's frame draws. It may go up before there is a frame. */
export const AppLoading = {
  /** True while a screen drives a load of its own. */
  manualLoading: false,

  get isBusy() {
    return holds.size > 0;
  },

  /** Keeps the overlay up until the returned function runs. */
  hold() {
    const own = {};
    change(() => holds.add(own));
    return () => change(() => holds.delete(own));
  },
};

/** False around what lies beside the screen, such as a tab that nobody has opened. */
export const IsLookedAt = createContext(true);

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

export const useIsBusy = () => useSyncExternalStore(subscribe, () => AppLoading.isBusy);
