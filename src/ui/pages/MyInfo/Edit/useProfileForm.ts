/*
 * Keeps the edits of the profile form and sends them as one request. Edits are merged field by
 * field, then profileSave turns them into changes or a refusal, and a success shows a message
 * before the page closes. When a request goes unanswered, the user then in the store is compared
 * with what was sent, so a save that did arrive still counts.
 */
import { useRef } from 'react';

import { useAppNavigation, useWritten } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { UserApiService } from '@/services/UserApiService';
import { LoginUserState } from '@/state/atoms/session';
import { profileChanged } from '@/state/changes/profile';
import { useSaveOnce } from '@/state/queries/useSaveOnce';
import { store } from '@/state/store';
import { useAdBanner } from '@/ui/components/ads/useAdBanner';
import { sayOn } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { isProfileSaved, type ProfileEdits, profileSave } from './profileForm';

/** What the member changes about themselves, sent in one. */
export function useProfileForm(user: LoginUser, showToast: ShowToast) {
  const navigation = useAppNavigation();
  const say = sayOn(navigation, showToast);
  const { refetchAdBanner } = useAdBanner(user.id, user.userRole);
  const [edits, setEdits] = useWritten('edits', (): ProfileEdits => ({}));
  // Merges by field: a nickname followed by a gender keeps both, while a second nickname replaces
  // the first.
  const change = (changes: ProfileEdits) => setEdits((held) => ({ ...held, ...changes }));
  /** An answer got lost: by now the session may know what was sent. */
  const isInDoubt = useRef(false);

  const save = useSaveOnce('saveProfile', async () => {
    const { changes, refusal } = profileSave(user, edits);
    if (refusal) showToast(refusal);
    // Without changes nothing is sent, except after a lost answer: then the request goes out with
    // the user id alone, so that a real answer can settle the matter.
    if (refusal || !(changes || isInDoubt.current)) return false;
    const answer = await UserApiService.ModifyUser({ userId: user.id, ...changes });
    isInDoubt.current = !!answer.isUnanswered;
    const now = answer.isUnanswered && (await profileChanged()) && store.get(LoginUserState);
    // user is still the record from the render this save began in, so it serves as the state
    // before, even when the store has moved on.
    const isSaved = answer.isSuccess || (now && changes && isProfileSaved(changes, user, now));
    if (!isSaved) {
      sayRefusal(answer, say);
      return false;
    }
    say('내 정보가 수정되었습니다.');
    // Gives the message its reading time before the page goes back; the save has already returned
    // true by then.
    setTimeout(() => {
      void profileChanged();
      void refetchAdBanner();
      navigation.goBack();
    }, TIME_TO_READ);
    return true;
  });

  return {
    edits,
    change,
    save: () => void save(),
  };
}
