export type Placement = 'bottom' | 'top' | 'left' | 'right';

export interface DisplayArea {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Ratios {
  leftRatio?: number;
  topRatio?: number;
  triangleRatio?: number;
}

/**
 * Where a bubble lies, seen from the anchor view that holds it, and how far in its arrow stands.
 */
export function bubblePlace(
  text: string | undefined,
  { x, width, height }: DisplayArea,
  placement: Placement,
  { leftRatio, topRatio, triangleRatio }: Ratios,
) {
  const isSide = placement === 'left' || placement === 'right';
  const fromEdge = leftRatio === 0 ? 10 : width * (leftRatio ?? -1);
  const arrow = x === 0 ? (triangleRatio ?? 0) * 25 : x * (triangleRatio ?? 0.4);
  return {
    width: text?.split('\n')[0] ? 12 * text.length : 0,
    left: x === 0 ? fromEdge : x - x * (leftRatio ?? 1.36),
    top: placement === 'bottom' ? height * (topRatio ?? 1.2) : -height * (topRatio ?? 0.8),
    arrowMargin: (isSide ? -5 : arrow) || 10,
  };
}
