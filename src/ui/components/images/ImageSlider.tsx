/*
 * Shows pages side by side in a paging scroll view, with arrows and dots, and opens the
 * full-screen viewer at the page that shows. `current` decides which arrows appear, which dot is
 * lit and where the viewer starts. It changes only through scroll events: an arrow merely asks the
 * pager to scroll, and `follow` notes the page once the slider has arrived.
 */
import { type ReactNode, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { Color, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { type GlyphName, VectorIcon } from '../icons/VectorIcon';
import { ScrollView } from '../native';
import { SlideDots } from './SlideDots';
import { usePager } from './usePager';
import { SlideViewer } from './viewers';

export interface ImageSliderProps {
  /**
   * The width of a page, and the unit that turns scroll offsets into page numbers. With 0 an
   * offset of 0 gives NaN, the test in `follow` fails, and `current` never changes.
   */
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Turns the arrows on. Even then, each shows only where there is a page on its side.
   */
  buttonEnabled?: boolean;
  buttonSize?: number;
  buttonColor?: string;
  /** Dots on the pictures. */
  dotEnabled?: boolean;
  /** Dots below them. */
  dotOutSide?: boolean;
  /**
   * Has no default here: left undefined, it lets `SlideDots` use its own.
   */
  dotColor?: string;
  inactiveDotColor?: string;
}

/**
 * The three lists are matched by position: the entry at `index` in one belongs to the same picture
 * in the others, so they must keep the same order.
 */
interface Props extends ImageSliderProps {
  /** A page each. */
  images: readonly ReactNode[];
  /** What a press opens on the whole screen. */
  imageUrls: string[];
  /** What is printed on each. */
  texts?: readonly (string | undefined)[];
}

interface TurnProps {
  icon: GlyphName;
  label: string;
  size: number;
  color: string;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

/**
 * Spans the full height of the slider with the glyph in the middle, so the press area is a tall
 * strip, not just the circle.
 */
const Turn = ({ icon, label, size, color, style, onPress }: TurnProps) => (
  <ThrottledPressable aria-label={label} hitSlop={8} style={[styles.turn, style]} onPress={onPress}>
    <VectorIcon name={icon} size={size} color={color} />
  </ThrottledPressable>
);

/** Pictures side by side, of which one shows. */
export function ImageSlider({
  width,
  height,
  style,
  buttonEnabled = true,
  buttonSize = 30,
  buttonColor = Color.Grayscale_3,
  dotEnabled = true,
  dotOutSide = false,
  dotColor,
  inactiveDotColor = Color.Scrim_16,
  images,
  imageUrls,
  texts = [],
}: Props) {
  const [current, setCurrent] = useState(0);
  const pager = usePager(width, current);
  const [isOpen, setOpen] = useState(false);

  // Leaves `current` alone, as the scroll events will report it. From page 2 at a width of 360, a
  // step of 1 scrolls to 1080. There is no check of the range here: the arrows are not drawn at
  // the ends. Two quick presses aim at the same page if `current` has not moved in between.
  const turn = (step: number) =>
    pager.current?.scrollTo({ x: (current + step) * width, animated: true });
  // Serves both the scroll and the end of its momentum. At a width of 360 an offset of 540 is page
  // 1.5 and is ignored, while 719 is page 1.997, near enough to count as 2. The tolerance matters
  // because an offset may come to rest a fraction off a whole page.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = nativeEvent.contentOffset.x / width;
    // On its way to a page the slider shows none.
    if (Math.abs(page - Math.round(page)) < 0.01) setCurrent(Math.round(page));
  };
  const button = { size: buttonSize, color: buttonColor };
  const dots = { count: images.length, current, color: dotColor, inactiveColor: inactiveDotColor };
  return (
    <View style={style}>
      <View style={{ width, height }}>
        <ScrollView
          ref={pager}
          horizontal
          pagingEnabled
          scrollEventThrottle={16}
          onScroll={follow}
          onMomentumScrollEnd={follow}
        >
          {images.map((image, index) => (
            <ThrottledPressable
              key={index}
              aria-label={`${texts[index] ?? ''} 사진 크게 보기`.trim()}
              aria-hidden={index !== current}
              style={{ width, height }}
              onPress={() => setOpen(true)}
            >
              {image}
            </ThrottledPressable>
          ))}
        </ScrollView>
        {buttonEnabled && current > 0 && (
          <Turn
            {...button}
            icon="ios-chevron-back-circle"
            label="이전 사진"
            style={styles.back}
            onPress={() => turn(-1)}
          />
        )}
        {buttonEnabled && current < images.length - 1 && (
          <Turn
            {...button}
            icon="ios-chevron-forward-circle"
            label="다음 사진"
            style={styles.forward}
            onPress={() => turn(1)}
          />
        )}
        {dotEnabled && images.length > 0 && (
          <SlideDots {...dots} size={6} gap={6} style={styles.dots} />
        )}
      </View>
      {dotOutSide && <SlideDots {...dots} style={styles.dotsBelow} />}
      {isOpen && (
        <SlideViewer
          headerShown
          imageUrls={imageUrls}
          currentIndex={current}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  );
}

/**
 * Stands below the components that use it, which works because they read it only when they render.
 * `as const` keeps values such as 'absolute' as literal types, which the style props ask for.
 */
const styles = {
  turn: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  back: { left: 12 },
  forward: { right: 12 },
  dots: { position: 'absolute', left: 0, right: 0, bottom: 12, pointerEvents: 'none' },
  dotsBelow: Style({ mt: 16 }),
} as const;
