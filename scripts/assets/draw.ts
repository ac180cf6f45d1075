import { Color } from '../../src/theme/color';

/** One picture: its size in points, its markup and the pixel densities it is made for. */
export interface Drawing {
  size: [width: number, height: number];
  html: string;
  densities: number[];
  /** The file's name, where it differs from the key. */
  file?: string;
}

export type Ground = 'mint' | 'blue' | 'orange' | 'purple' | 'pink' | 'yellow' | 'red' | 'gray';

export const grounds: Record<Ground, [light: string, deep: string]> = {
  mint: [Color.ZuzodiRizuz_L3, '#BFF5EA'],
  blue: [Color.VelmosBlue_L3, '#C4E8FF'],
  orange: [Color.VelmosOrange_L3, '#FFD9BC'],
  purple: [Color.VelmosPurple_L3, '#DFCBFA'],
  pink: [Color.VelmosPink_L3, '#FFD3E2'],
  yellow: [Color.VelmosYellow_L3, '#FFEBA8'],
  red: [Color.ZidudiVov_L3, '#FFCFC8'],
  gray: [Color.Grayscale_1, '#E4E7EA'],
};

const tones: Record<string, string> = {
  mint: 'hue-rotate(-38deg) saturate(1.1)',
  purple: 'hue-rotate(50deg)',
  muted: 'grayscale(1) contrast(0.42) brightness(1.42)',
  pale: 'grayscale(0.9) contrast(0.9) brightness(1.08)',
};

/**
 * A motif and its place, as a line of words: name, centre x, centre y, size (all in per cent of the
 * picture's width), then as needed a tilt in degrees, a tone, "flip", or `hue=` degrees.
 */
export function piece(line: string, unit: number) {
  const [name, ...words] = line.split(' ');
  const numbers = words.filter((word) => /^-?[\d.]+$/.test(word)).map(Number);
  const [x = 50, y = 50, size = 92, tilt = 0] = numbers;
  const filters = words.flatMap((word) => {
    if (word.startsWith('hue=')) return `hue-rotate(${word.slice(4)}deg)`;
    return tones[word] ?? [];
  });
  const side = (size / 100) * unit;
  const shadow = `drop-shadow(0 ${unit * 0.012}px ${unit * 0.02}px rgba(36,36,36,.16))`;
  const style = [
    'position:absolute',
    `left:${(x / 100) * unit - side / 2}px`,
    `top:${(y / 100) * unit - side / 2}px`,
    `width:${side}px;height:${side}px`,
    `transform:rotate(${tilt}deg) scaleX(${words.includes('flip') ? -1 : 1})`,
    `filter:${[...filters, shadow].join(' ')}`,
  ];
  return `<img src="http://motifs/${name}" style="${style.join(';')}">`;
}

const marks = {
  check: [Color.ZuzodiRizuz, 'M8 16.5l5.4 5.4L24.2 11'],
  plus: [Color.ZuzodiRizuz, 'M16 8.5v15M8.5 16h15'],
  up: [Color.VelmosOrange, 'M16 24V9M9.5 15.2L16 8.6l6.5 6.6'],
  no: [Color.ZidudiVov, 'M10.2 10.2l11.6 11.6M21.8 10.2L10.2 21.8'],
  none: [Color.Grayscale_5, 'M9 16h14'],
  alert: [Color.VelmosOrange, 'M16 8.5v9M16 23v.1'],
} as const;

export type Mark = keyof typeof marks;

export function markIcon(mark: Mark, side: number, style = '') {
  const [colour, path] = marks[mark];
  return `<svg viewBox="0 0 32 32" style="width:${side}px;height:${side}px;${style}">
    <circle cx="16" cy="16" r="15.5" fill="#fff"/><circle cx="16" cy="16" r="13" fill="${colour}"/>
    <path d="${path}" fill="none" stroke="#fff" stroke-width="3.4" stroke-linecap="round" stroke-linejoin="round"/>
  </svg>`;
}

interface ArtOptions {
  ground?: Ground;
  mark?: Mark;
  markAt?: [x: number, y: number, size: number];
  /** More markup above the motifs, laid out in a square of 100 by 100. */
  over?: string;
  height?: number;
}

/** The inside of a picture made of motifs, for any width. */
export function art(
  lines: string[],
  { ground, mark, markAt, over, height = 100 }: ArtOptions = {},
) {
  return (unit: number) => {
    const [light, deep] = ground ? grounds[ground] : [];
    const disc = ground
      ? `<div style="position:absolute;inset:3%;border-radius:50%;background:radial-gradient(circle at 34% 22%,${light} 15%,${deep})"></div>`
      : '';
    const [mx, my, ms] = markAt ?? [79, 78, 36];
    const place = `position:absolute;left:${((mx - ms / 2) / 100) * unit}px;top:${((my - ms / 2) / 100) * unit}px;filter:drop-shadow(0 ${unit * 0.01}px ${unit * 0.015}px rgba(36,36,36,.2))`;
    const top = over
      ? `<div style="position:absolute;left:0;top:0;width:100px;height:${height}px;transform:scale(${unit / 100});transform-origin:0 0">${over}</div>`
      : '';
    return [
      disc,
      ...lines.map((line) => piece(line, unit)),
      mark ? markIcon(mark, (ms / 100) * unit, place) : '',
      top,
    ].join('');
  };
}

export type Art = ReturnType<typeof art>;

/** A square picture for a group that names its size: one file for each density. */
export const square = (side: number, draw: Art): Drawing => ({
  size: [side, side],
  html: draw(side),
  densities: [1, 2, 3],
});

/** A picture whose screen decides how large it is drawn: one file, sharp up to `width` points. */
export const free = (width: number, height: number, html: string, density = 3): Drawing => ({
  size: [width, height],
  html,
  densities: [density],
});

export const named = (file: string, drawing: Drawing): Drawing => ({ ...drawing, file });
