/*
 * Handles presses on the star of a saved text. A starred text is unstarred at once, while an
 * unstarred one first asks for a title in a dialog. Either way the changed lists and the request
 * go to saveRecord together, and the answer ends as a notice or a refusal.
 */
import { useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { SavedText, SavedTexts } from '@/records/savedText';
import type { ServiceResult } from '@/services/serverApi';
import { type RecordHome, saveRecord } from '@/state/records';
import type { Id } from '@/utils/ids';

import { sayRefusal } from '../toast/sayRefusal';
import type { ShowToast } from '../toast/useToast';
import { withoutStar, withStar } from './stars';

/** Where the texts of one kind live, and how one becomes a favourite. */
export interface TextStore {
  /**
   * The lists are kept under the user's id in this home, so the same hook can serve different
   * kinds of text.
   */
  home: RecordHome<SavedTexts>;
  star: (ids: { userId: Id; textId: Id; title: string }) => Promise<ServiceResult>;
  unstar: (ids: { userId: Id; textId: Id }) => Promise<ServiceResult>;
  starredNotice: string;
}

/** A press so soon after another belongs to that one. */
const DOUBLE_PRESS = 500;

/** Keeps a text for later, or no longer. What the server refuses leaves the lists again. */
export function useStars(store: TextStore, userId: Id | undefined, showToast?: ShowToast) {
  const navigation = useAppNavigation();
  // Starts at minus infinity so that the first press is never taken for a double one. A ref is
  // enough, as nothing drawn depends on it.
  const removedAt = useRef(-Infinity);

  // A message from the server wins over the notice given here, unless it is empty.
  const tell = (answer: ServiceResult, notice: string) =>
    answer.isSuccess ? showToast?.(answer.alertMessage || notice) : sayRefusal(answer, showToast);

  async function add(text: SavedText, title: string) {
    // Also narrows both ids for the request below.
    if (userId === undefined || text.id === undefined) return;
    const ids = { userId, textId: text.id, title };
    const answer = await saveRecord<SavedTexts, unknown>(store.home, userId, {
      changes: withStar(text, title),
      send: () => store.star(ids),
    });
    tell(answer, store.starredNotice);
  }

  async function remove(text: SavedText) {
    if (userId === undefined || text.id === undefined) return;
    const ids = { userId, textId: text.id };
    const answer = await saveRecord<SavedTexts, unknown>(store.home, userId, {
      changes: withoutStar(text),
      send: () => store.unstar(ids),
    });
    tell(answer, '즐겨찾기에서 삭제되었습니다.');
  }

  return (text: SavedText) => {
    if (!text.id) return;
    if (text.isStarred) {
      // Noted before the request, because the lists may show the text as unstarred right away.
      removedAt.current = performance.now();
      return void remove(text);
    }
    // Without this, the second tap of a double press would find the text unstarred and open the
    // title dialog. After a removal at 1000 ms, a press at 1300 is dropped and one at 1500 goes
    // on.
    if (performance.now() - removedAt.current < DOUBLE_PRESS) return;
    navigation.navigate('FormDialogModal', {
      title: '즐겨찾기에 등록할\n제안서 제목을 입력해주세요',
      placeholder: '제안서 제목',
      onComplete: (title: string) => void add(text, title),
    });
  };
}
