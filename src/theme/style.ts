/*
 * Turns an object of short keys into a React Native style. Style walks a fixed table of writers
 * and hands each value that is present to the writer of its key, which adds properties to one
 * common result. The order of that table, not the order in which the caller wrote the keys,
 * decides what overwrites what: layout words come first, border widths before the border colour,
 * and the text code before the text colour. The keys tw and tlh have no writer of their own and
 * are read while t is written.
 */
import type { DimensionValue, TextStyle, ViewStyle } from 'react-native';

import { Color } from './color';
import { Font, type Weight } from './font';

type Align = 'center' | 'start' | 'end' | 'stretch';
type LayoutWord = 'full' | 'fit' | 'grow' | 'row' | 'col' | 'center' | 'start' | 'end';

export interface StyleShorthand {
  /**
   * Applied from left to right, a later word overwriting an earlier one: ['row', 'end'] keeps the
   * row direction but turns its alignItems from center to flex-end.
   */
  layout?: LayoutWord[];
  /**
   * Distributes the children by justifyContent; it is not the flex property of React Native, which
   * the layout word fit sets to 1.
   */
  flex?: 'center' | 'start' | 'end' | 'between' | 'around';
  shrink?: number;
  grow?: number;
  wrap?: boolean;
  item?: Align;
  self?: Align;
  bgColor?: string;
  opacity?: number;
  /**
   * Without p the element is absolute, so giving just an edge takes it out of the flow.
   */
  position?: {
    p?: 'absolute' | 'relative';
    t?: DimensionValue;
    b?: DimensionValue;
    l?: DimensionValue;
    r?: DimensionValue;
  };
  ratio?: number;
  w?: DimensionValue;
  minW?: DimensionValue;
  maxW?: DimensionValue;
  h?: DimensionValue;
  minH?: DimensionValue;
  maxH?: DimensionValue;
  z?: number;
  g?: number;
  gx?: number;
  gy?: number;
  /**
   * React Native lets the narrower margin win whatever the order: mt over my, and my over m.
   * Paddings follow the same rule.
   */
  m?: DimensionValue;
  mx?: DimensionValue;
  my?: DimensionValue;
  mt?: DimensionValue;
  mb?: DimensionValue;
  ml?: DimensionValue;
  mr?: DimensionValue;
  p?: DimensionValue;
  px?: DimensionValue;
  py?: DimensionValue;
  pt?: DimensionValue;
  pb?: DimensionValue;
  pl?: DimensionValue;
  pr?: DimensionValue;
  /**
   * Any width key, even at 0, also sets the border colour to Grayscale_3 unless bColor is given.
   */
  b?: number;
  bx?: number;
  by?: number;
  bt?: number;
  bb?: number;
  bl?: number;
  br?: number;
  bColor?: string;
  bStyle?: ViewStyle['borderStyle'];
  r?: number;
  rt?: number;
  rb?: number;
  rl?: number;
  rr?: number;
  rtl?: number;
  rtr?: number;
  rbl?: number;
  rbr?: number;
  /**
   * A size and a weight joined by a hyphen, such as 'b1-r'. Either may be left out, and unknown
   * parts are ignored.
   */
  t?: string;
  /**
   * Wins over the weight in t, but has no effect without t; the same holds for tlh and the line
   * height.
   */
  tw?: 'l' | 'r' | 'm' | 'b';
  tlh?: number;
  tx?: 'center' | 'left' | 'right';
  ty?: 'center' | 'top';
  tColor?: string;
  tLine?: TextStyle['textDecorationLine'];
}

type Result = Record<string, unknown>;
/**
 * The value is typed never because each key brings its own type, and the table could not hold the
 * writers under one type otherwise. The third argument lets a writer look at the neighbouring
 * keys.
 */
type Writer = (out: Result, value: never, all: StyleShorthand) => void;

