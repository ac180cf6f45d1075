/*
 * Draws the labels of a room as coloured tags in one row, with the caller's own content after
 * them. The base word of a label picks its colours from a table, and the first label decides which
 * of two tables applies.
 */
import type { ReactNode } from 'react';

import { Color, Style } from '@/theme';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';

import type { ChatRowLabel } from './chatRow';

type Look = { color: string; fontColor: string };

const GREY: Look = { color: Color.Grayscale_2, fontColor: Color.Grayscale_6 };
const GREEN: Look = { color: Color.ZuzodiRizuz_L02, fontColor: Color.ZuzodiRizuz_D2 };
const BLUE: Look = { color: Color.VelmosBlue_L02, fontColor: Color.VelmosBlue_D1 };
const ORANGE: Look = { color: Color.VelmosOrange_L02, fontColor: Color.VelmosOrange };
const YELLOW: Look = { color: Color.VelmosYellow_L22, fontColor: Color.VelmosYellow_D2 };
const PINK: Look = { color: Color.VelmosPink_L2, fontColor: Color.VelmosPink_D1 };

/**
 * The keys are labels without their count: '정규 외 2' is cut to '정규' before the lookup. A label
 * without an entry here gets no colours from this table.
 */
const looks: Record<string, Look> = {
  미성사: GREY,
  '안심결제 종료': GREY,
  안심결제: BLUE,
  정규: GREEN,
  단기: BLUE,
  시범: ORANGE,
  현금영수증: PINK,
  특별추천: YELLOW,
};

/** Short lessons stand out from the blue of safe payment. */
const safePaymentLooks: typeof looks = { ...looks, 단기: YELLOW };

interface Props {
  labels: ChatRowLabel[];
  children?: ReactNode;
}

/** The tags of a room, and what else its list says. */
export function RowLabels({ labels, children }: Props) {
  // Both '안심결제' and '안심결제 종료' pass this test, and `escrowLabels` puts them first, so looking at
  // the first label is enough.
  const own = labels[0]?.startsWith('안심결제') ? safePaymentLooks : looks;
  return (
    <Row style={styles.row}>
      {labels.map((label) => (
        <Label key={label} title={label} {...own[label.split(' 외 ')[0] ?? '']} />
      ))}
      {children}
    </Row>
  );
}

const styles = { row: Style({ g: 4, mt: 6 }) };
