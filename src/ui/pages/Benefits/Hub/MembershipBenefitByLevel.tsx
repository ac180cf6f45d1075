/*
 * Lists the benefits of one membership level under a label that tells when they can be used. For
 * each benefit the target tab is worked out from its type and the member's role and bound into a
 * callback, so the card can change tabs without knowing an index. The group's level and the
 * member's own are handed on side by side and must not be swapped.
 */
import { View } from 'react-native';

import type { MembershipBenefitGroup } from '@/records/membership';
import type { UserRole } from '@/records/user';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import type { HeaderTabBodyProps } from '@/ui/layouts/TabView';

import { BenefitItemView } from './BenefitItemView';
import { targetTab } from './levelBenefits';

interface LabelProps {
  isNext: boolean;
  targetLevel: number;
}

/**
 * For level 4 it reads "Lv.4  달성 시 이용가능" while the level is still ahead, and "Lv.4  이상 이용가능" once
 * it is reached.
 */
const LevelLabel = ({ isNext, targetLevel }: LabelProps) => (
  <Label color={Color.ZuzodiRizuz_L3} style={styles.label}>
    <Row style={styles.labelRow}>
      <SizedImage source={AppAssets.images.logo.symbol} size={10} />
      <Text style={styles.labelText}>
        {`Lv.${targetLevel}  ${isNext ? '달성 시 이용가능' : '이상 이용가능'}`}
      </Text>
    </Row>
  </Label>
);

interface Props extends Pick<HeaderTabBodyProps, 'moveTab' | 'showToast'> {
  group: MembershipBenefitGroup;
  /**
   * Changes only the wording of the label.
   */
  isNext: boolean;
  /**
   * The last group of a section gets neither the line nor the room below it.
   */
  isLastItem: boolean;
  myLevel: number;
  /**
   * Matters for cashback benefits, whose tab index depends on the role.
   */
  role?: UserRole;
}

/** What one level brings. */
export function MembershipBenefitByLevel({
  group: { level = 0, benefits = [] },
  isNext,
  isLastItem,
  myLevel,
  role,
  moveTab,
  showToast,
}: Props) {
  // A group that comes without a level counts as level 0, and one without benefits shows its label
  // alone.
  return (
    <View style={[styles.group, !isLastItem && styles.line]}>
      <LevelLabel isNext={isNext} targetLevel={level} />
      {benefits.map((benefit) => (
        <BenefitItemView
          key={benefit.id}
          item={benefit}
          level={level}
          myLevel={myLevel}
          moveTab={() => moveTab(targetTab(benefit.type, role))}
          showToast={showToast}
        />
      ))}
    </View>
  );
}

const styles = {
  group: Style({ pt: 12, g: 12 }),
  line: Style({ pb: 24, bb: 1, bColor: Color.Grayscale_1 }),
  label: Style({ self: 'start' }),
  labelRow: Style({ g: 4 }),
  labelText: Style({ t: 'badge-m', tColor: Color.ZuzodiRizuz_D1 }),
};
