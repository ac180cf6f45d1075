/*
 * Pairs calls on learning files, their reviews, cash and partner coupons with the answers expected
 * of them. A row is a call and its answer, often followed by a second call that reads the change
 * back and what it should show; contract.test.ts runs them in that order. All requests sit inside
 * functions, because the tables are built at import, before the servers are open. The state is
 * reset before each test, so a row that needs a purchase or a review makes it itself.
 */
import { LearningContentApiService } from '@/services/LearningContentApiService';
import { LearningContentCashApiService } from '@/services/LearningContentCashApiService';
import { LearningContentReviewApiService } from '@/services/LearningContentReviewApiService';
import { PartnershipService } from '@/services/PartnershipService';
import { UsageHistoryApiService } from '@/services/UsageHistoryApiService';
import { done, gorae, minji, seojun, some, text, type Rows } from './rows';

/**
 * Gives back a function and not a promise, so shelf('bookmark') in a row sends nothing while the
 * table is built and asks only after the row's change. Purchase needs the list inside its own step
 * and so calls it at once.
 */
const shelf = (searchTab: string) => () =>
  LearningContentApiService.GetMyContents({ userId: gorae, searchTab });
/**
 * The review rows compare only cash and leave spent unmatched; Purchase spreads both beside its
 * own lists.
 */
const purse = async () => ({
  cash: await LearningContentCashApiService.GetMyCash(gorae),
  spent: await LearningContentCashApiService.GetUsedCashes(gorae),
});
const write = (fileId: number, ment = '또 샀어요') =>
  LearningContentReviewApiService.Save({ userId: gorae, fileId, ment, score: 7 });
/**
 * gorae starts with no coupons, and an empty list counts as 0 pages, not 1.
 */
const coupons = () => PartnershipService.List({ userId: gorae, page: 1 });

/**
 * Plain arrays are matched in length and order. Bookmark 9 goes in front of 6, 5 and 2, while
 * files 2 and 4 land in the cart behind 1 and 8.
 */
export const contents: Rows<
  typeof LearningContentApiService & typeof LearningContentCashApiService
> = {
  GetCategories: [
    () => LearningContentApiService.GetCategories('tutor'),
    { list: some({ id: 1, name: '고등', depth: 1, categories: some({ id: 11, parentId: 1 }) }) },
  ],
  GetContents: [
    () => LearningContentApiService.GetContents({ keyword: '수학나무 ', page: 1 }),
    { list: some({ id: 1, userFile: undefined }, { id: 2 }), totalCount: 8 },
    () => LearningContentApiService.GetContents({ categories: [1311, 132], userId: minji }),
    { list: [{ id: 7, userFile: { isPurchased: true } }, { id: 13 }, { id: 17 }] },
  ],
  GetRankingContents: [
    () => LearningContentApiService.GetRankingContents({ searchTab: 'week' }),
    { totalCount: 20 },
  ],
  GetMembershipContents: [
    () =>
      LearningContentApiService.GetMembershipContents({
        userId: gorae,
        searchTab: 'lab',
        categories: [42],
      }),
    { list: [{ id: 28, type: 'membership' }, { id: 29 }, { id: 30 }] },
  ],
  GetContent: [
    () => LearningContentApiService.GetContent({ fileId: 1, userId: minji }),
    {
      item: {
        score: 8.4,
        reviewCount: 5,
        reviews: some({ ment: '아이가 혼자 풀고 채점까지 했어요.', score: 10 }),
        userFile: { didReview: true },
      },
    },
  ],
  AddBookmark: [
    () => LearningContentApiService.AddBookmark({ userId: gorae, fileId: 9 }),
    done,
    shelf('bookmark'),
    { list: [{ id: 9 }, { id: 6 }, { id: 5 }, { id: 2 }] },
  ],
  RemoveBookmark: [
    () => LearningContentApiService.RemoveBookmark({ userId: gorae, fileId: 5 }),
    done,
    shelf('bookmark'),
    { list: [{ id: 6 }, { id: 2 }] },
  ],
  AddCart: [
    () => LearningContentApiService.AddCart({ userId: gorae, fileIds: [2, 4] }),
    done,
    () => LearningContentApiService.GetCartContents(gorae),
    { list: [{ id: 1 }, { id: 8 }, { id: 2, userFile: { isCart: true } }, { id: 4 }] },
  ],
  RemoveCart: [
    () => LearningContentApiService.RemoveCart({ userId: gorae, fileIds: [1] }),
    done,
    () => LearningContentApiService.GetCartContents(gorae),
    { list: [{ id: 8 }] },
  ],
  Purchase: [
    async () => {
      // The sum behind this: 1000 is left after the single spend of 2000 on file 8, so the purse
      // held 3000. Files 8 and 4 miss by 800 and so cost 3800 together. That 4 is absent from the
      // bought list shows a purchase is all or nothing.
      const both = { userId: gorae, fileIds: [8, 4] };
      // Short of 800: nothing is bought.
      await LearningContentApiService.Purchase(both);
      await LearningContentApiService.Purchase({ userId: gorae, fileIds: [8] });
      // Buying an owned file again must still answer done, but add no second entry to spent and
      // take nothing more, so cash stays at 1000.
      return LearningContentApiService.Purchase({ userId: gorae, fileIds: [8] });
    },
    done,
    async () => ({
      bought: await shelf('purchase')(),
      cart: await LearningContentApiService.GetCartContents(gorae),
      ...(await purse()),
    }),
    {
      bought: { list: [{ id: 8 }, { id: 11 }, { id: 3 }] },
      cart: { list: [{ id: 1 }] },
      cash: { myCash: 1000 },
      spent: { list: [{ cash: -2000, ment: '고전시가 40편, 현대어 풀이와 함께 읽기' }] },
    },
  ],
  GetSavedCashes: [
    () => LearningContentCashApiService.GetSavedCashes(minji, 3),
    { list: [{ cash: 2800, ment: text }, { cash: 2700 }, { cash: 2600 }, { cash: 2500 }] },
  ],
};

