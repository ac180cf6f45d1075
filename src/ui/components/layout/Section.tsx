import type { ReactNode, Ref } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';

import { Color, Style } from '@/theme';
import { Text } from '@/ui/components/native';

import { Row } from './Row';

interface Props {
  title?: string;
  /** Stands behind the title. */
  mark?: ReactNode;
  /** Drawn above the sections below it, over which its tooltips hang. */
  level?: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ViewInstance>;
  onLayout?: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
}

/** A white part of the page; the grey beneath shows between two of them. */
export const Section = ({ title, mark, level = 0, style, ref, onLayout, children }: Props) => (
  <View ref={ref} onLayout={onLayout} style={[styles.section, { zIndex: level }, style]}>
    {!!title && (
      <Row style={styles.head}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
        {mark}
      </Row>
    )}
    {children}
  </View>
);

const styles = {
  section: Style({ px: 16, py: 24, g: 12, bgColor: Color.White }),
  head: Style({ g: 6, mb: 4 }),
  title: Style({ t: 'h2-b', shrink: 1, tColor: Color.Grayscale_9 }),
};
