/**
 * A drawing on a field of 24 by 24: strokes, filled shapes (holes by the even-odd rule) or both.
 */
export interface Glyph {
  /**
   * Stroked 1.7 wide with round caps and no filling, so a path may stay open. A stroke only 0.1
   * long, such as `v.1`, comes out as a round dot.
   */
  line?: string;
  /**
   * Painted before `line`, in the same colour. Where both hold the same path, the stroke widens
   * the shape by 0.85 on each side, and the solid glyph gets the same outer edge as its outline
   * twin.
   */
  fill?: string;
}

/**
 * Radius 9.5 around (12, 12), in two half circles because an SVG arc that ends where it starts
 * draws nothing. It is closed, so a shape appended to it starts a new subpath and becomes a hole.
 */
const disc = 'M12 2.5a9.5 9.5 0 1 0 0 19 9.5 9.5 0 0 0 0-19Z';
/**
 * For strokes: radius 9 plus half the stroke reaches 9.85, close to the 9.5 of the filled disc, so
 * solid and outlined circles look about the same size.
 */
const ring = 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18Z';
/**
 * Runs from 4 to 20 both ways, with corners of radius 2. `calendar` draws its rule from x 4 to 20
 * to meet these sides, so the two must change together.
 */
const box = 'M6 4h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2Z';
/**
 * The body spans y 4.5 to 17.5, which puts its middle at 11, where the dots sit. The tail hangs
 * from the lower edge down to (7.5, 21.1).
 */
const bubble =
  'M5 4.5h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-7l-4.5 3.6v-3.6H5a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2Z';
/**
 * Symmetric about x = 12, with its sides at 3.2 and 20.8.
 */
const heart =
  'M12 20.3S3.2 15 3.2 9.1A4.8 4.8 0 0 1 12 6.4a4.8 4.8 0 0 1 8.8 2.7c0 5.9-8.8 11.2-8.8 11.2Z';
const star = 'M12 3l2.5 6.1 6.6.5-5 4.3 1.5 6.5-5.6-3.5-5.6 3.5 1.5-6.5-5-4.3 6.6-.5Z';
/**
 * The left half of `star`, through the same points from (12, 3) round to (12, 16.9). `star-half`
 * fills it beneath the whole star's outline, so moving a point in one means moving it in the
 * other.
 */
const halfStar = 'M12 3l-2.5 6.1-6.6.5 5 4.3-1.5 6.5 5.6-3.5Z';
/**
 * The lower edge is notched: it rises from y 20.5 at both corners to 16.2 in the middle.
 */
const bookmark = 'M7 3.5h10a1 1 0 0 1 1 1v16l-6-4.3-6 4.3v-16a1 1 0 0 1 1-1Z';
/**
 * Only the dome and its rim, closed at y 17. The entries add the clapper below it, and
 * `notifications-off` a slash as well.
 */
const bell = 'M6 10.2a6 6 0 0 1 12 0c0 5 2 6.8 2 6.8H4s2-1.8 2-6.8Z';
/**
 * The round head is centred on (12, 9.8) with radius 7. `location` draws its inner circle around
 * that same point: it starts at y 7.2 with radius 2.6.
 */
const pin = 'M12 21.2s-7-6.3-7-11.4a7 7 0 0 1 14 0c0 5.1-7 11.4-7 11.4Z';
/**
 * The shoulders are left open, so no line is drawn along the bottom.
 */
const person = 'M12 4a4 4 0 1 0 0 8 4 4 0 0 0 0-8ZM4.5 20.5c0-3.6 3.4-5.5 7.5-5.5s7.5 1.9 7.5 5.5';
const cap = 'M12 4.5 1.8 9.6 12 14.7l10.2-5.1Z';
/**
 * Starts and ends on the lower edges of `cap`, at (6, 11.7) and (18, 11.7). The filled `school`
 * goes on from that last point with a relative line to (12, 14.8), so the path has to end there
 * and stay open.
 */
const capBase = 'M6 11.7v4.8c3 2.7 9 2.7 12 0v-4.8';
/**
 * The person in front. Both head and shoulders are closed, so the path serves as a filling and as
 * a stroke.
 */
const people =
  'M9 4.5a3.7 3.7 0 1 0 0 7.4 3.7 3.7 0 0 0 0-7.4ZM2 19.5c0-3.3 3.1-5.2 7-5.2s7 1.9 7 5.2Z';
