import type { TextStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { Text } from '../native';

/** Takes the place of what a blocked member has written. `children` tells what it was: "글이에요". */
export const BlockedText = ({ children, style }: { children: string; style?: TextStyle }) => (
  <Text style={[text, style]}>{`내가 차단한 회원이 작성한 ${children}`}</Text>
);

const text = Style({ t: 'b1-r', tColor: Color.Grayscale_5 });
