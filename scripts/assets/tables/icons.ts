/*
 * Makes the markup of the small signs: map pins, smiley faces, membership grade badges, the level
 * tile and school badges. The pins are finished strings, while the others are functions that take
 * colours, a grade or a size. Most are SVGs stretched over their parent, so the caller's frame
 * decides how large they appear and should have the proportions of the viewBox. Grades, their
 * colours and their emblems hang together through the keys of tiers.
 */
import { type Art } from '../draw';
import { symbol } from './logo';

/**
 * The round head keeps its radius of 12 and only the tail follows the height. At height 30 the
 * curve is steered through 20.4 and 25.8 and ends at 28.4 in a small rounded tip. The gradient id
 * comes from the deep colour, so pins of different deep colours can share a document.
 */
const drop = (light: string, deep: string, inside: string, height: number) => `
  <svg viewBox="0 0 26 ${height}" style="position:absolute;inset:0;width:100%;height:100%">
    <defs><linearGradient id="p${deep.slice(1)}" x1="6" y1="0" x2="20" y2="${height}" gradientUnits="userSpaceOnUse">
      <stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs>
    <path d="M13 1a12 12 0 0 1 12 12C25 ${height * 0.68} 16 ${height * 0.86} 14.3 ${height - 1.6}a1.5 1.5 0 0 1-2.6 0C10 ${height * 0.86} 1 ${height * 0.68} 1 13A12 12 0 0 1 13 1z" fill="url(#p${deep.slice(1)})" stroke="#fff" stroke-width="1.2"/>
    ${inside}</svg>`;

/**
 * Drawn for the pin's head, around x = 13, and therefore tied to the 26-wide viewBox of drop.
 */
const book =
  '<path d="M6.8 8.8c2.2-.8 4.4-.5 6.2.8 1.8-1.3 4-1.6 6.2-.8v8.4c-2.2-.7-4.4-.4-6.2.8-1.8-1.2-4-1.5-6.2-.8z" fill="#fff"/><path d="M13 9.6v8.4" stroke="#0FA68C" stroke-width="1"/>';

/**
 * The chosen pin recolours the spine of the book by text replacement, which does nothing if that
 * colour in book is changed alone. Its height of 34.67 is 26 × 40 / 30, matching the 30 by 40
 * frame the registry gives it.
 */
export const pins = {
  place: drop('#35EBCD', '#0FA68C', book, 30),
  group: drop('#67BFFF', '#0082E0', '', 30),
  chosen: drop('#FFA25C', '#E06000', book.replace('#0FA68C', '#E06000'), 34.67),
};

/**
 * A mouth path ending in z is a closed, open-mouthed smile and gets a white fill; any other stays
 * a bare line. A closing Z in capitals would miss the test.
 */
export const face = (colour: string, mouth: string) => `
  <svg viewBox="0 0 32 32" style="position:absolute;inset:0;width:100%;height:100%">
    <circle cx="16" cy="16" r="15" fill="${colour}"/>
    <circle cx="10.8" cy="12.8" r="2.3" fill="#fff"/><circle cx="21.2" cy="12.8" r="2.3" fill="#fff"/>
    <path d="${mouth}" fill="${mouth.endsWith('z') ? '#fff' : 'none'}" stroke="#fff" stroke-width="2.8" stroke-linecap="round" stroke-linejoin="round"/>
  </svg>`;

/**
 * Each pair is the light start and the deep end of the badge's gradient, in that order.
 */
const tiers = {
  bronze: ['#E8BE97', '#B0743F'],
  silver: ['#DCE7EE', '#8DA3B3'],
  gold: ['#FFE48A', '#F0A91B'],
  platinum: ['#B2F6E9', '#2FBFA6'],
  dia: ['#A9E4FF', '#2E9BE6'],
  master: ['#FFB3A3', '#F0563A'],
  challenger: ['#628EFF', '#B062FF'],
} as const;

/**
 * Taken from the keys, so a new tier without an emblem fails to compile.
 */
export type Grade = keyof typeof tiers;
/**
 * Follows the order in which tiers is written. The cast is needed because Object.keys is typed as
 * plain strings.
 */
export const grades = Object.keys(tiers) as Grade[];