/**
 * Open curves for the one half hidden behind; both `people` entries use them as strokes only.
 */
const peopleBehind = 'M15.5 4.9a3.7 3.7 0 0 1 0 6.6M18 14.8c2.4.7 4 2.3 4 4.7h-2.5';
/**
 * Circles of radius 1.2 at x 8, 12 and 16, all at y 11. Joined to `bubble` in one filled path,
 * they become holes by the even-odd rule.
 */
const dots =
  'M8 9.8a1.2 1.2 0 1 0 0 2.4 1.2 1.2 0 0 0 0-2.4ZM12 9.8a1.2 1.2 0 1 0 0 2.4 1.2 1.2 0 0 0 0-2.4ZM16 9.8a1.2 1.2 0 1 0 0 2.4 1.2 1.2 0 0 0 0-2.4Z';
/**
 * The floor lies at y 20.5, where the entries stand their door. In `home` the door is a closed
 * hole in the filling; in `home-outline` it is open below, because the floor line is already
 * there.
 */
const house = 'M4 10.5 12 4l8 6.5V19a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 19Z';

/**
 * `satisfies` checks each entry yet keeps the exact keys, from which the names allowed for
 * `VectorIcon` are derived. Annotated as a plain record, the keys would widen to any string. A
 * separate `-outline` entry is needed only where the outline differs from the base drawing;
 * otherwise the lookup falls back to the base name.
 */
