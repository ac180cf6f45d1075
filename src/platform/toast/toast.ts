import type { ShownToast, ToastHandle, ToastOptions } from './types';

const BOTTOM = -42;
const DURATION = 2000;

let shown: readonly ShownToast[] = [];
let lastHandle: ToastHandle = 0;
const listeners = new Set<() => void>();

function update(toasts: readonly ShownToast[]) {
  shown = toasts;
  listeners.forEach((listener) => listener());
}

/** Toasts over every screen. They belong to no screen, so they outlive the one that raised them. */
export const toast = {
  show(options: ToastOptions): ToastHandle {
    const handle = ++lastHandle;
    const { position = BOTTOM, duration = DURATION } = options;
    update([...shown, { handle, options, position, duration }]);
    setTimeout(() => toast.hide(handle), duration);
    return handle;
  },

  hide(handle: ToastHandle) {
    const hidden = shown.find((entry) => entry.handle === handle);
    if (!hidden) return;
    update(shown.filter((entry) => entry !== hidden));
    hidden.options.onHidden?.();
  },
};

export const toastStore = {
  get: () => shown,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
