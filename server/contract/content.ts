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
  GetMembershipContents: [
    () => LearningContentApiService.GetMembershipContents({ userId: gorae }),
    { list: [{ id: 7, type: 'membership' }] },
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
};
