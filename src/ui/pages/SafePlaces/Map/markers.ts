/*
 * Turns places into the markers for a camera, in one of two ways. Below zoom 12 `farMarkers`
 * clusters all places, wherever the camera looks, and ignores the selection. From 12 on,
 * `nearMarkers` keeps those within the drawn land, joins markers that lie on one another into
 * groups, and gives the selected one its larger picture. Both attach the places behind a marker,
 * which the page reads when it is pressed.
 */
import type { Camera, Marker, MarkerLook } from '@/platform/map';
import type { SafePlace } from '@/records/safePlace';
import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { sameId } from '@/utils/ids';

import { clustersOf } from './clusters';
import {
  calculateMapBoundaries,
  getMarkerRect,
  getOverlappedMarkers,
  type PlaceOnMap,
} from './overlaps';

/** Further away, places stand together in clusters. */
const CLOSE = 12;

const { mapMarker, mapPin, mapPinEmpty } = AppAssets.images.icons;
const pictures = { empty: mapPinEmpty, pin: mapPin, marker: mapMarker };
export const getMapPinImage = (kind: keyof typeof pictures) => pictures[kind];

const name = { color: Color.Grayscale_8, halo: Color.White, size: 12, minZoom: 14.5 };
const count = { color: Color.White, size: 12, offset: -25 };
const pin = { picture: getMapPinImage('pin'), width: 26, height: 30 };
const chosen = { picture: getMapPinImage('marker'), width: 30, height: 40 };
const empty = { picture: getMapPinImage('empty'), width: 26, height: 30 };

/**
 * `chosenGroup` has no text style, which fits the undefined text that `nearMarkers` gives it.
 * `satisfies` checks the looks while keeping their own keys.
 */
const looks = {
  place: { ...pin, text: name },
  chosenPlace: { ...chosen, text: name },
  group: { ...empty, text: count },
  chosenGroup: chosen,
  farPlace: { ...pin, width: 24, height: 28 },
  cluster: { ...empty, width: 34, height: 39, text: { ...count, size: 13, offset: -32 } },
} satisfies Record<string, MarkerLook>;

/** What shows on the map, and the places that it stands for. */
export interface PlaceMarker extends Marker {
  places: readonly SafePlace[];
  isCluster?: boolean;
}

const isIn = (places: readonly SafePlace[], { id }: SafePlace) =>
  places.some((place) => sameId(place.id, id));

function nearMarkers(
  places: readonly PlaceOnMap[],
  camera: Camera,
  selected: readonly SafePlace[],
) {
  const { latitude, longitude, zoom } = camera;
  const { minLat, maxLat, minLng, maxLng } = calculateMapBoundaries(latitude, longitude, zoom);
  const visible = places
    .filter(
      (place) =>
        place.latitude >= minLat &&
        place.latitude <= maxLat &&
        place.longitude >= minLng &&
        place.longitude <= maxLng,
    )
    .map((place) => ({ place, rect: getMarkerRect(place, zoom) }));
  // Holds places already shown within a group, so that they don't start a marker of their own.
  // They are compared as objects, which works because `visible` passes the same ones along.
  const drawn = new Set<SafePlace>();
  return visible.flatMap((one): PlaceMarker[] => {
    const { place } = one;
    if (drawn.has(place)) return [];
    // Searches all visible markers, also those already drawn. With 1, 2 and 3 in a row, 2 is
    // counted in the group of 1 and again in that of 3; otherwise 3 would seem to stand alone.
    const group = getOverlappedMarkers(visible, one).map((marker) => marker.place);
    const at = { latitude: place.latitude, longitude: place.longitude, places: group };
    if (group.length === 1) {
      // A lone pin stands out when exactly one place is selected, a group when several are. So a
      // place opened from within a group doesn't mark the whole group.
      const look = selected.length === 1 && isIn(selected, place) ? looks.chosenPlace : looks.place;
      const text = place.name ?? '';
      return [{ ...at, id: `${place.id}`, look, text, label: text }];
    }
    group.forEach((member) => drawn.add(member));
    // Just the leading place is looked up. In the row above, choosing group 1 selects 1 and 2, and
    // group 3 stays plain although it also holds 2.
    const isChosen = selected.length > 1 && isIn(selected, place);
    return [
      {
        ...at,
        id: `group ${place.id}`,
        look: isChosen ? looks.chosenGroup : looks.group,
        text: isChosen ? undefined : `${group.length}`,
        label: `장소 ${group.length}곳`,
      },
    ];
  });
}

/**
 * `at` carries the cluster's mean position. The id comes from the first member, so it changes when
 * another place comes to lead the cluster.
 */
const farMarkers = (places: readonly PlaceOnMap[], { zoom }: Camera): PlaceMarker[] =>
  clustersOf(places, zoom).map(({ places: members, ...at }) => {
    const isAlone = members.length === 1;
    return {
      ...at,
      id: `cluster ${members[0].id}`,
      places: members,
      isCluster: true,
      look: isAlone ? looks.farPlace : looks.cluster,
      text: isAlone ? undefined : `${members.length}`,
      label: isAlone ? (members[0].name ?? '') : `장소 ${members.length}곳 모아보기`,
    };
  });

/** `selected`: the place that was pressed, or those whose markers lie on one another. */
export const markersOf = (
  places: readonly PlaceOnMap[],
  camera: Camera,
  selected: readonly SafePlace[],
): PlaceMarker[] =>
  camera.zoom < CLOSE ? farMarkers(places, camera) : nearMarkers(places, camera, selected);
