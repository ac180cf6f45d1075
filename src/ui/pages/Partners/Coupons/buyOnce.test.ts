/*
 * Runs buyOnce, findLateCoupons and holdings against a small shop in memory, to show that a lost
 * answer doesn't lead to a second purchase. The clock and the pauses are faked, so seconds of
 * waiting pass at once, and mockWait lets a test slip in an arrival between two looks. Purchases
 * in doubt lie in the fake IndexedDB, which outlives a single test.
 */
import 'fake-indexeddb/auto';
import type { ServiceResult } from '@/services/serverApi';

import { buyOnce, findLateCoupons, holdings } from './buyOnce';
import type { HeldCoupon } from './shops';

let now = Date.now();
jest.spyOn(Date, 'now').mockImplementation(() => now);
/** What happens while somebody waits. */
const mockWait = jest.fn();
jest.mock('@/platform/pause', () => ({
  async pause(time: number) {
    // The device's storage waits longer, and only for itself.
    if (time > 1000) return new Promise(() => {});
    // The clock moves on by the pause, or waitForArrival would never see its time run out.
    now += time;
    mockWait();
  },
}));

const accepted = { isSuccess: true };
const refusedText = { isSuccess: false, systemMessage: '방금 구매한 쿠폰이에요.' };
const lost = { isSuccess: false, isUnanswered: true };
const offer = { kind: 'k5', price: 5000 };
/**
 * Small enough that the first three coupons already fill two pages, so holdings has to put pages
 * together.
 */
const PAGE = 2;

/** A shop that keeps what arrives, whatever it answers. */
function openShop() {
  const held: HeldCoupon[] = ['a', 'b', 'c'].map((id) => ({ ...offer, id, isUsed: false }));
  // New ones go to the front and push older ones onto later pages. The id uses the length before,
  // 'new 3' for the first, and stays unique because the list only grows.
  const add = (kind = offer.kind) =>
    held.unshift({ ...offer, kind, id: `new ${held.length}`, isUsed: false });
  // Read anew at every call, so a test can change the shop between two purchases.
  const does = { isOpen: true, answer: accepted as ServiceResult, arrives: true };
  const buy = jest.fn(async () => {
    if (does.arrives) add();
    return does.answer;
  });
  const load = async (_: unknown, page: number) => ({
    isSuccess: does.isOpen,
    coupons: held.slice((page - 1) * PAGE, page * PAGE),
    totalPage: Math.ceil(held.length / PAGE),
  });
  return { name: 'shop', load, buy, markUsed: async () => accepted, held, add, does };
}

let shop: ReturnType<typeof openShop>;
let userId = 0;
const buy = async () => {
  const before = await holdings(shop, userId);
  return (await buyOnce(shop, userId, offer, before)).isSuccess;
};
// The shop's name is the same in all tests, so a new userId keeps out purchases that an earlier
// test left in storage.
beforeEach(() => {
  shop = openShop();
  userId++;
});

test.each<[string, ServiceResult, arrives: boolean, isBought: boolean]>([
  ['accepted', accepted, true, true],
  ['whose answer got lost', lost, true, true],
  ['that a browser has sent twice', refusedText, true, true],
  ['that was refused', refusedText, false, false],
  ['that never arrived', lost, false, false],
])('a purchase %s', async (_, answer, arrives, isBought) => {
  Object.assign(shop.does, { answer, arrives });
  expect(await buy()).toBe(isBought);
  expect(shop.held).toHaveLength(arrives ? 4 : 3);
});

// The second try goes by the ids stored with the first, not by its own fresh look, which already
// holds the late coupon. At the end there are 3 + 1 late + 1 bought = 5.
test('another try after a lost answer finds what arrived late, and then buys anew', async () => {
  Object.assign(shop.does, { answer: lost, arrives: false });
  expect(await buy()).toBe(false);
  shop.add();
  expect(await buy()).toBe(true);
  expect(shop.buy).toHaveBeenCalledTimes(1);

  Object.assign(shop.does, { answer: accepted, arrives: true });
  expect(await buy()).toBe(true);
  expect(shop.held).toHaveLength(5);
});

test('a purchase that was on its way when the app was closed is found, and not repeated', async () => {
  // The app ends before any answer.
  shop.buy.mockReturnValueOnce(new Promise(() => {}));
  void buy();
  // buyOnce saves the purchase before it calls buy, so once the call is seen, its trace is in
  // storage.
  while (!shop.buy.mock.calls.length) await new Promise((resolve) => setTimeout(resolve));

  // The coupon comes at the second pause, 2 seconds in and within the 10 that waitForArrival
  // allows.
  mockWait.mockImplementationOnce(() => {}).mockImplementationOnce(() => void shop.add());
  expect(await buy()).toBe(true);
  expect(shop.buy).toHaveBeenCalledTimes(1);

  shop.buy.mockReturnValueOnce(new Promise(() => {}));
  void buy();
  while (shop.buy.mock.calls.length < 2) await new Promise((resolve) => setTimeout(resolve));
  mockWait.mockImplementationOnce(() => void shop.add());
  expect(await findLateCoupons(shop, userId)).toBe(true);
  expect(await findLateCoupons(shop, userId)).toBe(false);
  expect(await buy()).toBe(true);
  expect(shop.buy).toHaveBeenCalledTimes(3);
});

test('what another phone has bought since the question is not bought again', async () => {
  const before = await holdings(shop, userId);
  // Of another kind, so it doesn't count; the k5 that follows does.
  shop.add('k10');
  shop.add();
  expect((await buyOnce(shop, userId, offer, before)).isSuccess).toBe(true);
  expect(shop.buy).not.toHaveBeenCalled();
});

test('what could not be told with the question is looked up before the purchase', async () => {
  expect((await buyOnce(shop, userId, offer, undefined)).isSuccess).toBe(true);
  expect(shop.held).toHaveLength(4);
});

test('nothing is bought while nobody can tell what is held', async () => {
  shop.does.isOpen = false;
  expect(await buy()).toBe(false);
  expect(shop.buy).not.toHaveBeenCalled();
});
