/*
 * Answers components that ask for their place, which without a phone nobody would. `boxOf` leads
 * from a component to its native view and on to the box that `lay` worked out; the measuring mocks
 * pass that box on in the argument order of React Native.
 */
import { Keyboard, NativeModules } from 'react-native';

import { write } from './keyboard';
import type { Box } from './layout';
import { allIn, lay } from './screen';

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
  // Host views have a string as type, components a function or class, so this goes down to the
  // first host view.
  let fiber = own;
  while (fiber && typeof fiber.type !== 'string') fiber = fiber.child;
  const root = lay();
  // React may hold two fibers for one view, but both share the `stateNode`, so that is what is
  // compared.
  return allIn(root).find(({ view }) => view.unstable_fiber?.stateNode === fiber?.stateNode);
}

type Told = (...frame: number[]) => void;

/** Answers what components ask of the native side. */
export function answerComponents() {
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => write());
  const { default: methods } = jest.requireActual<{ default: Record<string, jest.Mock> }>(
    '@react-native/jest-preset/jest/MockNativeMethods',
  );
  // A `function`, because `this` is the measured component; without a box the callback is not
  // called.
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
