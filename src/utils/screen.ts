import { Dimensions, Platform } from 'react-native';

// A phone's app fills the screen; what an app in a browser fills is the window.
const screen = Dimensions.get(Platform.OS === 'web' ? 'window' : 'screen');

export const SCREEN_WIDTH = screen.width;
export const SCREEN_HEIGHT = screen.height;
