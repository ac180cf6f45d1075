import { Fragment } from 'react';

import { Color, Style } from '@/theme';
import { Divider } from '@/ui/components/labels/Divider';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  children: (string | undefined)[];
  isSmall?: boolean;
}

/** Short facts side by side, a thin line between two; what is missing leaves no line. */
export const Facts = ({ children, isSmall }: Props) => (
  <Row style={styles.row}>
    {children.filter(Boolean).map((fact, index) => (
      <Fragment key={index}>
        {index > 0 && <Divider height={12} />}
        <Text style={isSmall ? styles.small : styles.fact}>{fact}</Text>
      </Fragment>
    ))}
  </Row>
);

const styles = {
  row: Style({ wrap: true, g: 8 }),
  fact: Style({ t: 'b1-r', tColor: Color.Grayscale_9 }),
  small: Style({ t: 'c1-r', tColor: Color.Grayscale_7 }),
};
