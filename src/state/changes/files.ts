import type { LearningContentUserFile } from '@/records/learningContent';
import { LearningContentApiService } from '@/services/LearningContentApiService';
import type { ServiceResult } from '@/services/serverApi';
import type { Id } from '@/utils/ids';

import { CART } from '../hooks/useLearningContentCart';
import { cashMoved } from '../hooks/useMyLearningContentCash';
import { ownFiles } from '../hooks/useMyLearningContents';
import { queryClient } from '../queryClient';
import { files } from '../records';
import { setMark } from './marks';

const reload = (key: string) => void queryClient.invalidateQueries({ queryKey: [key] });

/** To be called once the server has accepted the change. */
export function markFiles(fileIds: Id[], marks: LearningContentUserFile) {
  for (const id of fileIds) {
    files.change(id, ({ userFile }) => ({ userFile: { ...userFile, ...marks } }));
  }
}

export async function saveFileBookmark(userId: Id, fileId: Id, isBookmark: boolean) {
  const answer = await setMark(files, fileId, isBookmark, {
    isOn: ({ userFile }) => userFile?.isBookmark,
    change: ({ userFile }, isOn) => ({ userFile: { ...userFile, isBookmark: isOn } }),
    send: (isOn) =>
      LearningContentApiService[isOn ? 'AddBookmark' : 'RemoveBookmark']({ userId, fileId }),
  });
  if (answer.isSuccess) reload(ownFiles.bookmark.key);
  return answer;
}

export async function saveCart(userId: Id, fileIds: Id[], isCart: boolean): Promise<ServiceResult> {
  const answer = await LearningContentApiService[isCart ? 'AddCart' : 'RemoveCart']({
    userId,
    fileIds,
  });
  // After a failure the page has loaded again what it shows.
  const isDone = () => fileIds.every((id) => files.get(id)?.userFile?.isCart === isCart);
  if (!answer.isSuccess && !isDone()) return answer;
  markFiles(fileIds, { isCart });
  reload(CART);
  return { isSuccess: true };
}

/** Whether the member has them all the same: an answer got lost, or another phone was faster. */
async function areBought(userId: Id, fileIds: Id[]) {
  const answers = await Promise.all(
    fileIds.map((fileId) => LearningContentApiService.GetContent({ fileId, userId })),
  );
  return answers.every(({ item }) => item?.userFile?.isPurchased);
}

export async function buyFiles(userId: Id, fileIds: Id[]): Promise<ServiceResult> {
  const answer = await LearningContentApiService.Purchase({ userId, fileIds });
  cashMoved();
  if (!answer.isSuccess && !(await areBought(userId, fileIds))) return answer;
  markFiles(fileIds, { isPurchased: true, isCart: false });
  reload(ownFiles.purchase.key);
  reload(CART);
  return answer.isSuccess ? answer : { isSuccess: true };
}
