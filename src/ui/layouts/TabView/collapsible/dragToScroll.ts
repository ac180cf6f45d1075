/**
 * Turns wheel, touch and keyboard focus on an element into changes of a page's `scrollTop`. The
 * page is asked for at each scroll, so input reaches whichever one is current. Touch moves record
 * a speed in pixels per millisecond, which the glide after lifting uses up frame by frame. The
 * returned function ends the glide and, through one signal, removes the listeners.
 */
const SLOWING = 325;

/** Lets wheel, finger and the Tab key scroll a page from an element that lies over it. */
export function dragToScroll(element: HTMLElement, getPage: () => HTMLElement | undefined) {
  const controller = new AbortController();
  const options = { passive: true, signal: controller.signal };
  let last = { y: 0, time: 0 };
  let speed = 0;
  let frame = 0;

  const scroll = (distance: number) => {
    const page = getPage();
    if (page) page.scrollTop += distance;
  };
  const stop = () => cancelAnimationFrame(frame);
  const glide = (time: number) => {
    // A frame's time can lie before that of the last touch; a negative span would scroll
    // backwards.
    const passed = Math.max(time - last.time, 0);
    last.time = time;
    scroll(speed * passed);
    // Slows by time, not by frame count: 1 px/ms falls below 0.02 after about 1.3 seconds at any
    // refresh rate.
    speed *= Math.exp(-passed / SLOWING);
    if (Math.abs(speed) > 0.02) frame = requestAnimationFrame(glide);
  };

  element.addEventListener(
    'wheel',
    ({ deltaX, deltaY }) => {
      if (Math.abs(deltaY) > Math.abs(deltaX)) scroll(deltaY);
    },
    options,
  );
  element.addEventListener(
    'touchstart',
    ({ touches, timeStamp }) => {
      speed = 0;
      last = { y: touches[0].clientY, time: timeStamp };
    },
    options,
  );
  element.addEventListener(
    'touchmove',
    ({ touches, timeStamp }) => {
      const distance = last.y - touches[0].clientY;
      speed = distance / Math.max(timeStamp - last.time, 1);
      last = { y: touches[0].clientY, time: timeStamp };
      scroll(distance);
    },
    options,
  );
  element.addEventListener(
    'touchend',
    ({ timeStamp }) => {
      // A finger that rested for 50 ms before lifting starts no glide.
      if (timeStamp - last.time < 50) frame = requestAnimationFrame(glide);
    },
    options,
  );
  // A browser scrolls no more than the page itself to what the keyboard has reached.
  element.addEventListener(
    'focusin',
    ({ target }) => {
      if (!(target instanceof Element) || !target.matches(':focus-visible')) return;
      const edge = element.parentElement!.getBoundingClientRect().top;
      // Moves up only: a target 120 px above the edge scrolls by -120, one below it by 0.
      scroll(Math.min(0, target.getBoundingClientRect().top - edge));
    },
    options,
  );
  window.addEventListener('touchstart', stop, { ...options, capture: true });

  return () => {
    stop();
    controller.abort();
  };
}
