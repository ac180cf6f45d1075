/*
 * Works out what a member has earned and which benefits go with the level. pointsOf gathers points
 * from the deals in the member's offers and from the account's own earned list, while groupsFor
 * gathers benefits by level for the member's role. The operations look the account up first and
 * then use these. The level and point in the answer are read from the account, not summed from the
 * list.
 */
import type { MembershipBenefitGroup } from '@/records/membership';
import { DAY, type Account } from '../../records/account';
import type { Operations } from '../../call';
import { usageFeeOf } from '../../records/usageFee';
import type { Town } from '../../town';

const SIX_MONTHS = 183 * DAY;

const since = (time: number) => new Date(Date.now() - time).toISOString();

/** What the member's deals of late have earned, the newest first. */
export function pointsOf(town: Town, { id, membership }: Account, time = SIX_MONTHS) {
  const earned = town.offersWith(id).flatMap(({ tutorId, requestId, matchings }) => {
    // For the tutor the other side is the member whose request it is; for anybody else it is the
    // tutor.
    const otherId = tutorId === id ? town.requests.get(requestId)?.userId : tutorId;
    return matchings.map((deal) => ({
      completedAt: deal.completedAt ?? '',
      nickname: town.members.get(otherId)?.nickname,
      point: deal.needPayFee ?? usageFeeOf(deal),
    }));
  });
  // ISO times in UTC compare correctly as text, so both the limit and the order work without
  // parsing dates.
  return [...earned, ...(membership.earned ?? [])]
    .filter(({ completedAt }) => completedAt > since(time))
    .sort((a, b) => b.completedAt.localeCompare(a.completedAt));
}

function groupsFor(town: Town, { userRole }: Account, isShown: (level: number) => boolean) {
  const groups = new Map<number, MembershipBenefitGroup>();
  for (const { level, roles, benefit } of town.benefits.all()) {
    // A benefit without roles is for everybody.
    if (!isShown(level) || (roles && !roles.includes(userRole))) continue;
    const { benefits = [] } = groups.get(level) ?? {};
    groups.set(level, { level, benefits: [...benefits, benefit] });
  }
  return [...groups.values()].sort((a, b) => a.level! - b.level!);
}

export const membershipOperations: Operations = {
  'GET /api/user/membership': ({ town, query }) => {
    const account = town.member(query.text('userId'));
    const { level, point } = account.membership;
    const { matchingCount } = account;
    return { membership: { level, point, matchingCount, pointList: pointsOf(town, account) } };
  },
  'GET /api/user/membershipBenefit': ({ town, query }) => {
    const account = town.member(query.text('userId'));
    const { level } = account.membership;
    // At level 3, with benefits at levels 1 to 5, list holds 3, 2, 1 and nextBenefits holds 4, 5.
    return {
      list: groupsFor(town, account, (one) => one <= level).reverse(),
      nextBenefits: groupsFor(town, account, (one) => one > level),
    };
  },
  'GET /api/user/membershipbenefit/list': ({ town, query }) => ({
    list: town.benefitNews
      .filter(({ tab }) => tab === query.text('type'))
      .map(({ id: _, tab: _tab, ...item }) => item),
  }),
};
