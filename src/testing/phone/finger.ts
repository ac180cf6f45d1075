/*
 * Acts as a user's finger on the laid-out screen. `find` picks views by their words, `reach`
 * checks that a touch at the middle would meet the view, and `press` calls the handlers in the
 * order of a touch. The waiting methods of `finger` do their search inside `waitFor`, so an error
 * thrown there means "not yet" until the time is up, and then becomes the reason the test fails.
 */
import { act, waitFor } from '@testing-library/react-native/pure';
import { DeviceEventEmitter, Platform } from 'react-native';

import { foot, write, writtenField } from './keyboard';
import { type Box, isScroll, type Point, SCREEN, textOf } from './layout';
import { hit, isWithin, shownIn } from './order';
import { menu } from './packages';
import { allIn, around, look, scrollTo } from './screen';
import { takesFirstPress } from './styleFaults';

const soon = { timeout: 30_000, interval: 20 };

const labelOf = ({ view: { props } }: Box) => props.accessibilityLabel ?? props['aria-label'];
/**
 * A label stands in for the view's text. Boxes with neither add nothing, as `flatMap` drops the
 * empty list.
 */
const wordsIn = (boxes: Box[]) =>
  boxes
    .flatMap((box) => labelOf(box) ?? (box.view.type === 'Text' ? textOf(box.view) : []))
    .join(' | ');
const nameOf = (box?: Box) => (box && (wordsIn(allIn(box)) || box.view.type)) ?? 'nothing';
const middleOf = ({ x, y, width, height }: Box) => ({ x: x + width / 2, y: y + height / 2 });

/**
 * With the keyboard open, `foot()` is 844 - 300 = 544, so a point at 600 is behind it. When it is
 * closed, no point fits both conditions.
 */
const isBehindKeyboard = ({ y }: Point) => y > foot() && y < SCREEN.height;

type Name = string | RegExp;

/** The innermost views that bear a text or a label. */
function find(root: Box, name: Name): Box[] {
  // A string must match the whole text apart from outer spaces; a pattern may match a part.
  const fits = (text?: string) =>
    typeof name === 'string' ? text?.trim() === name : name.test(text ?? '');
  const shown = shownIn(root);
  const found = shown.filter((box) => {
    const { type, props } = box.view;
    if (fits(labelOf(box))) return true;
    return (
      (type === 'Text' && fits(textOf(box.view))) ||
      (type === 'TextInput' && fits(props.placeholder))
    );
  });
  if (!found.length) throw new Error(`there is no "${name}" in: ${wordsIn(shown)}`);
  // When a button's label and the text inside it both fit, only the text stays.
  return found.filter(
    (box) => !found.some((other) => other !== box && around(other).includes(box)),
  );
}

/** What a touch on a view presses. */
const buttonOf = (box?: Box) =>
  around(box).find(({ view: { props } }) => props.onStartShouldSetResponder || props.onPress);

/** Where a finger can press a view, or why it can't. */
function reach(root: Box, box: Box) {
  const at = middleOf(box);
  const fail = (reason: string) => new Error(`"${nameOf(box)}" ${reason}`);
  if (box.width < 1 || box.height < 1) throw fail('has no size');
  if (!isWithin({ x: 0, y: 0, ...SCREEN }, at)) throw fail('is off the screen');
  if (isBehindKeyboard(at)) throw fail('lies behind the keyboard');
  const target = hit(root, at);
  const button = buttonOf(box);
  // Landing on another view is fine if the same button answers there, as with an icon laid over
  // the button's text.
  const isMet = around(target).includes(box) || (!!button && buttonOf(target) === button);
  if (!target || !isMet) throw fail(`lies behind "${nameOf(target)}"`);
  if (button?.view.props.accessibilityState?.disabled) throw fail('is off');
  return { target, at };
}

const steps = ['onResponderGrant', 'onPressIn', 'onResponderRelease', 'onPress', 'onPressOut'];

function press({ target, at }: { target: Box; at: Point }) {
  const views = around(target).map(({ view }) => view);
  const isField = target.view.type === 'TextInput';
  // While a field is written in, a view that takes the first press uses it up to close the
  // keyboard, unless the touch is on a field.
  const isLost =
    writtenField() && !isField && views.some(({ type, props }) => takesFirstPress(type, props));
  const event = {
    nativeEvent: { pageX: at.x, pageY: at.y, touches: [], timestamp: Date.now() },
    currentTarget: { measure() {} },
    target: { tagName: `RN:${target.view.type}` },
    persist() {},
  };
  // The start of a touch reaches all views around the point, even if the press is then lost.
  for (const { props } of views) props.onTouchStart?.(event);
  if (isLost) return write();
  // The first view that accepts the touch gets all the steps. A view that answers false is passed
  // over unless it has `onPress`.
  const { props } =
    views.find((view) => view.props.onStartShouldSetResponder?.(event) || view.props.onPress) ?? {};
  for (const step of steps) props?.[step]?.(event);
  if (isField && target.view.props.editable !== false) write(target.view);
}

/** It meets what lies on top, waits for what is to come, and fails with the reason. */
export const finger = {
  async tap(name: Name) {
    const run = await waitFor(() => {
      const root = look();
      if (menu.isOpen()) return menu.find(name);
      const box = find(root, name).at(-1)!;
      // Scrolling moves the boxes, so the next try has to lay them out afresh.
      if (scrollTo(box)) throw new Error(`"${name}" is on its way`);
      const place = reach(root, box);
      return () => press(place);
    }, soon);
    // The press stays outside `waitFor`, or a repeated try could press twice.
    await act(async () => run());
  },
  async type(name: Name, text: string) {
    await finger.tap(name);
    // Looked up again, because the tap may have drawn the field anew with other handlers.
    const { props } = find(look(), name).at(-1)!.view;
    await act(async () => props.onChangeText?.(text));
  },
  /** Leaves a page by the key of Android, or by the button that iPhones need for it. */
  async leave(button: Name) {
    if (Platform.OS === 'ios') return finger.tap(button);
    // While somebody writes, the first press only closes the keyboard.
    await act(async () => write());
    await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
  },
  /** Pushes the page up from where a text stands. */
  push: (name: Name) =>
    waitFor(() => {
      const root = look();
      // Moves nothing: it checks that whatever the finger meets there sits in a view that scrolls
      // up and down.
      const target = hit(root, middleOf(find(root, name).at(-1)!));
      const scrolls = ({ view }: Box) => isScroll(view) && !view.props.horizontal;
      if (!around(target).some(scrolls)) throw new Error(`"${nameOf(target)}" keeps the finger`);
    }, soon),
  /** Waits for a text that need not be touched. */
  sees: (name: Name) =>
    waitFor(() => {
      // One view with a size and clear of the keyboard is enough.
      const shown = find(look(), name).filter(({ width, height }) => width && height);
      if (!shown.length) throw new Error(`"${name}" has no size`);
      if (shown.every((box) => isBehindKeyboard(middleOf(box))))
        throw new Error(`"${name}" lies behind the keyboard`);
    }, soon),
};
