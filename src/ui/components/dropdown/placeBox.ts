interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** From the top of the button, which is 50 high. */
const below = 56;
const gap = 6;

/**
 * Under the button, or above it where there is more room. A longer list scrolls, and leaves the
 * page's header free.
 */
export function placeBox(
  button: Frame,
  box: Pick<Frame, 'height'>,
  window: Frame,
  headerHeight: number,
) {
  const left = button.x - window.x;
  const y = button.y - window.y;
  const roomBelow = window.height - y - below;
  const roomAbove = y - gap - headerHeight;
  const isBelow = box.height <= roomBelow || roomBelow >= roomAbove;
  const maxHeight = Math.min(box.height, isBelow ? roomBelow : roomAbove);
  return { left, top: isBelow ? y + below : y - gap - maxHeight, maxHeight };
}
