/*
 * Builds simple tab bodies from a picture and a line of text, one component for each call of the
 * factory.
 */
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { TabScrollView } from '@/ui/layouts/TabView';

const pictures = AppAssets.images.illustration._80;

/** Holds the place of a tab whose content is still to come. */
const comingTab = (icon: 'no_career' | 'no_reply', text: string) =>
  function ComingTab() {
    return (
      <TabScrollView>
        <Column style={styles.body}>
          <SizedImage source={pictures[icon]} size={80} />
          <Text style={styles.text}>{text}</Text>
        </Column>
      </TabScrollView>
    );
  };

/**
 * Called once at module level, so each component keeps its identity. A call during a render would
 * give React a new type each time and remount the tab.
 */
export const ReviewsToCome = comingTab('no_reply', '후기와 평판을 준비하고 있어요');
export const CareersToCome = comingTab('no_career', '경력을 준비하고 있어요');

const styles = {
  body: Style({ item: 'center', py: 48, g: 12 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_6 }),
};
