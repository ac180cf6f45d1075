/*
 * Draws a clipboard icon and the number of applicants behind the word '지원', grouped with commas.
 * The number is passed as the child, and a missing one counts as 0.
 */
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

/** How many have applied for a job. */
export const ApplicantCount = ({ children = 0 }: { children?: number }) => (
  <Row style={styles.count}>
    <VectorIcon name="clipboard" size={14} color={Color.Grayscale_5} />
    <Text style={styles.text}>{`지원 ${Parser.numberWithCommas(children)}`}</Text>
  </Row>
);

const styles = {
  count: Style({ g: 2 }),
  text: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
