import { type Dispatch, type SetStateAction, useState } from 'react';

/** State that starts as the given value and starts afresh with each new one. */
export function useFollowing<Value>(given: Value): [Value, Dispatch<SetStateAction<Value>>] {
  const [value, setValue] = useState(given);
  const [followed, setFollowed] = useState(given);
  if (followed !== given) {
    setFollowed(given);
    setValue(given);
    return [given, setValue];
  }
  return [value, setValue];
}
