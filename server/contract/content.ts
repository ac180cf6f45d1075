import { LearningContentApiService } from '@/services/LearningContentApiService';
import { LearningContentCashApiService } from '@/services/LearningContentCashApiService';
import { done, gorae, some, text, type Rows } from './rows';

const shelf = (searchTab: string) => () =>
  LearningContentApiService.GetMyContents({ userId: gorae, searchTab });
export const contents: Rows<
  typeof LearningContentApiService & typeof LearningContentCashApiService
> = {
  GetCategories: [
    () => LearningContentApiService.GetCategories('tutor'),
    {
      list: some({ id: 3, name: '수학', depth: 1, isHot: true, categories: some({ parentId: 3 }) }),
    },
  ],
  GetContents: [
    () => LearningContentApiService.GetContents({ keyword: '영어', page: 1 }),
    { list: [{ id: 3 }, { id: 4 }], totalCount: 2 },
  ],
  GetRankingContents: [
    () => LearningContentApiService.GetRankingContents({ searchTab: 'week' }),
    { list: some({ id: 1, name: text, userFile: expect.anything() }) },
  ],
  GetMyContents: [shelf('bookmark'), { list: [] }],
  GetPopularContents: [
    () => LearningContentApiService.GetPopularContents({ userId: gorae }),
    { list: some({ id: 1 }) },
  ],
  GetMembershipContents: [
    () => LearningContentApiService.GetMembershipContents({ userId: gorae }),
    { list: [{ id: 7, type: 'membership' }] },
  ],
  GetCartContents: [() => LearningContentApiService.GetCartContents(gorae), { list: [] }],
  GetContent: [
    () => LearningContentApiService.GetContent({ fileId: 2, userId: gorae }),
    { item: { id: 2, price: 2500, userFile: { isPurchased: false }, reviews: [] } },
  ],
  AddBookmark: [
    () => LearningContentApiService.AddBookmark({ userId: gorae, fileId: 2 }),
    done,
    shelf('bookmark'),
    { list: [{ id: 2 }] },
  ],
  RemoveBookmark: [
    async () => {
      await LearningContentApiService.AddBookmark({ userId: gorae, fileId: 2 });
      return LearningContentApiService.RemoveBookmark({ userId: gorae, fileId: 2 });
    },
    done,
    shelf('bookmark'),
    { list: [] },
  ],
  AddCart: [
    () => LearningContentApiService.AddCart({ userId: gorae, fileIds: [1, 2] }),
    done,
    () => LearningContentApiService.GetCartContents(gorae),
    { list: [{ id: 1 }, { id: 2, userFile: { isCart: true } }] },
  ],
  RemoveCart: [
    async () => {
      await LearningContentApiService.AddCart({ userId: gorae, fileIds: [1, 2] });
      return LearningContentApiService.RemoveCart({ userId: gorae, fileIds: [1] });
    },
    done,
    () => LearningContentApiService.GetCartContents(gorae),
    { list: [{ id: 2 }] },
  ],
  Purchase: [
    async () => {
      await LearningContentApiService.AddCart({ userId: gorae, fileIds: [2] });
      return LearningContentApiService.Purchase({ userId: gorae, fileIds: [2] });
    },
    { systemMessage: text },
    async () => ({
      bought: await shelf('purchase')(),
      cart: await LearningContentApiService.GetCartContents(gorae),
      cash: await LearningContentCashApiService.GetMyCash(gorae),
    }),
    { bought: { list: [{ id: 2 }] }, cart: { list: [] }, cash: { myCash: 500 } },
  ],
  getMembershipPrice: [
    () => LearningContentApiService.getMembershipPrice(gorae, 'ios'),
    { price: expect.any(Number) },
  ],
  GetMyCash: [() => LearningContentCashApiService.GetMyCash(gorae), { myCash: 3000 }],
  GetSavedCashes: [
    () => LearningContentCashApiService.GetSavedCashes(gorae, 1),
    { list: [{ createdAt: text, ment: text, cash: 3000 }] },
  ],
  GetUsedCashes: [() => LearningContentCashApiService.GetUsedCashes(gorae, 1), { list: [] }],
};
