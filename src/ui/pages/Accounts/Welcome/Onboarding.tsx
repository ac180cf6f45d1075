/*
 * Shows slides in a horizontal pager with dots and a button below. The scroll position leads: a
 * swipe and the button both move the scroll view, onScroll turns its offset into the current
 * index, and the dots, the hidden slides and the button follow from that. On the last slide the
 * button gives way to the children.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useScreenSize } from '@/platform/screen';
import { Layout, Style, ThemeDefaults } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SlideDots } from '@/ui/components/images/SlideDots';
import { usePager } from '@/ui/components/images/usePager';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import { lightGreen } from '@/ui/components/buttons/looks';

import type { Slide } from './slides';
import { SlideView } from './SlideView';

interface Props {
  /**
   * Titles serve as keys, so they must differ. An empty list shows the children at once.
   */
  slides: Slide[];
  /** The way on from the last slide. */
  children: ReactNode;
}

const ROOM_FOR_TEXTS = 400;

/** Slides that a new member reads one by one, and may turn back. */
export function Onboarding({ slides, children }: Props) {
  const screen = useScreenSize();
  // One page of the pager is one slide. At a width of 328, an offset of 200 divides to 0.61 and
  // rounds to slide 1, so the index changes halfway through a swipe.
  const width = screen.width - 2 * ThemeDefaults.Space.MainPadding;
  const { top, bottom } = useSafeAreaInsets();
  // With insets of 60 in all, a screen 700 high gives the full 240, and one 600 high gives 140.
  const pictureSize = Math.min(240, screen.height - top - bottom - ROOM_FOR_TEXTS);
  const [current, setCurrent] = useState(0);
  const pager = usePager(width, current);
  return (
    <PageView>
      <View style={styles.middle}>
        <View>
          <ScrollView
            ref={pager}
            horizontal
            pagingEnabled
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) =>
              setCurrent(Math.round(nativeEvent.contentOffset.x / width))
            }
          >
            {slides.map((slide, index) => (
              <View key={slide.title} style={{ width }} aria-hidden={index !== current}>
                <SlideView {...slide} pictureSize={pictureSize} />
              </View>
            ))}
          </ScrollView>
          <SlideDots count={slides.length} current={current} style={styles.dots} />
        </View>
      </View>
      {current < slides.length - 1 ? (
        <TextButton
          {...lightGreen}
          title="다음"
          onPress={() => pager.current?.scrollTo({ x: (current + 1) * width, animated: true })}
        />
      ) : (
        children
      )}
    </PageView>
  );
}

const styles = {
  middle: [Layout.fit, Style({ flex: 'center' })],
  dots: Style({ my: 24 }),
};
