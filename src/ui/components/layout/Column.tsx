import { Style } from '@/theme';

import { Container, type ContainerProps } from './Container';

const stretched = Style({ item: 'stretch' });

/** Children one below the other, over the whole width. */
export function Column({ style, ...props }: ContainerProps) {
  const flexDirection = props.reverse ? 'column-reverse' : 'column';
  return <Container {...props} style={[stretched, style, { flexDirection }]} />;
}
