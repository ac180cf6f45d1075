interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** From the top of the button, which is 50 high. */
const below = 56;
const gap = 6;

/** Under the button, or above it where the window ends too soon. */
export function placeBox(button: Frame, box: Pick<Frame, 'width' | 'height'>, window: Frame) {
  const left = button.x - window.x;
  const y = button.y - window.y;
  const fitsBelow = y + below + box.height <= window.height;
  const above = y - gap - box.height;
  return { left, top: fitsBelow ? y + below : Math.max(0, above) };
}
