/*
 * Reads the width and height once, when the module loads.
 */
import { screenSize } from '@/platform/screen';

export const SCREEN_WIDTH = screenSize.width;
export const SCREEN_HEIGHT = screenSize.height;
