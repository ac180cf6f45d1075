/*
 * Draws the name of the open list in the header, with a chevron that tells whether the grid is
 * open. It keeps no state: the parent passes isOpen and hears of a press. Both values that change
 * the drawing are given to HeaderTitle as its dependency.
 */
import { Style } from '@/theme';
import { HeaderTitle } from '@/ui/components/header/HeaderTitle';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  /**
   * Lacking while the entry is not known; then there is nothing to press either.
   */
  name?: string;
  isOpen: boolean;
  onPress: () => void;
}

/** The title of the page, which opens and closes the grid of all lists. */
export const CategoryTitle = ({ name, isOpen, onPress }: Props) => (
  <HeaderTitle containerPosition="absolute" dependency={[name, isOpen]}>
    <Row style={styles.bar} pointerEvents="box-none">
      {!!name && (
        <Row style={styles.title} aria-expanded={isOpen} onPress={onPress}>
          <Text role="heading" aria-level={1} numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <VectorIcon name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} />
        </Row>
      )}
    </Row>
  </HeaderTitle>
);

const styles = {
  bar: Style({ layout: ['fit', 'center'] }),
  title: Style({ g: 4, py: 8, maxW: '56%' }),
  name: Style({ t: 'h2-m', shrink: 1 }),
};
