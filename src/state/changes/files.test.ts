import { LearningContentApiService } from '@/services/LearningContentApiService';
import type { ServiceResult } from '@/services/serverApi';

import { files } from '../records';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import { buyFiles } from './files';

const ids = [1, 2];
const lost = { isSuccess: false, isUnanswered: true };

beforeEach(() => {
  store.set(ResetSessionAtoms);
  for (const id of ids) files.put({ id, userFile: { isCart: true } });
});

test.each<[string, ServiceResult, boughtElsewhere: number[], isBought: boolean]>([
  ['accepted', { isSuccess: true }, [], true],
  ['whose answer got lost', lost, [1, 2], true],
  ['that never arrived', lost, [], false],
  ['of which another phone has bought a part', { isSuccess: false }, [2], false],
])('a purchase %s', async (_, answer, boughtElsewhere, isBought) => {
  jest.spyOn(LearningContentApiService, 'Purchase').mockResolvedValue(answer);
  jest.spyOn(LearningContentApiService, 'GetContent').mockImplementation(async ({ fileId }) => ({
    isSuccess: true,
    item: {
      id: fileId as number,
      userFile: { isPurchased: boughtElsewhere.includes(Number(fileId)) },
    },
  }));
  expect((await buyFiles('7', ids)).isSuccess).toBe(isBought);
  const shown = isBought ? { isPurchased: true, isCart: false } : { isCart: true };
  expect(ids.map((id) => files.get(id)?.userFile)).toEqual([shown, shown]);
});
