/** Farther than a hand trembles in a click. */
const START = 5;

type Axis = 'X' | 'Y';
const size = { X: 'Width', Y: 'Height' } as const;

function scrolls(element: Element, axis: Axis) {
  if (element[`scroll${size[axis]}`] <= element[`client${size[axis]}`]) return false;
  return /auto|scroll/.test(getComputedStyle(element)[`overflow${axis}`]);
}

function scrollerAround(target: EventTarget | null, axis: Axis) {
  let element = target instanceof Element ? target : null;
  while (element && !scrolls(element, axis)) element = element.parentElement;
  return element;
}

/** Pages that one turns are no lists: they have buttons or tabs. */
function listAround(target: EventTarget | null) {
  const list = scrollerAround(target, 'X');
  return list && getComputedStyle(list).scrollSnapType === 'none' ? list : null;
}

let held: { list: Element; x: number; isMoving: boolean } | undefined;

/**
 * Lists that lie sideways have no scroll bar, and a mouse cannot swipe: so it drags or turns its
 * wheel.
 */
const follow: { [Type in keyof WindowEventMap]?: (event: WindowEventMap[Type]) => void } = {
  wheel({ target, deltaX, deltaY }) {
    // On a page that scrolls itself, the wheel moves the page.
    if (deltaX || scrollerAround(target, 'Y')) return;
    listAround(target)?.scrollBy({ left: deltaY });
  },
  pointerdown({ target, pointerType, button, clientX }) {
    const list = pointerType === 'mouse' && button === 0 ? listAround(target) : null;
    held = list ? { list, x: clientX, isMoving: false } : undefined;
  },
  pointermove({ buttons, clientX }) {
    if (!held || !buttons) return;
    held.isMoving ||= Math.abs(held.x - clientX) > START;
    if (!held.isMoving) return;
    held.list.scrollLeft += held.x - clientX;
    held.x = clientX;
  },
  selectstart: (event) => held && event.preventDefault(),
  dragstart: (event) => held && event.preventDefault(),
  click(event) {
    if (held?.isMoving) {
      event.stopPropagation();
      event.preventDefault();
    }
    held = undefined;
  },
};

if (typeof document !== 'undefined') {
  for (const [type, listener] of Object.entries(follow)) {
    window.addEventListener(type, listener as EventListener, { capture: true });
  }
}
