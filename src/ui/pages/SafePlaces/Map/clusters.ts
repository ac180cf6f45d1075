/*
 * Gathers places into clusters in one pass, by their distance on the projected map, and puts each
 * cluster at the mean position of its members.
 */
import { worldSize, toPoint } from '@/platform/map/projection';

import type { PlaceOnMap } from './overlaps';

export interface Cluster {
  latitude: number;
  longitude: number;
  places: PlaceOnMap[];
}

const DISTANCE = 100;

/** What would lie closer together on the screen than a finger can tell stands as one. */
export function clustersOf(places: readonly PlaceOnMap[], zoom: number): Cluster[] {
  const reach = DISTANCE / worldSize(zoom);
  const clusters: { x: number; y: number; places: PlaceOnMap[] }[] = [];
  for (const place of places) {
    const { x, y } = toPoint(place);
    // Distance is measured to the cluster's first place, not its middle, and the first cluster
    // within reach wins over a nearer one, so the order of `places` shapes the result.
    const near = clusters.find((one) => Math.hypot(one.x - x, one.y - y) < reach);
    if (near) near.places.push(place);
    else clusters.push({ x, y, places: [place] });
  }
  const middle = (members: PlaceOnMap[], axis: 'latitude' | 'longitude') =>
    members.reduce((sum, place) => sum + place[axis], 0) / members.length;
  return clusters.map(({ places: members }) => ({
    latitude: middle(members, 'latitude'),
    longitude: middle(members, 'longitude'),
    places: members,
  }));
}
