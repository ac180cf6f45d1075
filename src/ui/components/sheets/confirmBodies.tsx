/*
 * Holds ready-made pieces for the body of a confirm sheet: a centred paragraph, a boxed note and a
 * guide that imitates the two buttons of the next screen. The guide is built from the paragraph
 * and two Choice rows, which are pictures only and take no press.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { type GlyphName, VectorIcon } from '../icons/VectorIcon';
import { Box } from '../layout/Box';
import { Row } from '../layout/Row';
import { Text } from '../native';

/** A centred paragraph of a confirm sheet. */
export const SheetText = ({
  style,
  children,
}: {
  /**
   * Applied after the paragraph's own style, so a colour or margin given here wins.
   */
  style?: StyleProp<TextStyle>;
  /**
   * Nodes, not just a string, so that part of a sentence can be a nested Text, as the bold words
   * in SmsAuthGuide are.
   */
  children: ReactNode;
}) => <Text style={[styles.paragraph, style]}>{children}</Text>;

/** Small print in a grey box. */
export const GreyNote = ({
  align,
  style,
  children,
}: {
  /**
   * Left out, the text keeps its default alignment.
   */
  align?: 'center';
  style?: StyleProp<ViewStyle>;
  children: string;
}) => (
  <Box style={style}>
    <Text style={[styles.noteText, { textAlign: align }]}>{children}</Text>
  </Box>
);

interface ChoiceProps {
  glyph: GlyphName;
  color: string;
  /**
   * Falls back to color, so a row of one colour needs only that.
   */
  barColor?: string;
  /**
   * Fades the bar together with the title in it, but not the circle.
   */
  barOpacity?: number;
  /**
   * Fades the whole row, and multiplies with barOpacity where both are given.
   */
  opacity?: number;
  title: string;
}

/**
 * In the guide, the button to avoid has one colour and stands at 0.7 as a whole. The one to press
 * keeps a full-strength circle beside a grey bar at 0.9.
 */
const Choice = ({ glyph, color, barColor = color, barOpacity, opacity, title }: ChoiceProps) => (
  <Row style={{ gap: 12, opacity }}>
    <View style={[styles.circle, { backgroundColor: color }]}>
      <VectorIcon name={glyph} size={16} color={Color.White} />
    </View>
    <View style={[styles.bar, { backgroundColor: barColor, opacity: barOpacity }]}>
      <Text style={styles.barText}>{title}</Text>
    </View>
  </Row>
);

/** Which of the two buttons of the identity check to press for a child. */
export const SmsAuthGuide = () => (
  <View style={styles.guide}>
    <SheetText>
      다음에 나올 PASS 인증 화면에서{' '}
      <Text style={styles.strong}>회색 버튼인 문자(SMS)로 인증하기 </Text>
      버튼을 눌러주셔야 자녀분의 정보로 인증이 가능해요.
    </SheetText>
    <View style={styles.panel}>
      <Choice glyph="close" color={Color.ZidudiVov} opacity={0.7} title="PASS로 인증하기" />
      <Choice
        glyph="checkmark"
        color={Color.ZuzodiRizuz}
        barColor="#646464"
        barOpacity={0.9}
        title="문자(SMS)로 인증하기"
      />
    </View>
  </View>
);

/**
 * The circle's radius of 13 is half its side of 26; change them together or it is no longer round.
 */
const styles = {
  paragraph: Style({ t: 'h3-r', tx: 'center', tColor: Color.Grayscale_6 }),
  strong: Style({ t: 'h3-m', tColor: Color.Grayscale_7 }),
  noteText: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  guide: Style({ mt: 24, g: 24 }),
  panel: Style({ bgColor: Color.Grayscale_1, r: 12, p: 16, g: 8 }),
  circle: Style({ layout: ['center'], w: 26, h: 26, r: 13 }),
  bar: Style({ layout: ['fit'], py: 10 }),
  barText: Style({ t: 'c1-m', tx: 'center', tColor: Color.White }),
};
