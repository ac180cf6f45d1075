/** Runs the works of one name one after the other, in the order in which they were handed over. */
export function createQueue() {
  const last = new Map<string, Promise<unknown>>();

  return function inTurn<T>(name: string, work: () => Promise<T>): Promise<T> {
    const run = (last.get(name) ?? Promise.resolve()).then(work);
    last.set(
      name,
      run.catch(() => undefined),
    );
    return run;
  };
}
