import { useMemo, useState } from 'react';

/** A value together with what a screen shows of it. */
export function useParsableState<Value, Parsed>(initial: Value, parse: (value: Value) => Parsed) {
  const [value, setValue] = useState(initial);
  // Worked out for each value once, whatever function the caller makes with each draw.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  const parsed = useMemo(() => parse(value), [value]);
  return [value, parsed, setValue] as const;
}
