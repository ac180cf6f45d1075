/*
 * Draws a fixed section: a picture of applause above a two-line congratulation on having found a
 * tutor. It takes no props, and the text is a level 1 heading, so screen readers announce it as a
 * main title.
 */
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';

/** Stands over what a student or parent has decided. */
export const Congratulations = () => (
  <Section style={styles.top}>
    <SizedImage source={AppAssets.images.illustration._100.applause} size={80} />
    <Text role="heading" aria-level={1} style={styles.title}>
      {'축하드려요!\n원하는 선생님을 찾으셨네요'}
    </Text>
  </Section>
);

const styles = {
  top: Style({ item: 'center' }),
  title: Style({ t: 'h1-b', tx: 'center', tColor: Color.Grayscale_9 }),
};
