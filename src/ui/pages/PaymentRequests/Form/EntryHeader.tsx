/*
 * Draws the heading row of one entry, with a delete button only where onDelete is given. A press
 * is merely reported; asking first and removing the entry are up to the caller.
 */
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  /**
   * Also part of the button's spoken label: "수업 2" becomes "수업 2 삭제", which tells the delete
   * buttons of a list apart.
   */
  title: string;
  /** Adds "삭제". */
  onDelete?: () => void;
}

/** Names one of several entries that a request is for. */
export const EntryHeader = ({ title, onDelete }: Props) => (
  <Row style={styles.header}>
    <Text role="heading" aria-level={3} style={styles.title}>
      {title}
    </Text>
    {onDelete && (
      <Row
        role="button"
        aria-label={`${title} 삭제`}
        hitSlop={10}
        style={styles.delete}
        onPress={onDelete}
      >
        <VectorIcon name="trash" size={16} color={Color.ZidudiVov} />
        <Text style={styles.deleteText}>삭제</Text>
      </Row>
    )}
  </Row>
);

const styles = {
  header: Style({ flex: 'between', mb: 16 }),
  title: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  delete: Style({ g: 4 }),
  deleteText: Style({ t: 'b2-r', tColor: Color.ZidudiVov }),
};
