/*
 * Stacks a picture, a title, the children, a description and a button in a centred card. Whatever
 * is not given leaves no gap, as it is not drawn at all.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { TextButton } from '../buttons/TextButton';
import { SizedImage, type SizedImageProps } from '../images/SizedImage';
import { Text } from '../native';
import { Column } from './Column';

interface Props {
  image: SizedImageProps['source'];
  title: string;
  /** Follows the children. */
  description?: ReactNode;
  /**
   * Spread before the panel's own colours, so only the title and the handler come from the caller.
   */
  button?: { title: string; onPress: () => void };
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Exported so that children can use the same text style as the description.
 */
export const PanelText = ({ children }: { children: ReactNode }) => (
  <Text style={styles.description}>{children}</Text>
);

/** Something that the member has earned. */
export const Panel = ({ image, title, description, button, style, children }: Props) => (
  <Column style={[styles.panel, style]}>
    <SizedImage source={image} size={60} />
    <Text style={styles.title}>{title}</Text>
    {children}
    {!!description && <PanelText>{description}</PanelText>}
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

/**
 * The panel centres its items where Column would stretch them, so the button has to stretch itself
 * to fill the width.
 */
const styles = {
  panel: Style({ item: 'center', p: 20, g: 12, r: 8, bgColor: Color.Grayscale_1 }),
  title: Style({ t: 'h3-m', tx: 'center', tColor: Color.Grayscale_9 }),
  description: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
  button: Style({ self: 'stretch' }),
};
