import { deviceDatabase } from '@/platform/database';
import type { CommunityCategory } from '@/records/community';
import { CommnunityGalleryApiService } from '@/services/CommnunityGalleryApiService';

import { files, MentoringCategorySchema, TutorCategorySchema } from './schemas';
import { readRecords, saveRecords } from './store';

/** Of the boards that sort their posts by topics. */
const tables = { tutor: TutorCategorySchema, mentoring: MentoringCategorySchema };
type TopicBoard = keyof typeof tables;
export const hasTopics = (board: string | undefined): board is TopicBoard =>
  !!board && Object.hasOwn(tables, board);

const getRealmInstance = () => deviceDatabase.open(files.communityCode);

/** The topics of a board, as the server last told them. */
export const CommunityCodeService = {
  getRealmInstance,

  /** Asks the server, and gives nothing where it does not answer: what was kept stays then. */
  async initCommunityCategory(type: TopicBoard): Promise<CommunityCategory[] | undefined> {
    const { isSuccess, list } = await CommnunityGalleryApiService.GetCategoryList(type);
    if (!isSuccess || !Array.isArray(list)) return undefined;
    await saveRecords(getRealmInstance, async (records) => {
      await records.delete(tables[type]);
      for (const { id, name = '', placeholder = '' } of list) {
        await records.put(tables[type], { id, name, placeholder });
      }
    });
    return list;
  },

  getCommunityCategories: (type: TopicBoard): Promise<CommunityCategory[] | undefined> =>
    readRecords(getRealmInstance, (records) => records.all(tables[type])),
};
