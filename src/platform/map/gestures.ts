/*
 * Turns pointer, wheel and double-click events on one element into calls on a `LiveMap`. Held
 * fingers are kept by pointer id, and each move pans and zooms by how their middle and their
 * distance have changed. When the last finger lifts, its recent moves may start a glide.
 * `hasMoved` links these steps to the click that follows, which is swallowed after a drag.
 */
import type { LiveMap } from './liveMap';
import type { Point } from './projection';

/** A finger that moves less has pressed. */
const PRESS = 6;
/** How long a flick is remembered, and how long it goes on. */
const FLICK = 80;
const GLIDE = 600;

/**
 * With one finger `b` falls back to `a`: the middle is the finger itself and the distance is 0. A
 * third finger is left out.
 */
const middleOf = ([a, b = a]: Point[]): Point => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
const distanceOf = ([a, b = a]: Point[]) => Math.hypot(a.x - b.x, a.y - b.y);

/** Lets fingers, mouse and wheel move the map. Returns what ends that. */
export function followHand(element: HTMLElement, map: LiveMap) {
  const fingers = new Map<number, Point>();
  let hasMoved = false;
  let start: Point = { x: 0, y: 0 };
  let moves: { x: number; y: number; at: number }[] = [];

  const pointOf = ({ clientX, clientY }: MouseEvent): Point => {
    const { left, top } = element.getBoundingClientRect();
    return { x: clientX - left, y: clientY - top };
  };

  function down(event: PointerEvent) {
    if (event.button !== 0) return;
    map.stop();
    if (fingers.size === 0) {
      hasMoved = false;
      start = pointOf(event);
      moves = [];
    }
    fingers.set(event.pointerId, pointOf(event));
  }

  function move(event: PointerEvent) {
    if (!fingers.has(event.pointerId)) return;
    const before = [...fingers.values()];
    const point = pointOf(event);
    // A finger 3 right and 4 down of its start is 5 away, so nothing happens. Its stored point
    // stays too, so the first move that counts covers the whole way.
    if (!hasMoved && fingers.size === 1 && distanceOf([start, point]) < PRESS) return;
    hasMoved = true;
    fingers.set(event.pointerId, point);
    const now = [...fingers.values()];
    const [from, to] = [middleOf(before), middleOf(now)];
    map.moveBy(to.x - from.x, to.y - from.y);
    moves.push({ x: to.x - from.x, y: to.y - from.y, at: event.timeStamp });
    const [was, is] = [distanceOf(before), distanceOf(now)];
    // Fingers going from 100 to 200 apart give log2(2) = 1 step. One finger has distance 0, which
    // would give no finite number.
    if (was > 0 && is > 0) map.zoomBy(Math.log2(is / was), to);
  }

  function up(event: PointerEvent) {
    if (!fingers.delete(event.pointerId) || fingers.size > 0 || !hasMoved) return;
    const last = moves.filter(({ at }) => event.timeStamp - at < FLICK);
    // 40 pixels within the last 80 ms give 40 / 80 * 200 = 100 pixels of glide. `fly` starts three
    // times as fast as its average, so the glide begins at the finger's own speed.
    const [x, y] = (['x', 'y'] as const).map(
      (name) => (last.reduce((sum, one) => sum + one[name], 0) / FLICK) * (GLIDE / 3),
    );
    if (Math.hypot(x, y) < PRESS) return;
    let done = 0;
    map.fly(GLIDE, (share) => {
      map.moveBy(x * (share - done), y * (share - done));
      done = share;
    });
  }

  /** What a finger leaves after it has moved the map is no press. */
  function click(event: MouseEvent) {
    if (!hasMoved) return;
    hasMoved = false;
    event.stopPropagation();
    event.preventDefault();
  }

  function wheel(event: WheelEvent) {
    event.preventDefault();
    map.stop();
    map.zoomBy(-event.deltaY / (event.ctrlKey ? 100 : 400), pointOf(event));
  }

  function doubleClick(event: MouseEvent) {
    const point = pointOf(event);
    let done = 0;
    map.fly(250, (share) => {
      map.zoomBy(share - done, point);
      done = share;
    });
  }

  const end = new AbortController();
  const { signal } = end;
  element.addEventListener('pointerdown', down, { signal });
  // The finger may leave the map while it moves it.
  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', up, { signal });
  window.addEventListener('pointercancel', up, { signal });
  // Capturing stops the click before it reaches what lies inside the element.
  element.addEventListener('click', click, { signal, capture: true });
  // `preventDefault` works only in a listener that isn't passive.
  element.addEventListener('wheel', wheel, { signal, passive: false });
  element.addEventListener('dblclick', doubleClick, { signal });
  return () => end.abort();
}
