/*
 * Plays the native side's part for the tree on the screen, remembering per view how far it is
 * scrolled, whether it was greeted and which layout it last heard. `look` lays out the tree,
 * greets its views and drops the keyboard once its field is no longer shown. `scrollTo` stores a
 * new offset, which takes effect on the boxes with the next `lay`.
 */
import { screen } from '@testing-library/react-native/pure';
import type { TestInstance } from 'test-renderer';

import { foot, write, writtenField } from './keyboard';
import { type Box, isScroll, layOut, type Point, SCREEN } from './layout';
import { shownIn } from './order';

const scrolled = new WeakMap<TestInstance, Point>();
const shown = new WeakSet<TestInstance>();
const sizes = new WeakMap<TestInstance, string>();

export const allIn = (box: Box): Box[] => [box, ...box.kids.flatMap(allIn)];
export const around = (box?: Box): Box[] => (box ? [box, ...around(box.parent)] : []);
export const lay = () => layOut(screen.container, scrolled);

/** What a view hears from the native side once it stands. */
function greet({ view, left: x, top: y, width, height }: Box) {
  const { onLayout, onLoad, source, autoFocus } = view.props;
  const layout = { x, y, width, height };
  // Layouts are new objects each time, so they are compared as text. The new one is stored before
  // the call, so a handler that leads back here is not told the same layout twice.
  if (onLayout && sizes.get(view) !== JSON.stringify(layout)) {
    sizes.set(view, JSON.stringify(layout));
    onLayout({ nativeEvent: { layout }, persist() {} });
  }
  if (shown.has(view)) return;
  shown.add(view);
  if (source) onLoad?.({ nativeEvent: { source: { width: 1080, height: 720 } } });
  if (autoFocus) write(view);
}

/** What stands on the screen now. */
export function look(): Box {
  const root = lay();
  allIn(root).forEach(greet);
  // The keyboard goes with the page of its field.
  const field = writtenField();
  if (field && !shownIn(root).some(({ view }) => view === field)) write();
  return root;
}

/** Moves what scrolls around a view until the view can be seen; false where nothing has to move. */
export function scrollTo(box: Box): boolean {
  for (const scroller of around(box.parent).filter(({ view }) => isScroll(view))) {
    const { view, width, height, kids } = scroller;
    const content = kids.at(-1)!;
    const [axis, size] = view.props.horizontal
      ? (['x', 'width'] as const)
      : (['y', 'height'] as const);
    // Upright, the visible part ends at the foot if that is higher than the scroller's own end.
    const end = Math.min(scroller[axis] + scroller[size], axis === 'y' ? foot() : SCREEN.width);
    if (box[axis] >= scroller[axis] && box[axis] + box[size] <= end) continue;
    const middle = (end - scroller[axis] - box[size]) / 2;
    const most = Math.max(0, content[size] - scroller[size]);
    // Puts the box in the middle, within the range of the scroller. With a scroller at y 100, 600
    // high and ending at 700, content at 100 and 2000 high, and a box at 1000, 50 high, `middle`
    // is 275 and `most` 1400, so `to` is 625 and the box lands at 375.
    const to = Math.max(0, Math.min(box[axis] - content[axis] - middle, most));
    // A box too large to fit would otherwise report a move every time, and the scrollers further
    // out would never get their turn.
    if ((scrolled.get(view)?.[axis] ?? 0) === to) continue;
    const contentOffset = { x: 0, y: 0, [axis]: to };
    scrolled.set(view, contentOffset);
    const contentSize = { width: content.width, height: content.height };
    const nativeEvent = { contentOffset, contentSize, layoutMeasurement: { width, height } };
    view.props.onScroll?.({ nativeEvent, persist() {} });
    // One scroller moves per call, the innermost first. The boxes at hand are outdated after that,
    // so lay out again before the next call.
    return true;
  }
  return false;
}
