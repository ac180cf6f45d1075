import { type MouseEvent, type PointerEvent, useRef } from 'react';

import { intentOf } from './pages';

/** In points to the right, and in points per millisecond. */
export interface Swipe {
  moved: number;
  speed: number;
}

interface Listeners {
  onBegin: () => void;
  onMove: (moved: number) => void;
  onEnd: (swipe: Swipe, isCancelled: boolean) => void;
}

/** A browser still reports a click after a swipe. */
const CLICK_AFTER_SWIPE = 300;
/** A finger that has not moved for so long stands still. */
const STILL = 50;

/** Sideways swipes over an element whose `touch-action` leaves the vertical ones to the browser. */
export function useSwipe({ onBegin, onMove, onEnd }: Listeners) {
  const touch = useRef<{ x: number; y: number }>(undefined);
  const swipe = useRef<{ from: number; x: number; time: number; speed: number }>(undefined);
  const endedAt = useRef(-Infinity);

  const end = ({ isPrimary, timeStamp }: PointerEvent, isCancelled: boolean) => {
    if (!isPrimary) return;
    const ended = swipe.current;
    touch.current = undefined;
    swipe.current = undefined;
    if (!ended) return;
    endedAt.current = timeStamp;
    const { from, x, time, speed } = ended;
    onEnd({ moved: x - from, speed: timeStamp - time > STILL ? 0 : speed }, isCancelled);
  };

  return {
    onPointerDown({ isPrimary, button, clientX: x, clientY: y }: PointerEvent) {
      if (isPrimary && button === 0) touch.current = { x, y };
    },
    onPointerMove(event: PointerEvent) {
      const { isPrimary, buttons, clientX: x, clientY: y, timeStamp: time } = event;
      if (!isPrimary || !touch.current) return;
      if (swipe.current) {
        const { from, speed, ...last } = swipe.current;
        const latest = (x - last.x) / Math.max(time - last.time, 1);
        swipe.current = { from, x, time, speed: (speed + latest) / 2 };
        onMove(x - from);
        return;
      }
      const intent = intentOf(x - touch.current.x, y - touch.current.y);
      // A mouse may also have been released elsewhere.
      if (intent === 'scroll' || buttons === 0) touch.current = undefined;
      else if (intent === 'swipe') {
        event.currentTarget.setPointerCapture(event.pointerId);
        swipe.current = { from: x, x, time, speed: 0 };
        onBegin();
      }
    },
    onPointerUp: (event: PointerEvent) => end(event, false),
    onPointerCancel: (event: PointerEvent) => end(event, true),
    onClickCapture(event: MouseEvent) {
      if (event.timeStamp - endedAt.current < CLICK_AFTER_SWIPE) event.stopPropagation();
    },
  };
}
