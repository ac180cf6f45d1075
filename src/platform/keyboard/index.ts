import type { KeyboardAbility } from './types';

const isField = (target: unknown) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** A browser takes the focus off a field, and shrinks the page, by itself. */
export const keyboard = {
  makeWay: () => {},
  closeOnTouch: () => {},
  // It tells nothing of a keyboard, which goes where no field has the focus.
  onClosed(run) {
    const leave = ({ target, relatedTarget }: FocusEvent) =>
      isField(target) && !isField(relatedTarget) && run();
    document.addEventListener('focusout', leave);
    return () => document.removeEventListener('focusout', leave);
  },
  useTop: () => undefined,
  coversPage: false,
} satisfies KeyboardAbility as KeyboardAbility;
