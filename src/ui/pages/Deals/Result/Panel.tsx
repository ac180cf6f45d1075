/*
 * Draws a centred card with a picture and a title, then up to three optional parts in a fixed
 * order: children, description, button. It keeps no state, and a part that is left out takes no
 * room.
 */
import type { ReactNode } from 'react';

import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';

interface Props {
  image: SizedImageProps['source'];
  title: string;
  /**
   * Ends up inside a Text. The `!!` drops an empty string or 0, which `&&` alone would leave bare
   * in the Column, where React Native takes no loose text.
   */
  description?: ReactNode;
  /**
   * Spread before the card's own colours and style, so those win.
   */
  button?: { title: string; onPress: () => void };
  children?: ReactNode;
}

/** Something that a registration has earned. */
export const Panel = ({ image, title, description, button, children }: Props) => (
  <Column style={styles.panel}>
    <SizedImage source={image} size={60} />
    <Text style={styles.title}>{title}</Text>
    {children}
    {!!description && <Text style={styles.description}>{description}</Text>}
    {button && (
      <TextButton
        {...button}
        buttonColor={Color.ZuzodiRizuz_L2}
        textColor={Color.ZuzodiRizuz_D2}
        style={styles.button}
      />
    )}
  </Column>
);

const styles = {
  panel: Style({ item: 'center', p: 20, g: 12, r: 8, bgColor: Color.Grayscale_1 }),
  title: Style({ t: 'h3-m', tx: 'center', tColor: Color.Grayscale_9 }),
  description: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
  button: Style({ self: 'stretch' }),
};
