import { createContext, type ReactNode, type Ref, useContext } from 'react';
import { type ScrollView as NativeScrollView, type ScrollViewProps, View } from 'react-native';

import { Color, Style } from '@/theme';

import { ScrollView } from '../native';

export interface Top {
  header?: ReactNode;
  bar?: ReactNode;
}

/** What stands above the rows of a list that scrolls by `renderScroll`. */
export const ListTop = createContext<Top>({});

type ScrollRef = React.ComponentRef<typeof NativeScrollView>;

/** A list's own sticky rows are drawn a second time, and a field in them would lose its focus. */
function ScrollWithTop({ children, ...props }: ScrollViewProps & { ref?: Ref<ScrollRef> }) {
  const { header, bar } = useContext(ListTop);
  return (
    // Without a throttle, a scroll view in a browser tells only where scrolling begins and ends.
    <ScrollView scrollEventThrottle={1} {...props} stickyHeaderIndices={barIndex}>
      <View>{header}</View>
      <View style={barStyle}>{bar}</View>
      {children}
    </ScrollView>
  );
}

/** Scrolls the header away with the rows; the bar stays at the top. */
export const renderScroll = (props: ScrollViewProps) => <ScrollWithTop {...props} />;

const barIndex = [1];
const barStyle = Style({ bgColor: Color.White });
