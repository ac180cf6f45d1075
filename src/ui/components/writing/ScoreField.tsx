import { Color, Style } from '@/theme';

import { Row } from '../layout/Row';
import { Text } from '../native';
import { StarView } from '../reviews/StarView';

interface Props {
  /** What is judged. */
  label: string;
  /** Without it the label is not drawn: the form asks above. */
  labelWidth?: number;
  /** From 0 to 10: a star counts for two. */
  score?: number;
  /** Told every score that the stars show, the first one too. */
  onChange: (score: number) => void;
  /** At least one star stays lit. */
  disableZero?: boolean;
  /** Of the figure beside the stars. */
  decimals?: number;
}

/** The stars of a form. */
export function ScoreField({
  label,
  labelWidth,
  score = 0,
  onChange,
  disableZero,
  decimals,
}: Props) {
  const stars = score / 2;
  const figure = <Text style={styles.figure}>{decimals ? stars.toFixed(decimals) : stars}</Text>;
  return (
    <Row role="group" aria-label={label} style={styles.row}>
      {!!labelWidth && <Text style={[styles.label, { width: labelWidth }]}>{label}</Text>}
      {!!labelWidth && figure}
      <StarView
        value={stars}
        size={28}
        disableZero={disableZero}
        onSelectScore={(lit) => onChange(lit * 2)}
      />
      {!labelWidth && figure}
    </Row>
  );
}

const styles = {
  row: Style({ flex: 'center' }),
  label: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  figure: Style({ t: 'h3-b', w: 44, tx: 'center', tColor: Color.ZuzodiRizuz }),
};
