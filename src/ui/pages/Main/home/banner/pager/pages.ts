/** How long a page takes to turn, and how long from one turn to the next. */
export const TURN = 1000;
export const INTERVAL = 3000;

/** A finger that went this far has decided between turning the banner and scrolling the page. */
export const DECIDED = 10;

/** Pages per millisecond that turn the page however short the way. */
const FLICK = 0.0008;

/** The banner on a page: after the last one comes the first. */
export const bannerOn = (page: number, count: number) => ((page % count) + count) % count;

export function intentOf(x: number, y: number) {
  if (Math.abs(y) > DECIDED) return 'scroll';
  if (Math.abs(x) > DECIDED) return 'swipe';
  return undefined;
}

/**
 * The pages that a swipe turns. `place`: how far it has led past the page it began on; like
 * `speed`, in pages towards the next one.
 */
export function stepAfter(place: number, speed: number) {
  if (speed > FLICK) return Math.ceil(place);
  if (speed < -FLICK) return Math.floor(place);
  return Math.round(place);
}

/** The same for a cancelled one, by how far to the right the finger went. */
export const stepAfterCancelled = (moved: number) => (moved > 0 ? -1 : 1);
