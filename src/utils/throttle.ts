/**
 * Passes a call on at once and drops those that follow within `time` milliseconds of it.
 * Nothing is made up for later.
 */
export function throttle<Args extends unknown[]>(run: (...args: Args) => void, time: number) {
  let passedAt: number | undefined;
  return (...args: Args) => {
    const now = Date.now();
    // A clock that was set back must not lock the button.
    if (passedAt !== undefined && now >= passedAt && now - passedAt < time) return;
    passedAt = now;
    run(...args);
  };
}
