/*
 * Builds HTML strings for pictures that hold text. Small helpers wrap their contents in the
 * classes of the style sheet below, and their results nest as the `inside` of others, until
 * `sheet` lays them on a ground and hands a drawing to `free`. Text goes into the markup as it is,
 * which is what lets helpers nest, so a literal "<" or "&" must come already escaped. A page that
 * shows these strings needs `textStyles` too.
 */
import { Color } from '../../src/theme/color';
import { type Art, type Drawing, type Ground, free, grounds, piece } from './draw';

/** Markup for pictures with text. The classes it uses are in `textStyles`. */

const inks: Record<Ground, string> = {
  mint: Color.ZuzodiRizuz_D2,
  blue: Color.VelmosBlue_D1,
  orange: Color.VelmosOrange_D1,
  purple: Color.VelmosPurple_D1,
  pink: Color.VelmosPink_D1,
  yellow: Color.VelmosOrange_D1,
  red: Color.ZidudiVov_D1,
  gray: Color.Grayscale_7,
};

/**
 * The `min-width:0` of `fill` lets a flexible child shrink below the width of its text, and
 * `still` is positioned so that absolute parts of a drawing stay within its box.
 */
export const textStyles = `
  .row{display:flex;align-items:center;gap:8px}
  .col{display:flex;flex-direction:column;gap:8px}
  .fill{flex:1;min-width:0}
  .middle{justify-content:center}
  .between{justify-content:space-between}
  .centre{align-items:center;text-align:center}
  .tight{gap:3px}
  .card{background:#fff;border-radius:14px;padding:14px;box-shadow:0 4px 16px rgba(24,62,82,.1)}
  .gray{background:${Color.Grayscale_1};border-radius:10px;padding:10px 12px}
  .line{height:1px;background:${Color.Grayscale_2}}
  .title{font-weight:800;color:${Color.Grayscale_9};letter-spacing:-.02em}
  .note{color:${Color.Grayscale_6};font-size:12px;line-height:18px}
  .pill{border-radius:20px;padding:3px 9px;font-weight:700;font-size:11px;line-height:16px;white-space:nowrap}
  .button{border-radius:10px;padding:11px 0;text-align:center;font-weight:700;color:#fff;background:${Color.ZuzodiRizuz}}
  .round{border-radius:50%;overflow:hidden}
  .still{position:relative;flex:none}`;

/**
 * `more` takes further class names, such as `between`, while the `style` of `card` takes CSS
 * declarations.
 */
export const row = (inside: string, more = '') => `<div class="row ${more}">${inside}</div>`;
export const col = (inside: string, more = '') => `<div class="col ${more}">${inside}</div>`;
export const card = (inside: string, style = '') =>
  `<div class="card col" style="${style}">${inside}</div>`;

/** Text at a size; "*" marks around a phrase give it the ground's colour. */
export const title = (text: string, size = 17, ground: Ground = 'mint') =>
  `<div class="title" style="font-size:${size}px;line-height:1.38;white-space:pre-line">${text.replace(
    /\*(.+?)\*/g,
    `<span style="color:${inks[ground]}">$1</span>`,
  )}</div>`;
/**
 * The inline size and line height override those of the class, and `pre-line` turns a "\n" in the
 * text into a line break.
 */
export const note = (text: string, size = 12) =>
  `<div class="note" style="font-size:${size}px;line-height:1.5;white-space:pre-line">${text}</div>`;
/**
 * Appending 80 to the ground's second colour makes it about half transparent (128 of 255), which
 * works only while that colour is a six-digit hex value.
 */
export const pill = (text: string, ground: Ground = 'mint') =>
  `<span class="pill" style="color:${inks[ground]};background:${grounds[ground][1]}80">${text}</span>`;
export const button = (text: string) => `<div class="button">${text}</div>`;

/** An art, or a motif with its tilt and tone, that takes its place in the text. */
export function still(what: Art | string, side: number, style = '') {
  // A string is a motif line, anything else is already a function from side to markup.
  const draw = typeof what === 'string' ? motif(what) : what;
  return `<div class="still" style="width:${side}px;height:${side}px;${style}">${draw(side)}</div>`;
}

function motif(line: string): Art {
  // Puts the place and full size between the name and the look: "shield mint" becomes "shield 50
  // 50 100 mint".
  const [name, ...look] = line.split(' ');
  return (side) => piece([name, 50, 50, 100, ...look].join(' '), side);
}

/** A label on the left, its value on the right. */
export const pair = (label: string, value: string) =>
  row(`<span class="note">${label}</span><b style="font-size:13px">${value}</b>`, 'between');

export const number = (value: number | string, ground: Ground = 'mint') =>
  `<div class="row middle" style="width:26px;height:26px;border-radius:9px;flex:none;background:${inks[ground]};color:#fff;font-weight:800;font-size:14px">${value}</div>`;

/**
 * `on` changes only the colour of the box; the white mark is drawn in both states.
 */
export const tick = (on = true) =>
  `<svg viewBox="0 0 20 20" style="width:20px;height:20px;flex:none"><rect width="20" height="20" rx="6" fill="${on ? Color.ZuzodiRizuz : Color.Grayscale_3}"/><path d="M5.5 10.4l3 3 6-6.4" fill="none" stroke="#fff" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/></svg>`;

/** A whole picture: a tinted ground with its contents from top to bottom. */
export function sheet(
  [width, height]: [width: number, height: number],
  ground: Ground | 'white',
  inside: string,
  { padding = 20, density = 3, more = '' } = {},
): Drawing {
  // White paints no background of its own. For other grounds, joining the colours with commas
  // gives the stops of the gradient.
  const colours = ground === 'white' ? 'none' : `linear-gradient(160deg,${grounds[ground].join()})`;
  return free(
    width,
    height,
    `<div class="col ${more}" style="position:absolute;inset:0;padding:${padding}px;background:${colours}">${inside}</div>`,
    density,
  );
}
