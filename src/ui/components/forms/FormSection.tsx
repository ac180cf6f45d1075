import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { Row } from '../layout/Row';
import { Section } from '../layout/Section';
import { Text } from '../native';
import { FormHeader } from './FormHeader';

interface Props {
  title: string;
  isRequired?: boolean;
  /** A short rule, such as how many may be chosen. */
  description?: string;
  headerButton?: ReactNode;
  /** Lays out the body. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white part of a form, under its title. */
export const FormSection = ({
  title,
  isRequired,
  description,
  headerButton,
  style,
  children,
}: Props) => (
  <Section>
    <FormHeader label={title} isRequired={isRequired}>
      <Row style={styles.right}>
        {!!description && <Text style={styles.description}>* {description}</Text>}
        {headerButton}
      </Row>
    </FormHeader>
    <View style={style}>{children}</View>
  </Section>
);

const styles = {
  right: Style({ layout: ['fit'], flex: 'end', g: 8 }),
  description: Style({ t: 'c1-r', tColor: Color.ZuzodiRizuz_D1 }),
};
