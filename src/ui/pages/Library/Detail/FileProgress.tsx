import { Color, Style } from '@/theme';
import { ProgressBar } from '@/ui/components/labels/ProgressBar';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  text: string;
  /** From 0 to 1, and beyond where a file was packed for the way; missing while nobody knows. */
  share?: number;
}

/** How much of a file has come. */
export const FileProgress = ({ text, share }: Props) => (
  <Column style={styles.box}>
    <Row style={styles.line}>
      <Text style={styles.text}>{text}</Text>
      {share !== undefined && (
        <Text style={styles.share}>{`${Math.floor(Math.min(1, share) * 100)}%`}</Text>
      )}
    </Row>
    <ProgressBar aria-label={text} rate={share} height={6} bgColor={Color.Grayscale_2} />
  </Column>
);

const styles = {
  box: Style({ px: 16, py: 12, g: 8, bgColor: Color.White }),
  line: Style({ flex: 'between' }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
  share: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
};
