/*
 * Works out which boxes of a laid-out screen are shown and which of them a touch at a point
 * reaches. `hit` starts at a box, gathers the native views over it in drawing order, tries them
 * from the top down and falls back to the box itself. Children of a view that is no layer are
 * lifted into the list of the nearest layer around it, which is why `isLayer` steers both the
 * gathering and the descent.
 */
import { Platform, type ViewStyle } from 'react-native';

import { type Box, isScroll, type Point } from './layout';

const isSeen = (color: unknown) =>
  !!color && color !== 'transparent' && !/, 0\)$/.test(String(color));
const touches = /^on(Start|Responder|Move|Touch|Pointer|Click)/;

/**
 * Whether a view keeps its children in the order of drawing. Those of a plain one are sorted among
 * its neighbours (ViewShadowNode.cpp).
 */
function isLayer({ view: { type, props }, style }: Box): boolean {
  if (type !== 'View') return true;
  return (
    props.collapsable === false ||
    !!(props.accessible || props.id || props.nativeID || props.accessibilityViewIsModal) ||
    !!(props['aria-hidden'] || props.accessibilityElementsHidden || props.removeClippedSubviews) ||
    (props.importantForAccessibility ?? 'auto') !== 'auto' ||
    /none|only/.test(props.pointerEvents ?? style.pointerEvents) ||
    Object.keys(props).some((name) => touches.test(name) && props[name]) ||
    (style.opacity ?? 1) !== 1 ||
    (style.zIndex !== undefined && style.position !== 'static') ||
    !!style.transform?.length ||
    (style.overflow ?? 'visible') !== 'visible' ||
    isSeen(style.shadowColor) ||
    style.isolation === 'isolate' ||
    (Platform.OS === 'android' && !!style.elevation)
  );
}

const isDrawn = ({ view: { props }, style }: Box) =>
  !!props.testID ||
  isSeen(style.backgroundColor) ||
  Object.keys(style).some(
    (name) => /^border\w*Width$/.test(name) && style[name as keyof ViewStyle],
  );

const isScreen = ({ view: { type } }: Box) => type === 'RNSScreen';

/** Pages beneath one that can't be seen through, and whatever else is not shown. */
function isCovered(box: Box): boolean {
  const { view, style, parent } = box;
  if (style.display === 'none' || (isScreen(box) && view.props.activityState === 0)) return true;
  if (!isScreen(box) || parent?.view.type !== 'RNSScreenStack') return false;
  // Later kids lie higher, so the pages after this one are what can cover it. The pattern leaves
  // out the first letter to match both `transparentModal` and `containedTransparentModal`; a page
  // with no `stackPresentation` counts as covering.
  const above = parent.kids.slice(parent.kids.indexOf(box) + 1).filter(isScreen);
  return above.some((page) => !/ransparent/.test(page.view.props.stackPresentation));
}

/** A view and all in it that is shown. */
export const shownIn = (box: Box): Box[] =>
  isCovered(box) ? [] : [box, ...box.kids.flatMap(shownIn)];

/** The native views right over another one, lowest first. */
function viewsOver(box: Box): Box[] {
  const found: Box[] = [];
  const add = ({ kids }: Box) => {
    for (const kid of kids.filter((one) => !isCovered(one))) {
      if (isLayer(kid) || isDrawn(kid)) found.push(kid);
      // A plain view's kids join the same list as the view itself. A row without background or
      // `testID` is therefore missing from the list while its buttons are in it.
      if (!isLayer(kid)) add(kid);
    }
  };
  add(box);
  // The sort is stable, so equal values keep the order of the tree: kids A with `zIndex` 1, then B
  // and C without, come out as B, C, A, and `hit` tries A first. A static view's `zIndex` doesn't
  // count.
  const order = ({ style }: Box) => (style.position === 'static' ? 0 : (style.zIndex ?? 0));
  return found.sort((a, b) => order(a) - order(b));
}

const cuts = (box: Box) =>
  isScroll(box.view) || isScreen(box) || /hidden|scroll/.test(box.style.overflow ?? '');

/**
 * The far edges are left out, so of two neighbours with a common edge just one takes a point on
 * it. With a slop of 10, a box at x 100 and 50 wide reaches from 90 up to, but not including, 160.
 */
export const isWithin = (
  { x, y, width, height }: Point & { width: number; height: number },
  at: Point,
  slop = 0,
) => at.x >= x - slop && at.x < x + width + slop && at.y >= y - slop && at.y < y + height + slop;

/** The view that a finger meets. */
export function hit(box: Box, at: Point): Box | undefined {
  const { props, type } = box.view;
  const mode = props.pointerEvents ?? box.style.pointerEvents ?? 'auto';
  const isIn = isWithin(box, at, Number(props.hitSlop) || 0);
  // Only a box that cuts off its content ends the search for a point outside it. In the others a
  // kid that sticks out can still be met.
  if (mode === 'none' || (cuts(box) && !isIn)) return undefined;
  // A plain view gets no list here, because its kids already stand in that of the layer around it.
  // The root has no parent and has to gather for itself.
  const above = mode === 'box-only' || !(isLayer(box) || !box.parent) ? [] : viewsOver(box);
  for (const view of above.reverse()) {
    const found = hit(view, at);
    if (found) return found;
  }
  // What holds the pages takes no touch.
  return isIn && mode !== 'box-none' && !/^(RNS.*)?$/.test(type) ? box : undefined;
}
