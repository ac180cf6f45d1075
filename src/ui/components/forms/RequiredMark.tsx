import { Color, Style } from '@/theme';

import { Text } from '../native';

interface Props {
  color?: string;
  gap?: number;
}

/** Stands after the title of a field that may not stay empty. */
export const RequiredMark = ({ color = Color.ZidudiVov, gap = 4 }: Props) => (
  <Text style={[Style({ t: 'c1-r', ml: gap }), { color }]}>(필수)</Text>
);
