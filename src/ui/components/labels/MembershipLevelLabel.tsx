/*
 * Shows a membership level in a `Label`, either a member's own or the least that is required. With
 * a level, `title` stays undefined so that `Label` draws the icon and text passed as children;
 * without one, the title says that all members are welcome.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';

import { SizedImage } from '../images/SizedImage';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { Label } from './Label';

interface Props {
  /** Shows the member's own level; otherwise `level` is the least that is asked for. */
  isLvMode?: boolean;
  level?: number;
  iconSize?: number;
  fontColor?: string;
  fontStyle?: StyleProp<TextStyle>;
}

const styles = StyleSheet.create({ icon: { marginRight: 6 }, text: Style({ t: 'badge-m' }) });

export function MembershipLevelLabel({
  isLvMode,
  level,
  iconSize = 16,
  fontColor = Color.ZuzodiRizuz_D1,
  fontStyle,
}: Props) {
  // A required level of 0 or none means everyone, but an own level always shows: `level={3}` gives
  // "Lv. 3 이상", `isLvMode` without a level gives "Lv. 0".
  const hasLevel = isLvMode || !!level;
  return (
    <Label
      color={hasLevel ? Color.ZuzodiRizuz_L3 : Color.VelmosOrange_L3}
      fontColor={Color.VelmosOrange}
      fontStyle={styles.text}
      title={hasLevel ? undefined : '모든 회원'}
    >
      {hasLevel && (
        <Row>
          <SizedImage source={AppAssets.images.logo.symbol} size={iconSize} style={styles.icon} />
          <Text style={[styles.text, fontStyle, { color: fontColor }]}>
            {`Lv. ${level || 0}${isLvMode ? '' : ' 이상'}`}
          </Text>
        </Row>
      )}
    </Label>
  );
}
