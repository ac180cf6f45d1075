/*
 * Lists the chosen items as bubbles under an optional count, in one sideways line or in wrapped
 * lines. It keeps no selection itself: a press on a bubble reports the item, and the bubble goes
 * once the caller passes a shorter `selectedItems`.
 */
import { View } from 'react-native';

import type { SelectorItem } from '@/records/selection';
import { Color, Font, Space, Style } from '@/theme';

import { Row } from '../layout/Row';
import { ScrollView, Text } from '../native';
import { LabelBubble } from './LabelBubble';

interface Props<Item extends Pick<SelectorItem, 'code' | 'name'>> {
  selectedItems: readonly Item[];
  /**
   * Gets a new object with just the code and the name, so find the item by its code and not by
   * identity.
   */
  onItemCanceled: (item: Pick<Item, 'code' | 'name'>) => void;
  disableShowCount?: boolean;
  /** The items fill several lines, which scroll when there are many. */
  wraps?: boolean;
}

/** The chosen items, each of which a press takes away. */
export function CheckBoxSelectedFooter<Item extends Pick<SelectorItem, 'code' | 'name'>>({
  selectedItems,
  onItemCanceled,
  disableShowCount,
  wraps,
}: Props<Item>) {
  // With nothing chosen the outer block stays, with its top border and padding; only the count and
  // the bubbles go.
  return (
    <View style={styles.block}>
      {selectedItems.length > 0 && (
        <View style={styles.content}>
          {disableShowCount !== true && (
            <Row style={styles.count}>
              <Text style={Font.style.Caption1_R}>선택항목</Text>
              <Text style={styles.number}>{selectedItems.length}</Text>
            </Row>
          )}
          <ScrollView
            horizontal={!wraps}
            style={wraps && styles.lines}
            contentContainerStyle={wraps && styles.wrapping}
          >
            {selectedItems.map(({ code, name }, index) => (
              <LabelBubble
                key={code ?? index}
                name={name}
                onPress={() => onItemCanceled({ code, name })}
              />
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

/**
 * `lines` applies only when the items wrap: it stops the list from growing into free space and
 * caps it at 80, beyond which it scrolls.
 */
const styles = {
  block: Style({ bgColor: Color.White, bt: 1, bColor: Color.Grayscale_3, px: 15, pt: Space.xl }),
  content: { paddingBottom: Space.lg },
  count: { gap: Space.sm, marginBottom: Space.xs },
  lines: { flexGrow: 0, maxHeight: 80 },
  wrapping: Style({ layout: ['row'], wrap: true }),
  number: { ...Font.style.Caption1_R, color: Color.ZuzodiRizuz_D1 },
};
