import { Style } from '@/theme';

import type { ContainerProps } from './Container';
import { Row } from './Row';

const field = Style({ h: 48, px: 16, r: 8, b: 1 });

/** A row that looks like a form field. */
export function Form(props: Omit<ContainerProps, 'style' | 'reverse'>) {
  return <Row {...props} style={field} />;
}
