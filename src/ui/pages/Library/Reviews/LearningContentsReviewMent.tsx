/*
 * Cuts a review's words to the first lines and offers a button that shows the rest.
 */
import { Color, Font, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { FoldButton } from '@/ui/components/text/FoldButton';
import { useFolded } from '@/ui/components/text/useFolded';

const LINES = 2;

/** The words of a review. */
export function LearningContentsReviewMent({ children }: { children: string }) {
  // `folded` belongs on the text and `fold` on the button; when the hook gives no `fold`, the
  // words stand without a button.
  const { folded, fold } = useFolded(LINES, Font.body1_line_height);
  return (
    <Column style={styles.review}>
      <Text {...folded} style={styles.text}>
        {children}
      </Text>
      {fold && <FoldButton {...fold} title="전체보기" />}
    </Column>
  );
}

const styles = {
  review: Style({ g: 4 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
};