export const glyphs = {
  add: { line: 'M12 5v14M5 12h14' },
  remove: { line: 'M5 12h14' },
  close: { line: 'M5.5 5.5l13 13M18.5 5.5l-13 13' },
  checkmark: { line: 'M5 12.5l4.8 4.8L19 7.5' },
  'arrow-back': { line: 'M20 12H4.5M11 5l-7 7 7 7' },
  'arrow-forward': { line: 'M4 12h15.5M13 5l7 7-7 7' },
  'arrow-up': { line: 'M12 20V4.5M5 11l7-7 7 7' },
  'arrow-down': { line: 'M12 4v15.5M5 13l7 7 7-7' },
  'chevron-back': { line: 'M15 5l-7 7 7 7' },
  'chevron-forward': { line: 'M9 5l7 7-7 7' },
  'chevron-up': { line: 'M5 15.5l7-7 7 7' },
  'chevron-down': { line: 'M5 8.5l7 7 7-7' },
  'chevron-back-circle': { fill: `${disc}M14.1 6.8 8.9 12l5.2 5.2 1.3-1.3L11.5 12l3.9-3.9Z` },
  'chevron-forward-circle': {
    fill: `${disc}M9.9 6.8 15.1 12l-5.2 5.2-1.3-1.3L12.5 12 8.6 8.1Z`,
  },
  'caret-down': { fill: 'M3.5 7h17L12 18Z' },
  'caret-up': { fill: 'M3.5 17h17L12 6Z' },
  search: { line: 'M10.5 4a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13ZM15.3 15.3 20.5 20.5' },
  options: {
    line: 'M3.5 7h9M17.5 7h3M3.5 17h3M11.5 17h9M15 4.5a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5ZM9 14.5a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5Z',
  },
  settings: {
    line: 'M9.9 5l.5-2.5h3.2l.5 2.5 1.4.6 2-1.4 2.3 2.3-1.4 2 .6 1.4 2.5.5v3.2l-2.5.5-.6 1.4 1.4 2-2.3 2.3-2-1.4-1.4.6-.5 2.5h-3.2L9.9 19l-1.4-.6-2 1.4-2.3-2.3 1.4-2-.6-1.4-2.5-.5v-3.2L5 9.9l.6-1.4-1.4-2 2.3-2.3 2 1.4ZM12 9a3 3 0 1 0 0 6 3 3 0 0 0 0-6Z',
  },
  cart: {
    line: 'M2.5 4h2.7l2.3 11.5h10.7L20.5 7H5.8M9 19.2v.1M17 19.2v.1',
  },
  menu: { line: 'M4 6.5h16M4 12h16M4 17.5h16' },
  list: { line: 'M8.5 6h12M8.5 12h12M8.5 18h12M4 6v.1M4 12v.1M4 18v.1' },
  map: { line: 'M9 4 3.5 6.2v13.6L9 17.6l6 2.2 5.5-2.2V4L15 6.2ZM9 4v13.6M15 6.2v13.6' },
  grid: {
    line: 'M4 4h6.5v6.5H4ZM13.5 4H20v6.5h-6.5ZM4 13.5h6.5V20H4ZM13.5 13.5H20V20h-6.5Z',
  },
  'ellipsis-vertical': {
    fill: 'M12 3.5a1.7 1.7 0 1 0 0 3.4 1.7 1.7 0 0 0 0-3.4ZM12 10.3a1.7 1.7 0 1 0 0 3.4 1.7 1.7 0 0 0 0-3.4ZM12 17.1a1.7 1.7 0 1 0 0 3.4 1.7 1.7 0 0 0 0-3.4Z',
  },
  'ellipsis-horizontal': {
    fill: 'M5.2 10.3a1.7 1.7 0 1 0 0 3.4 1.7 1.7 0 0 0 0-3.4ZM12 10.3a1.7 1.7 0 1 0 0 3.4 1.7 1.7 0 0 0 0-3.4ZM18.8 10.3a1.7 1.7 0 1 0 0 3.4 1.7 1.7 0 0 0 0-3.4Z',
  },
  refresh: { line: 'M19.5 12a7.5 7.5 0 1 1-2.2-5.3L20 9.4M20 4.5v5h-5' },
  'information-circle': { fill: `${disc}M11 10.5h2V17h-2ZM11 7h2v2h-2Z` },
  'information-circle-outline': { line: `${ring}M12 11v5.5M12 7.8v.1` },
  'alert-circle': { fill: `${disc}M11 7h2v6.5h-2ZM11 15h2v2h-2Z` },
  'alert-circle-outline': { line: `${ring}M12 7.5V13M12 16.2v.1` },
  'help-circle-outline': {
    line: `${ring}M9.5 9.6a2.5 2.5 0 1 1 3.7 2.2c-.8.5-1.2 1-1.2 1.9M12 16.8v.1`,
  },
  'close-circle': {
    fill: `${disc}M8.7 7.4 7.4 8.7 10.7 12l-3.3 3.3 1.3 1.3 3.3-3.3 3.3 3.3 1.3-1.3-3.3-3.3 3.3-3.3-1.3-1.3-3.3 3.3Z`,
  },
  ban: { line: `${ring}M5.7 5.7l12.6 12.6` },
  'checkmark-circle': { fill: `${disc}M7.9 11 6.5 12.4l4 4 7-7L16.1 8l-5.6 5.6Z` },
  'checkmark-circle-outline': { line: `${ring}M7.8 12.3l3 3 5.4-5.8` },
  checkbox: {
    fill: 'M6 3h12a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3ZM7.9 11 6.5 12.4l4 4 7-7L16.1 8l-5.6 5.6Z',
  },
  'square-outline': { line: box },
  'radio-on': {
    line: ring,
    fill: 'M12 7a5 5 0 1 0 0 10 5 5 0 0 0 0-10Z',
  },
  'radio-off': { line: ring },
  heart: { fill: heart, line: heart },
  'heart-outline': { line: heart },
  star: { fill: star, line: star },
  'star-outline': { line: star },
  'star-half': { fill: halfStar, line: star },
  bookmark: { fill: bookmark, line: bookmark },
  'bookmark-outline': { line: bookmark },
  notifications: { line: `${bell}M10 20h4` },
  'notifications-off': { line: `${bell}M10 20.5h4M4 4l16 16` },
  location: { line: `${pin}M12 7.2a2.6 2.6 0 1 0 0 5.2 2.6 2.6 0 0 0 0-5.2Z` },
  person: { line: person },
  clipboard: { line: 'M8.5 5H5.5v15.5h13V5h-3M8.5 3h7v4h-7ZM8.5 11.5h7M8.5 15.5h4.5' },
  book: {
    line: 'M6.5 3.5H19v13H6.5A2 2 0 0 0 4.5 18.5V5.5a2 2 0 0 1 2-2ZM4.5 18.5a2 2 0 0 0 2 2H19v-4',
  },
  won: { line: `${ring}M7 8.5l2 7 3-7 3 7 2-7M6.8 11.5h10.4` },
  business: { line: 'M5 20.5v-16h9v16M14 9.5h5v11M3 20.5h18M8 8.3h3M8 12h3M8 15.7h3' },
  home: { fill: `${house}M9.5 20.5v-5.5h5v5.5Z`, line: house },
  'home-outline': { line: `${house}M9.5 20.5v-5.5h5v5.5` },
  chatbubble: { line: bubble },
  'chatbubble-ellipses': { fill: `${bubble}${dots}`, line: bubble },
  'chatbubble-ellipses-outline': { line: `${bubble}M8 11v.1M12 11v.1M16 11v.1` },
  school: { fill: `${cap}${capBase}l-6 3.1Z`, line: `${cap}${capBase}` },
  'school-outline': { line: `${cap}${capBase}` },
  people: { fill: people, line: `${people}${peopleBehind}` },
  'people-outline': { line: `${people}${peopleBehind}` },
  globe: { line: `${ring}M3 12h18M12 3c3.6 3.2 3.6 14.8 0 18M12 3c-3.6 3.2-3.6 14.8 0 18` },
  calendar: { line: `${box}M4 9.5h16M8.5 2.5v3M15.5 2.5v3` },
  time: { line: `${ring}M12 7v5.3l3.5 2` },
  camera: {
    line: 'M4.5 7h3L9 4.5h6L16.5 7h3A1.5 1.5 0 0 1 21 8.5v9a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 17.5v-9A1.5 1.5 0 0 1 4.5 7ZM12 9.5a3.3 3.3 0 1 0 0 6.6 3.3 3.3 0 0 0 0-6.6Z',
  },
  image: { line: `${box}M4 16.5l4.5-4.5 4 4 2.5-2.5 5 5M15.5 8.5v.1` },
  pencil: { line: 'M4 20l1-4.5L16.5 4 20 7.5 8.5 19ZM14 6.5l3.5 3.5' },
  eraser: { line: 'M9 19.5 3.5 14 13 4.5l7 7-8 8ZM8.2 9.3l7 7M9 19.5h11' },
  trash: { line: 'M4 6.5h16M9 6.5V4h6v2.5M6 6.5 7 20h10l1-13.5M10 10.5v6M14 10.5v6' },
  copy: { line: 'M9 8.5h11V20H9ZM15.5 8.5V4H4v11.5h5' },
  link: {
    line: 'M10 14a4 4 0 0 0 5.7 0l3.5-3.5a4 4 0 0 0-5.7-5.7L12 6.3M14 10a4 4 0 0 0-5.7 0l-3.5 3.5a4 4 0 0 0 5.7 5.7l1.5-1.5',
  },
  share: { line: 'M12 15V3.5M7.5 7.5 12 3l4.5 4.5M5 12v8h14v-8' },
  download: { line: 'M12 3.5V15M7.5 11l4.5 4.5 4.5-4.5M5 20h14' },
  send: { line: 'M20.5 3.5 10 14M20.5 3.5 14 20.5 10 14 3.5 10Z' },
  call: {
    line: 'M5 3.5h3.5l2 4.5L8 10a13 13 0 0 0 6 6l2-2.5 4.5 2V19a1.5 1.5 0 0 1-1.6 1.5A16.5 16.5 0 0 1 3.5 5.1 1.5 1.5 0 0 1 5 3.5Z',
  },
  'shield-checkmark': { line: 'M12 3l7 3v5c0 4.5-3 8-7 10-4-2-7-5.5-7-10V6zM9 12l2 2 4-4' },
  'lock-closed': {
    line: 'M6 10.5h12a1 1 0 0 1 1 1v8a1 1 0 0 1-1 1H6a1 1 0 0 1-1-1v-8a1 1 0 0 1 1-1ZM8 10.5V7.5a4 4 0 0 1 8 0v3',
  },
  eye: {
    line: 'M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12ZM12 9a3 3 0 1 0 0 6 3 3 0 0 0 0-6Z',
  },
  'thumbs-up': {
    line: 'M7.5 10.5 11 3.5a2.3 2.3 0 0 1 2.3 2.3V9.5h5.2a1.8 1.8 0 0 1 1.8 2.1l-1.2 7a1.8 1.8 0 0 1-1.8 1.5H7.5ZM7.5 10.5v9.6H4v-9.6Z',
  },
  play: { fill: 'M7 4.5v15l12.5-7.5Z' },
} satisfies Record<string, Glyph>;
