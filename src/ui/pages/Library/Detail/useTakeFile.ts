import { useAppNavigation } from '@/platform/navigation';
import type { LearningContentFile } from '@/records/learningContent';
import { useMembership } from '@/state/hooks/useMembership';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { accessOf, isForMembers } from '../shared/fileKind';
import { useBuyFiles } from '../shared/useBuyFiles';

/** Lets the member use a file that is open, or says to whom it is. */
export function useTakeFile(file: LearningContentFile, showToast: ShowToast) {
  const navigation = useAppNavigation();
  const buyFiles = useBuyFiles();
  const isOwn = !!file.userFile?.isPurchased;
  const needsLevel = isForMembers(file) && !isOwn;
  const membership = useMembership({ enabled: needsLevel });

  const { mutate } = useSyncMutation('take_file', async (goOn: () => void) => {
    // The member may have risen meanwhile, or press before the level has come.
    const isKnown = !needsLevel || !!membership.data?.level;
    const status = isKnown ? membership.data : (await membership.refetch()).data;
    // The client has said that it can't be told, which doesn't shut anybody out.
    if (needsLevel && !status) return;
    if (accessOf(file, status?.level) === 'closed') {
      return navigation.navigate('MemberContentGuidePage');
    }
    if (isOwn || needsLevel) return goOn();
    // With its first use a free file becomes the member's own.
    await buyFiles({
      files: [file],
      onAnswer(answer) {
        if (answer.isSuccess) {
          goOn();
          if (answer.systemMessage) showToast(answer.systemMessage);
          return;
        }
        // It is read where the page is gone, too.
        sayRefusal(answer);
        if (!answer.isUnanswered) navigation.goBack();
      },
    });
  });
  return (goOn: () => void) => void mutate(goOn);
}
