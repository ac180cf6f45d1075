import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { TabScrollView } from '@/ui/layouts/TabView';

/** White blocks on grey, with room at the end for what floats over the page. */
export const TabBlocks = ({ children }: { children: ReactNode }) => (
  <TabScrollView contentContainerStyle={styles.blocks}>
    {children}
    <View style={styles.end} />
  </TabScrollView>
);

interface EmptyProps {
  icon: 'no_write' | 'no_career' | 'no_chat';
  title?: string;
  children: string;
}

export const EmptyTab = ({ icon, title, children }: EmptyProps) => (
  <Column style={styles.empty}>
    <SizedImage source={AppAssets.images.illustration._80[icon]} size={80} />
    {!!title && <Text style={styles.title}>{title}</Text>}
    <Text style={styles.text}>{children}</Text>
  </Column>
);

export const END_HEIGHT = 80;

const styles = {
  blocks: Style({ g: 8, bgColor: Color.Grayscale_1 }),
  // Right below the last block.
  end: Style({ grow: 1, minH: END_HEIGHT, mt: -8, bgColor: Color.White }),
  empty: Style({ item: 'center', px: 24, py: 56, g: 12 }),
  title: Style({ t: 'h3-m', tx: 'center', tColor: Color.Grayscale_8 }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_6 }),
};
