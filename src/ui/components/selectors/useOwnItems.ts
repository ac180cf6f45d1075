import { useState } from 'react';

/** A copy of the caller's items for a list to change, until the caller passes another list. */
export function useOwnItems<Item>(source: readonly Item[]) {
  const [own, setOwn] = useState({ source, items: source });
  const current = own.source === source ? own : { source, items: source };
  if (current !== own) setOwn(current);
  return [current.items, (items: readonly Item[]) => setOwn({ source, items })] as const;
}
