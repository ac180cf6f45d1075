import type { ShownToast, ToastHandle, ToastOptions } from './types';

const BOTTOM = -42;
const DURATION = 2000;

let shown: ShownToast | undefined;
let lastHandle: ToastHandle = 0;
const listeners = new Set<() => void>();

function update(next: ShownToast | undefined) {
  shown = next;
  listeners.forEach((listener) => listener());
}

let hideCurrent = () => {};

/**
 * Toasts lie near the same edge, whoever draws them: a new one takes the place of the one before.
 */
export function takeTurn(hide: () => void) {
  hideCurrent();
  hideCurrent = hide;
}

/** Toasts over every screen. They belong to no screen, so they outlive the one that raised them. */
export const toast = {
  show(options: ToastOptions): ToastHandle {
    const handle = ++lastHandle;
    const hide = () => toast.hide(handle);
    takeTurn(hide);
    const { position = BOTTOM, duration = DURATION } = options;
    update({ handle, options, position, duration });
    setTimeout(hide, duration);
    return handle;
  },

  /** Takes a text away that a page tells better. */
  takeBack(text: string) {
    if (shown?.options.text === text) toast.hide(shown.handle);
  },

  hide(handle: ToastHandle) {
    if (shown?.handle !== handle) return;
    const { onHidden } = shown.options;
    update(undefined);
    onHidden?.();
  },
};

export const toastStore = {
  get: () => shown,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
