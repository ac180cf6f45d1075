/*
 * Draws an outlined button of an icon and a title, and passes a press on to its caller. With
 * isForward the row is reversed, which puts the icon after the title.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Radius, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  title: string;
  glyph: GlyphName;
  /** The icon leads on, to the right. */
  isForward?: boolean;
  /**
   * Comes after the box style, so what is set here wins, such as the margins a page wants around
   * the button.
   */
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A step beside the form's own: more entries, or a guide. */
export const OutlineButton = ({ title, glyph, isForward, style, onPress }: Props) => (
  <Row role="button" reverse={isForward} style={[styles.box, style]} onPress={onPress}>
    <VectorIcon name={glyph} size={18} color={Color.ZuzodiRizuz_D1} />
    <Text style={styles.title}>{title}</Text>
  </Row>
);

const styles = {
  box: Style({
    flex: 'center',
    g: 4,
    px: 12,
    py: 12,
    b: 1,
    bColor: Color.ZuzodiRizuz,
    r: Radius.md,
  }),
  title: Style({ t: 'b2-m', shrink: 1, tColor: Color.ZuzodiRizuz_D1 }),
};
