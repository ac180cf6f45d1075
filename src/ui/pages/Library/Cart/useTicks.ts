import { useState } from 'react';

import type { LearningContentFile } from '@/records/learningContent';

type Files = readonly LearningContentFile[];

const idsOf = (files: Files) => files.map(({ id }) => id);

/** The ticked files of the cart: all of them, whenever others lie in it. */
export function useTicks(files: Files = []) {
  const all = idsOf(files);
  const cart = all.join();
  const [held, setHeld] = useState({ cart, ids: all });
  const ids = held.cart === cart ? held.ids : all;
  const setIds = (next: number[]) => setHeld({ cart, ids: next });
  return {
    ticked: files.filter(({ id }) => ids.includes(id)),
    isAll: all.length > 0 && ids.length === all.length,
    toggle: (id: number) =>
      setIds(ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id]),
    toggleAll: () => setIds(ids.length === all.length ? [] : all),
    /** Takes the ticks of these away, and gives what brings them back. */
    untick(gone: Files) {
      setIds(ids.filter((id) => !idsOf(gone).includes(id)));
      return () => setIds(ids);
    },
  };
}
