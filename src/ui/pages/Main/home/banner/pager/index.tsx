/*
 * Turns banners in the browser by sliding a track with the Web Animations API. Pages are numbered
 * without bounds; the current one and its two neighbours are drawn, and `bannerOn` finds the
 * banner for each. Timer, keyboard focus and swipes all go through `turn`, which stores the new
 * page with an offset, and a layout effect then slides the track from that offset to zero. While
 * `isHeld` is set, the timer rests.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

import { useScreenSize } from '@/platform/screen';

import { BANNER_HEIGHT, BannerCard } from '../BannerCard';
import { bannerOn, INTERVAL, stepAfter, stepAfterCancelled, TURN } from './pages';
import type { Pager } from './types';
import { useSwipe } from './useSwipe';

// In points: browsers move what is given in percent with the scripts, not beside them.
const shifted = (x: number) => `translateX(${x}px)`;

export const BannerPager = (({ banners, onPress, onScrolling, isBannerFocused }) => {
  const { width } = useScreenSize();
  const view = useRef<HTMLDivElement>(null);
  const track = useRef<HTMLDivElement>(null);
  // `at` is the track's offset when the finger took hold, `shift` the one it is dragged to. As a
  // ref it lets the track follow the finger without a render.
  const held = useRef({ at: 0, shift: 0 });
  /** The page shown, and how far beside its place the track begins to slide there. */
  const [move, setMove] = useState({ page: 0, shift: 0 });
  const { page, shift } = move;
  const [isHeld, setHeld] = useState(false);
  const [isStill, setStill] = useState(false);

  // Measured on screen, so that it includes a drag or a slide under way, which the state knows
  // nothing of.
  const shiftNow = () =>
    track.current!.getBoundingClientRect().left - view.current!.getBoundingClientRect().left;
  // The new page's place lies `step` widths further on, and the offset makes up for that so
  // nothing jumps. At a width of 400, a track dragged to -150 that turns by 1 starts at -150 + 400
  // = 250.
  const turn = (step: number) => setMove({ page: page + step, shift: shiftNow() + step * width });
  /** A page that turned away would take the keyboard's focus along. */
  const stayOn = (each: number) => {
    setHeld(true);
    if (each !== page) turn(each - page);
  };
  // Sees the current page and width without making the timer's effect depend on the width.
  const turnOn = useEffectEvent(() => turn(1));

  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(setStill);
  }, []);
  // `page` changes when a turn starts, so the 3000 ms include the slide of 1000 ms. A turn by hand
  // starts the wait anew too.
  useEffect(() => {
    if (isHeld || !isBannerFocused) return;
    const timer = setTimeout(() => turnOn(), INTERVAL);
    return () => clearTimeout(timer);
  }, [isHeld, isBannerFocused, page]);
  // Runs before the browser paints, so the newly placed pages are not seen without their offset.
  // `turn` stores a new object each time, so even a step of 0 comes through here and slides a
  // dragged track back.
  useLayoutEffect(() => {
    const { page, shift } = move;
    track.current!.style.transform = '';
    if (shift === 0) return;
    const slide = track.current!.animate(
      { transform: [shifted(shift), shifted(0)] },
      { duration: isStill ? 0 : TURN, easing: 'ease' },
    );
    // An offset of zero marks the slide as over, which makes the neighbours inert. A cancelled
    // slide does not get here.
    slide.onfinish = () => setMove({ page, shift: 0 });
    return () => slide.cancel();
  }, [move, isStill]);

  const drag = (moved: number) => {
    // Only one neighbour is drawn on either side, so beyond one width the track would show
    // nothing.
    const to = Math.min(Math.max(held.current.at + moved, -width), width);
    held.current.shift = to;
    track.current!.style.transform = shifted(to);
  };
  const swipe = useSwipe({
    onBegin() {
      // Has to be measured first: cancelling the slide drops the track to its place, and `drag(0)`
      // then puts it back where the finger caught it.
      held.current.at = shiftNow();
      track.current!.getAnimations().forEach((slide) => slide.cancel());
      drag(0);
      setHeld(true);
      onScrolling?.(true);
    },
    onMove: drag,
    onEnd({ moved, speed }, isCancelled) {
      // The signs are reversed because a finger going left leads to the next page. At a width of
      // 400, a shift of -240 is 0.6 pages on, which a slow release rounds to 1.
      const step = isCancelled
        ? stepAfterCancelled(moved)
        : stepAfter(-held.current.shift / width, -speed / width);
      turn(step);
      setHeld(false);
      onScrolling?.(false);
    },
  });

  return (
    <div ref={view} style={styles.view} {...swipe} onBlur={() => setHeld(false)}>
      <div ref={track} style={styles.track}>
        {[page - 1, page, page + 1].map((each) => (
          <div
            key={each}
            // A banner that is just leaving can still be pressed.
            inert={each !== page && shift === 0}
            onFocus={({ target }) => {
              if (target.matches(':focus-visible')) stayOn(each);
            }}
            style={{ ...styles.page, left: (each - page) * width }}
          >
            <BannerCard
              banners={banners}
              index={bannerOn(each, banners.length)}
              onPress={onPress}
            />
          </div>
        ))}
      </div>
    </div>
  );
}) satisfies Pager as Pager;

const styles = {
  view: {
    position: 'relative',
    height: BANNER_HEIGHT,
    overflow: 'clip',
    touchAction: 'pan-y',
    userSelect: 'none',
    WebkitUserSelect: 'none',
  },
  track: { height: '100%', willChange: 'transform' },
  page: { position: 'absolute', top: 0 },
} as const;
