import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** While a view rests, neither keys nor touches reach it: it gets the result as `pointerEvents`. */
export type UseRest = (
  view: RefObject<ViewInstance | null>,
  isResting: boolean,
) => 'none' | undefined;
