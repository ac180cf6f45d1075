/*
 * Paints the background of the map on a canvas for one camera position. drawLand turns the camera
 * into a View, and every step brings world coordinates to pixels with it. The steps paint over one
 * another, so their order decides what is seen: streets, greens, rivers and roads come first, then
 * the northern land and the sea cover what runs past their edges, and names and scale lie on top.
 */
import { cities, districts, type NamedPlace, neighbourhoods } from './land/names';
import { land, type Shape } from './land/shapes';
import { pixelsPerMetre, type Point, toPoint, worldSize } from './projection';
import type { Camera } from './types';

export interface Size {
  width: number;
  height: number;
}

const colors = {
  land: '#EDF6F0',
  beyond: '#E4EAE7',
  green: '#CFEBCF',
  water: '#BCE1FA',
  street: '#FFFFFF',
  road: '#FFFFFF',
  edge: '#D5E4DC',
};

/** What is in view, and how it comes to the screen. */
interface View {
  pen: CanvasRenderingContext2D;
  size: Size;
  zoom: number;
  /**
   * Pixels that the whole world would take at this zoom; points are fractions of it.
   */
  world: number;
  perMetre: number;
  /**
   * The upper left corner of the screen, in the same fractions as the points, so `(x - left) *
   * world` is a pixel.
   */
  left: number;
  top: number;
}

/**
 * Compares bounding boxes only, so a shape may pass without showing; `margin` is in pixels.
 */
const isInView = ({ world, left, top, size }: View, shape: Shape, margin = 0) =>
  (shape.right - left) * world > -margin &&
  (shape.left - left) * world < size.width + margin &&
  (shape.bottom - top) * world > -margin &&
  (shape.top - top) * world < size.height + margin;

function trace({ pen, world, left, top }: View, { points }: Shape) {
  points.forEach(({ x, y }, index) => {
    const [atX, atY] = [(x - left) * world, (y - top) * world];
    if (index) pen.lineTo(atX, atY);
    else pen.moveTo(atX, atY);
  });
}

/** Water knows no corners. */
function traceRiver({ pen, world, left, top }: View, { points }: Shape) {
  const at = points.map(({ x, y }) => ({ x: (x - left) * world, y: (y - top) * world }));
  pen.moveTo(at[0].x, at[0].y);
  // Each inner point only bends the curve, which ends halfway to the next one, so neighbouring
  // curves meet smoothly. With points A, B and C there is one curve, bent by B and ending between
  // B and C, and the last line leads to C.
  for (let index = 1; index < at.length - 1; index++) {
    const [bend, next] = [at[index], at[index + 1]];
    pen.quadraticCurveTo(bend.x, bend.y, (bend.x + next.x) / 2, (bend.y + next.y) / 2);
  }
  pen.lineTo(at.at(-1)!.x, at.at(-1)!.y);
}

function fill(view: View, shapes: Shape[], color: string) {
  view.pen.beginPath();
  for (const shape of shapes) if (isInView(view, shape)) trace(view, shape);
  view.pen.fillStyle = color;
  view.pen.fill();
}

function stroke(
  view: View,
  shapes: Shape[],
  color: string,
  widthOf: (shape: Shape) => number,
  draw = trace,
) {
  view.pen.strokeStyle = color;
  for (const shape of shapes) {
    const width = widthOf(shape);
    // Lines under 0.4 pixels are skipped. The width serves as margin, because a thick line can
    // reach into view from a course outside it.
    if (width < 0.4 || !isInView(view, shape, width)) continue;
    view.pen.lineWidth = width;
    view.pen.beginPath();
    draw(view, shape);
    view.pen.stroke();
  }
}

/** As the streets south of the river run. */
const SLANT = 0.37;
const BLOCK = 360;

