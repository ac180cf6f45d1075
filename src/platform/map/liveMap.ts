import { drawLand, type Size } from './drawLand';
import { type Point, toCoordinate, toPoint, worldSize } from './projection';
import type { Camera, Coordinate } from './types';

const CLOSEST = 20;
const FURTHEST = 5;
/** The country and its seas. */
const edges = { south: 32, north: 40, west: 123, east: 132.5 };

const between = (value: number, least: number, most: number) =>
  Math.min(most, Math.max(least, value));

interface PlacedView {
  element: HTMLElement;
  point: Point;
  /** Hidden while the map is further away. */
  text?: { element: HTMLElement; minZoom: number };
}

/**
 * The camera over the land. All that shows follows it once for each frame, without the screen being
 * drawn anew.
 */
export class LiveMap {
  private readonly views = new Set<PlacedView>();
  private size: Size = { width: 0, height: 0 };
  private canvas?: HTMLCanvasElement;
  private frame?: number;
  private flight?: number;
  onMove?: (camera: Camera, isByHand: boolean) => void;

  constructor(public camera: Camera) {}

  /** Draws on this canvas from now on, as large as it is. */
  drawOn(canvas: HTMLCanvasElement) {
    this.canvas = canvas;
    const fit = () => {
      const { clientWidth: width, clientHeight: height } = canvas;
      this.size = { width, height };
      canvas.width = width * devicePixelRatio;
      canvas.height = height * devicePixelRatio;
      // A canvas that changes its size is empty until it is drawn.
      this.draw();
    };
    const observer = new ResizeObserver(fit);
    observer.observe(canvas);
    // Names are drawn before the typeface has come.
    document.fonts.addEventListener('loadingdone', this.drawSoon);
    return () => {
      observer.disconnect();
      document.fonts.removeEventListener('loadingdone', this.drawSoon);
      this.stop();
      cancelAnimationFrame(this.frame!);
      this.frame = undefined;
    };
  }

  /** Keeps a view where it belongs. */
  place(view: PlacedView) {
    this.views.add(view);
    this.moveView(view);
    return () => void this.views.delete(view);
  }

  private onScreen(point: Point): Point {
    const world = worldSize(this.camera.zoom);
    const middle = toPoint(this.camera);
    return {
      x: (point.x - middle.x) * world + this.size.width / 2,
      y: (point.y - middle.y) * world + this.size.height / 2,
    };
  }

  private moveView({ element, point, text }: PlacedView) {
    const { x, y } = this.onScreen(point);
    element.style.transform = `translate(${x}px, ${y}px)`;
    if (text) text.element.hidden = this.camera.zoom < text.minZoom;
  }

  private draw = () => {
    this.frame = undefined;
    const pen = this.canvas?.getContext('2d');
    if (!pen || !this.size.width) return;
    pen.setTransform(devicePixelRatio, 0, 0, devicePixelRatio, 0, 0);
    drawLand(pen, this.camera, this.size);
    for (const view of this.views) this.moveView(view);
  };

  private drawSoon = () => {
    this.frame ??= requestAnimationFrame(this.draw);
  };

  private show({ latitude, longitude, zoom }: Camera, isByHand: boolean) {
    this.camera = {
      latitude: between(latitude, edges.south, edges.north),
      longitude: between(longitude, edges.west, edges.east),
      zoom: between(zoom, FURTHEST, CLOSEST),
    };
    this.drawSoon();
    this.onMove?.(this.camera, isByHand);
  }

  /** What the hand holds goes along with it. */
  moveBy(x: number, y: number) {
    const world = worldSize(this.camera.zoom);
    const middle = toPoint(this.camera);
    const next = toCoordinate({ x: middle.x - x / world, y: middle.y - y / world });
    this.show({ ...next, zoom: this.camera.zoom }, true);
  }

  /** The place under this point of the map stays there. */
  zoomBy(steps: number, at: Point) {
    const zoom = between(this.camera.zoom + steps, FURTHEST, CLOSEST);
    const middle = toPoint(this.camera);
    const [x, y] = [at.x - this.size.width / 2, at.y - this.size.height / 2];
    const change = 1 / worldSize(this.camera.zoom) - 1 / worldSize(zoom);
    const next = toCoordinate({ x: middle.x + x * change, y: middle.y + y * change });
    this.show({ ...next, zoom }, true);
  }

  /** Runs for so long, told how much of the way is done, unless something else moves the map. */
  fly(duration: number, step: (share: number) => void) {
    this.stop();
    const start = performance.now();
    const next = () => {
      const time = duration > 0 ? Math.min(1, (performance.now() - start) / duration) : 1;
      this.flight = time < 1 ? requestAnimationFrame(next) : undefined;
      step(1 - (1 - time) ** 3);
    };
    next();
  }

  stop() {
    cancelAnimationFrame(this.flight!);
    this.flight = undefined;
  }

  /** Goes to a place beyond the edge. */
  reveal(place: Coordinate) {
    const { x, y } = this.onScreen(toPoint(place));
    const { width, height } = this.size;
    if (x < 0 || y < 0 || x > width || y > height)
      this.moveTo({ ...place, zoom: this.camera.zoom }, 0);
  }

  moveTo(target: Camera, duration = 700) {
    const from = { ...toPoint(this.camera), zoom: this.camera.zoom };
    const to = { ...toPoint(target), zoom: target.zoom };
    const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
    const at = (share: number, name: 'x' | 'y' | 'zoom') =>
      from[name] + (to[name] - from[name]) * share;
    this.fly(isStill ? 0 : duration, (share) => {
      const place = toCoordinate({ x: at(share, 'x'), y: at(share, 'y') });
      this.show({ ...place, zoom: at(share, 'zoom') }, false);
    });
  }
}
