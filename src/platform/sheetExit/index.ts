/*
 * Clones the screen into a fixed, inert frame over the same rectangle, slides the dialog down,
 * fades the backdrop and then removes the frame. The call must come while the element is still in
 * the document, because its rectangle, scroll positions and colour are read from it.
 */
import { StyleSheet } from 'react-native';

import type { AnimateExit } from './types';

const timing: KeyframeAnimationOptions = { duration: 200, easing: 'ease-in', fill: 'forwards' };

/** The rules behind the class names of the views. */
const viewRules = () =>
  (StyleSheet as unknown as { getSheet(): { textContent: string } }).getSheet().textContent;

/** Removed elements cannot move, so a picture of them does, which nothing can find or press. */
export const animateExit = ((screen) => {
  const element = screen as unknown as HTMLElement | null;
  if (!element?.animate || matchMedia('(prefers-reduced-motion: reduce)').matches) return;

  const { top, left, width, height } = element.getBoundingClientRect();
  // Another page covers the sheet already.
  if (!width) return;
  const frame = document.createElement('div');
  frame.inert = true;
  frame.style.cssText = `position:fixed;overflow:hidden;pointer-events:none;top:${top}px;left:${left}px;width:${width}px;height:${height}px;display:flex`;
  const picture = element.cloneNode(true) as HTMLElement;
  const rules = document.createElement('style');
  // The shadow root keeps the page's style sheets out as well, so the copy needs the rules inside
  // it.
  rules.textContent = viewRules();
  frame.attachShadow({ mode: 'closed' }).append(rules, picture);
  document.body.append(frame);

  const originals = element.querySelectorAll('*');
  // A clone starts unscrolled. Both queries list the elements in document order, so equal indexes
  // match, and the copy must already be in the page, as an element without layout cannot scroll.
  picture.querySelectorAll('*').forEach((copy, index) => {
    copy.scrollTop = originals[index].scrollTop;
  });
  const card = picture.querySelector<HTMLElement>('[role=dialog]');
  if (card) {
    // A CSS animation would start afresh on the inserted copy.
    card.style.animation = 'none';
    card.animate({ transform: ['none', 'translateY(100%)'] }, timing);
  }
  picture.style.animation = 'none';
  const { backgroundColor } = getComputedStyle(element);
  picture.animate({ backgroundColor: [backgroundColor, 'transparent'] }, timing).onfinish = () =>
    frame.remove();
}) satisfies AnimateExit as AnimateExit;
