/*
 * Draws a numbered badge beside a title and puts whatever children it is given below them. One
 * colour, a brand blue unless the caller passes another, fills the badge and also colours the
 * title, so the two always match.
 */
import type { ReactNode } from 'react';

import { Color, Layout, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

interface Props {
  guideNumber: number;
  title: string;
  /**
   * Fills the badge behind a white number, so it has to be dark enough for white text to be read
   * on it.
   */
  titleColor?: string;
  children?: ReactNode;
}

/** One step of a guide. */
export const DetailUsageGuide = ({
  guideNumber,
  title,
  titleColor = Color.VelmosBlue,
  children,
}: Props) => (
  <Column style={styles.step}>
    <Row style={styles.head}>
      <Row style={[styles.badge, { backgroundColor: titleColor }]}>
        <Text style={styles.number}>{guideNumber}</Text>
      </Row>
      <Text style={[Layout.fit, styles.title, { color: titleColor }]}>
        {Parser.unbroken(title)}
      </Text>
    </Row>
    {children}
  </Column>
);

const styles = {
  step: Style({ mt: 20, g: 12 }),
  head: Style({ item: 'start', g: 8 }),
  badge: Style({ layout: ['center'], w: 20, h: 20, mt: 2, r: 4 }),
  number: Style({ t: 'c1-b', tColor: Color.White }),
  title: Style({ t: 'h3-m', tlh: 24 }),
};
