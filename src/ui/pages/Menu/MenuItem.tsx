/*
 * Draws one line of the menu: an icon on a tinted disc, the title, and behind it a tag and a mark
 * where the entry has them. The whole row takes the press.
 */
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import type { MenuEntry } from './entries';

/**
 * Looked up by the entry's mark, so a new kind of mark needs its colours here too.
 */
const marks = {
  HOT: { color: Color.ZidudiVov_L3, fontColor: Color.ZidudiVov },
  NEW: { color: Color.VelmosOrange_L3, fontColor: Color.VelmosOrange },
};

/**
 * Roles have done their work in menuOf, and MenuTab has already turned the action's name into
 * onPress.
 */
type Props = Omit<MenuEntry, 'action' | 'roles'> & { onPress: () => void };

export const MenuItem = ({ title, icon, tint, mark, tag, onPress }: Props) => (
  <Row style={styles.row} onPress={onPress}>
    <View style={[styles.disc, { backgroundColor: tint }]}>
      <SizedImage source={icon()} size={22} />
    </View>
    <Text style={styles.title}>{title}</Text>
    {tag && <Label title={tag} color={Color.VelmosYellow_L1} fontColor={Color.Grayscale_8} />}
    {mark && <Label title={mark} {...marks[mark]} />}
  </Row>
);

const styles = {
  row: Style({ g: 12, px: 16, py: 8 }),
  disc: Style({ layout: ['center'], w: 36, h: 36, r: 18 }),
  title: [Layout.fit, Style({ t: 'h3-r', tColor: Color.Grayscale_9 })],
};
