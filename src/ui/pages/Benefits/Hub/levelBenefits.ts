import type { MembershipBenefit, MembershipBenefitGroup } from '@/records/membership';
import type { UserRole } from '@/records/user';
import { benefitsTab, cashbackTab } from '@/utils/tabs';

import { RARE_EVENTS_SOON } from '../shared/rareEvents';

/** The tab that a benefit of this type leads to. */
export function targetTab(type: string | undefined, role: UserRole | undefined): number {
  if (type === 'couponbook') return benefitsTab.coupons;
  if (type === 'event') return benefitsTab.ofRole;
  if (type === 'cashback') return cashbackTab(role);
  return benefitsTab.levels;
}

export interface BenefitSection {
  isNext: boolean;
  groups: MembershipBenefitGroup[];
}

interface Benefits {
  /** Of the levels that the member has reached. */
  current: MembershipBenefitGroup[];
  next: MembershipBenefitGroup[];
}

/** Tutors who have just begun see first what they can use, all others what is still to come. */
export function sectionsFor(
  { level, role }: { level: number; role?: UserRole },
  { current, next }: Benefits,
): BenefitSection[] {
  const now = { isNext: false, groups: level > 0 ? current : [] };
  const later = { isNext: true, groups: next };
  const order = role === 'tutor' && level <= 2 ? [now, later] : [later, now];
  return order.filter(({ groups }) => groups.length > 0);
}

/** What a press on a benefit does. */
export type BenefitStep =
  | { kind: 'open'; url: string }
  | { kind: 'say'; text: string }
  | { kind: 'nameCard' | 'busAdvertisement' | 'interview' | 'tab' };

const details: Record<number, BenefitStep> = {
  149: { kind: 'nameCard' },
  152: { kind: 'busAdvertisement' },
  156: { kind: 'interview' },
};

export const isPressable = ({ buttonAction, buttonName }: MembershipBenefit) =>
  !!buttonAction && !!buttonName;

function notReady(type: string | undefined, level: number): BenefitStep | undefined {
  if (type === 'event') return { kind: 'say', text: RARE_EVENTS_SOON };
  if (type !== 'couponbook') return undefined;
  return {
    kind: 'say',
    text: `오직 벨모과외 멤버십 Lv.${level} 이상 회원만 이용 가능한\n전용 쿠폰을 준비중입니다!`,
  };
}

/** `level`: that of the group in which the benefit stands. */
export function benefitStep(benefit: MembershipBenefit, level: number): BenefitStep | undefined {
  const { id, type, title, buttonAction, linkUrl } = benefit;
  if (!isPressable(benefit)) return undefined;
  if (buttonAction === 'url') {
    return linkUrl ? { kind: 'open', url: linkUrl } : { kind: 'say', text: '혜택을 준비중입니다.' };
  }
  if (buttonAction === 'detail') return details[id];
  if (title?.includes('준비중')) return notReady(type, level);
  return type ? { kind: 'tab' } : undefined;
}
