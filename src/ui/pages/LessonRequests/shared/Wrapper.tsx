/*
 * Frames one part of a form: a heading row with the title, an optional required mark and, at its
 * end, a short rule and a button, with the body below. The caller's style is applied to the body
 * after the default top margin, so it can override that margin but doesn't reach the white box
 * around it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';
import { RequiredMark } from '@/ui/components/forms/RequiredMark';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  title: string;
  /**
   * Shows the mark and nothing more; whether the part is filled in is for the form to check.
   */
  isRequired?: boolean;
  /** A short rule, such as how many may be chosen. */
  description?: string;
  headerButton?: ReactNode;
  /** Lays out the body. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white part of a form, under its title. */
export const Wrapper = ({
  title,
  isRequired,
  description,
  headerButton,
  style,
  children,
}: Props) => (
  <View style={styles.section}>
    <Row>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      {isRequired && <RequiredMark />}
      <Row style={styles.right}>
        {!!description && <Text style={styles.description}>* {description}</Text>}
        {headerButton}
      </Row>
    </Row>
    <View style={[styles.body, style]}>{children}</View>
  </View>
);

const styles = {
  section: Style({ px: 16, py: 24, bgColor: Color.White }),
  title: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  right: Style({ layout: ['fit'], flex: 'end', g: 8 }),
  description: Style({ t: 'c1-r', tColor: Color.ZuzodiRizuz_D1 }),
  body: { marginTop: 16 },
};
