import { useSyncExternalStore } from 'react';

/** What runs right now and may not be done twice, by its name. */
const running = new Map<string, Promise<void>>();
/** What an open page waits for: a row for each that said so. */
let waits: { page: string; name: string }[] = [];
const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());

/** Does something, or waits for what does the same already. */
export function runOnce(name: string, run: () => Promise<unknown>): Promise<void> {
  const known = running.get(name);
  if (known) return known;
  const ends = (async () => {
    try {
      await run();
    } finally {
      running.delete(name);
      tell();
    }
  })();
  running.set(name, ends);
  tell();
  return ends;
}

/** Lets a page rest whenever what bears this name runs. Returns what ends that. */
export function restDuring(name: string, page: string) {
  const wait = { page, name };
  waits = [...waits, wait];
  tell();
  return () => {
    waits = waits.filter((one) => one !== wait);
  };
}

/** Lets a page rest until `run` has ended. Nothing else for which it rests begins meanwhile. */
export async function restWhile(page: string, run: () => Promise<unknown>) {
  const name = `answer to ${page}`;
  const end = restDuring(name, page);
  await runOnce(name, run).finally(end);
}

export const isPageResting = (page: string) =>
  running.size > 0 && waits.some((wait) => wait.page === page && running.has(wait.name));

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const useIsRunning = (name: string) =>
  useSyncExternalStore(subscribe, () => running.has(name));

export const useIsPageResting = (page = '') =>
  useSyncExternalStore(subscribe, () => isPageResting(page));
