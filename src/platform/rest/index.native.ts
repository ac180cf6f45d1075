/*
 * Puts the keyboard away when resting begins, since `'none'` stops touches but not typing.
 */
import { useEffect } from 'react';
import { Keyboard } from 'react-native';

import type { UseRest } from './types';

export const useRest = ((_, isResting) => {
  useEffect(() => {
    if (isResting) Keyboard.dismiss();
  }, [isResting]);
  return isResting ? 'none' : undefined;
}) satisfies UseRest as UseRest;
