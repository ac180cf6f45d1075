import { Color, Layout, Style } from '@/theme';

import { type GlyphName, VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  icon: GlyphName;
  label: string;
  /** Lines the values up in a column. */
  labelWidth?: number;
  /** Opens what the text names. */
  onPress?: () => void;
  /** Without it nothing is drawn. */
  children?: string;
}

/** One line of the head of a page. */
export const IconFact = ({ icon, label, labelWidth, onPress, children }: Props) =>
  children ? (
    <Row style={styles.line}>
      <VectorIcon name={icon} size={14} color={Color.Grayscale_5} />
      <Text style={[styles.label, { width: labelWidth }]}>{label}</Text>
      <Text
        numberOfLines={1}
        style={[styles.value, onPress && styles.link]}
        {...(onPress && { role: 'link', onPress })}
      >
        {children}
      </Text>
    </Row>
  ) : null;

const styles = {
  line: Style({ g: 4 }),
  label: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  value: [Layout.fit, Style({ t: 'b2-r', tColor: Color.Grayscale_9 })],
  link: { color: Color.ZuzodiRizuz_D1 },
} as const;
