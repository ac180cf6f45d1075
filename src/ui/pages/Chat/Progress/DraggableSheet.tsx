import { type ReactNode, useRef, useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Color, Style } from '@/theme';
import { Text } from '@/ui/components/native';

interface Props {
  title: string;
  /** How far it can be moved out of the way. */
  drop: number;
  /** A shorter move of the finger changes nothing. */
  threshold: number;
  /** How often the room has asked for it: each time brings it up again. */
  calls?: number;
  children: ReactNode;
}

/**
 * A question at the bottom of the room. It can be moved aside to read, but not away. What may be
 * too long for a small phone scrolls in a `ScrollView` of its own.
 */
export function DraggableSheet({ title, drop, threshold, calls = 0, children }: Props) {
  const [downSince, setDownSince] = useState<number>();
  const isDown = downSince === calls;
  const [height, setHeight] = useState(0);
  const start = useRef<number>(undefined);
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const moved = nativeEvent.pageY - (start.current ?? nativeEvent.pageY);
    if (Math.abs(moved) > threshold) setDownSince(moved > 0 ? calls : undefined);
  };
  return (
    <View pointerEvents="box-none" style={styles.room}>
      <Animated.View
        role="dialog"
        aria-label={title}
        // The title stays in sight: by it the sheet comes back.
        style={[
          styles.sheet,
          moving,
          { transform: [{ translateY: isDown ? Math.min(drop, height) : 0 }] },
        ]}
      >
        <View
          style={styles.header}
          onStartShouldSetResponder={() => true}
          onResponderGrant={({ nativeEvent }) => void (start.current = nativeEvent.pageY)}
          onResponderMove={follow}
          onResponderRelease={() => void (start.current = undefined)}
        >
          <View style={styles.handle} />
          <Text role="heading" aria-level={2} style={styles.title}>
            {title}
          </Text>
        </View>
        <View
          style={styles.body}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

const moving = { transitionProperty: 'transform', transitionDuration: 500 } as const;
const styles = {
  room: {
    ...Style({ position: { t: 0, b: 0, l: 0, r: 0 }, z: 1000 }),
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  sheet: Style({
    maxH: '100%',
    px: 20,
    rt: 24,
    b: 2,
    bb: 0,
    bColor: Color.Grayscale_2,
    bgColor: Color.White,
  }),
  header: Style({ item: 'center', pt: 8, pb: 16 }),
  handle: Style({ w: 48, h: 4, r: 4, bgColor: Color.Grayscale_3 }),
  body: { flexShrink: 1, paddingBottom: 20 },
  title: {
    ...Style({ t: 'h2-m', tx: 'center', mt: 20, tColor: Color.Grayscale_9 }),
    // A mouse that moves the sheet would mark it.
    userSelect: 'none',
  },
} as const;
