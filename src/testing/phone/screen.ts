import { screen } from '@testing-library/react-native/pure';
import { DeviceEventEmitter, Keyboard, NativeModules, Platform } from 'react-native';
import type { TestInstance } from 'test-renderer';

import { type Box, isScroll, layOut, type Point, SCREEN } from './layout';
import { shownIn } from './order';

const KEYBOARD = 300;

const scrolled = new WeakMap<TestInstance, Point>();
const shown = new WeakSet<TestInstance>();
const sizes = new WeakMap<TestInstance, string>();
let field: TestInstance | undefined;

export const allIn = (box: Box): Box[] => [box, ...box.kids.flatMap(allIn)];
export const around = (box?: Box): Box[] => (box ? [box, ...around(box.parent)] : []);
/** Where the keyboard begins, or the screen ends. */
export const foot = () => SCREEN.height - (field ? KEYBOARD : 0);
export const isWriting = () => !!field;

/** Opens the keyboard for a field, or closes it. */
export function write(next?: TestInstance) {
  if (next === field) return;
  const before = field;
  field = next;
  before?.props.onBlur?.({ nativeEvent: {} });
  next?.props.onFocus?.({ nativeEvent: {} });
  if (!before === !next) return;
  const event = { duration: 0, endCoordinates: { height: next ? KEYBOARD : 0, screenY: foot() } };
  const name = next ? 'Show' : 'Hide';
  const early = Platform.OS === 'ios' ? [`keyboardWill${name}`, 'keyboardWillChangeFrame'] : [];
  for (const type of [...early, `keyboardDid${name}`]) DeviceEventEmitter.emit(type, event);
}

/** What a view hears from the native side once it stands. */
function greet({ view, left: x, top: y, width, height }: Box) {
  const { onLayout, onLoad, source, autoFocus } = view.props;
  const layout = { x, y, width, height };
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
  const root = layOut(screen.container, scrolled);
  allIn(root).forEach(greet);
  // The keyboard goes with the page of its field.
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
    const end = Math.min(scroller[axis] + scroller[size], axis === 'y' ? foot() : SCREEN.width);
    if (box[axis] >= scroller[axis] && box[axis] + box[size] <= end) continue;
    const middle = (end - scroller[axis] - box[size]) / 2;
    const most = Math.max(0, content[size] - scroller[size]);
    const to = Math.max(0, Math.min(box[axis] - content[axis] - middle, most));
    if ((scrolled.get(view)?.[axis] ?? 0) === to) continue;
    const contentOffset = { x: 0, y: 0, [axis]: to };
    scrolled.set(view, contentOffset);
    const contentSize = { width: content.width, height: content.height };
    const nativeEvent = { contentOffset, contentSize, layoutMeasurement: { width, height } };
    view.props.onScroll?.({ nativeEvent, persist() {} });
    return true;
  }
  return false;
}

interface Fiber {
  type: unknown;
  child: Fiber;
  stateNode: object;
}
export interface Component {
  _reactInternals: Fiber;
}

/** Where a component stands that asks for it by its ref. */
export function boxOf({ _reactInternals: own }: Component): Box | undefined {
  let fiber = own;
  while (fiber && typeof fiber.type !== 'string') fiber = fiber.child;
  const root = layOut(screen.container, scrolled);
  return allIn(root).find(({ view }) => view.unstable_fiber?.stateNode === fiber?.stateNode);
}

type Told = (...frame: number[]) => void;

/** Answers what components ask of the native side. */
export function answerComponents() {
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => write());
  const { default: methods } = jest.requireActual<{ default: Record<string, jest.Mock> }>(
    '@react-native/jest-preset/jest/MockNativeMethods',
  );
  methods.measure.mockImplementation(function (this: Component, tell: Told) {
    const box = boxOf(this);
    if (box) tell(box.left, box.top, box.width, box.height, box.x, box.y);
  });
  methods.measureInWindow.mockImplementation(function (this: Component, tell: Told) {
    const box = boxOf(this);
    if (box) tell(box.x, box.y, box.width, box.height);
  });
  methods.measureLayout.mockImplementation(function (
    this: Component,
    other: Component,
    tell: Told,
  ) {
    const [box, frame] = [boxOf(this), boxOf(other)];
    if (box && frame) tell(box.x - frame.x, box.y - frame.y, box.width, box.height);
  });
  // What the system moves is there at once.
  NativeModules.NativeAnimatedModule.startAnimatingNode = (
    _animation: number,
    _value: number,
    { toValue: value }: { toValue?: number },
    end: (result: object) => void,
  ) => setImmediate(() => end({ finished: true, value }));
}
