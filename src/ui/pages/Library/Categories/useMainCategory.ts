import { useState } from 'react';

import type { LearningContentCategory } from '@/records/codes';

import type { Selection } from './selection';

/** The category whose parts are shown: at first the one that is chosen already. */
export function useMainCategory(
  categories: readonly LearningContentCategory[],
  initialValue: Selection,
) {
  const [main, show] = useState(
    categories.find(({ id }) => id === initialValue[0]?.id) ?? categories[0],
  );
  return { main, show };
}
