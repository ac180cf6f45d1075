/*
 * Gives a list one function that stars or unstars a proposal, depending on whether it has a title.
 * Starring first asks for a title in a dialog; unstarring happens at once. Both go through
 * saveRecord, which gets the change to the lists together with the request to send. The time of
 * the last removal is kept to catch a double press.
 */
import { useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { SavedOfferText } from '@/records/offer';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { offerTexts, saveRecord } from '@/state/records';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';

import { withoutStar, withStar } from './savedTexts';

/** A press so soon after another belongs to that one. */
const DOUBLE_PRESS = 500;

/** Keeps a text for later, or no longer. What the server refuses leaves the lists again. */
export function useStars(userId: Id | undefined, showToast?: ShowToast) {
  const navigation = useAppNavigation();
  // -Infinity makes the first press infinitely late, so it is never taken for a double one. A ref
  // is enough, as nothing drawn depends on it.
  const removedAt = useRef(-Infinity);

  async function add(text: SavedOfferText, title: string) {
    if (userId === undefined) return;
    const { isSuccess, isUnanswered, alertMessage, systemMessage } = await saveRecord(
      offerTexts,
      userId,
      {
        changes: withStar(text, title),
        send: () => LessonOfferApiService.AddBookmark(text.id, title),
      },
    );
    // The client has said it when no answer came.
    const refusal = isUnanswered ? undefined : systemMessage;
    // The server's alertMessage comes first, even on success, then the notice of success, then the
    // reason for a refusal.
    const message =
      alertMessage || (isSuccess ? '제안서 내용이 즐겨찾기에 등록되었습니다.' : refusal);
    if (message) showToast?.(message);
  }

  async function remove(text: SavedOfferText) {
    if (userId === undefined) return;
    const { isSuccess } = await saveRecord(offerTexts, userId, {
      changes: withoutStar(text),
      send: () => LessonOfferApiService.RemoveBookmark(text.id),
    });
    // Only success is announced here; a failed removal gets no toast from this function.
    if (isSuccess) showToast?.('즐겨찾기에서 삭제되었습니다.');
  }

  return (text: SavedOfferText) => {
    if (!text.id) return;
    if (text.bookmarkTitle) {
      // Noted before the request goes out, as the second press of a pair may come before any
      // answer.
      removedAt.current = performance.now();
      return void remove(text);
    }
    // After a removal the star is empty, and a second press would open the title dialog. With a
    // removal at 1000 ms, a press at 1300 is dropped and one at 1600 opens the dialog.
    if (performance.now() - removedAt.current < DOUBLE_PRESS) return;
    navigation.navigate('FormDialogModal', {
      title: '즐겨찾기에 등록할\n제안서 제목을 입력해주세요',
      placeholder: '제안서 제목',
      onComplete: (title: string) => void add(text, title),
    });
  };
}
