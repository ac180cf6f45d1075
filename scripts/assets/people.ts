/*
 * Draws people as markup: heads over clothed shoulders, and plain silhouettes where no one in
 * particular is meant. The table of looks drives the busts: bust picks an entry, torso draws neck,
 * clothes and collar as SVG, and piece adds the head and glasses for the given unit. The round
 * pictures pass through frame, which lays the coloured ground and clips what goes past the edge.
 */
import { Color } from '../../src/theme/color';
import { type Art, type Ground, grounds, piece } from './draw';

interface Look {
  head: string;
  /** Light and deep colour of the clothes. */
  clothes: [string, string];
  collar: 'shirt' | 'round' | 'suit' | 'hood';
  glasses?: boolean;
}

/**
 * The satisfies check keeps the exact keys, and Who is made from them; annotated as a Record of
 * strings, Who would accept any string.
 */
export const looks = {
  tutorMan: {
    head: 'man-curly-hair-light',
    clothes: ['#5EB8FF', '#0072D6'],
    collar: 'shirt',
    glasses: true,
  },
  tutorWoman: {
    head: 'woman-light',
    clothes: ['#FF9FC2', '#F0488A'],
    collar: 'shirt',
    glasses: true,
  },
  boy: { head: 'boy-light', clothes: ['#FFC65C', '#FF8A1F'], collar: 'hood' },
  girl: { head: 'girl-light', clothes: ['#C9A7FF', '#8167EB'], collar: 'hood' },
  dad: { head: 'man-light', clothes: ['#5B6B85', '#2E3A50'], collar: 'suit' },
  mom: { head: 'woman-curly-hair-light', clothes: ['#3EE3C8', '#0FA38A'], collar: 'round' },
} satisfies Record<string, Look>;

export type Who = keyof typeof looks;

const collars: Record<Look['collar'], string> = {
  shirt: '<path d="M38 70l12 12 12-12 6 5-11 15-7-7-7 7-11-15z" fill="#fff"/>',
  round: '<path d="M37 70c3 9 23 9 26 0l3 2c-4 13-28 13-32 0z" fill="#fff" fill-opacity=".75"/>',
  suit: '<path d="M37 70l13 30 13-30z" fill="#fff"/><path d="M47.5 79h5l-1 5 3 12-4.5 5-4.5-5 3-12z" fill="#14DBBA"/>',
  hood: '<path d="M30 74c4-6 36-6 40 0 1 10-9 14-20 14s-21-4-20-14z" fill="#000" fill-opacity=".14"/><path d="M43 86v10M57 86v10" stroke="#fff" stroke-width="2" stroke-linecap="round"/>',
};

/**
 * Ids count for the whole page, so the gradient's id carries the deep colour: #0072D6 gives
 * t0072D6. People with other clothes in the same picture thus keep their own colours. The colour
 * must start with #, as its first character is dropped.
 */
const torso = ({ clothes: [light, deep], collar }: Look) => `
  <svg viewBox="0 0 100 100" style="position:absolute;inset:0;width:100%;height:100%;overflow:visible">
    <defs><linearGradient id="t${deep.slice(1)}" x1=".2" y1="0" x2=".8" y2="1">
      <stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs>
    <rect x="41" y="58" width="18" height="22" rx="8" fill="#E9B49C"/>
    <path d="M10 106c0-26 14-35 31-36 6 5 12 5 18 0 17 1 31 10 31 36z" fill="url(#t${deep.slice(1)})"/>
    ${collars[collar]}
  </svg>`;

/** Head and shoulders, cut off at the lower edge of the picture. */
export const bust =
  (who: Who): Art =>
  (unit) => {
    // Widened to Look because glasses is missing from some entries and could not be read from
    // their exact types.
    const look: Look = looks[who];
    // The order is the layering: clothes, then the head over the neck, then the glasses over the
    // face.
    return `<div style="position:absolute;inset:0;overflow:hidden">${torso(look)}
      ${piece(`${look.head} 50 42 66`, unit)}
      ${look.glasses ? piece('glasses 50 46.5 38', unit) : ''}</div>`;
  };

/**
 * The s before the colour keeps these gradient ids apart from the t of the clothes.
 */
export const silhouette = (light: string, deep: string) => `
  <svg viewBox="0 0 100 100" style="position:absolute;inset:0;width:100%;height:100%">
    <defs><linearGradient id="s${deep.slice(1)}" x1=".3" y1="0" x2=".7" y2="1">
      <stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs>
    <circle cx="50" cy="40" r="17.5" fill="url(#s${deep.slice(1)})"/>
    <path d="M16 104c0-28 14-39 34-39s34 11 34 39z" fill="url(#s${deep.slice(1)})"/>
  </svg>`;

/**
 * Each key also names a ground, since anyone passes it on to frame.
 */
const silhouettes = {
  gray: ['#D5DADF', '#AEB6BE'],
  blue: [Color.VelmosBlue_L1, Color.VelmosBlue],
  orange: [Color.VelmosOrange_L1, Color.VelmosOrange],
} as const;

const frame = (ground: Ground, radius: string, inside: string) =>
  `<div style="position:absolute;inset:0;border-radius:${radius};overflow:hidden;background:radial-gradient(circle at 34% 18%,${grounds[ground][0]},${grounds[ground][1]})">${inside}</div>`;

export const avatar =
  (who: Who, ground: Ground, radius = '50%'): Art =>
  (unit) =>
    frame(ground, radius, bust(who)(unit));

/**
 * Takes no unit, because the silhouette stretches with its viewBox.
 */
export const anyone =
  (colour: keyof typeof silhouettes, radius = '50%'): Art =>
  () =>
    frame(colour, radius, silhouette(...(silhouettes[colour] as [string, string])));

export const unknown: Art = () => frame('gray', '50%', `${silhouette('#C3CAD1', '#98A2AC')}`);

export const classroom: Art = (unit) =>
  frame('mint', '50%', piece('woman-teacher-light 50 56 84', unit));
