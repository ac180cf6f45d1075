/*
 * Passes on the window's size as it is, without a widest value.
 */
import { useWindowDimensions } from 'react-native';

import type { Size } from './types';

export const useScreenSize: () => Size = useWindowDimensions;
