import type { ViewStyle } from 'react-native';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where a menu's box lies, in the window that it is drawn in. */
export type Place = (
  button: Frame,
  box: Pick<Frame, 'width' | 'height'>,
  window: Frame,
) => ViewStyle;

/**
 * `drop` below the button's top, or above the button near the lower edge; never beside the window.
 */
export const placeMenu =
  (drop: number): Place =>
  (button, box, window) => {
    const left = button.x - window.x;
    const top = button.y - window.y;
    const isLow = top + drop + box.height > window.height;
    return {
      left: left + box.width <= window.width ? left : Math.max(0, left + button.width - box.width),
      top: isLow ? Math.max(0, top + button.height - drop - box.height) : top + drop,
    };
  };

/** From the top of the button, which is 50 high. */
const below = 56;
const gap = 6;

/**
 * Under the button, or above it where there is more room. A longer list scrolls, and leaves the
 * page's header free.
 */
export const placeList =
  (headerHeight: number): Place =>
  (button, box, window) => {
    const left = button.x - window.x;
    const y = button.y - window.y;
    const roomBelow = window.height - y - below;
    const roomAbove = y - gap - headerHeight;
    const isBelow = box.height <= roomBelow || roomBelow >= roomAbove;
    const maxHeight = Math.min(box.height, isBelow ? roomBelow : roomAbove);
    return { left, top: isBelow ? y + below : y - gap - maxHeight, maxHeight };
  };
