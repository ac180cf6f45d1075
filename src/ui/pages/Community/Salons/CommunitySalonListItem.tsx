/*
 * Draws one salon as a card that can be pressed: its title with any badges, then a person icon and
 * the number beside it. It keeps no state and leaves the press to the caller.
 */
import type { CommunitySalonTheme } from '@/records/community';
import { Color, Layout, Radius, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

interface Props {
  communitySalonItem: CommunitySalonTheme;
  onPressItem: () => void;
}

/**
 * The two badges depend on separate flags, so a salon may carry both, one or none; a missing
 * `count` is shown as 0.
 */
export const CommunitySalonListItem = ({ communitySalonItem: salon, onPressItem }: Props) => (
  <Row style={styles.card} onPress={onPressItem}>
    <Row style={styles.name}>
      <Text numberOfLines={1} style={styles.title}>
        {salon.title}
      </Text>
      {salon.isPopular && (
        <Label title="인기" color={Color.ZidudiVov_L3} fontColor={Color.ZidudiVov} />
      )}
      {salon.isMy && (
        <Label title="MY" color={Color.ZuzodiRizuz_L2} fontColor={Color.ZuzodiRizuz_D1} />
      )}
    </Row>
    <VectorIcon name="person" size={16} color={Color.Grayscale_5} />
    <Text style={styles.count}>{Parser.numberWithCommas(salon.count ?? 0)}</Text>
  </Row>
);

/**
 * The one-line title may shrink, which leaves room for the badges after a long name.
 */
const styles = {
  card: Style({ mx: 16, my: 5, p: 16, g: 4, r: Radius.lg, bgColor: Color.Grayscale_1 }),
  name: [Layout.fit, Style({ g: 6 })],
  title: Style({ t: 'h3-m', shrink: 1, tColor: Color.Grayscale_9 }),
  count: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
