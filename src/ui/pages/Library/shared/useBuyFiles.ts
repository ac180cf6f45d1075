import type { ServiceResult } from '@/services/serverApi';
import { LoginUserIDState } from '@/state/atoms/session';
import { buyFiles, type Offer } from '@/state/changes/files';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { store } from '@/state/store';

interface Purchase {
  files: readonly Offer[];
  onAnswer: (answer: ServiceResult) => unknown;
}

/** Buys files with cash: one purchase at a time, on whatever page. */
export function useBuyFiles() {
  const { mutate } = useSyncMutation(['buy_files'], async ({ files, onAnswer }: Purchase) => {
    const userId = store.get(LoginUserIDState);
    if (userId === undefined) return;
    await onAnswer(await buyFiles(userId, files));
  });
  return mutate;
}
