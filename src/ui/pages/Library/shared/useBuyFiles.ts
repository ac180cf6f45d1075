import type { ServiceResult } from '@/services/serverApi';
import { LoginUserIDState } from '@/state/atoms/session';
import { buyFiles } from '@/state/changes/files';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { store } from '@/state/store';
import type { Id } from '@/utils/ids';

interface Purchase {
  fileIds: Id[];
  onAnswer: (answer: ServiceResult) => unknown;
}

/** Buys files with cash: one purchase at a time, on whatever page. */
export function useBuyFiles() {
  const { mutate } = useSyncMutation(['buy_files'], async ({ fileIds, onAnswer }: Purchase) => {
    const userId = store.get(LoginUserIDState);
    if (userId === undefined) return;
    await onAnswer(await buyFiles(userId, fileIds));
  });
  return mutate;
}
