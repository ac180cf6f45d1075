/*
 * Turns banners in a looping carousel, by itself and by sideways swipes. The pan gesture's
 * callbacks run as worklets and schedule `begin` and `end` on the React Native side. These share
 * the `swipe` ref, stop and restart autoplay and tell the parent about scrolling.
 */
import { useCallback, useRef, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import {
  Carousel,
  type CarouselPanGesture,
  type CarouselRef,
} from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';

import { BANNER_HEIGHT, BannerCard } from './BannerCard';
import type { PagerProps } from './RollingBanner';
import { useScreenSize } from '@/platform/screen';

const TURN = 1000;
/**
 * Runs from the start of one turn to the start of the next, so the carousel is given 3000 - 1000 =
 * 2000 ms of rest.
 */
const INTERVAL = 3000;
/** A browser still reports a click after a swipe. */
const CLICK_AFTER_SWIPE = 300;

export default function BannerPager({
  banners,
  onPress,
  onScrolling,
  isBannerFocused,
}: PagerProps) {
  const { width } = useScreenSize();
  const pager = useRef<CarouselRef>(null);
  // A ref, since changing it needs no render. `endedAt` starts at 0, so that presses before the
  // first swipe get through.
  const swipe = useRef({ x: 0, index: 0, endedAt: 0 });
  const [autoPlay, setAutoPlay] = useState(true);

  const begin = useCallback(
    (x: number) => {
      // With Infinity as its end, the time since the swipe comes out as -Infinity, so no press
      // counts while the finger is still turning.
      swipe.current = { x, index: pager.current?.getCurrentIndex() ?? 0, endedAt: Infinity };
      setAutoPlay(false);
      onScrolling?.(true);
    },
    [onScrolling],
  );

  const end = useCallback(
    (x: number, isComplete: boolean) => {
      swipe.current.endedAt = Date.now();
      setAutoPlay(true);
      onScrolling?.(false);
      // The carousel settles a completed swipe itself; only a cancelled one needs its page chosen
      // here.
      if (isComplete) return;
      const step = x > swipe.current.x ? -1 : 1;
      const count = banners.length;
      // Adding the count keeps the remainder from going negative: from banner 0 of 3 a step of -1
      // gives (0 - 1 + 3) % 3 = 2.
      pager.current?.scrollTo({ index: (swipe.current.index + step + count) % count });
    },
    [banners.length, onScrolling],
  );

  const configure = useCallback(
    (gesture: CarouselPanGesture) => {
      // Leaves vertical panning to the browser, so that a finger on the banner can still scroll
      // the page.
      gesture.config.touchAction = 'pan-y';
      gesture
        .activeOffsetX([-10, 10])
        .failOffsetY([-10, 10])
        .onStart((event) => {
          'worklet';
          scheduleOnRN(begin, event.absoluteX);
        })
        .onEnd((event, isComplete) => {
          'worklet';
          scheduleOnRN(end, event.absoluteX, isComplete);
        });
    },
    [begin, end],
  );

  return (
    <GestureHandlerRootView style={{ width, height: BANNER_HEIGHT }}>
      <Carousel
        ref={pager}
        data={banners}
        loop
        autoplay={autoPlay && isBannerFocused}
        // The pause begins when a turn has ended.
        autoplayInterval={INTERVAL - TURN}
        animation={{ type: 'timing', duration: TURN }}
        itemSize={width}
        style={{ width, height: BANNER_HEIGHT }}
        onConfigurePanGesture={configure}
        renderItem={({ item, index }) => (
          <BannerCard
            banner={item}
            counter={`${index + 1}/${banners.length}`}
            onPress={() => {
              if (Date.now() - swipe.current.endedAt > CLICK_AFTER_SWIPE) onPress(index);
            }}
          />
        )}
      />
    </GestureHandlerRootView>
  );
}