/**
 * Reviews move the cash: Save ends on 1900 and Remove on 1800 after the same purchase, so a review
 * taken back leaves 100 less than one that stands, even one written twice.
 */
export const fileReviews: Rows<typeof LearningContentReviewApiService> = {
  GetList: [
    () => LearningContentReviewApiService.GetList({ userId: gorae, page: 1 }),
    { list: some({ user: expect.objectContaining({ id: gorae }), file: expect.anything() }) },
  ],
  Save: [
    async () => {
      // The purchase has to come first, since a review of a file that was not bought is refused,
      // as the refusals table expects.
      await LearningContentApiService.Purchase({ userId: gorae, fileIds: [1] });
      await write(1);
      return write(1, '고쳐 썼어요');
    },
    { item: { ment: '고쳐 썼어요', score: 7, user: { id: gorae } } },
    purse,
    { cash: { myCash: 1900 } },
  ],
  Remove: [
    async () => {
      await LearningContentApiService.Purchase({ userId: gorae, fileIds: [1] });
      await write(1);
      return LearningContentReviewApiService.Remove({ userId: gorae, fileId: 1 });
    },
    done,
    purse,
    { cash: { myCash: 1800 } },
  ],
  GetReview: [
    () => LearningContentReviewApiService.GetReview({ userId: gorae, fileId: 21 }),
    { item: { score: 10, ment: text } },
    () => write(21, '고쳐 썼어요'),
    { item: { ment: '고쳐 썼어요' } },
  ],
};

/**
 * After a reset minji holds k15 and a used coupon. buyCoupon puts k25 ahead of both; UseCoupon
 * starts afresh and so finds k15 in front.
 */
export const partners: Rows<typeof PartnershipService & typeof UsageHistoryApiService> = {
  buyCoupon: [
    () => PartnershipService.buyCoupon({ userId: minji, couponType: 'k25' }),
    done,
    () => PartnershipService.List({ userId: minji, page: 1 }),
    {
      totalPage: 1,
      couponList: [
        { couponType: 'k25', couponCode: text, usingState: 'issued' },
        { couponType: 'k15' },
        { usingState: 'used' },
      ],
    },
  ],
  List: [coupons, { couponList: [], totalPage: 0 }],
  UseCoupon: [
    async () => {
      const { couponList } = await PartnershipService.List({ userId: minji, page: 1 });
      // The id comes from the list just read, so the row depends on its order; an empty list would
      // throw here.
      return PartnershipService.UseCoupon({ userId: minji, id: couponList![0].id });
    },
    done,
    () => PartnershipService.List({ userId: minji, page: 1 }),
    { couponList: [{ usingState: 'used' }, { usingState: 'used' }] },
  ],
  buyProductWithAllCash: [
    async () => {
      const { list } = await PartnershipService.getProductList({ partnerId: 2 });
      // Pays the whole price of the first product in cash, sending 0 if it has no price. The
      // read-back then expects product 21 at 10,000 in front, with a coupon number and no use yet.
      const [{ id: productId, price: learningCash = 0 }] = list!;
      return PartnershipService.buyProductWithAllCash({ userId: minji, productId, learningCash });
    },
    done,
    () => PartnershipService.getProduct({ userId: minji, partnerId: 2, page: 1 }),
    {
      totalPage: 1,
      list: [
        { price: 10_000, coupon: { productId: 21, couponNumber: text, usedAt: undefined } },
        { price: 20_000 },
        { coupon: { usedAt: text } },
      ],
    },
  ],
  GetLearningContentPaymentHistory: [
    () => UsageHistoryApiService.GetLearningContentPaymentHistory(seojun, 1),
    { list: [] },
    () => UsageHistoryApiService.GetLearningContentPaymentHistory(minji, 1),
    { list: [{ state: 'waiting', vbankName: text }, { state: 'cancel' }, { state: 'complete' }] },
  ],
};