/** Hints at streets where only the great ones are known. */
function drawStreets({ pen, size, zoom, world, perMetre, left, top }: View) {
  // The streets fade in: nothing up to zoom 11, half at 11.75, full from 12.5 on.
  const shade = Math.min(1, (zoom - 11) / 1.5);
  if (shade <= 0) return;
  // Past zoom 15.5 a block shrinks from 360 to 90 metres.
  const step = BLOCK * perMetre * (zoom > 15.5 ? 0.25 : 1);
  // Half the diagonal covers the screen however the grid is turned, and one step more covers its
  // rim.
  const reach = Math.hypot(size.width, size.height) / 2 + step;
  // They lie on the land, not on the screen.
  const middle = { x: left * world + size.width / 2, y: top * world + size.height / 2 };
  // The middle of the screen, measured along the turned axes of the grid.
  const along = middle.x * Math.cos(SLANT) - middle.y * Math.sin(SLANT);
  const across = middle.x * Math.sin(SLANT) + middle.y * Math.cos(SLANT);
  // Shift, turn and transparency must not outlast the grid, or all that follows would be drawn
  // askew.
  pen.save();
  pen.translate(size.width / 2, size.height / 2);
  pen.rotate(-SLANT);
  pen.globalAlpha = shade;
  pen.strokeStyle = colors.street;
  pen.lineWidth = Math.max(1, 9 * perMetre);
  pen.beginPath();
  // The remainder ties the lines to the land. With a step of 100, `along` 1230 and `reach` 250
  // they start at -330, and the one at -30 lies on 1200; after a move of the map it still does.
  for (let x = -(along % step) - Math.ceil(reach / step) * step; x < reach; x += step) {
    pen.moveTo(x, -reach);
    pen.lineTo(x, reach);
  }
  for (let y = -(across % step) - Math.ceil(reach / step) * step; y < reach; y += step) {
    pen.moveTo(-reach, y);
    pen.lineTo(reach, y);
  }
  pen.stroke();
  pen.restore();
}

function drawSea(view: View) {
  const { pen, size } = view;
  pen.beginPath();
  pen.rect(0, 0, size.width, size.height);
  for (const shape of [...land.south, ...land.north]) if (isInView(view, shape)) trace(view, shape);
  pen.fillStyle = colors.water;
  // By the even-odd rule the rectangle alone is painted and land inside it is left out. Land
  // shapes must not overlap, since a spot in two of them would count three times and turn to
  // water.
  pen.fill('evenodd');
}

interface Name {
  text: string;
  point: Point;
  font: string;
  height: number;
  color: string;
  /**
   * The zoom from which the name shows, inclusive; `to` is exclusive.
   */
  from: number;
  to: number;
}

const namesOf = (
  places: NamedPlace[],
  { size, weight, ...look }: { size: number; weight: number } & Pick<Name, 'color' | 'from' | 'to'>,
): Name[] =>
  places.map((place) => ({
    ...look,
    // "성남시 분당구" is known by its last word.
    text: place.name.split(' ').at(-1)!,
    point: toPoint(place),
    font: `${weight} ${size}px Pretendard, sans-serif`,
    height: size,
  }));

/**
 * Earlier names win the space, so between zoom 9.2 and 9.6 cities go before districts.
 */
const names = [
  ...namesOf(cities, { size: 15, weight: 700, color: '#3F4F49', from: 0, to: 9.6 }),
  ...namesOf(districts, { size: 13, weight: 700, color: '#5B6F67', from: 9.2, to: 14.5 }),
  ...namesOf(neighbourhoods, { size: 12, weight: 400, color: '#70827B', from: 12, to: 22 }),
];

/**
 * These must ascend, as drawScale takes the last one that fits.
 */
const distances = [100, 200, 500, 1000, 2000, 5000, 10_000, 20_000, 50_000, 100_000];
const BAR = { x: 12, y: 78 };

const NAMES_APART = 8;

