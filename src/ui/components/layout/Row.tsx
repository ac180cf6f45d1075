/*
 * Lays its children out in a line by way of Container.
 */
import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';

import { Style } from '@/theme';

import { Container, type ContainerProps } from './Container';

const centred = Style({ item: 'center' });

/** Children side by side, centred in height. */
export function Row({ style, ...props }: ContainerProps & { ref?: Ref<ViewInstance> }) {
  const flexDirection = props.reverse ? 'row-reverse' : 'row';
  // The caller's style may replace the centring, as RecordHead's does, but not the direction.
  return <Container {...props} style={[centred, style, { flexDirection }]} />;
}
