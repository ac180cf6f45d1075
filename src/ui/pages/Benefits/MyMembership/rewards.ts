/*
 * Holds the benefits of the guide as data, with the rules for who sees which, what they read and
 * where a press leads. `rewardsFor` filters by role and `getRewardDescription` picks the text;
 * `tabOf` gives the tab. The order of the array is the order on the screen. Tab numbers depend on
 * the role, so they are asked for at the press and not stored.
 */
import type { UserRole } from '@/records/user';
import { settings } from '@/settings';
import { benefitsTab, cashbackTab } from '@/utils/tabs';

import { RARE_EVENTS_SOON } from '../shared/rareEvents';

type Role = UserRole | undefined;

export interface Reward {
  title: string;
  /** A text for all, and those of the roles that read another one. */
  texts: { common: string } & { [Role in UserRole]?: string };
  /**
   * Names those who do not see the entry; without it the entry is for everybody.
   */
  hiddenFrom?: UserRole[];
  /** The tab of the benefits page that a press opens; missing, the page opens as it does. */
  tabOf: (role: Role) => number | undefined;
  /** Said to everybody else than tutors, in the place of a tab. */
  soon?: string;
}

const levelsBring = '등 멤버십 레벨이 오를수록 더욱 강력해지는 혜택들을 확인해보세요!';
const cashback = (gains: string) => `벨모과외에서 과외를 구하면 ${gains}까지 제공해드려요!`;
const payback = cashback('첫 달 과외비 0.5% 페이백은 물론 학습자료실 유료캐시');

const rewards: Reward[] = [
  {
    title: '벨모과외 멤버십 혜택',
    texts: {
      common:
        '벨모과외 멤버십 레벨이 높을수록 더 많이 응모 가능한 <레어 이벤트> 기능이 곧 준비중입니다!',
      tutor: `선생님들이 가장 선호하시는 <스페셜 명함> 혜택, 교육업계 등용문 신청 ${levelsBring}`,
      tutee: `대입 컨설팅, 특목/자사고 자소서 컨설팅 신청권 ${levelsBring}`,
      parent: `교육 세미나, 멤버십 전용 1:1 컨설팅 신청권 ${levelsBring}`,
    },
    tabOf: () => benefitsTab.levels,
  },
  {
    title: '교육/생활지원 쿠폰',
    texts: {
      common:
        '학원비, 생활비 등을 절약할 수 있는 교육/생활지원 쿠폰을 멤버십 레벨에 따라 제공해드려요!',
    },
    tabOf: () => benefitsTab.coupons,
  },
  {
    title: '레어 이벤트 응모',
    texts: {
      common:
        '멤버십 레벨이 높을수록 레어 이벤트 응모기회가 많아져요. 지금 바로 응모가능한 이벤트를 확인해보세요!',
    },
    hiddenFrom: ['tutee', 'parent'],
    // For a tutor this is tab 2. The same name stands for the parents' lectures further down, as
    // the tab at that place differs by role.
    tabOf: () => benefitsTab.ofRole,
    soon: RARE_EVENTS_SOON,
  },
  {
    title: '벨모과외 회원전용 콘텐츠',
    texts: {
      common: '수학 교과서 · 문제집별 고퀄리티 유료 변형 문제를 멤버십 레벨에 따라 제공해드려요!',
      parent: `대치동 교육법, 취미, 재테크 등 ${settings.lectures.name}의 유료 강의를 멤버십 레벨에 따라 제공해드려요!`,
    },
    hiddenFrom: ['tutee', 'tutor'],
    // Only a parent has the lectures in that tab. Without a role the entry is listed, too, but
    // gives undefined, so that no wrong tab opens.
    tabOf: (role) => (role === 'parent' ? benefitsTab.ofRole : undefined),
  },
  {
    title: '벨모과외 캐시백',
    texts: { common: payback, tutor: cashback('학습자료실 유료캐시') },
    tabOf: cashbackTab,
  },
];

/**
 * Without a role nothing is hidden and all five entries come back; a tutee gets three, a tutor and
 * a parent four each.
 */
export const rewardsFor = (role: Role) =>
  rewards.filter(({ hiddenFrom = [] }) => !role || !hiddenFrom.includes(role));

/**
 * Falls back to the common text both when there is no role and when the role has no text of its
 * own.
 */
export const getRewardDescription = ({ texts }: Reward, role: Role) =>
  (role && texts[role]) ?? texts.common;
