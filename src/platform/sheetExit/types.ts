import type { ViewInstance } from 'react-native';

/**
 * Lets a sheet that is about to be removed fall out of the screen while the dimming behind it
 * fades. Phones fade the whole screen by themselves.
 */
export type AnimateExit = (screen: ViewInstance | null) => void;
