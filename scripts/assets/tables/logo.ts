import { Color } from '../../../src/theme/color';

/** The brand's sign: a V made of two open pages, with a dot for the learner's head. */
export const symbol = (
  side: number,
  [light, deep, dot]: string[] = ['#2BE8C9', '#0FA68C', '#FFB800'],
) => `
  <svg viewBox="0 0 32 32" style="width:${side}px;height:${side}px;display:block;flex:none">
    <defs><linearGradient id="v${light.slice(1)}" x1="4" y1="9" x2="17" y2="29" gradientUnits="userSpaceOnUse">
      <stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs>
    <path d="M4.2 9.3c2.5-1.3 5.7-.2 6.8 2.4L16 23.8v5.5c-2.3 0-4.4-1.4-5.3-3.5L3.1 11.9c-.5-1-.1-2.1 1.1-2.6z" fill="url(#v${light.slice(1)})"/>
    <path d="M27.8 9.3c-2.5-1.3-5.7-.2-6.8 2.4L16 23.8v5.5c2.3 0 4.4-1.4 5.3-3.5l7.6-13.9c.5-1 .1-2.1-1.1-2.6z" fill="${deep}"/>
    <circle cx="16" cy="7.4" r="4.6" fill="${dot}"/>
  </svg>`;

const gray = ['#C4CCD3', '#A5AFB8', '#D5DBE0'];

const wordmark = (
  width: number,
  height: number,
  colours?: string[],
  ink: string = Color.Grayscale_9,
) =>
  `<div style="position:absolute;inset:0;display:flex;align-items:center;justify-content:center;gap:${height * 0.16}px;width:${width}px">
    ${symbol(height, colours)}<b style="font-weight:900;font-size:${height * 0.88}px;line-height:${height}px;letter-spacing:-.04em;color:${ink};white-space:nowrap">벨모과외</b></div>`;

export const marks = {
  colour: (width: number, height: number) => wordmark(width, height),
  gray: (width: number, height: number) => wordmark(width, height, gray, '#A5AFB8'),
  dark: (width: number, height: number) =>
    wordmark(width, height, ['#6B747D', '#3C434A', '#9AA3AB'], '#3C434A'),
  /** Repeated over photographed papers: seen on white and on dark, and read through. */
  tile: (side: number) =>
    `<div style="position:absolute;inset:0;opacity:.42;transform:rotate(-24deg);filter:drop-shadow(0 0 1px #fff)">${wordmark(side, side * 0.19, ['#7C868F', '#5C666F', '#7C868F'], '#5C666F')}</div>`,
};

export const centred = (side: number, inner: string, style = '') =>
  `<div style="width:${side}px;height:${side}px;display:flex;align-items:center;justify-content:center;${style}">${inner}</div>`;

const onGround = ['#FFFFFF', '#DFFBF5', '#FFD84D'];
const ground = 'background:linear-gradient(150deg,#35EBCD,#0FA68C)';

/** The sign on the ground that phones show on their home screen. */
export const appIcon = (side: number) =>
  centred(side, symbol(side * 0.66, onGround), `border-radius:${side * 0.24}px;${ground}`);

/** Phones cut the corners themselves. */
export const iconGround = (side: number) => centred(side, symbol(side * 0.62, onGround), ground);

/** Android lays the sign on a ground of its own, and may cut all but the middle. */
export const iconSign = (side: number) => centred(side, symbol(side * 0.46, onGround));
