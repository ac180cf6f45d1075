/*
 * Shows the member's level card and below it the benefits, sorted into those usable now and those
 * still ahead. Two loads feed it: without the membership nothing else is drawn, whereas missing
 * benefits only add a notice at the end. The level steers the tip and the name card link and,
 * together with the role, the order of the sections. Presses on benefits go back out through
 * moveTab and showToast.
 */
import { useAppNavigation } from '@/platform/navigation';
import { useMembership } from '@/state/hooks/useMembership';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Radius, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Text } from '@/ui/components/native';
import { type HeaderTabBodyProps, TabScrollView } from '@/ui/layouts/TabView';

import { LevelCard } from '../shared/LevelCard';
import { sectionsFor } from './levelBenefits';
import { showLevelStandardBottomSheet } from './levelStandard';
import { MembershipBenefitByLevel } from './MembershipBenefitByLevel';
import { NameCardTip } from './NameCardTip';
import { useLevelBenefits } from './useLevelBenefits';

/** The level from which on tutors get name cards. */
const FIRST_CARD = 4;

/** What the member's own level brings, and what the next ones will. */
export function MembershipLevelBenefitTab({ showToast, moveTab }: HeaderTabBodyProps) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser({ needFetch: true, required: true });
  const membership = useMembership({ isFresh: true });
  // `missing` is split off so that the remaining lists can go to sectionsFor as one object. Lists
  // shown earlier are kept by the hook, so sections and the notice at the end can appear together.
  const { missing, ...benefits } = useLevelBenefits();
  // This early return stands below all the hooks, because React needs them called in the same
  // order on every render. Only past it is `membership.data` there to be read.
  if (membership.missing) {
    return (
      <TabScrollView>
        <NotLoaded {...membership.missing} title="멤버십 정보를 불러오지 못했어요" />
      </TabScrollView>
    );
  }
  // Level 0 hides the link to the name card and leaves out the section of benefits usable now.
  const { level = 0 } = membership.data;
  // Undefined without a user; the section of coming benefits then stands first, as it does for
  // everyone but tutors up to level 2.
  const role = user?.userRole;
  // A tutor of level 4 gets the tip about the card of level 5 and, within the level card, the link
  // to apply for that of level 4. At level 6 only the link is left, as NameCardTip draws nothing
  // there. Members who are not tutors get neither.
  return (
    <TabScrollView contentContainerStyle={styles.page}>
      <Column style={styles.top}>
        {isTutor && <NameCardTip level={level} />}
        <LevelCard
          membership={membership.data}
          title={
            <Row style={styles.head}>
              <Text style={styles.title}>내 멤버십 레벨</Text>
              <ThrottledPressable
                aria-label="멤버십 레벨 기준"
                hitSlop={12}
                onPress={() => showLevelStandardBottomSheet(navigation)}
              >
                <VectorIcon name="help-circle-outline" size={18} color={Color.White} />
              </ThrottledPressable>
            </Row>
          }
        >
          {isTutor && level >= FIRST_CARD && (
            <Row
              style={styles.card}
              onPress={() => navigation.navigate('ApplyForNameCardPage', { level })}
            >
              <Text style={styles.cardText}>내 레벨의 명함 신청하러 가기</Text>
              <VectorIcon name="chevron-forward" size={16} color={Color.Grayscale_6} />
            </Row>
          )}
        </LevelCard>
      </Column>
      {sectionsFor({ level, role }, benefits).map(({ isNext, groups }) => (
        <Section
          key={String(isNext)}
          title={isNext ? '다음 레벨 달성 시 이용가능한 혜택' : '지금 바로 이용가능한 혜택'}
        >
          {groups.map((group, index) => (
            <MembershipBenefitByLevel
              key={group.level}
              group={group}
              isNext={isNext}
              isLastItem={index === groups.length - 1}
              myLevel={level}
              role={role}
              moveTab={moveTab}
              showToast={showToast}
            />
          ))}
        </Section>
      ))}
      {missing && <NotLoaded {...missing} title="혜택을 불러오지 못했어요" />}
    </TabScrollView>
  );
}

/**
 * The grey of `page` shows through its gap of 8 and sets the white top apart from what follows.
 */
const styles = {
  page: Style({ g: 8, bgColor: Color.Grayscale_1 }),
  top: Style({ pt: 16, g: 16, bgColor: Color.White }),
  head: Style({ g: 6 }),
  title: Style({ t: 'b1-m', tColor: Color.White }),
  card: Style({ flex: 'between', mt: 12, px: 16, py: 12, r: Radius.md, bgColor: Color.White }),
  cardText: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
};
