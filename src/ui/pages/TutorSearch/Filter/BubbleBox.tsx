/*
 * Lays out the chosen items as wrapping bubbles and passes a pressed one to onRemove. It keeps no
 * list itself, so a bubble goes away only when the caller passes a shorter one.
 */
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { LabelBubble } from '@/ui/components/checkboxes/LabelBubble';

interface Props<Bubble> {
  /**
   * Names double as React keys and must be unique within the list.
   */
  bubbles: readonly Bubble[];
  onRemove: (bubble: Bubble) => void;
}

/** What was chosen; a press takes it away. */
export const BubbleBox = <Bubble extends { name: string }>({
  bubbles,
  onRemove,
}: Props<Bubble>) => (
  <View style={styles.box}>
    {bubbles.map((bubble) => (
      <LabelBubble
        key={bubble.name}
        name={bubble.name}
        style={styles.bubble}
        onPress={() => onRemove(bubble)}
      />
    ))}
  </View>
);

const styles = {
  box: Style({ layout: ['row'], wrap: true, g: 8, p: 12, r: 8, bgColor: Color.Grayscale_1 }),
  bubble: Style({ mt: 0, mr: 0, bgColor: Color.White }),
};
