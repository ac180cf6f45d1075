import { useEffect, useMemo, useRef, useState } from 'react';

import type { Camera, MapHandle } from '@/platform/map';
import { SafePlaceCoordinatesState } from '@/state/atoms/searchFilters';
import { store } from '@/state/store';

import { DEFAULT_ZOOM } from './overlaps';

const gangnam: Camera = { latitude: 37.4979, longitude: 127.0276, zoom: DEFAULT_ZOOM };

function lastCamera(): Camera {
  const last = store.get(SafePlaceCoordinatesState);
  const [latitude, longitude] = [Number(last?.avgY), Number(last?.avgX)];
  return latitude && longitude ? { latitude, longitude, zoom: DEFAULT_ZOOM } : gangnam;
}

/** Without a move the map rests. */
const QUIET = 100;

/**
 * Where the map is: `camera` follows once it rests, and so do the markers. `isReady`: it is known
 * where the map was left.
 */
export function useMapCamera(isReady: boolean) {
  const map = useRef<MapHandle>(null);
  const firstCamera = useMemo(() => (isReady ? lastCamera() : gangnam), [isReady]);
  const [moved, setMoved] = useState<Camera>();
  const [isAreaOffered, offerArea] = useState(false);
  const latest = useRef(firstCamera);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  return {
    map,
    firstCamera,
    camera: moved ?? firstCamera,
    /** The hand has moved the map since the last search. */
    isAreaOffered,
    offerArea,
    follow(next: Camera, isByHand: boolean) {
      latest.current = next;
      clearTimeout(rest.current);
      rest.current = setTimeout(() => {
        setMoved(next);
        if (isByHand) offerArea(true);
      }, QUIET);
    },
    /** Ends a glide, and tells where. */
    stop(): Camera {
      map.current?.moveTo(latest.current, 0);
      return latest.current;
    },
  };
}
