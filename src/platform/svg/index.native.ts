/*
 * Gives the three `react-native-svg` components the narrower types of `Shapes`.
 */
import * as toolkit from 'react-native-svg';

import type { Shapes } from './types';

export const { Svg, Path, Circle } = toolkit as unknown as Shapes;
