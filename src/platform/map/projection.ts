import type { Camera, Coordinate } from './types';

/** A place on the flat world, which reaches from 0 to 1 in both directions. */
export interface Point {
  x: number;
  y: number;
}

const RADIANS = Math.PI / 180;

export const toPoint = ({ latitude, longitude }: Coordinate): Point => ({
  x: longitude / 360 + 0.5,
  y: 0.5 - Math.log(Math.tan((45 + latitude / 2) * RADIANS)) / (2 * Math.PI),
});

export const toCoordinate = ({ x, y }: Point): Coordinate => ({
  latitude: Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) / RADIANS,
  longitude: (x - 0.5) * 360,
});

/** How many pixels the world is wide. */
export const worldSize = (zoom: number) => 512 * 2 ** zoom;

const EQUATOR = 40_075_017;

export const pixelsPerMetre = ({ latitude, zoom }: Camera) =>
  worldSize(zoom) / (EQUATOR * Math.cos(latitude * RADIANS));
