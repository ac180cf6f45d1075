/*
 * Lays out the head of a class card: title and tags on the first line, facts on the second, and an
 * arrow at the right. It handles no press itself; the card around it does.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import { CustomIcon } from '@/ui/components/icons/CustomIcon';
import { RightIcon } from '@/ui/components/icons/pictures';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Facts } from '@/ui/components/text/Facts';

interface Props {
  title: string;
  /** Stand behind the title, which gives way to them. */
  tags: ReactNode;
  /**
   * Gaps are allowed, so a caller can pass an optional value without checking it first.
   */
  facts: (string | undefined)[];
}

/** A class in two lines, with the sign that more follows. */
export const ClassHead = ({ title, tags, facts }: Props) => (
  <Row style={styles.head}>
    <View style={Layout.fit}>
      <Row>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        {tags}
      </Row>
      <View style={styles.facts}>
        <Facts isSmall>{facts}</Facts>
      </View>
    </View>
    <CustomIcon icon={RightIcon} size={18} color={Color.Grayscale_5} />
  </Row>
);

/**
 * The title alone may shrink, so a long one is cut to its single line and the tags stay whole.
 */
const styles = {
  head: Style({ g: 8 }),
  title: Style({ t: 'h3-b', shrink: 1, tColor: Color.Grayscale_9 }),
  facts: Style({ mt: 6 }),
};
