import { Style } from '@/theme';

import type { ContainerProps } from '../layout/Container';
import { Row } from '../layout/Row';

const row = Style({ item: 'stretch', g: 8 });

/** Buttons side by side, all as high as the one whose title takes most lines. */
export const ButtonRow = ({ style, ...props }: ContainerProps) => (
  <Row {...props} style={[row, style]} />
);
