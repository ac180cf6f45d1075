import { useMemo, useState } from 'react';

/** A value together with what a screen shows of it. `parse` must stay the same function. */
export function useParsableState<Value, Parsed>(initial: Value, parse: (value: Value) => Parsed) {
  const [value, setValue] = useState(initial);
  const parsed = useMemo(() => parse(value), [parse, value]);
  return [value, parsed, setValue] as const;
}
