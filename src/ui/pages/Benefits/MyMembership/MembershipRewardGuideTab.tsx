/*
 * Shows the benefits that the user's role may see, each with a button that leads to it, and below
 * them the points needed for each level. The role steers everything in the upper part:
 * `rewardsFor` picks the entries, `getRewardDescription` their texts and `tabOf` the tab to open.
 * The lower part is the same for all.
 */
import { Fragment } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Divider } from '@/ui/components/labels/Divider';
import { MembershipLevelLabel } from '@/ui/components/labels/MembershipLevelLabel';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { ScrollView, Text } from '@/ui/components/native';
import type { TabBodyProps } from '@/ui/layouts/TabView';

import { standards } from '../shared/levels';
import { getRewardDescription, type Reward, rewardsFor } from './rewards';

/**
 * Level 0 is put in front by hand, with a text in place of points, so that the table starts with
 * those who have no level yet.
 */
const levels = [{ level: 0, points: '없음' }, ...standards];

/** What the membership brings, and the points that each level takes. */
export function MembershipRewardGuideTab({ showToast }: TabBodyProps) {
  const navigation = useAppNavigation();
  const role = useLoginUser().user?.userRole;
  // A tutor is taken to the tab even where `soon` is set; others get that text as a toast and stay
  // on the page. `tabOf` may give undefined, and then the benefits page opens without a chosen
  // tab.
  const open = ({ soon, tabOf }: Reward) =>
    soon && role !== 'tutor'
      ? showToast?.(soon)
      : navigation.navigate('MembershipBenefitPage', { tabIndex: tabOf(role) });

  // What a benefit says and opens differs by the role.
  if (!role) return null;
  // A divider comes before each reward but the first, so the four of a tutor are parted by three
  // lines and none is left over at the edge, whichever entries the role hides.
  return (
    <ScrollView style={Layout.fit} contentContainerStyle={styles.page}>
      <Section style={styles.rewards}>
        {rewardsFor(role).map((reward, index) => (
          <Fragment key={reward.title}>
            {index > 0 && <Divider width="100%" color={Color.Grayscale_1} />}
            <Text role="heading" aria-level={2} style={styles.title}>
              {reward.title}
            </Text>
            <Text style={styles.text}>{getRewardDescription(reward, role)}</Text>
            <TextButton
              title="바로가기"
              isSmall
              {...outline}
              style={styles.button}
              onPress={() => open(reward)}
            />
          </Fragment>
        ))}
      </Section>
      <Section title="벨모과외 멤버십 등급기준">
        {levels.map(({ level, points }) => (
          <Row key={level} style={styles.level}>
            <MembershipLevelLabel isLvMode level={level} />
            <Text style={styles.text}>{points}</Text>
          </Row>
        ))}
      </Section>
    </ScrollView>
  );
}

const styles = {
  page: Style({ g: 8, bgColor: Color.Grayscale_1 }),
  rewards: Style({ g: 8 }),
  title: Style({ t: 'h3-m', mt: 8, tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
  button: Style({ self: 'start', mb: 12 }),
  level: Style({ flex: 'between' }),
};
