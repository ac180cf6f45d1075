import type { FocusOn } from './types';

/** What had the focus before the element that has it. */
let previous: EventTarget | null = null;
const opened: HTMLElement[] = [];
let titles = 0;

if (typeof document !== 'undefined')
  document.addEventListener('focusin', ({ target, relatedTarget }) => {
    // The Tab key would go on through the page beneath, where nobody sees it.
    const last = opened.at(-1);
    const isBeneath = (target as Element).closest('[aria-hidden=true]');
    const isBesideMenu = last?.role === 'menu' && !last.contains(target as Element);
    if (last && (isBeneath || isBesideMenu)) return last.focus({ preventScroll: true });
    previous = relatedTarget;
  });

/** What a screen reader says of a dialog that takes the focus: its title, or what stands first. */
function nameByTitle(dialog: HTMLElement) {
  const title =
    dialog.querySelector('h1, h2, [role=heading]') ?? dialog.querySelector('[dir=auto]');
  if (!title || dialog.ariaLabel) return;
  title.id ||= `title-${++titles}`;
  dialog.setAttribute('aria-labelledby', title.id);
}

export const focusOn = ((view) => {
  const element = view as unknown as HTMLElement | null;
  if (!element) return;
  const { activeElement } = document;
  // A field in the view may have taken the focus by itself.
  const isInside = element.contains(activeElement);
  const before = isInside ? previous : activeElement;
  opened.push(element);
  if (element.role === 'dialog') nameByTitle(element);
  if (!isInside) element.focus({ preventScroll: true });
  return () => {
    opened.splice(opened.indexOf(element), 1);
    const isLost = !document.activeElement || document.activeElement === document.body;
    if (isLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}) satisfies FocusOn as FocusOn;
