/*
 * Lists the coupons open to a member and handles their use and their codes. What a member has done
 * with a coupon lies in a separate use record, keyed by member and coupon, while the coupon itself
 * stays unchanged. The routes that use a coupon or issue its code first go through the same check
 * of role and membership level, and then decide by the dates in the use record.
 */
import { randomInt } from 'node:crypto';
import type { CouponbookCoupon } from '@/records/couponbook';
import { tellRefusal, type Call, type Operations } from '../../call';
import { pageOf } from '../../page';
import type { Account } from '../../records/account';
import type { CouponUse, StoredBookCoupon } from '../../records/benefit';
import type { Town } from '../../town';

/**
 * Without a record the member gets a blank one, which is not stored until a route adds it.
 */
const heldOf = (town: Town, userId: string, couponId: number): CouponUse =>
  town.couponUses.get(`${userId}-${couponId}`) ?? { id: `${userId}-${couponId}` };

function seenBy(town: Town, userId: string, coupon: StoredBookCoupon): CouponbookCoupon {
  const { kind: _, ...told } = coupon;
  const { code, usedAt } = heldOf(town, userId, coupon.id);
  return { ...told, code, isUsed: !!usedAt };
}

/**
 * Undefined means that the coupon is not meant for this role; the list drops it and `wanted`
 * refuses it.
 */
const levelFor = ({ listOpenTarget }: StoredBookCoupon, { userRole }: Account) =>
  listOpenTarget?.find(({ userType }) => userType === userRole)?.level;

/** The coupon that a member wants to use, with what she has of it. */
function wanted({ town, query }: Call) {
  const account = town.member(query.text('userId'));
  const coupon = town.bookCoupons.get(query.text('couponbookId'));
  const level = coupon && levelFor(coupon, account);
  // A coupon for another role gets the same answer as an unknown one.
  if (!coupon || level === undefined) throw tellRefusal('쿠폰을 찾을 수 없어요.');
  if (account.membership.level < Number(level)) {
    throw tellRefusal(`멤버십 레벨 ${level}부터 쓸 수 있는 쿠폰이에요.`);
  }
  return { coupon, held: heldOf(town, account.id, coupon.id) };
}

/**
 * Compares calendar days in the server's time zone, not spans of 24 hours: 23:59 and 00:01 are
 * different days.
 */
const isToday = (at: string | undefined) =>
  !!at && new Date(at).toDateString() === new Date().toDateString();

/**
 * Three groups of four digits; the padding turns 7 into 0007.
 */
const newCode = () =>
  Array.from({ length: 3 }, () => String(randomInt(10_000)).padStart(4, '0')).join('-');

export const couponbookOperations: Operations = {
  'GET /couponbook/list': ({ town, query }) => {
    const account = town.member(query.text('userId'));
    const offered = town.bookCoupons.filter(
      (coupon) =>
        coupon.kind === query.text('exposureType') && levelFor(coupon, account) !== undefined,
    );
    const list = pageOf(offered, query.page).map((coupon) => seenBy(town, account.id, coupon));
    return { data: { list } };
  },
  'POST /couponbook/use': (call) => {
    const { held } = wanted(call);
    if (held.usedAt) throw tellRefusal('이미 사용한 쿠폰이에요.');
    // The spread carries over a code issued earlier.
    call.town.couponUses.add({ ...held, usedAt: new Date().toISOString() });
  },
  'GET /couponbook/code/canIssue': (call) => {
    if (isToday(wanted(call).held.issuedAt)) {
      throw tellRefusal('오늘은 이미 발급받으셨어요. 내일 다시 받을 수 있어요.');
    }
  },
  // Who asks twice gets the same code.
  'GET /couponbook/code/issue': (call) => {
    const { coupon, held } = wanted(call);
    // A first request makes a code. After that an `issue_code` coupon keeps its code for good,
    // while other types get a new one once the day has changed.
    const isDue = !held.code || (coupon.codeCouponType !== 'issue_code' && !isToday(held.issuedAt));
    if (!isDue) return { data: { couponbookCode: held.code } };
    const issued = { ...held, code: newCode(), issuedAt: new Date().toISOString() };
    call.town.couponUses.add(issued);
    return { data: { couponbookCode: issued.code } };
  },
};
