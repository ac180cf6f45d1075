import { FlashList } from '@shopify/flash-list';
import { createContext, type Ref, useCallback, useContext } from 'react';
import type { ScrollView as NativeScrollView, ScrollViewProps } from 'react-native';

import { useRowNets } from '@/ui/components/lists/RowNet';
import { ScrollView } from '@/ui/components/native';

import { pin } from './pin';
import type { SharedHeader } from './SharedHeader';
import type { TabList, TabScroll } from './types';

interface Page {
  shared: SharedHeader;
  index: number;
  /** Header and bar stand above the content. */
  headerHeight: number;
  barHeight: number;
}

export const PageContext = createContext<Page | null>(null);

type ScrollRef = React.ComponentRef<typeof NativeScrollView>;

function PageScroll({
  ref,
  contentContainerStyle,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollRef> }) {
  const page = useContext(PageContext);
  const shared = page?.shared;
  const index = page?.index ?? 0;
  const barHeight = page?.barHeight ?? 0;
  const setView = useCallback(
    (view: ScrollRef | null) => {
      const element = view?.getScrollableNode() as HTMLElement | undefined;
      const leave = element && shared?.add(index, element);
      // What takes the focus comes into view below the bar, not beneath it.
      if (element) element.style.scrollPaddingTop = `${barHeight}px`;
      const release = typeof ref === 'function' ? ref(view) : undefined;
      if (ref && typeof ref === 'object') ref.current = view;
      return () => {
        leave?.();
        if (typeof release === 'function') release();
        else if (typeof ref === 'function') ref(null);
        else if (ref) ref.current = null;
      };
    },
    [shared, index, barHeight, ref],
  );
  // Even a short page is long enough for the header to scroll away.
  const room = page && {
    paddingTop: page.headerHeight + barHeight,
    minHeight: `calc(100% + ${page.headerHeight}px)` as '100%',
  };
  return (
    <ScrollView {...props} ref={setView} contentContainerStyle={[contentContainerStyle, room]} />
  );
}

/** What stays while the rest scrolls does so below the bar, not beneath it. */
export const TabScrollView = (({ stickyHeaderIndices, children, ...props }) => {
  const top = useContext(PageContext)?.barHeight ?? 0;
  return (
    <PageScroll {...props}>
      {pin(children, stickyHeaderIndices, { position: 'sticky' as 'relative', top, zIndex: 1 })}
    </PageScroll>
  );
}) satisfies TabScroll as TabScroll;

const renderScroll = (props: ScrollViewProps) => <PageScroll {...props} />;

export const TabFlashList = ((props) => (
  // Without a throttle, a scroll view in a browser tells only where scrolling begins and ends.
  <FlashList
    scrollEventThrottle={1}
    maintainVisibleContentPosition={{ disabled: true }}
    {...props}
    renderItem={useRowNets(props.renderItem)}
    renderScrollComponent={renderScroll}
  />
)) satisfies TabList as TabList;
