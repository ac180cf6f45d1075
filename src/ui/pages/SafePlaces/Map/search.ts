import type { Camera } from '@/platform/map';
import type { SafePlaceSearchQuery } from '@/records/safePlace';
import type { SafePlaceCoordinates, SafePlaceSearchFilter } from '@/records/searchFilters';

import { searchedBox } from './overlaps';

type Filter = SafePlaceSearchFilter;
type Box = Pick<SafePlaceSearchQuery, 'xLeft' | 'xRight' | 'yTop' | 'yBottom'>;

export const noBox = { xLeft: undefined, xRight: undefined, yTop: undefined, yBottom: undefined };

/** In degrees; missing where no part of the map is asked for. */
function edgesOf({ xLeft, xRight, yTop, yBottom }: Box) {
  if (!xLeft || !xRight || !yTop || !yBottom) return undefined;
  return { left: Number(xLeft), right: Number(xRight), top: Number(yTop), bottom: Number(yBottom) };
}

export function centreOf(box: Box) {
  const edges = edgesOf(box);
  return edges && { x: (edges.left + edges.right) / 2, y: (edges.top + edges.bottom) / 2 };
}

/** A region is searched whole, not the part of the map that was searched before. */
export const askedAfter = (asked: Filter, changes: Partial<Filter>): Filter => ({
  ...asked,
  ...(changes.address && noBox),
  ...changes,
});

/**
 * With what the map opens again. Where the last search has led out of the part of the map that the
 * filter still holds, it was one for a region.
 */
export function firstAsked(filter: Filter, last: SafePlaceCoordinates | undefined): Filter {
  const edges = edgesOf(filter);
  if (!edges || !last?.avgX || !last.avgY) return filter;
  const [x, y] = [Number(last.avgX), Number(last.avgY)];
  const isInside = x >= edges.left && x <= edges.right && y >= edges.bottom && y <= edges.top;
  return isInside ? filter : { ...filter, ...noBox };
}

/** Whether nothing of the part that is searched shows any more. */
export function isLeftBehind(query: Box, camera: Camera): boolean {
  const [searched, shown] = [edgesOf(query), edgesOf(searchedBox(camera))];
  return (
    !!searched &&
    !!shown &&
    (searched.right < shown.left ||
      searched.left > shown.right ||
      searched.top < shown.bottom ||
      searched.bottom > shown.top)
  );
}
