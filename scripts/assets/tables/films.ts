/*
 * Draws the moving pictures: two small loading loops and the splash film. Each film names a frame
 * function that takes a moment and returns the markup for that instant, with nothing remembered
 * between calls, so frames can be drawn in any order. The motion is written for moments running
 * from 0 to 1, and the small helpers at the top shape it.
 */
import { piece } from '../draw';
import type { Film } from '../film';
import { symbol } from './logo';

/**
 * One full swing for each whole moment, so anything built on it meets its own start when the loop
 * repeats.
 */
const wave = (moment: number) => Math.sin(moment * Math.PI * 2);
const clamp = (value: number) => Math.min(1, Math.max(0, value));
/**
 * Starts fast and settles gently: halfway through, the value is already 0.875. Input outside 0 to
 * 1 is held at the ends.
 */
const ease = (value: number) => 1 - (1 - clamp(value)) ** 3;

/**
 * Halving the moment and taking the absolute value gives one hop per loop, from 0 up to 9 and back
 * to 0.
 */
const breathing = (moment: number) => {
  const lift = Math.abs(wave(moment / 2)) * 9;
  // The shadow loses width on both sides as the logo rises, so its centre stays at 40: at the top
  // it starts at 33 and is 14 wide.
  return `<div style="position:absolute;left:10px;top:${16 - lift}px">${symbol(60)}</div>
    <div style="position:absolute;left:${24 + lift}px;bottom:2px;width:${32 - lift * 2}px;height:5px;border-radius:50%;background:#C9EFE8"></div>`;
};

/**
 * Each dot follows the one before by 0.14 of a loop.
 */
const dots = (moment: number) =>
  ['#14DBBA', '#0094FF', '#FFB800']
    .map((colour, index) => {
      // Cutting off the negative half of the swing makes a dot rest on the ground for half the
      // loop.
      const lift = Math.max(0, wave(moment - index * 0.14)) * 22;
      return `<div style="position:absolute;left:${8 + index * 23}px;top:${40 - lift}px;width:17px;height:17px;border-radius:50%;background:${colour}"></div>`;
    })
    .join('');

/** Passes its end a little and comes back, as something that lands. */
const land = (value: number) => 1 + 2.7 * (clamp(value) - 1) ** 3 + 1.7 * (clamp(value) - 1) ** 2;

/**
 * Here x and y are the centre of a motif, and from is the moment it begins to appear.
 */
const things: [motif: string, x: number, y: number, size: number, from: number][] = [
  ['books', 74, 196, 92, 0.16],
  ['light-bulb', 280, 172, 82, 0.22],
  ['pencil', 306, 300, 68, 0.28],
  ['abacus', 54, 330, 70, 0.34],
  ['speech-balloon', 92, 514, 84, 0.4],
  ['graduation-cap', 274, 506, 92, 0.46],
];

/**
 * A motif pops in over a seventh of the film, then keeps floating. Before its start land gives
 * nothing above zero, so no markup is returned.
 */
const thing = ([motif, x, y, size, from]: (typeof things)[number], moment: number) => {
  const shown = land((moment - from) * 7);
  // Two swings per film, with the phase shifted by from so that the motifs don't bob together. The
  // same number serves as pixels and as degrees of tilt.
  const lift = Math.sin((moment + from * 3) * Math.PI * 4) * 7;
  return shown > 0
    ? `<div style="position:absolute;left:${x - size / 2}px;top:${y - size / 2 + lift}px;width:${size}px;height:${size}px;opacity:${clamp(shown * 2)};transform:scale(${shown}) rotate(${lift}deg)">${piece(`${motif} 50 50 100`, size)}</div>`
    : '';
};

/** A plane crosses the picture on a bow and leaves dots behind. */
const plane = (moment: number) => {
  // Way 0 is left of the frame and way 1 is right of it, at x = 420. The height peaks near way
  // 0.83, at about y = 80.
  const at = (way: number) => [-50 + way * 470, 640 - Math.sin(way * 1.9) * 560];
  // The flight runs from moment 0.55 to 0.91.
  const way = clamp((moment - 0.55) / 0.36);
  const [x, y] = at(way);
  // The trail, not the loading loop of the same name above. Twelve dots bring the radius down to
  // 0.98 and the opacity to 0.05; a few more would turn both negative.
  const dots = Array.from({ length: 12 }, (_, index) => {
    const [dotX, dotY] = at(way - 0.07 - index * 0.028);
    return `<circle cx="${dotX}" cy="${dotY}" r="${3.4 - index * 0.22}" fill="#14DBBA" fill-opacity="${0.6 - index * 0.05}"/>`;
  }).join('');
  return way > 0 && way < 1
    ? `<svg viewBox="0 0 360 780" style="position:absolute;inset:0">${dots}</svg>
       <div style="position:absolute;left:${x - 34}px;top:${y - 34}px;width:68px;height:68px;transform:rotate(${way * 50 - 12}deg)">${piece('paper-plane 50 50 100', 68)}</div>`
    : '';
};

/**
 * Later layers cover earlier ones, so the plane comes last. The logo has landed by moment 1/6, and
 * the name fades in from 0.1 while climbing 8px.
 */
const opening = (moment: number) => {
  const rise = land(moment * 6);
  const name = ease((moment - 0.1) * 7);
  return `<div style="position:absolute;inset:0;background:linear-gradient(180deg,#E3FAF5,#FFFFFF 78%)"></div>
    <div style="position:absolute;left:${-90 + moment * 40}px;top:60px;width:300px;height:300px;border-radius:50%;background:radial-gradient(closest-side,#14DBBA2E,#14DBBA00)"></div>
    <div style="position:absolute;left:${190 - moment * 40}px;top:330px;width:300px;height:300px;border-radius:50%;background:radial-gradient(closest-side,#0094FF24,#0094FF00)"></div>
    ${things.map((each) => thing(each, moment)).join('')}
    <div style="position:absolute;left:130px;top:282px;opacity:${clamp(rise)};transform:scale(${rise})">${symbol(100)}</div>
    <div style="position:absolute;left:0;top:${404 - name * 8}px;width:360px;height:34px;opacity:${name}"><b style="display:block;text-align:center;font-size:30px;line-height:34px;font-weight:900;letter-spacing:-.04em">벨모과외</b></div>
    ${plane(moment)}`;
};

/**
 * The sizes must match the coordinates written into the frame functions, such as the 360 by 780
 * viewBox of the plane's trail.
 */
export const films: Record<string, Film> = {
  'images/logo/velmostudy/loading.gif': {
    size: [80, 80],
    density: 2,
    seconds: 1.2,
    rate: 20,
    frame: dots,
  },
  'images/logo/velmostudy/loading_contents.gif': {
    size: [80, 80],
    density: 2,
    seconds: 1,
    rate: 20,
    frame: breathing,
  },
  'videos/update_splash.mp4': {
    size: [360, 780],
    density: 2,
    seconds: 6,
    rate: 30,
    frame: opening,
  },
};
