import type { ReactNode, Ref } from 'react';
import { View, type ViewInstance } from 'react-native';

import { Color, Layout, Style } from '@/theme';

import { Text } from '../native';
import { Row } from './Row';

interface Props {
  title: string;
  /** Stands behind the title. */
  mark?: ReactNode;
  /** Stands at the right. */
  picture?: ReactNode;
  /** The line of the title: over its width an explanation of the mark may hang. */
  ref?: Ref<ViewInstance>;
  /** Tags and facts; nothing to press. */
  children?: ReactNode;
}

/**
 * Whom or what a page is about. A row that was pressed knows as much, so that it stands there while
 * the rest loads. Only what can be pressed takes touches: the rest scrolls the page beneath.
 */
export const RecordHead = ({ title, mark, picture, ref, children }: Props) => (
  <Row pointerEvents="box-none" style={styles.head}>
    <View pointerEvents="box-none" style={styles.texts}>
      <Row ref={ref} pointerEvents="box-none" style={styles.line}>
        <Text role="heading" aria-level={1} style={styles.title}>
          {title}
        </Text>
        {mark}
      </Row>
      {!!children && (
        <View pointerEvents="none" style={styles.facts}>
          {children}
        </View>
      )}
    </View>
    {picture}
  </Row>
);

const styles = {
  head: Style({ item: 'start', g: 16 }),
  // An explanation hangs over the lines below and the picture beside them.
  texts: [Layout.fit, Style({ g: 4, z: 1 })],
  line: Style({ g: 6, z: 1 }),
  title: [Style({ t: 'h1-b', shrink: 1, tColor: Color.Grayscale_9 }), { pointerEvents: 'none' }],
  facts: Style({ g: 4 }),
} as const;
