import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Font, Style } from '@/theme';

import { GuideButton } from '../buttons/GuideButton';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  /** Shows the button of the writing guide. */
  onGuidePress?: () => void;
  textLength: number;
  recommendedTextLength: number;
  style?: StyleProp<ViewStyle>;
  /** Another button in the place of that one. */
  children?: ReactNode;
}

const text = [
  Font.style.Caption1_R,
  Style({ layout: ['fit'], tx: 'right', tColor: Color.Grayscale_5 }),
];
const current = { color: Color.Grayscale_7 };

/** Below a long text: its writing guide, and how long it is. */
export const FormFooter = ({
  onGuidePress,
  textLength,
  recommendedTextLength,
  style,
  children,
}: Props) => (
  <Row style={style}>
    {children}
    {onGuidePress && <GuideButton onPress={() => onGuidePress()} />}
    <Text style={text}>
      현재 <Text style={current}>{textLength}자</Text> / 권장 {recommendedTextLength}자 이상
    </Text>
  </Row>
);
