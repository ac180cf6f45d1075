import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { LessonRequestExtraProfile } from '@/records/request';
import { LessonRequestExtraProfileApiService } from '@/services/LessonRequestExtraProfileApiService';
import { extraProfileSaved } from '@/state/changes/requests';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { checkExtraProfile } from './rules';

export function useSaveExtraProfile(showToast: ShowToast) {
  const navigation = useAppNavigation();
  const { requestId, lessonGradeId, onComplete } = useScreenParams<'LessonRequestDetailFormPage'>();

  const { mutate } = useSyncMutation<LessonRequestExtraProfile>(
    'saveExtraProfile',
    async (profile) => {
      if (!requestId) return;
      const answer = await LessonRequestExtraProfileApiService.SaveProfile(requestId, profile);
      if (!answer.isSuccess) return sayRefusal(answer);
      extraProfileSaved(requestId, profile);
      navigation.goBack();
      if (typeof onComplete === 'function') onComplete(true);
    },
  );

  return (profile: LessonRequestExtraProfile) => {
    // The page has closed after a save, and a second press must not save again.
    if (!navigation.isFocused()) return;
    const { isSuccess, systemMessage } = checkExtraProfile(profile, lessonGradeId);
    if (isSuccess) void mutate(profile);
    else if (systemMessage) showToast(systemMessage);
  };
}
