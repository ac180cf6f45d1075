/*
 * Turns the banners in a looping carousel, by timer and by swipe. Gesture callbacks run as
 * worklets and schedule `begin` and `end` on the React Native side, where the two share the
 * `swipe` ref: `begin` notes where finger and carousel stood, and `end` needs that when the swipe
 * was cancelled. In between, autoplay rests.
 */
import { useCallback, useRef, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import {
  Carousel,
  type CarouselPanGesture,
  type CarouselRef,
} from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';

import { useScreenSize } from '@/platform/screen';

import { BANNER_HEIGHT, BannerCard } from '../BannerCard';
import { bannerOn, DECIDED, INTERVAL, stepAfterCancelled, TURN } from './pages';
import type { PagerProps } from './types';

export default function CarouselPager({
  banners,
  onPress,
  onScrolling,
  isBannerFocused,
}: PagerProps) {
  const { width } = useScreenSize();
  const pager = useRef<CarouselRef>(null);
  const swipe = useRef({ x: 0, index: 0 });
  const [autoPlay, setAutoPlay] = useState(true);

  const begin = useCallback(
    (x: number) => {
      swipe.current = { x, index: pager.current?.getCurrentIndex() ?? 0 };
      // Otherwise a timed turn could start under the finger.
      setAutoPlay(false);
      onScrolling?.(true);
    },
    [onScrolling],
  );

  const end = useCallback(
    (x: number, isComplete: boolean) => {
      setAutoPlay(true);
      onScrolling?.(false);
      // The carousel brings a completed swipe to rest by itself.
      if (isComplete) return;
      // A finger that went 20 points to the right gives a step of -1. Begun on banner 0 of 3, that
      // leads to page -1, which `bannerOn` turns into banner 2.
      const page = swipe.current.index + stepAfterCancelled(x - swipe.current.x);
      pager.current?.scrollTo({ index: bannerOn(page, banners.length) });
    },
    [banners.length, onScrolling],
  );

  const configure = useCallback(
    (gesture: CarouselPanGesture) => {
      // The pan starts once the finger has gone far enough sideways, and gives up if it goes that
      // far up or down first, which leaves the touch to the scrolling page.
      gesture
        .activeOffsetX([-DECIDED, DECIDED])
        .failOffsetY([-DECIDED, DECIDED])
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
        renderItem={({ index }) => <BannerCard banners={banners} index={index} onPress={onPress} />}
      />
    </GestureHandlerRootView>
  );
}
