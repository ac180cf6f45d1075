/*
 * Turns the raw tables of coasts, hills, rivers and roads into shapes on the flat world of
 * `toPoint`, once, when the module loads. Each shape carries the box around its points.
 */
import { type Point, toPoint } from '../projection';
import { north, south } from './coast';
import { greens, type Line, rivers, roads } from './features';

export interface Shape {
  points: Point[];
  left: number;
  right: number;
  top: number;
  bottom: number;
  /** In metres. */
  width: number;
}

function shapeOf(points: Point[], width = 0): Shape {
  const xs = points.map(({ x }) => x);
  const ys = points.map(({ y }) => y);
  const [left, right] = [Math.min(...xs), Math.max(...xs)];
  return { points, width, left, right, top: Math.min(...ys), bottom: Math.max(...ys) };
}

const landsOf = (table: string) =>
  table
    .trim()
    .split('\n\n')
    .map((land) => {
      // Longitude comes first here: "127 37 128 38" becomes two points, at 37 and 38 degrees
      // north. The lines below hold latitude first.
      const degrees = land.split(/\s+/).map(Number);
      return shapeOf(
        Array.from({ length: degrees.length / 2 }, (_, index) =>
          toPoint({ longitude: degrees[index * 2], latitude: degrees[index * 2 + 1] }),
        ),
      );
    });

const lineOf = ({ points, width }: Line) =>
  shapeOf(
    points.map(([latitude, longitude]) => toPoint({ latitude, longitude })),
    width,
  );

const METRES_PER_DEGREE = 111_195;
const CORNERS = 28;

/** No hill is an ellipse: its edge swings a little. */
function hillOf([latitude, longitude, east, north]: number[], seed: number): Shape {
  // A degree of longitude shrinks away from the equator: at 60 degrees north it is half as long.
  const perDegree = METRES_PER_DEGREE * Math.cos((latitude * Math.PI) / 180);
  const points = Array.from({ length: CORNERS }, (_, index) => {
    const angle = (index / CORNERS) * 2 * Math.PI;
    // Stays between 0.83 and 1.17 of the ellipse. The seed is the hill's index in `greens`, so
    // neighbours differ but each looks the same on every load.
    const reach = 1 + 0.1 * Math.sin(3 * angle + seed) + 0.07 * Math.sin(5 * angle + 2 * seed);
    return toPoint({
      latitude: latitude + (Math.sin(angle) * reach * north) / METRES_PER_DEGREE,
      longitude: longitude + (Math.cos(angle) * reach * east) / perDegree,
    });
  });
  return shapeOf(points);
}

export const land = {
  south: landsOf(south),
  north: landsOf(north),
  greens: greens.map(hillOf),
  rivers: rivers.map(lineOf),
  roads: roads.map(lineOf),
};
