import { navigationRef } from '@/platform/navigation';

const shownScreen = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

let tapped: string | undefined;

/** The second tap of a double tap was not meant for the screen that the first one opened. */
function keepFromNextScreen(event: MouseEvent) {
  const screen = shownScreen();
  if (event.detail > 1 && screen !== tapped) {
    event.stopPropagation();
    event.preventDefault();
  }
  tapped = screen;
}

/** A double click marks the nearest word, also where it was meant for a button. */
function keepFromMarkingText(event: MouseEvent) {
  if (event.detail < 2) return;
  const isOnButton = event.target instanceof Element && event.target.closest('[role=button]');
  if (isOnButton || shownScreen() !== tapped) event.preventDefault();
}

if (typeof document !== 'undefined') {
  window.addEventListener('click', keepFromNextScreen, true);
  window.addEventListener('mousedown', keepFromMarkingText);
}
