/*
 * Shows pictures side by side in a paged scroll view, with arrows and a count when there is more
 * than one. The index in state decides the count and which arrows appear. It is set from two
 * sides: an arrow sets it at once through move, and a swipe sets it through follow as the strip
 * scrolls. The goal ref keeps the two apart.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { useScreenSize } from '@/platform/screen';
import type { UploadFile } from '@/records/community';
import { Color, Radius, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { UrlImageWithPopup } from '@/ui/components/images/UrlImageWithPopup';
import { usePager } from '@/ui/components/images/usePager';
import { SlideViewer } from '@/ui/components/images/viewers';
import { ScrollView, Text } from '@/ui/components/native';

const HEIGHT = 280;
/** Beside the strip. */
const MARGINS = 32;

interface ArrowProps {
  way: 'back' | 'forward';
  onPress: () => void;
}

const Arrow = ({ way, onPress }: ArrowProps) => (
  <ThrottledPressable
    aria-label={way === 'back' ? '이전 사진' : '다음 사진'}
    hitSlop={8}
    style={[styles.arrow, way === 'back' ? styles.left : styles.right]}
    onPress={onPress}
  >
    <VectorIcon name={`chevron-${way}`} size={18} color={Color.White} />
  </ThrottledPressable>
);

/** The pictures of a post, one at a time. */
export function ImageStrip({ images }: { images: readonly UploadFile[] }) {
  // Each picture is exactly this wide, so picture n starts at n * width. Both move and follow rely
  // on that.
  const width = useScreenSize().width - MARGINS;
  const [index, setIndex] = useState(0);
  const strip = usePager(width, index);
  /** Where an arrow has sent the strip, which passes other pictures on its way. */
  const goal = useRef<number>(undefined);
  // A picture without an address keeps its place as an empty string, so place still points at the
  // same picture in the viewer.
  const urls = images.map(({ fileUrl = '' }) => fileUrl);
  // The goal is set before scrolling, so that the scroll events this causes are already recognised
  // as an arrow's. With a width of 343, going to index 2 scrolls to 686.
  const move = (next: number) => {
    goal.current = next;
    strip.current?.scrollTo({ x: next * width });
    setIndex(next);
  };
  // Without a goal the nearest picture counts: at width 343, an offset of 500 gives 1 and 520
  // gives 2. With a goal the index is already right, so offsets are ignored until one is less than
  // a pixel from it, which ends the goal.
  const follow = (x: number) => {
    if (goal.current === undefined) setIndex(Math.round(x / width));
    else if (Math.abs(x - goal.current * width) < 1) goal.current = undefined;
  };
  return (
    <View style={styles.frame}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        scrollEventThrottle={16}
        onTouchStart={() => {
          // A finger can stop the strip before it reaches the goal. If the goal stayed, follow
          // would ignore the swipe and the count would stand still.
          goal.current = undefined;
        }}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      >
        {images.map(({ id, fileUrl }, place) => (
          <UrlImageWithPopup
            key={`${id}-${place}`}
            url={fileUrl}
            width={width}
            height={HEIGHT}
            resizeMode="contain"
            bgColor={Color.Transpanrent}
            viewer={(close) => (
              <SlideViewer headerShown imageUrls={urls} currentIndex={place} onClose={close} />
            )}
          />
        ))}
      </ScrollView>
      {images.length > 1 && (
        <>
          {index > 0 && <Arrow way="back" onPress={() => move(index - 1)} />}
          {index < images.length - 1 && <Arrow way="forward" onPress={() => move(index + 1)} />}
          <View style={styles.place}>
            <Text style={styles.count}>{`${index + 1} / ${images.length}`}</Text>
          </View>
        </>
      )}
    </View>
  );
}

const styles = {
  frame: Style({ h: HEIGHT, mt: 16, r: Radius.md, bgColor: Color.Grayscale_7 }),
  arrow: Style({
    layout: ['center'],
    position: { t: HEIGHT / 2 - 16 },
    w: 32,
    h: 32,
    r: 16,
    bgColor: Color.Scrim_30,
  }),
  left: { left: 8 },
  right: { right: 8 },
  place: Style({
    position: { b: 12 },
    self: 'center',
    px: 10,
    py: 3,
    r: 12,
    bgColor: Color.Scrim_50,
  }),
  count: Style({ t: 'c1-m', tColor: Color.White }),
};
