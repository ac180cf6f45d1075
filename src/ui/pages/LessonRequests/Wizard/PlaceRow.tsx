/*
 * Holds the common look of the place rows, both the tick rows here and the row with a text field.
 * PlaceFrame gives the box and placeNameStyle the look of the name, so both kinds of row change
 * alike when chosen.
 */
import type { ReactNode } from 'react';

import type { SelectorItem } from '@/records/selection';
import { Color, Radius, Style } from '@/theme';
import { CheckBox } from '@/ui/components/checkboxes/CheckBox';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface FrameProps {
  isChosen?: boolean;
  children?: ReactNode;
}

export const PlaceFrame = ({ isChosen, children }: FrameProps) => (
  <Row style={[styles.row, isChosen && styles.chosenRow]}>{children}</Row>
);

export const placeNameStyle = (isChosen?: boolean) => (isChosen ? styles.chosenName : styles.name);

/**
 * Only draws. It has no press handler, so the container that renders it has to take the taps.
 */
export const PlaceRow = ({ name, selected }: SelectorItem) => (
  <PlaceFrame isChosen={selected}>
    <Text style={[styles.fit, placeNameStyle(selected)]}>{name}</Text>
    <CheckBox selected={selected} selectColor={Color.ZuzodiRizuz} />
  </PlaceFrame>
);

const styles = {
  row: Style({ h: 52, px: 16, r: Radius.md, b: 1, bColor: Color.Grayscale_3 }),
  chosenRow: { borderColor: Color.ZuzodiRizuz, backgroundColor: Color.ZuzodiRizuz_L3 },
  fit: { flex: 1 },
  name: Style({ t: 'b1-r', tColor: Color.Grayscale_6 }),
  chosenName: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
};
