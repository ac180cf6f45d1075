import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { keyboard } from '../keyboard';
import { whenPageChanges } from '../navigation';

let shown: ReactNode;
const listeners = new Set<() => void>();

function draw(next: ReactNode) {
  shown = next;
  listeners.forEach((listener) => listener());
}

/**
 * What lies over the whole app, headers and sheets included: a menu, or the system's kind of sheet.
 * It goes with the page on which it was opened.
 */
export const overlay = {
  /** Takes the place of what lies there. Returns what takes it away, and nothing else. */
  show(content: ReactNode) {
    keyboard.makeWay();
    draw(content);
    const stop = whenPageChanges(() => hide());
    const hide = () => {
      stop();
      if (shown === content) draw(undefined);
    };
    return hide;
  },
  hide: () => draw(undefined),
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const get = () => shown;

/** Drawn once, by the app's root. */
export function Overlay() {
  const content = useSyncExternalStore(subscribe, get, get);
  return content ? <View style={StyleSheet.absoluteFill}>{content}</View> : null;
}
