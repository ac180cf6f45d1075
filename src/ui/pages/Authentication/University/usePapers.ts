/*
 * Joins the papers on file with the member's own changes into the list to show and send. The
 * changes live with the caller and come in through papers and setPapers, while the filed ones are
 * worked out anew from the auth query on each render. So a refetch never overwrites an edit.
 * Sending ends in complete when the papers are in, or in a refusal message.
 */
import type { Dispatch, SetStateAction } from 'react';

import type { Picture } from '@/records/user';
import type { AuthenticationItem, AuthenticationState } from '@/records/verification';
import { UserApiService } from '@/services/UserApiService';
import { useTutorAuth } from '@/state/hooks/useTutorAuth';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

import { haveArrived, maySubmit, photosOnFile } from './universityCheck';

/** What the member did stands, whatever the server tells of the papers meanwhile. */
interface Papers {
  added: Picture[];
  /** Addresses of those on file. */
  removed: string[];
  userMemo: string;
}
export const noPapers: Papers = { added: [], removed: [], userMemo: '' };

/**
 * Missing checks, or none of type auth_academic, give an empty list.
 */
const filedIn = (checks: readonly AuthenticationItem[] = []) =>
  photosOnFile(checks.find(({ type }) => type === 'auth_academic') ?? {});

export interface PapersInHand {
  /** What became of the papers on file. */
  prevState?: AuthenticationState;
  papers: Papers;
  setPapers: Dispatch<SetStateAction<Papers>>;
  complete: () => void;
}

/** The papers that prove a tutor's studies: those on file with what the member has changed. */
export function usePapers({ prevState, papers, setPapers, complete }: PapersInHand) {
  const { user } = useLoginUser({ required: false });
  const { tutorAuthenticationListState: checks, refetchAuth } = useTutorAuth(user);
  const onFile = filedIn(checks);
  const { added, removed, userMemo } = papers;
  // Merges into the state held at that moment, not the one of this render, so two quick changes
  // both count.
  const change = (next: (held: Papers) => Partial<Papers>) =>
    setPapers((held) => ({ ...held, ...next(held) }));
  // Added pictures come first. With a added, b and c on file and b removed, the list is a, c.
  const photos = [...added, ...onFile.filter(({ fileUrl }) => !removed.includes(fileUrl ?? ''))];
  const isReady = maySubmit(photos, onFile, prevState);

  // An added picture is known by object identity, so pass the very object taken from photos. A
  // filed one is only marked by its address and drops out of the list above.
  const remove = (photo: Picture) =>
    change((held) =>
      held.added.includes(photo)
        ? { added: held.added.filter((one) => one !== photo) }
        : { removed: [...held.removed, photo.fileUrl ?? ''] },
    );
  const { mutate: send } = useSyncMutation('submit_univ_auth_doc', async () => {
    if (!user || !photos.length) return;
    const auth = { userId: user.id, authPhotos: photos, userMemo };
    const answer = await UserApiService.AutheticateUniversity(auth);
    // Only an unanswered call is looked up. onFile is still the list from before the refetch,
    // which haveArrived needs for its comparison; without fresh data the refusal is said.
    const now = answer.isUnanswered ? (await refetchAuth()).data : undefined;
    if (answer.isSuccess || (now && haveArrived(photos, onFile, filedIn(now)))) complete();
    else sayRefusal(answer);
  });
  return { photos, isReady, change, remove, send };
}
