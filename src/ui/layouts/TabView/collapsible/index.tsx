/*
 * Lays the tab pages side by side in a pager that snaps sideways, with the header and the bar
 * lying over them. A press goes through `moveTab`, which reports the index first and scrolls
 * afterwards; a swipe goes through `onSwipe`, which reports the nearest page. Both use `show`,
 * which tells the shared header before the parent. The parent owns the selection and returns it as
 * `currentIndex`, while `position` only drives the line in the bar.
 */
import { useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, View } from 'react-native';

import { Color } from '@/theme';

import { dragToScroll } from './dragToScroll';
import { PageContext } from './pages';
import { SharedHeader } from './SharedHeader';
import { SwipeBar } from './SwipeBar';
import { tabKey } from './tabKey';
import type { CollapsibleTabsView } from './types';

export { TabFlashList, TabScrollView } from './pages';

/**
 * Has to equal the height in the styles of `SwipeBar`, as the pages leave this much room for the
 * bar.
 */
const BAR_HEIGHT = 48;

export const CollapsibleTabs = (({
  ref,
  tabItems,
  initialIndex,
  currentIndex,
  onIndexChange,
  scrollable,
  header,
  renderBody,
}) => {
  const pager = useRef<HTMLDivElement>(null);
  const top = useRef<HTMLDivElement>(null);
  const [position] = useState(() => new Animated.Value(initialIndex));
  const [shared] = useState(() => new SharedHeader(initialIndex));
  const [headerHeight, setHeaderHeight] = useState(0);
  // Where a press leads: the pages passed on the way there are not shown tabs.
  const target = useRef<number>(undefined);

  const show = (index: number) => {
    shared.moveTo(index);
    onIndexChange(index);
  };
  const moveTab = (index: number) => {
    const view = pager.current;
    // With no way to go, no scroll event would come to clear `target`, and the next swipe would go
    // unnoticed.
    if (!view || !tabItems[index] || index === currentIndex) return;
    target.current = index;
    show(index);
    const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
    view.scrollTo({
      left: index * view.clientWidth,
      behavior: isStill ? 'instant' : 'smooth',
    });
  };
  const onSwipe = () => {
    const { scrollLeft, clientWidth } = pager.current!;
    // A pager without a width would give 0 / 0, and NaN would reach the line.
    if (!clientWidth) return;
    // In pages: 546 px in a pager of 390 is 1.4, which rounds to tab 1 below; from 1.5 on it is
    // tab 2.
    const reached = scrollLeft / clientWidth;
    position.setValue(reached);
    if (target.current != null) {
      // The end of a smooth scroll may miss the whole number by a fraction, so 0.01 of a page is
      // near enough. A scroll that a finger interrupts never gets there; `onPointerDown` clears
      // the target then.
      if (Math.abs(reached - target.current) < 0.01) target.current = undefined;
      return;
    }
    shared.align();
    const nearest = Math.round(reached);
    if (nearest !== currentIndex && tabItems[nearest]) show(nearest);
  };

  useImperativeHandle(ref, () => ({ moveTab }));
  // Runs before painting, so the first tab is not seen on the way to the initial one.
  useLayoutEffect(() => {
    const view = pager.current!;
    view.scrollLeft = initialIndex * view.clientWidth;
    return dragToScroll(top.current!, () => shared.page);
  }, [initialIndex, shared]);
  useLayoutEffect(() => shared.place(top.current, headerHeight), [shared, headerHeight]);

  // The objects stay the same when only the tab changes, so the context gives its readers no
  // reason to draw again.
  const pages = useMemo(
    () =>
      Array.from({ length: tabItems.length }, (_, index) => {
        return { shared, index, headerHeight, barHeight: BAR_HEIGHT };
      }),
    [shared, headerHeight, tabItems.length],
  );
  return (
    <div style={styles.view}>
      <div
        ref={pager}
        style={styles.pager}
        onScroll={onSwipe}
        onPointerDown={() => (target.current = undefined)}
      >
        {tabItems.map((item, index) => (
          <div
            key={tabKey(item, index)}
            role="tabpanel"
            aria-label={item.name}
            inert={index !== currentIndex}
            style={styles.page}
          >
            <PageContext value={pages[index]}>{renderBody(item, index)}</PageContext>
          </div>
        ))}
      </div>
      <div ref={top} style={styles.top}>
        <View
          onLayout={({ nativeEvent }: LayoutChangeEvent) =>
            setHeaderHeight(nativeEvent.layout.height)
          }
        >
          {header}
        </View>
        <SwipeBar
          tabItems={tabItems}
          currentIndex={currentIndex}
          position={position}
          scrollable={scrollable}
          onPress={moveTab}
        />
      </div>
    </div>
  );
}) satisfies CollapsibleTabsView as CollapsibleTabsView;

/**
 * Without `minHeight: 0` a flex child grows as tall as its content, and the page inside would have
 * nothing to scroll.
 */
const column = { display: 'flex', flexDirection: 'column', minHeight: 0 } as const;
const styles = {
  view: { ...column, flex: 1, position: 'relative', overflow: 'hidden' },
  pager: {
    display: 'flex',
    flex: 1,
    minHeight: 0,
    overflowX: 'auto',
    overflowY: 'hidden',
    overscrollBehaviorX: 'contain',
    scrollSnapType: 'x mandatory',
    scrollbarWidth: 'none',
  },
  page: {
    ...column,
    flex: '0 0 100%',
    minWidth: 0,
    scrollSnapAlign: 'start',
    scrollSnapStop: 'always',
  },
  top: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: Color.White,
    borderBottom: `1px solid ${Color.Grayscale_1}`,
    touchAction: 'pan-x',
    willChange: 'transform',
  },
} as const;
