export const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Ends when the device has nothing to draw. Not every browser tells. */
export const untilIdle = () =>
  new Promise<unknown>((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(resolve));

/** Ends when what has just changed is on the screen. */
export const untilShown = () =>
  new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
