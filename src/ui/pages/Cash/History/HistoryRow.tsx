/*
 * Lays out an entry of a history as date, text and amount, and a line of captions in the same
 * three columns. Both take their widths from the `side` and `middle` styles, 29% + 42% + 29% =
 * 100%, so a width changed there moves the captions along with the rows.
 */
import type { ReactNode } from 'react';

import { Color, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

interface Props {
  createdAt?: string;
  /**
   * Shown as it comes, so the caller does the formatting.
   */
  cash: string;
  /** What it was for, or how it stands. */
  children?: ReactNode;
}

export const HistoryRow = ({ createdAt, cash, children }: Props) => (
  <Row style={styles.row}>
    <Text style={styles.side}>{Parser.convertDateTimeToDateFormat(createdAt, 'YY.MM.DD')}</Text>
    <Text style={styles.middle}>{children}</Text>
    <Text style={[styles.side, styles.cash]}>{cash}</Text>
  </Row>
);

/**
 * The second name gets the wide middle column. The names are also the React keys, so they have to
 * differ.
 */
export const HistoryCaptions = ({ names }: { names: readonly [string, string, string] }) => (
  <Row style={[styles.row, styles.captions]}>
    {names.map((name, index) => (
      <Text key={name} style={[index === 1 ? styles.middle : styles.side, styles.caption]}>
        {name}
      </Text>
    ))}
  </Row>
);

/**
 * Base of both column styles. `caption` and `cash` come after it in the style arrays, so their
 * text style and colour win.
 */
const cell = Style({ t: 'b2-r', tx: 'center', px: 4, tColor: Color.Grayscale_7 });
const styles = {
  row: Style({ py: 12, bb: 1, bColor: Color.Grayscale_1 }),
  captions: Style({ py: 10, bgColor: Color.Grayscale_1 }),
  caption: Style({ t: 'c1-m', tColor: Color.Grayscale_6 }),
  side: [cell, { width: '29%' }],
  middle: [cell, { width: '42%' }],
  cash: Style({ t: 'b2-m', tColor: Color.Grayscale_9 }),
} as const;
