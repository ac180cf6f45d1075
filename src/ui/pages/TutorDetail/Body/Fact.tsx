import type { ReactNode } from 'react';

import { Color, Style } from '@/theme';
import { Line } from '@/ui/components/labels/Line';
import { Text } from '@/ui/components/native';

interface Props {
  label: string;
  children?: ReactNode;
}

export const Fact = ({ label, children }: Props) => (
  <Line label={label} labelWidth={82}>
    {children}
  </Line>
);

/** A fact that each tutor is asked for: it stands there also without an answer. */
export const AskedFact = ({ label, children }: Props) => (
  <Fact label={label}>{children || <Text style={missing}>미등록</Text>}</Fact>
);

const missing = Style({ t: 'b1-r', tColor: Color.Grayscale_4 });
