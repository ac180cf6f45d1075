/*
 * Gives an owner's buttons their actions. askToClose and askToReopen open a dialog first, and the
 * press on its button starts the mutation, while lift goes to the server at once. When the server
 * accepts, the shared state is updated and its message, if there is one, is shown; a refusal goes
 * to sayRefusal and leaves the shared state as it was.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { requestLifted, requestStateChanged } from '@/state/changes/requests';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { ShowAlertDialog, ShowDialog } from '@/ui/components/dialogs/ShowDialog';
import { closeButton } from '@/ui/components/dialogs/closeButton';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

interface StateChange {
  action: 'finish' | 'start';
  request: LessonRequest;
}

/**
 * Closing, reopening and lifting: what the owner does with a request in its list and on its page.
 */
export function useRequestActions(showToast: ShowToast) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });

  const { mutate: changeState } = useSyncMutation<StateChange>(
    'changeRequirementState',
    async ({ action, request }) => {
      if (!request.id || !user?.id) return;
      const answer = await LessonRequestApiService.StateChange(action, request.id, user.id);
      const { isSuccess, requirementState, systemMessage } = answer;
      // A success without a state is treated like a refusal, because there would be nothing to
      // store. The new state is taken from the answer and not derived from the action.
      if (!isSuccess || !requirementState) return sayRefusal(answer, showToast);
      requestStateChanged(request.id, requirementState);
      if (systemMessage) showToast(systemMessage);
    },
  );

  const { mutate: lift } = useSyncMutation<LessonRequest>('liftRequest', async (request) => {
    // No dialog stands before lifting, so this is the one check here for an id and a logged-in
    // user.
    if (!request.id || !user?.id) return;
    const answer = await LessonRequestApiService.Lift(request.id, user.id);
    if (!answer.isSuccess) return sayRefusal(answer, showToast);
    requestLifted(request);
    if (answer.systemMessage) showToast(answer.systemMessage);
  });

  const askToClose = (request: LessonRequest, buttonTitle: string) => {
    if (!request.id || !user?.id) return;
    ShowAlertDialog(navigation, {
      title: '선택한 공고를 마감할까요?',
      description: '공고를 마감하면 더 이상 이 공고로 과외를 구할 수 없습니다.',
      buttonTitle,
      onButtonPress: () => void changeState({ action: 'finish', request }),
    });
  };

  const askToReopen = (request: LessonRequest) => {
    // Nothing opens for a user in the tutor role, nor without the ids that the mutation needs.
    if (!request.id || !user?.id || user.userRole === 'tutor') return;
    ShowDialog(navigation, {
      title: '이 공고를 다시 오픈할까요?',
      description: '선생님들에게 과외 상담요청을 하거나\n과외 제안을 받을 수 있어요.',
      buttons: [
        closeButton('취소'),
        {
          title: '다시 오픈하기',
          flex: 3,
          onPress(close) {
            // The dialog is closed first and does not wait for the answer.
            close();
            void changeState({ action: 'start', request });
          },
        },
      ],
    });
  };

  return { askToClose, askToReopen, lift };
}
