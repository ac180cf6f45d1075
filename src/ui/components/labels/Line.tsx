import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import { HyperLinkTextContainer } from '@/ui/components/labels/HyperLinkTextContainer';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  label: string;
  labelWidth?: number;
  /** A text, or what stands in its place. */
  children?: ReactNode;
  /** Draws a text in green. */
  isMain?: boolean;
  /** Lets an explanation hang over the lines below, also over those that explain themselves. */
  isRaised?: boolean;
}

export const LineLabel = ({ width = 88, children }: { width?: number; children: string }) => (
  <Text style={[styles.label, { width }]}>{children}</Text>
);

/** A fact: its name in grey, its value beside it. */
export function Line({ label, labelWidth, children, isMain, isRaised }: Props) {
  const isText = typeof children === 'string';
  return (
    <Row style={[styles.line, isRaised && styles.raised]}>
      <LineLabel width={labelWidth}>{label}</LineLabel>
      <View style={Layout.fit}>
        {isText ? <Text style={isMain ? styles.main : styles.value}>{children}</Text> : children}
      </View>
    </Row>
  );
}

/** What a member wrote, with its web addresses as links. */
export const Written = ({ children }: { children?: string }) =>
  children ? (
    <HyperLinkTextContainer>
      <Text style={styles.value}>{children}</Text>
    </HyperLinkTextContainer>
  ) : null;

const styles = {
  line: Style({ item: 'start' }),
  raised: { zIndex: 2 },
  label: Style({ t: 'b2-r', tlh: 22, tColor: Color.Grayscale_6 }),
  value: Style({ t: 'b1-r', tColor: Color.Grayscale_9 }),
  main: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
};
