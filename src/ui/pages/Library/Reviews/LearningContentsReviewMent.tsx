import { useState } from 'react';
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { Text } from '@/ui/components/native';

const LINES = 2;
const LINE_HEIGHT = 22;

/** A text of which two lines show until one asks for the rest. */
export function LearningContentsReviewMent({ children }: { children: string }) {
  const [isLong, setLong] = useState(false);
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <Text numberOfLines={isOpen ? undefined : LINES} style={styles.text}>
        {children}
      </Text>
      {/* Only the whole text tells how long it is. */}
      <Text
        aria-hidden
        style={[styles.text, styles.whole]}
        onLayout={({ nativeEvent }) =>
          setLong(nativeEvent.layout.height > (LINES + 0.5) * LINE_HEIGHT)
        }
      >
        {children}
      </Text>
      {isLong && (
        <ThrottledPressable hitSlop={8} style={styles.link} onPress={() => setOpen(!isOpen)}>
          <Text style={styles.linkText}>{isOpen ? '접기' : '전체보기'}</Text>
        </ThrottledPressable>
      )}
    </View>
  );
}

const styles = {
  text: Style({ t: 'b1-r', tlh: LINE_HEIGHT, tColor: Color.Grayscale_8 }),
  whole: Style({ position: { t: 0, l: 0, r: 0 }, opacity: 0 }),
  link: Style({ self: 'start', mt: 4 }),
  linkText: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
