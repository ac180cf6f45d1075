/*
 * Draws one answer of the state question as a row: radio mark, wording, and the same tag that the
 * state has on a request card. It keeps nothing itself; selected comes from outside.
 */
import type { RequestRequirementState } from '@/records/request';
import { Color, Radius, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { RadioButton } from '@/ui/components/selectors/RadioButton';

import { StateTag } from '../shared/StateTag';

interface Props {
  code: RequestRequirementState;
  name: string;
  selected?: boolean;
}

export const StateChoice = ({ code, name, selected }: Props) => (
  <Row style={[styles.row, selected && styles.chosen]}>
    <RadioButton selected={selected} />
    <Text style={styles.name}>{name}</Text>
    <StateTag state={code} />
  </Row>
);

/**
 * The chosen style changes the border's colour alone, so a row keeps its size when picked.
 */
const styles = {
  row: Style({ g: 10, p: 16, b: 1, r: Radius.md }),
  chosen: { borderColor: Color.ZuzodiRizuz },
  name: Style({ layout: ['fit'], t: 'b1-r', tColor: Color.Grayscale_8 }),
};