/** A name that would lie on an earlier one is left out. */
function drawNames({ pen, size, zoom, world, left, top }: View) {
  // The place of the scale is taken from the start. Widths and heights here reach to either side
  // of the middle, so this box spans x from 2 to 102.
  const taken = [{ x: BAR.x + 40, y: BAR.y, width: 50, height: 12 }];
  Object.assign(pen, { textAlign: 'center', textBaseline: 'middle', lineJoin: 'round' });
  pen.strokeStyle = colors.land;
  pen.lineWidth = 3;
  for (const { text, point, font, height, color, from, to } of names) {
    if (zoom < from || zoom >= to) continue;
    const [x, y] = [(point.x - left) * world, (point.y - top) * world];
    // Half the width, reckoning each sign as wide as the font is high, plus the gap: three signs
    // at 13 pixels give 27.5.
    const width = (text.length * height) / 2 + NAMES_APART;
    if (x < -width || x > size.width + width || y < -height || y > size.height + height) continue;
    const isFree = taken.every(
      (other) =>
        Math.abs(other.x - x) > other.width + width ||
        Math.abs(other.y - y) > other.height + height,
    );
    if (!isFree) continue;
    taken.push({ x, y, width, height });
    Object.assign(pen, { font, fillStyle: color });
    // The outline goes first, or it would eat into the letters.
    pen.strokeText(text, x, y);
    pen.fillText(text, x, y);
  }
}

function drawScale({ pen, perMetre }: View) {
  // The longest distance whose bar stays under 90 pixels: at 0.1 pixels per metre 1000 would take
  // 100, so 500 is shown. When even 100 metres are too long, 50 is used.
  const metres = distances.findLast((one) => one * perMetre < 90) ?? 50;
  const text = metres < 1000 ? `${metres}m` : `${metres / 1000}km`;
  Object.assign(pen, {
    font: '400 11px Pretendard, sans-serif',
    textAlign: 'left',
    lineWidth: 1.5,
  });
  pen.fillStyle = pen.strokeStyle = '#5B6F67';
  pen.fillText(text, BAR.x, BAR.y - 9);
  pen.beginPath();
  pen.moveTo(BAR.x, BAR.y - 4);
  pen.lineTo(BAR.x, BAR.y);
  pen.lineTo(BAR.x + metres * perMetre, BAR.y);
  pen.lineTo(BAR.x + metres * perMetre, BAR.y - 4);
  pen.stroke();
}

/** The land beneath the markers. */
export function drawLand(pen: CanvasRenderingContext2D, camera: Camera, size: Size) {
  const world = worldSize(camera.zoom);
  const middle = toPoint(camera);
  const perMetre = pixelsPerMetre(camera);
  // Half the screen is divided by `world` to bring it from pixels to world fractions.
  const [left, top] = [middle.x - size.width / 2 / world, middle.y - size.height / 2 / world];
  const view: View = { pen, size, zoom: camera.zoom, world, perMetre, left, top };

  pen.fillStyle = colors.land;
  pen.fillRect(0, 0, size.width, size.height);
  pen.lineJoin = pen.lineCap = 'round';
  drawStreets(view);
  fill(view, land.greens, colors.green);
  // Rivers wider than 300 metres keep at least 1.5 pixels; the others shrink with the zoom until
  // `stroke` skips them.
  const riverWidth = ({ width }: Shape) => Math.max(width > 300 ? 1.5 : 0, width * perMetre);
  stroke(view, land.rivers, colors.water, riverWidth, traceRiver);
  const roadWidth = ({ width }: Shape) => Math.max(camera.zoom > 10.5 ? 3 : 1.5, width * perMetre);
  // All edges are drawn before any road, 0.75 pixels wider on each side, so no edge cuts across a
  // crossing.
  stroke(view, land.roads, colors.edge, (road) => roadWidth(road) + 1.5);
  stroke(view, land.roads, colors.road, roadWidth);
  fill(view, land.north, colors.beyond);
  drawSea(view);
  drawNames(view);
  drawScale(view);
}
