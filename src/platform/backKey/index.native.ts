import { BackHandler } from 'react-native';

import type { BackKey } from './types';

export const backKey = {
  listen(take) {
    const listener = BackHandler.addEventListener('hardwareBackPress', take);
    return () => listener.remove();
  },
  replaceBrowserBack: () => () => {},
} satisfies BackKey as BackKey;
