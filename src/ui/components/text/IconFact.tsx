import { View } from 'react-native';

import { Color, Font, Layout, Style } from '@/theme';

import { type GlyphName, VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';

export interface IconFactProps {
  icon: GlyphName;
  label: string;
  /** Lines the values up in a column. */
  labelWidth?: number;
  /** Takes as many lines as it needs. */
  isWhole?: boolean;
  /** Opens what the text names. */
  onPress?: () => void;
  /** Without it nothing is drawn. */
  children?: string;
}

/** One line of the head of a page. */
export const IconFact = ({ icon, label, labelWidth, isWhole, onPress, children }: IconFactProps) =>
  children ? (
    <Row style={[styles.line, isWhole && styles.whole]}>
      <View style={styles.icon}>
        <VectorIcon name={icon} size={14} color={Color.Grayscale_5} />
      </View>
      <Text style={[styles.label, { width: labelWidth }]}>{label}</Text>
      <Text
        numberOfLines={isWhole ? undefined : 1}
        style={[styles.value, onPress && styles.link]}
        {...(onPress && { role: 'link', onPress })}
      >
        {children}
      </Text>
    </Row>
  ) : null;

const styles = {
  line: Style({ g: 4 }),
  whole: Style({ item: 'start' }),
  icon: Style({ layout: ['center'], h: Font.body2_line_height }),
  label: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  value: [Layout.fit, Style({ t: 'b2-r', tColor: Color.Grayscale_9 })],
  link: { color: Color.ZuzodiRizuz_D1 },
} as const;
