import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Style } from '@/theme';

import { EmptyView } from '../lists/EmptyView';

interface Props {
  title: string;
  text: string;
  /** The buttons. */
  children?: ReactNode;
}

/** Fills a page that has nothing else to show. */
export const PageMessage = ({ title, text, children }: Props) => (
  <View style={styles.page}>
    <EmptyView title={title} text={text}>
      {children}
    </EmptyView>
  </View>
);

const styles = {
  page: Style({ layout: ['fit', 'center'], pb: 56, bgColor: Color.White }),
};
