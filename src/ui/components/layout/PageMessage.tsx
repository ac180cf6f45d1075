import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';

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
    <EmptyView picture={AppAssets.images.illustration._80.no_result} title={title} text={text}>
      <View style={styles.buttons}>{children}</View>
    </EmptyView>
  </View>
);

const styles = {
  page: Style({ layout: ['fit', 'center'], bgColor: Color.White }),
  buttons: Style({ mt: 24, w: 200, g: 8 }),
};
