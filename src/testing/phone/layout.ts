/*
 * Works out where native views would stand on a phone's screen. `build` mirrors the views as Yoga
 * nodes with their styles, Yoga computes the layout, and `place` turns positions within parents
 * into positions on the screen. `prepareLayout` must have finished before `layOut` is called,
 * since it fills the `yoga` and `config` that the rest share.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import type { TestInstance } from 'test-renderer';

import { sizeOfText } from './sizeOfText';
import { loadYoga, type Node, setStyle, type Yoga } from './yoga';

export const SCREEN = { width: 390, height: 844 };

export interface Point {
  x: number;
  y: number;
}

/** A view of the native side, and where it stands: within its parent, and on the screen. */
export interface Box extends Point {
  view: TestInstance;
  style: ViewStyle;
  parent?: Box;
  kids: Box[];
  /**
   * `left` and `top` come straight from Yoga; scrolling and slides count only in `x` and `y`.
   */
  left: number;
  top: number;
  width: number;
  height: number;
}

let yoga: Yoga;
let config: Node;
export async function prepareLayout() {
  yoga = await loadYoga();
  config = yoga.Config.create();
  // As React Native asks for it.
  config.setErrata(yoga.ERRATA_ALL);
}

export const isScroll = ({ type }: TestInstance) => type === 'RCTScrollView';
const isText = ({ type }: TestInstance) => type === 'Text' || type === 'TextInput';
const isWindow = ({ type }: TestInstance) => type === 'Modal';
const drawsItself = (view: TestInstance) => isText(view) || /^RNSVG|^RNCNaver/.test(view.type);

/**
 * Nested texts are joined with nothing between them, so `a` around an inner `b` reads `ab`.
 */
const wordsIn = (view: TestInstance): string =>
  view.children.map((child) => (typeof child === 'string' ? child : wordsIn(child))).join('');
export const textOf = (view: TestInstance): string =>
  view.type === 'TextInput' ? (view.props.value ?? '') : wordsIn(view);

/** What a view has by itself, on the native side or in the half that tests leave out. */
function ownStyle({ type, props }: TestInstance, parent?: TestInstance) {
  // What lies directly in a scroll view is its content, whose style and direction are props of the
  // scroll view.
  if (parent && isScroll(parent)) {
    return [parent.props.horizontal && styles.row, parent.props.contentContainerStyle];
  }
  if (type === 'RCTScrollView') return [styles.scroll, props.horizontal && styles.row];
  if (type === 'Modal') return styles.window;
  return /HeaderConfig$|RefreshControl$/.test(type) && styles.away;
}

/**
 * The nodes are freed at the end of `layOut` while the boxes live on, so `place` has to copy the
 * numbers over first.
 */
const nodes = new WeakMap<Box, Node>();

function build(view: TestInstance, parent?: Box): Box {
  // The view's own style comes last and so wins over the defaults.
  const style = StyleSheet.flatten([ownStyle(view, parent?.view), view.props.style]) as ViewStyle;
  const box = { view, style, parent, kids: [], left: 0, top: 0, width: 0, height: 0, x: 0, y: 0 };
  const node = yoga.Node.create(config);
  nodes.set(box, node);
  for (const [name, value] of Object.entries(style)) {
    if (value != null) setStyle(yoga, node, name, value);
  }
  if (isText(view)) {
    // An empty field is measured by its placeholder, and an empty text by a space, so that it
    // keeps the height of a line.
    const text = textOf(view) || view.props.placeholder || ' ';
    node.setMeasureFunc((width: number, mode: unknown) => {
      const limit = mode === yoga.MEASURE_MODE_UNDEFINED ? Infinity : width;
      return sizeOfText(text, style, limit, view.props.numberOfLines);
    });
  }
  const children = drawsItself(view) ? [] : view.children;
  const kids: Box[] = box.kids;
  for (const child of children) {
    if (typeof child === 'string') continue;
    const kid = build(child, box);
    // Strings get no node, so the index counts the boxes made so far and not the children.
    node.insertChild(nodes.get(kid)!, kids.length);
    kids.push(kid);
  }
  return box;
}

/** Slides and what is scrolled; what turns or grows stays where it is. */
function shiftOf({ style, width, height }: Box): Point {
  const shift = { x: 0, y: 0 };
  // A percentage refers to the view's own size: `50%` of a width of 200 is 100. A missing value
  // counts as 0.
  const length = (value: unknown = 0, whole: number) =>
    typeof value === 'string' ? (parseFloat(value) / 100) * whole : Number(value);
  for (const step of Array.isArray(style.transform) ? style.transform : []) {
    shift.x += length(step.translateX, width);
    shift.y += length(step.translateY, height);
  }
  return shift;
}

function place(box: Box, scrolled: WeakMap<TestInstance, Point>) {
  const { left, top, width, height } = nodes.get(box)!.getComputedLayout();
  Object.assign(box, { left, top, width, height });
  const { view, parent } = box;
  // The root and windows start at minus their own offset, which cancels out below and puts them in
  // the screen's corner.
  const from = (!isWindow(view) && parent) || { view, x: -left, y: -top };
  const scroll = scrolled.get(from.view) ?? { x: 0, y: 0 };
  const shift = shiftOf(box);
  box.x = from.x + left + shift.x - scroll.x;
  // A view 700 down in a parent at 100 that is scrolled by 300 stands at 500.
  box.y = from.y + top + shift.y - scroll.y;
  // Kids come last, because they start from the `x` and `y` just set.
  for (const kid of box.kids) place(kid, scrolled);
}

/** Lays all views out as phones do, scrolled as far as `scrolled` says. */
export function layOut(root: TestInstance, scrolled: WeakMap<TestInstance, Point>): Box {
  const box = build(root);
  const node = nodes.get(box)!;
  node.setWidth(SCREEN.width);
  node.setHeight(SCREEN.height);
  node.calculateLayout(SCREEN.width, SCREEN.height, yoga.DIRECTION_LTR);
  place(box, scrolled);
  // Yoga's nodes are not garbage collected, so they have to be freed by hand.
  node.freeRecursive();
  return box;
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 1, flexShrink: 1, overflow: 'scroll' },
  row: { flexDirection: 'row' },
  window: { position: 'absolute', ...SCREEN },
  away: { display: 'none' },
});
