/*
 * Changes what a member has marked or bought among learning content files. The server is asked
 * first in carts and purchases, then the held records are marked and the affected lists load anew.
 * A purchase looks the files up before paying and again after a failed answer, so neither a stale
 * price nor a lost answer decides the outcome.
 */
import type { LearningContentFile, LearningContentUserFile } from '@/records/learningContent';
import { LearningContentApiService } from '@/services/LearningContentApiService';
import type { ServiceResult } from '@/services/serverApi';
import { type Id, sameId } from '@/utils/ids';

import { CART } from '../hooks/useLearningContentCart';
import { cashMoved } from '../hooks/useMyLearningContentCash';
import { ownFiles } from '../hooks/useMyLearningContents';
import { loadRecords } from '../queries/loadRecords';
import { loadAnew } from '../queryClient';
import { files } from '../records';
import { setMark } from './marks';

/** To be called once the server has accepted the change. */
export function markFiles(fileIds: Id[], marks: LearningContentUserFile) {
  for (const id of fileIds) {
    // Spreads the marks over those already held, so setting `isCart` leaves `isBookmark` or
    // `isPurchased` as it was.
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
  if (answer.isSuccess) void loadAnew(ownFiles.bookmark.key);
  return answer;
}

export async function saveCart(userId: Id, fileIds: Id[], isCart: boolean): Promise<ServiceResult> {
  const answer = await LearningContentApiService[isCart ? 'AddCart' : 'RemoveCart']({
    userId,
    fileIds,
  });
  // After a failure the page has loaded again what it shows.
  const isDone = () => fileIds.every((id) => files.get(id)?.userFile?.isCart === isCart);
  // A failed answer still counts as success when every file already has the wanted state, for
  // instance after an answer got lost. One file that differs, or isn't held, returns the failure.
  if (!answer.isSuccess && !isDone()) return answer;
  markFiles(fileIds, { isCart });
  void loadAnew(CART);
  return { isSuccess: true };
}

/** A file for what the member has read that it costs. */
export type Offer = Pick<LearningContentFile, 'id' | 'price'>;

const NEW_PRICE = '자료의 가격이 바뀌었어요. 새 가격을 확인해주세요.';

/**
 * Asks for each file separately and keeps the order of the offers.
 */
const lookUp = (userId: Id, offers: readonly Offer[]) =>
  loadRecords({ item: files }, () =>
    Promise.all(
      offers.map(({ id: fileId }) => LearningContentApiService.GetContent({ fileId, userId })),
    ),
  );

/** Pays for what isn't the member's yet, at no other price than offered. */
async function pay(userId: Id, offers: readonly Offer[]): Promise<ServiceResult> {
  // This look must come before the payment: the purchase request carries only ids, so a changed
  // price can be noticed only here.
  const now = await lookUp(userId, offers);
  const gone = now.find(({ isSuccess, item }) => !isSuccess || !item);
  // One file that can't be looked up stops the whole purchase, and its own answer explains why.
  if (gone) return { ...gone, isSuccess: false };
  const left = now.flatMap(({ item }) => (item!.userFile?.isPurchased ? [] : item!));
  // A missing price counts as 0 on both sides. A file offered at 700 that now costs 1500 fails,
  // and so does one that has become cheaper.
  const isOffered = ({ id, price = 0 }: Offer) =>
    offers.some((offer) => sameId(offer.id, id) && (offer.price ?? 0) === price);
  if (!left.every(isOffered)) return { isSuccess: false, systemMessage: NEW_PRICE };
  // Everything was already bought, so nothing is sent and nothing is paid twice.
  if (!left.length) return { isSuccess: true };

  const answer = await LearningContentApiService.Purchase({
    userId,
    fileIds: left.map(({ id }) => id),
  });
  if (answer.isSuccess) return answer;
  // An answer got lost, or another phone was faster.
  const held = await lookUp(userId, left);
  // Only if all the files asked for are now the member's does the failure turn into success.
  // Otherwise the first answer stands.
  return held.every(({ item }) => item?.userFile?.isPurchased) ? { isSuccess: true } : answer;
}

export async function buyFiles(userId: Id, offers: readonly Offer[]): Promise<ServiceResult> {
  const answer = await pay(userId, offers);
  // Runs after a failure too, since a payment whose answer got lost may still have moved the cash.
  cashMoved();
  void loadAnew(CART);
  if (!answer.isSuccess) return answer;
  // Marks all that was offered, including files that `pay` left out because they were already
  // bought.
  markFiles(
    offers.map(({ id }) => id),
    { isPurchased: true, isCart: false },
  );
  void loadAnew(ownFiles.purchase.key);
  return answer;
}
