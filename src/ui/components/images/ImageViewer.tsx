/*
 * Shows one picture that can be pinched, dragged and double-tapped, or hands a long one to
 * `CarouselItem` to be scrolled. The layout gives the page and loading gives the picture's size;
 * once both are known, `fitEnlarged` makes the box that decides between the two. Until then the
 * zooming branch renders, and it is also the one that loads the picture first. The gestures write
 * the shared values `scale`, `x` and `y`, and `zoom` turns them into a transform.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Picture, type PictureSource } from '@/platform/picture';
import { useScreenSize } from '@/platform/screen';
import { Color, Layout, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import { CarouselItem } from './CarouselItem';
import { fitEnlarged } from './fit';
import { FullScreen } from './FullScreen';
import { PictureGround } from './PictureGround';

interface Props {
  source?: PictureSource;
  onClose: () => void;
}

/**
 * The largest scale a pinch can reach.
 */
const closest = 4;
const styles = StyleSheet.create({
  header: Style({ layout: ['row'], flex: 'end', py: 13, px: 15, z: 1 }),
  // A browser would drag the picture away instead of moving it.
  picture: { flex: 1, pointerEvents: 'none' },
});

/** One picture on a black screen; two fingers or a double tap enlarge it. */
export default function ImageViewer({ source, onClose }: Props) {
  const window = useScreenSize();
  const [page, setPage] = useState({ width: 0, height: 0 });
  const [size, setSize] = useState<typeof page>();
  // The app's own pictures are made for any ground.
  const address = typeof source === 'string' ? source : undefined;
  // Without an address, a loaded size and a measured page there is no box, hence no white ground
  // and no switch to scrolling.
  const box = address && size && page.height > 0 ? fitEnlarged(size, page) : undefined;
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  // Animates to the scale `next` and pulls the offset back within reach. At 2 on a screen 360 wide
  // the reach is 180, so an `x` of 250 returns to 180; at 1 the reach is 0 and the picture is
  // centered again. `next` must be at least 1, or the reach would turn negative; each caller sees
  // to that.
  const settle = (next: number) => {
    'worklet';
    const reachX = (window.width * (next - 1)) / 2;
    const reachY = (window.height * (next - 1)) / 2;
    scale.value = withTiming(next);
    x.value = withTiming(Math.min(reachX, Math.max(-reachX, x.value)));
    y.value = withTiming(Math.min(reachY, Math.max(-reachY, y.value)));
  };
  const pinch = usePinchGesture({
    onUpdate: (event) => {
      'worklet';
      // `scaleChange` is the factor since the last event, so it is multiplied in. The lower limit
      // of 0.7 lets the picture shrink a little under the fingers before `settle` brings it back
      // to 1.
      scale.value = Math.min(closest, Math.max(0.7, scale.value * event.scaleChange));
    },
    onDeactivate: () => {
      'worklet';
      settle(Math.max(1, scale.value));
    },
  });
  const pan = usePanGesture({
    onUpdate: (event) => {
      'worklet';
      // A picture at its fitted size has nowhere to go, so a drag leaves it centered.
      if (scale.value <= 1) return;
      x.value += event.changeX;
      y.value += event.changeY;
    },
    onDeactivate: () => {
      'worklet';
      // The offset is limited only here, on release. A pinch may run at the same time and hold the
      // scale below 1, hence the lower bound.
      settle(Math.max(1, scale.value));
    },
  });
  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    onActivate: () => {
      'worklet';
      // Any enlargement goes back to 1 first; only from the fitted size does a double tap enlarge.
      settle(scale.value > 1 ? 1 : 2.5);
    },
  });
  const gesture = useSimultaneousGestures(pinch, pan, doubleTap);
  // Moving stands before scaling, so `x` and `y` are screen points at any zoom. The other way
  // round, a drag of 10 at scale 2 would move the picture by 20.
  const zoom = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }));

  return (
    <FullScreen onClose={onClose}>
      <View style={styles.header}>
        <ThrottledPressable aria-label="닫기" hitSlop={13} onPress={onClose}>
          <VectorIcon name="close" size={24} color={Color.White} />
        </ThrottledPressable>
      </View>
      <View style={Layout.fit} onLayout={({ nativeEvent }) => setPage(nativeEvent.layout)}>
        {address && box && box.height > page.height ? (
          <CarouselItem item={address} viewHeight={page.height} />
        ) : (
          <GestureDetector gesture={gesture}>
            <Animated.View style={[Layout.fit, zoom]}>
              <View style={styles.picture}>
                {box && <PictureGround box={box} />}
                <Picture source={source} fit="contain" style={Layout.fit} onLoad={setSize} />
              </View>
            </Animated.View>
          </GestureDetector>
        )}
      </View>
    </FullScreen>
  );
}
