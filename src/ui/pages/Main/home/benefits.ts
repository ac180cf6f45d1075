/*
 * Lists the benefit cards for a role, each with the tab it leads to. Tutors get one card more than
 * others, placed before the cashback card.
 */
import type { UserRole } from '@/records/user';
import { benefitsTab, cashbackTab } from '@/utils/tabs';

export interface BenefitCard {
  title: string;
  text: string;
  /** The tab of the benefits page, whose order depends on the role. */
  tabIndex: number;
}

/**
 * A card's place here is not its tab: cashback comes fourth for a tutor and third for anyone else,
 * and its tab is worked out from the role.
 */
export function benefitCardsOf(role: UserRole): BenefitCard[] {
  return [
    {
      title: '벨모과외 멤버십 혜택',
      text: '내 레벨에서 받을 수 있는 \n모든 혜택 확인하기',
      tabIndex: benefitsTab.levels,
    },
    {
      title: '교육/생활지원 쿠폰',
      text: '벨모과외를 통해 절약할 수 있는 금액 지금 바로 확인하기',
      tabIndex: benefitsTab.coupons,
    },
    ...(role === 'tutor'
      ? [
          {
            title: '레어 이벤트 응모',
            text: '레벨이 오를수록 더 많이\n응모 가능한 벨모과외 레어 이벤트',
            tabIndex: benefitsTab.ofRole,
          },
        ]
      : []),
    {
      title: '캐시백',
      text: '1분 성사등록하고\n<학습자료 찾기> 캐시백 받기',
      tabIndex: cashbackTab(role),
    },
  ];
}