const centred = { justifyContent: 'center', alignItems: 'center' };
const layoutWords: Record<LayoutWord, Result> = {
  full: { width: '100%', height: '100%' },
  fit: { flex: 1 },
  grow: { flexGrow: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  col: { flexDirection: 'column', alignItems: 'center' },
  center: centred,
  start: { justifyContent: 'flex-start', alignItems: 'flex-start' },
  end: { justifyContent: 'flex-end', alignItems: 'flex-end' },
};
const distributions: Record<string, string> = {
  center: 'center',
  start: 'flex-start',
  end: 'flex-end',
  between: 'space-between',
  around: 'space-around',
};
const alignments: Record<string, string> = {
  center: 'center',
  start: 'flex-start',
  end: 'flex-end',
  stretch: 'stretch',
};
/**
 * The size codes for t. Here lh is the large header, 22 with line height 32, and does not set a
 * line height as tlh does.
 */
const sizes: Record<string, [size: number, lineHeight: number]> = {
  xxlh: [Font.xxl_header, Font.xxl_header_line_height],
  xlh: [Font.xl_header, Font.xl_header_line_height],
  lh: [Font.l_header, Font.l_header_ling_height],
  h1: [Font.header1, Font.header1_line_height],
  h2: [Font.header2, Font.header2_line_height],
  h2_5: [Font.header2_5, Font.header2_5_line_height],
  h3: [Font.header3, Font.header3_line_height],
  b1: [Font.body1, Font.body1_line_height],
  b2: [Font.body2, Font.body2_line_height],
  c1: [Font.caption1, Font.caption1_line_height],
  c2: [Font.caption2, Font.caption2_line_height],
  badge: [Font.badge, Font.badge_line_height],
  appbar: [Font.app_bar_text, Font.app_bar_text_line_height],
};
const weights: Record<string, Weight> = { l: 'light', r: 'regular', m: 'medium', b: 'bold' };

/**
 * Looks at own keys only. A plain index would find inherited members of Object.prototype, so a
 * part like 'constructor' would pass for a size.
 */
const own = <T>(table: Record<string, T>, key: string): T | undefined =>
  Object.hasOwn(table, key) ? table[key] : undefined;

const set =
  (...names: string[]): Writer =>
  (out, value) => {
    for (const name of names) out[name] = value;
  };
/**
 * Translates a short word, such as between into space-between. A word that is not in the table
 * leaves the property as it was.
 */
const word =
  (name: string, table: Record<string, string>): Writer =>
  (out, value) => {
    const found = own(table, value);
    if (found) out[name] = found;
  };
/**
 * The empty side gives borderWidth, 'Top' gives borderTopWidth. The grey is written with each
 * width, so bColor must stay after the width keys in the table.
 */
const border = (...sides: string[]): Writer => {
  const setWidths = set(...sides.map((side) => `border${side}Width`));
  return (out, value, all) => {
    setWidths(out, value, all);
    out.borderColor = Color.Grayscale_3;
  };
};
// Each corner is also written by its direction-aware name, which would otherwise win over it.
const corners = (...places: [vertical: 'Top' | 'Bottom', side: 'Left' | 'Right'][]): Writer =>
  set(
    ...places.flatMap(([vertical, side]) => [
      `border${vertical}${side}Radius`,
      `border${vertical}${side === 'Left' ? 'Start' : 'End'}Radius`,
    ]),
  );

/**
 * Traced for 'b1-r' with tw 'm': b1 sets 15 and 22, r proposes regular, tw replaces it with
 * medium, and the medium family is added last.
 */
function writeText(out: Result, code: string, { tw, tlh }: StyleShorthand) {
  let weight: Weight | undefined;
  // The hyphen separates the parts, which is why the code h2_5 is written with an underscore.
  for (const part of code.split('-')) {
    const size = own(sizes, part);
    if (size) [out.fontSize, out.lineHeight] = size;
    else weight = own(weights, part) ?? weight;
  }
  // Written for any code, even one with a weight alone. A tColor replaces it, because its writer
  // runs after this one.
  out.color = Color.Grayscale_8;
  weight = (tw && own(weights, tw)) ?? weight;
  // With a size alone no family is set, so the text keeps the one it would have had anyway.
  if (weight) Object.assign(out, Font.fontFamily[weight]);
  // Has to follow the loop, or the line height that belongs to the size would overwrite it.
  if (tlh != null) out.lineHeight = tlh;
}

/** The keys in the order in which they apply: a later one overwrites what an earlier one wrote. */
const writers: [key: keyof StyleShorthand, write: Writer][] = [
  [
    'layout',
    (out, words: LayoutWord[]) => {
      for (const name of words) Object.assign(out, own(layoutWords, name));
    },
  ],
  ['flex', word('justifyContent', distributions)],
  ['shrink', set('flexShrink')],
  ['grow', set('flexGrow')],
  [
    'wrap',
    (out, value: boolean) => {
      if (value) out.flexWrap = 'wrap';
    },
  ],
  ['item', word('alignItems', alignments)],
  ['self', word('alignSelf', alignments)],
  ['bgColor', set('backgroundColor')],
  ['opacity', set('opacity')],
  [
    'position',
    (out, { p, t, b, l, r }: NonNullable<StyleShorthand['position']>) => {
      Object.assign(out, { position: p ?? 'absolute', top: t, bottom: b, left: l, right: r });
    },
  ],
  ['ratio', set('aspectRatio')],
  ['w', set('width')],
  ['minW', set('minWidth')],
  ['maxW', set('maxWidth')],
  ['h', set('height')],
  ['minH', set('minHeight')],
  ['maxH', set('maxHeight')],
  ['z', set('zIndex')],
  ['g', set('gap')],
  ['gx', set('columnGap')],
  ['gy', set('rowGap')],
  ['m', set('margin')],
  ['mx', set('marginHorizontal')],
  ['my', set('marginVertical')],
  ['mt', set('marginTop')],
  ['mb', set('marginBottom')],
  ['ml', set('marginLeft')],
  ['mr', set('marginRight')],
  ['p', set('padding')],
  ['px', set('paddingHorizontal')],
  ['py', set('paddingVertical')],
  ['pt', set('paddingTop')],
  ['pb', set('paddingBottom')],
  ['pl', set('paddingLeft')],
  ['pr', set('paddingRight')],
  ['b', border('')],
  ['bx', border('Left', 'Right')],
  ['by', border('Top', 'Bottom')],
  ['bt', border('Top')],
  ['bb', border('Bottom')],
  ['bl', border('Left')],
  ['br', border('Right')],
  ['bColor', set('borderColor')],
  ['bStyle', set('borderStyle')],
  ['r', set('borderRadius')],
  ['rt', corners(['Top', 'Left'], ['Top', 'Right'])],
  ['rb', corners(['Bottom', 'Left'], ['Bottom', 'Right'])],
  ['rl', corners(['Top', 'Left'], ['Bottom', 'Left'])],
  ['rr', corners(['Top', 'Right'], ['Bottom', 'Right'])],
  ['rtl', corners(['Top', 'Left'])],
  ['rtr', corners(['Top', 'Right'])],
  ['rbl', corners(['Bottom', 'Left'])],
  ['rbr', corners(['Bottom', 'Right'])],
  ['t', writeText as Writer],
  ['tx', set('textAlign')],
  ['ty', set('textAlignVertical')],
  ['tColor', set('color')],
  ['tLine', set('textDecorationLine')],
];

/**
 * Returns a new object on each call, so build fixed styles once outside a component if their
 * identity matters.
 */
export function Style(shorthand: StyleShorthand): ViewStyle & TextStyle {
  const out: Result = {};
  for (const [key, write] of writers) {
    const value = shorthand[key];
    // Tests for null and undefined rather than for falsy values, because 0 is meaningful: opacity
    // 0 and a corner radius of 0 must be written.
    if (value != null) write(out, value as never, shorthand);
  }
  return out;
}
