/*
 * Lays out a history as a table of three columns: date, purpose and amount. `HistoryCaptions`
 * draws the head and `HistoryRow` a line beneath it; both use the same cell styles, which keeps
 * the captions above their columns.
 */
import type { ReactNode } from 'react';

import { Color, Style } from '@/theme';
import { Parser } from '@/utils/Parser';

import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  createdAt?: string;
  /** With its sign. */
  amount: string;
  /** What it was for, or how it stands. */
  children?: ReactNode;
}

/** What came in or went out. */
export const HistoryRow = ({ createdAt, amount, children }: Props) => (
  <Row style={styles.row}>
    <Text style={styles.side}>{Parser.convertDateTimeToDateFormat(createdAt, 'YY.MM.DD')}</Text>
    <Text style={styles.middle}>{children}</Text>
    <Text style={[styles.side, styles.amount]}>{amount}</Text>
  </Row>
);

/**
 * Takes exactly three names in column order; the second gets the wide cell, and as keys they must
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

const cell = Style({ t: 'b2-r', tx: 'center', px: 4, tColor: Color.Grayscale_7 });
/**
 * The widths 29 + 42 + 29 add up to 100%, so change them together.
 */
const styles = {
  row: Style({ py: 12, bb: 1, bColor: Color.Grayscale_1 }),
  captions: Style({ py: 10, bgColor: Color.Grayscale_1 }),
  caption: Style({ t: 'c1-m', tColor: Color.Grayscale_6 }),
  side: [cell, { width: '29%' }],
  middle: [cell, { width: '42%' }],
  amount: Style({ t: 'b2-m', tColor: Color.Grayscale_9 }),
} as const;
