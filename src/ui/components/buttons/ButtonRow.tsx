import { createContext } from 'react';

import { Style } from '@/theme';

import type { ContainerProps } from '../layout/Container';
import { Row } from '../layout/Row';

/** True for a button that fills the height of its place. Elsewhere a phone would make it too high. */
export const FillsHeight = createContext(false);

const row = Style({ item: 'stretch', g: 8 });

/** Buttons side by side, all as high as the one whose title takes most lines. */
export const ButtonRow = ({ style, ...props }: ContainerProps) => (
  <FillsHeight value>
    <Row {...props} style={[row, style]} />
  </FillsHeight>
);
