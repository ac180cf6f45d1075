/*
 * Draws the text above a single field, with a mark when the field is required. It is plain text
 * without a heading role, unlike the label of FormHeader.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { Row } from '../layout/Row';
import { Text } from '../native';
import { RequiredMark } from './RequiredMark';

interface Props {
  children?: ReactNode;
  isRequired?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * The defaults; `titleStyle` follows them and wins, while `style` applies to the row.
 */
const title = Style({ t: 'b2-r', tColor: Color.Grayscale_6 });

/** The small title above one field. */
export const FormTitle = ({ children, isRequired, titleStyle, style }: Props) => (
  <Row style={style}>
    <Text style={[title, titleStyle]}>{children}</Text>
    {isRequired && <RequiredMark color={Color.ZidudiVov_L1} gap={2} />}
  </Row>
);
