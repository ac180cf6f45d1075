/*
 * Sells coupons for a member's cash, lists them and marks them as used. Discount coupons and
 * partner products both go through buy, which refuses a quick repeat, takes the cash and then
 * stores the coupon. A stored coupon with a productId belongs to a product and one without is a
 * discount coupon, which is how held splits the two lists.
 */
import type { PartnerCoupon, PartnerProduct } from '@/records/partnership';
import { sameId } from '@/utils/ids';
import { moveCash } from '../../cash';
import { Refusal, type Call, type Operations } from '../../call';
import { pageOf } from '../../page';
import type { StoredCoupon } from '../../records/content';
import type { Town } from '../../town';

const PAGE_SIZE = 5;

const products: PartnerProduct[] = [
  { id: 21, price: 10_000 },
  { id: 22, price: 20_000 },
];
/**
 * The price in cash by couponType. A kind missing here cannot be bought.
 */
const kinds: Record<string, number> = {
  k5: 5000,
  k10: 10_000,
  k15: 15_000,
  k20: 20_000,
  k25: 25_000,
};

/** Nobody wants two of a kind so fast: another phone has pressed at the same time. */
const REST = 3000;

type Wanted = Pick<StoredCoupon, 'couponType' | 'productId'>;

function buy(town: Town, userId: string, wanted: Wanted, price: number) {
  // Both fields are compared although a purchase sets only one, so the other must be missing on
  // both sides. A second k5 after two seconds is refused, a k10 at that moment is not, and a k5
  // after three seconds goes through again.
  const isSame = (held: StoredCoupon) =>
    held.userId === userId &&
    held.couponType === wanted.couponType &&
    held.productId === wanted.productId &&
    Date.now() - Date.parse(held.createdAt) < REST;
  // Comes before the cash moves, so a refused repeat costs nothing.
  if (town.coupons.find(isSame))
    throw new Refusal('방금 구매한 쿠폰이에요. 내 쿠폰을 확인해주세요.');
  moveCash(town, userId, { cash: -price, ment: `${price.toLocaleString('ko-KR')}원 할인쿠폰` });
  addCoupon(town, userId, wanted);
}

/**
 * Stores a coupon without taking cash. The fields in more are spread last, so a caller can set its
 * own code, creation time or usedAt.
 */
export function addCoupon(town: Town, userId: string, more: Wanted & Partial<StoredCoupon>) {
  const id = town.nextId();
  // Different ids give different codes, since multiplying and writing in base 36 lose nothing. Id
  // 1 gives 7919, which is 63Z in base 36, and so VM0000063Z.
  const code = `VM${(id * 7919).toString(36).toUpperCase().padStart(8, '0')}`;
  town.coupons.add({ id, userId, code, createdAt: new Date().toISOString(), ...more });
}

function held({ town, query }: Call, isProduct: boolean) {
  const all = town.coupons
    .filter(({ userId, productId }) => userId === query.text('userId') && !!productId === isProduct)
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt));
  // Eleven coupons make three pages, and none make zero.
  return { page: pageOf(all, query.page, PAGE_SIZE), totalPage: Math.ceil(all.length / PAGE_SIZE) };
}

export const partnershipOperations: Operations = {
  'POST /api/partnership/buyCoupon': ({ town, query }) => {
    const couponType = query.text('couponType') ?? '';
    // Object.hasOwn accepts only the keys listed above, not names such as toString that any object
    // inherits.
    if (!Object.hasOwn(kinds, couponType)) throw new Refusal('쿠폰을 찾을 수 없어요.');
    buy(town, town.member(query.text('userId')).id, { couponType }, kinds[couponType]);
  },
  'GET /api/partnership/myCoupon': (call) => {
    const { page, totalPage } = held(call, false);
    const couponList = page.map(({ id, couponType, code, usedAt }): PartnerCoupon => ({
      id,
      couponType,
      couponCode: code,
      usingState: usedAt ? 'used' : 'issued',
    }));
    return { couponList, totalPage };
  },
  'POST /api/partnership/setUsed': ({ town, query }) => {
    const coupon = town.coupons.get(query.text('id'));
    // Somebody else's coupon is refused in the same words as one that does not exist.
    if (!coupon || !sameId(coupon.userId, query.text('userId'))) {
      throw new Refusal('쿠폰을 찾을 수 없어요.');
    }
    // Using a coupon again keeps the time of its first use.
    coupon.usedAt ??= new Date().toISOString();
  },
  'GET /api/partnership/productList': () => ({ list: products }),
  'GET /api/partnership/product': (call) => {
    const { page, totalPage } = held(call, true);
    // The product's own id and price stay at the top level and the coupon sits below, so the two
    // ids do not collide.
    const list = page.map(({ id, productId, code, usedAt }) => ({
      ...products.find((product) => product.id === productId),
      coupon: { id, productId, couponNumber: code, usedAt },
    }));
    return { list, totalPage };
  },
  'POST /api/partnership/allCash': ({ town, query }) => {
    const product = products.find(({ id }) => sameId(id, query.text('productId')));
    if (!product) throw new Refusal('상품을 찾을 수 없어요.');
    const { id: userId } = town.member(query.text('userId'));
    // Stored as a number because buy and the product list compare productId strictly.
    buy(town, userId, { productId: Number(product.id) }, product.price!);
  },
};
