/*
 * Decides who may order a name card and keeps the orders. Reading answers with what the form
 * needs: whether the member may order, whether that level's card was ordered, and the last order's
 * details to fill in. Ordering looks for a duplicate, then runs the same mayOrder test before it
 * stores anything.
 */
import type { NameCardDetail } from '@/records/membership';
import { tellRefusal, type Operations } from '../../call';
import { DAY } from '../../records/account';
import type { StoredNameCard } from '../../records/benefit';
import type { Town } from '../../town';
import { pointsOf } from './membership';

const FIRST_CARD = 4;
const THREE_MONTHS = 92 * DAY;
const POINTS = 100_000;

const designs = [
  { id: 1, title: '가로형 명함' },
  { id: 2, title: '세로형 명함' },
];

/** Cards go to those who teach with the service now. */
function mayOrder(town: Town, userId: string, level: number) {
  const account = town.member(userId);
  // Both conditions must hold. For level 4, a member at level 5 with deals worth 60,000 and 45,000
  // in the last 92 days has 105,000 and may order; 99,000 would not do.
  const earned = pointsOf(town, account, THREE_MONTHS).reduce((sum, { point }) => sum + point, 0);
  return account.membership.level >= level && earned >= POINTS;
}

export const nameCardOperations: Operations = {
  'GET /api/user/benefit/namecard': ({ town, query }) => {
    const { id, nickname, phoneNumber, membership } = town.member(query.text('userId'));
    const level = query.number('level') || FIRST_CARD;
    const orders = town.nameCards.filter(({ userId }) => userId === id);
    const {
      id: _,
      createdAt: _at,
      ...last
    } = orders.at(-1) ?? ({ userId: id, phoneNumber } as Partial<StoredNameCard>);
    // showButton looks at the level alone, so the button can show while canApply is still false
    // for want of points.
    const item: NameCardDetail = {
      canApply: mayOrder(town, id, level),
      didApply: orders.some((order) => order.level === level),
      showButton: membership.level >= level,
      card: designs,
      // The form sends back what it doesn't know, such as the level.
      applyItem: { ...last, nickname, level } as NameCardDetail['applyItem'],
    };
    return { item };
  },
  'POST /api/user/benefit/namecard': ({ town, body }) => {
    const item = body<Partial<StoredNameCard>>('item');
    const { id: userId } = town.member(item.userId);
    const level = item.level ?? FIRST_CARD;
    // One id per member and level, such as 12-4, so the lookup finds an earlier order for the same
    // card.
    const id = `${userId}-${level}`;
    if (town.nameCards.get(id)) throw tellRefusal('이미 신청하신 명함이에요.');
    if (!mayOrder(town, userId, level)) {
      throw tellRefusal('명함을 신청할 수 있는 멤버십 점수가 아니에요.');
    }
    town.nameCards.add({ ...item, id, userId, level, createdAt: new Date().toISOString() });
  },
};
