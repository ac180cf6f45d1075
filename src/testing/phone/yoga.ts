/** A box of the layout engine that phones use, too; each member of a style has a setter. */
export interface Node {
  [setter: `set${string}`]: (...values: unknown[]) => void;
  insertChild(child: Node, index: number): void;
  calculateLayout(width: number, height: number, direction: unknown): void;
  getComputedLayout(): { left: number; top: number; width: number; height: number };
  freeRecursive(): void;
}
export interface Yoga {
  [constant: Uppercase<string>]: unknown;
  Config: { create(): Node };
  Node: { create(config: Node): Node };
}
export const { loadYoga } = jest.requireActual<{ loadYoga(): Promise<Yoga> }>('yoga-layout/load');

/**
 * The prefix of the engine's constants for each member that takes a word: `alignItems:
 * 'flex-start'` becomes `ALIGN_FLEX_START`.
 */
const choices: Record<string, string> = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
};
const gaps: Record<string, string> = { gap: 'ALL', rowGap: 'ROW', columnGap: 'COLUMN' };
/**
 * Tested before `sides`, which matches `width` as well, but as a side without a kind, and that
 * would be passed over.
 */
const sizes = /^(flex(Grow|Shrink|Basis)?|aspectRatio|width|height|(min|max)(Width|Height))$/;
const sides =
  /^(margin|padding|border|inset)?(left|right|top|bottom|start|end|horizontal|vertical)?(width)?$/i;
const kinds: Record<string, string> = { margin: 'Margin', padding: 'Padding', border: 'Border' };

/** Hands one value of a style to the layout; what is for drawing alone is passed over. */
export function setStyle(yoga: Yoga, node: Node, name: string, value: unknown) {
  const constant = (kind: string, word: string) =>
    yoga[`${kind}_${word.toUpperCase().replaceAll('-', '_')}` as Uppercase<string>];
  const capital = name[0].toUpperCase() + name.slice(1);
  if (choices[name]) {
    const word = value === 'nowrap' ? 'no-wrap' : String(value);
    // `setPosition` is the setter for the offsets of edges, so the member `position` needs the
    // name `setPositionType`.
    node[`set${name === 'position' ? 'PositionType' : capital}`](constant(choices[name], word));
  } else if (gaps[name]) {
    node.setGap(constant('GUTTER', gaps[name]), value);
  } else if (sizes.test(name)) {
    node[`set${capital}`](value);
  } else {
    const [isSide, kind = '', side = 'all', width] = sides.exec(name) ?? [];
    // A border counts with its width alone, and nothing else may end in one. `borderTopWidth` goes
    // on to `setBorder` with `EDGE_TOP`, while `borderTop` and `marginWidth` stop here;
    // `borderColor` didn't match at all.
    if (!isSide || (kind === 'border') !== !!width) return;
    // Names without an entry in `kinds` are offsets: `left` becomes `setPosition` with
    // `EDGE_LEFT`, and `inset`, which names no side, takes `EDGE_ALL`. `paddingHorizontal` becomes
    // `setPadding` with `EDGE_HORIZONTAL`.
    node[`set${kinds[kind] ?? 'Position'}`](constant('EDGE', side), value);
  }
}
