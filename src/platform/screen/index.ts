import { useWindowDimensions } from 'react-native';

import type { Size } from './types';

/** The page that holds the app in a browser is no wider than this; see public/index.html. */
const WIDEST = 480;

const ofApp = ({ width, height }: Size): Size => ({ width: Math.min(width, WIDEST), height });

/** The size of the app's screen, again whenever it changes. */
export const useScreenSize = () => ofApp(useWindowDimensions());
