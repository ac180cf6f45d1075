import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { TabScrollView } from '@/ui/layouts/TabView';

/** White blocks on grey, with room at the end for what floats over the page. */
export const TabBlocks = ({ children }: { children: ReactNode }) => (
  <TabScrollView contentContainerStyle={styles.blocks}>
    {children}
    <View style={styles.end} />
  </TabScrollView>
);

export const END_HEIGHT = 80;

const styles = {
  blocks: Style({ g: 8, bgColor: Color.Grayscale_1 }),
  // Right below the last block.
  end: Style({ grow: 1, minH: END_HEIGHT, mt: -8, bgColor: Color.White }),
};
