import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { LessonRequestExtraProfile } from '@/records/request';
import { LessonRequestExtraProfileApiService } from '@/services/LessonRequestExtraProfileApiService';
import { extraProfileSaved } from '@/state/changes/requests';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { withOwnChanges } from '@/utils/ownChanges';

import { checkExtraProfile } from './rules';

/** `opened` is the record with which the form began. */
export function useSaveExtraProfile(opened: LessonRequestExtraProfile, showToast: ShowToast) {
  const navigation = useAppNavigation();
  const { requestId, lessonGradeId, onComplete } = useScreenParams<'LessonRequestDetailFormPage'>();

  const { mutate } = useSyncMutation<LessonRequestExtraProfile>(
    'saveExtraProfile',
    async (written) => {
      if (!requestId) return;
      // The server takes it whole, and the rest may have been changed on another device.
      const known = await LessonRequestExtraProfileApiService.GetProfile(requestId);
      if (!known.isSuccess) return sayRefusal(known);
      const { extraProfile: now } = known;
      const profile = { ...now, ...withOwnChanges(written, opened, now) };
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
