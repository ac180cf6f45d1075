/*
 * Pages through pictures in a looping carousel, with an optional header that holds a counter and a
 * close button. With a header, its layout must come first: its height gives the page height, and
 * the carousel mounts only once that is above 0. The carousel then keeps its own position and
 * reports each page it settles on to `index`, which feeds the counter.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel, type CarouselPanGesture } from 'react-native-reanimated-carousel';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useScreenSize } from '@/platform/screen';
import { Color, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { CarouselItem } from './CarouselItem';
import { FullScreen } from './FullScreen';

interface Props {
  imageUrls: string[];
  /**
   * Counts from 0. The counter takes it on mounting only, so a later change does not move it.
   */
  currentIndex?: number;
  /**
   * Without the header there is no close button, and closing is left to what `FullScreen` listens
   * for.
   */
  headerShown?: boolean;
  watermarkShown?: boolean;
  onClose: () => void;
}

/**
 * `side` is as wide as the close glyph opposite it, which keeps the counter in the middle.
 */
const styles = StyleSheet.create({
  header: Style({ py: 13, px: 15 }),
  side: { width: 24 },
  counter: Style({ layout: ['fit'], t: 'h2-m', tColor: Color.White, tx: 'center' }),
});

/**
 * How far a finger moves before its direction is settled.
 */
const DECIDED = 10;

/** Long pictures scroll beneath the same finger. */
const turnSideways = (gesture: CarouselPanGesture) => {
  // Ten points sideways start the turning of the page; ten up or down make this gesture fail,
  // which leaves the drag to the `ScrollView` in `CarouselItem`.
  gesture.activeOffsetX([-DECIDED, DECIDED]).failOffsetY([-DECIDED, DECIDED]);
  // In a browser this leaves vertical panning to the page's own scrolling.
  gesture.config.touchAction = 'pan-y';
};

/** Pages through pictures on a black screen. Mount it to open it, unmount it in `onClose`. */
export default function SlideFullscreenImageView({
  imageUrls,
  currentIndex = 0,
  headerShown,
  watermarkShown,
  onClose,
}: Props) {
  const { width, height } = useScreenSize();
  const { top, bottom } = useSafeAreaInsets();
  const [index, setIndex] = useState(currentIndex);
  const [headerHeight, setHeaderHeight] = useState<number>();
  // The insets go off as well because `FullScreen` pads by them: a height of 800 with a header of
  // 50 and insets of 40 and 30 leaves 680. The 0 before the first layout holds the carousel back.
  const measured = headerHeight === undefined ? 0 : height - headerHeight - top - bottom;
  const pageHeight = headerShown ? measured : height;
  return (
    <FullScreen onClose={onClose}>
      {headerShown && (
        <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
          <Row style={styles.header}>
            <View style={styles.side} />
            <Text style={styles.counter}>{`${index + 1} / ${imageUrls.length}`}</Text>
            <ThrottledPressable aria-label="닫기" hitSlop={13} onPress={onClose}>
              <VectorIcon name="close" size={24} color={Color.White} />
            </ThrottledPressable>
          </Row>
        </View>
      )}
      {pageHeight > 0 && imageUrls.length > 0 && (
        <Carousel
          style={{ width, height: pageHeight }}
          data={imageUrls}
          loop
          defaultIndex={currentIndex}
          onSnapToItem={setIndex}
          onConfigurePanGesture={turnSideways}
          renderItem={({ item }) => (
            <CarouselItem item={item} viewHeight={pageHeight} watermarkShown={watermarkShown} />
          )}
        />
      )}
    </FullScreen>
  );
}