/**
 * Class l draws a white line and f a white fill, both defined by the style inside gradeBadge. The
 * line across the dia emblem repeats that tier's deep colour by hand.
 */
const emblems: Record<Grade, string> = {
  bronze: '<path d="M10 18.5l6-5 6 5" class="l"/>',
  silver: '<path d="M10 15.5l6-5 6 5M10 21.5l6-5 6 5" class="l"/>',
  gold: '<path d="M16 8.5l2.3 4.8 5.2.7-3.8 3.6.9 5.2-4.6-2.5-4.6 2.5.9-5.2-3.8-3.6 5.2-.7z" class="f"/>',
  platinum: '<path d="M16 8l6.5 8L16 24l-6.5-8z" class="f"/>',
  dia: '<path d="M11.5 10h9l4 5-8.5 9-8.5-9z" class="f"/><path d="M8 15h16" stroke="#2E9BE6" stroke-width="1.3"/>',
  master: '<path d="M8.5 12l4 3.5L16 9.5l3.5 6 4-3.5-1.7 9.5H10.2z" class="f"/>',
  challenger:
    '<path d="M17.5 6.5c.5 4 5.5 5.5 5.5 11a7 7 0 0 1-14 0c0-2.6 1.5-4 2.3-5.5.7 1 1.2 1.8 2.2 2.3.2-3 1.3-6 4-7.8z" class="f"/>',
};

/**
 * The gradient id and the class names are the same for each grade, so a document should hold one
 * badge, as the registry's icons do.
 */
export const gradeBadge = (grade: Grade) => `
  <svg viewBox="0 0 32 32" style="position:absolute;inset:0;width:100%;height:100%">
    <style>.l{fill:none;stroke:#fff;stroke-width:3.2;stroke-linecap:round;stroke-linejoin:round}.f{fill:#fff}</style>
    <defs><linearGradient id="g" x1="6" y1="2" x2="26" y2="30" gradientUnits="userSpaceOnUse">
      <stop stop-color="${tiers[grade][0]}"/><stop offset="1" stop-color="${tiers[grade][1]}"/></linearGradient></defs>
    <path d="M13.8 1.9a4.4 4.4 0 0 1 4.4 0l9 5.2a4.4 4.4 0 0 1 2.2 3.8v10.2a4.4 4.4 0 0 1-2.2 3.8l-9 5.2a4.4 4.4 0 0 1-4.4 0l-9-5.2a4.4 4.4 0 0 1-2.2-3.8V10.9a4.4 4.4 0 0 1 2.2-3.8z" fill="url(#g)"/>
    ${emblems[grade]}</svg>`;

/**
 * The sign is sized in pixels and needs the unit: at 32 it is 22.4 wide.
 */
export const level: Art = (unit) =>
  `<div style="position:absolute;inset:0;border-radius:28%;background:linear-gradient(150deg,#EEFCFA,#BFF5EA);display:flex;align-items:center;justify-content:center">${symbol(unit * 0.7)}</div>`;

/** A school badge with the first syllable of the kind of school. */
export const schoolYear =
  (syllable: string, light: string, deep: string): Art =>
  (unit) =>
    `<svg viewBox="0 0 32 32" style="position:absolute;inset:4%;width:92%;height:92%;filter:drop-shadow(0 ${unit * 0.012}px ${unit * 0.02}px rgba(36,36,36,.2))">
      <defs><linearGradient id="s" x1="6" y1="3" x2="26" y2="30" gradientUnits="userSpaceOnUse"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs>
      <path d="M16 2c3.5 2.2 7.5 3.2 12 3.3V16c0 7-4.8 11.6-12 14C8.8 27.6 4 23 4 16V5.3C8.5 5.2 12.5 4.2 16 2z" fill="url(#s)"/>
      <path d="M16 4.5c3 1.8 6.3 2.7 10 3v4C20 10 12 13 6 20V7.5c3.7-.3 7-1.2 10-3z" fill="#fff" fill-opacity=".25"/>
      <text x="16" y="20.8" text-anchor="middle" font-family="Pretendard" font-weight="900" font-size="14" fill="#fff">${syllable}</text></svg>`;
