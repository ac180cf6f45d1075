/*
 * Draws a centred card for one way to gain something, from an optional picture down through badge,
 * title, question and text to whatever children the caller adds. The title is a level 2 heading,
 * to stand under a page's level 1.
 */
import type { ReactNode } from 'react';

import { Color, Radius, Style } from '@/theme';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';

interface Props {
  /**
   * Drawn at size 60 above the badge, and left out when not given. A picture of another shape goes
   * into children, as the guide page does with one of 285 by 180.
   */
  picture?: SizedImageProps['source'];
  /** Numbers the ways. */
  badge: string;
  title: string;
  question: string;
  /** What to do. */
  text: ReactNode;
  children?: ReactNode;
}

/** One of the ways to more cash or a higher level. */
export const WayCard = ({ picture, badge, title, question, text, children }: Props) => (
  <Column style={styles.card}>
    {!!picture && <SizedImage source={picture} size={60} />}
    <Label title={badge} color={Color.ZuzodiRizuz} fontColor={Color.White} />
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    <Text style={styles.question}>{question}</Text>
    <Text style={styles.text}>{text}</Text>
    {children}
  </Column>
);

const styles = {
  card: Style({ item: 'center', p: 24, g: 8, r: Radius.lg, bgColor: Color.Grayscale_1 }),
  title: Style({ t: 'h2-b', tColor: Color.ZuzodiRizuz }),
  question: Style({ t: 'b1-m', tx: 'center', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_7 }),
};
