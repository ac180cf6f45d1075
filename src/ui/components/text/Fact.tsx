import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';

import { Row } from '../layout/Row';
import { Text } from '../native';

interface ValueProps {
  /** Stands in grey where there is no value. */
  placeholder?: string;
  /** Draws the text in green. */
  isMain?: boolean;
  /** A text, or what stands in its place. */
  children?: ReactNode;
}

interface Props extends ValueProps {
  label: string;
  /** Lets an explanation hang over the lines below, also over those that explain themselves. */
  isRaised?: boolean;
}

export const FactLabel = ({ children }: { children: string }) => (
  <Text style={styles.label}>{children}</Text>
);

const MISSING = '미등록';

export const Value = ({ placeholder = MISSING, isMain, children }: ValueProps) => (
  <Text style={[styles.value, isMain && styles.main, !children && styles.none]}>
    {children || placeholder}
  </Text>
);

/**
 * Its name in grey, its value beside it, in line with those above and below. Without a value the
 * name stands alone.
 */
export function Fact({ label, isRaised, children, ...value }: Props) {
  const isText = !children || typeof children === 'string';
  return (
    <Row style={[styles.line, isRaised && styles.raised]}>
      <FactLabel>{label}</FactLabel>
      <View style={Layout.fit}>
        {isText ? (
          <Value placeholder="" {...value}>
            {children}
          </Value>
        ) : (
          children
        )}
      </View>
    </Row>
  );
}

/** One that each tutor is asked for: it says so where the answer is missing. */
export const AskedFact = (props: Omit<Props, 'placeholder'>) => (
  <Fact {...props} placeholder={MISSING} />
);

const styles = {
  line: Style({ item: 'start' }),
  raised: { zIndex: 2 },
  label: Style({ t: 'b2-r', tlh: 22, w: 88, tColor: Color.Grayscale_6 }),
  value: Style({ t: 'b1-r', tColor: Color.Grayscale_9 }),
  main: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
  none: { color: Color.Grayscale_4 },
};
