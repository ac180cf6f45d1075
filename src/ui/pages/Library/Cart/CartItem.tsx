/*
 * Draws one file of the cart: a line with a tick box and a delete button, above the file's entry
 * as a list item. It keeps no state; both presses are reported to the parent, which owns the ticks
 * and passes a new isTicked back.
 */
import { View } from 'react-native';

import type { LearningContentFile } from '@/records/learningContent';
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { SelectorIcon } from '@/ui/components/selectors/SelectorIcon';

import { LearningContentListItem } from '../shared/LearningContentListItem';

interface Props {
  file: LearningContentFile;
  isTicked: boolean;
  onToggle: () => void;
  onRemove: () => void;
}

/**
 * Both labels carry the file's name, since the same two controls repeat in each row and a screen
 * reader could not tell them apart otherwise.
 */
export const CartItem = ({ file, isTicked, onToggle, onRemove }: Props) => (
  <View style={styles.item}>
    <Row style={styles.line}>
      <Row
        role="checkbox"
        aria-label={file.name}
        aria-checked={isTicked}
        style={styles.tick}
        onPress={onToggle}
      >
        <SelectorIcon icon="md-square-outline" selectIcon="md-checkbox" selected={isTicked} />
      </Row>
      <ThrottledPressable hitSlop={10} aria-label={`${file.name} 삭제`} onPress={onRemove}>
        <Text style={styles.remove}>삭제</Text>
      </ThrottledPressable>
    </Row>
    <LearningContentListItem content={file} />
  </View>
);

const styles = {
  item: Style({ bb: 1, bColor: Color.Grayscale_2 }),
  line: Style({ px: 16, pt: 12 }),
  tick: Style({ layout: ['fit', 'row'] }),
  remove: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
