import { Dimensions, useWindowDimensions } from 'react-native';

import type { Size } from './types';

export const useScreenSize: () => Size = useWindowDimensions;

export const screenSize: Size = Dimensions.get('screen');
