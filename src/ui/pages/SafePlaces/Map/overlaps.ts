import type { Camera } from '@/platform/map';
import type { SafePlace } from '@/records/safePlace';

/** At this zoom the lengths below hold; each step away from it doubles them. */
const ZOOM = 14;
const REACH = 2000;
const METRES_PER_LATITUDE = 111_134.861111;
const METRES_PER_LONGITUDE = 111_321.377778;
const HALF_MARKER = 0.000001;

export const DEFAULT_ZOOM = 12;

interface Rect {
  minLat: number;
  maxLat: number;
  minLng: number;
  maxLng: number;
}

/** The land around the camera whose markers are drawn. */
export function calculateMapBoundaries(latitude: number, longitude: number, zoom = DEFAULT_ZOOM) {
  const reach = REACH * 2 ** (ZOOM - zoom);
  const latitudeDelta = reach / METRES_PER_LATITUDE;
  const longitudeDelta = reach / (METRES_PER_LONGITUDE * Math.cos((latitude * Math.PI) / 180));
  return {
    minLat: latitude - latitudeDelta,
    maxLat: latitude + latitudeDelta,
    minLng: longitude - longitudeDelta,
    maxLng: longitude + longitudeDelta,
    latitudeDelta,
    longitudeDelta,
  };
}

/** The part of it that a search covers: what can be seen well. */
export function searchedBox({ latitude, longitude, zoom }: Camera) {
  const { latitudeDelta, longitudeDelta } = calculateMapBoundaries(latitude, longitude, zoom);
  return {
    xLeft: String(longitude - longitudeDelta / 2),
    xRight: String(longitude + longitudeDelta / 2),
    yTop: String(latitude + latitudeDelta / 2),
    yBottom: String(latitude - latitudeDelta / 2),
  };
}

/** A place with its position, as numbers. */
export type PlaceOnMap = SafePlace & { latitude: number; longitude: number };

const numberOf = (text?: string) => (text ? Number(text) : NaN);

export function withPosition(place: SafePlace): PlaceOnMap[] {
  const [latitude, longitude] = [numberOf(place.y), numberOf(place.x)];
  return latitude && longitude ? [{ ...place, latitude, longitude }] : [];
}

export function getMarkerRect(
  { latitude, longitude }: Pick<PlaceOnMap, 'latitude' | 'longitude'>,
  zoom: number,
): Rect {
  const half = HALF_MARKER * 2 ** (ZOOM - zoom);
  return {
    minLat: latitude - half,
    maxLat: latitude + half,
    minLng: longitude - half,
    maxLng: longitude + half,
  };
}

/** Also where they only touch. */
export const isRectIntersect = (a: Rect, b: Rect) =>
  a.maxLat >= b.minLat && a.minLat <= b.maxLat && a.maxLng >= b.minLng && a.minLng <= b.maxLng;

export interface Marked {
  place: PlaceOnMap;
  rect: Rect;
}

/** The marker itself, and all others that lie on it. */
export const getOverlappedMarkers = (markers: readonly Marked[], one: Marked): Marked[] => [
  one,
  ...markers.filter((other) => other !== one && isRectIntersect(one.rect, other.rect)),
];
