/*
 * Builds the handler that asks a member to confirm that lessons stop after the trial, then records
 * the end. Confirming runs a sync mutation keyed by the class: it saves the change from endStamp
 * for the member's side along with the server call, starts a reload of the class, and then
 * reports. A refusal goes to sayRefusal and ends the run; a success is told to a tutor only.
 */
import { useAppNavigation } from '@/platform/navigation';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { endStamp } from '@/state/changes/safePayment';
import { reloadClass } from '@/state/hooks/useEscrowClass';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { classes, saveRecord } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color } from '@/theme';
import { OpenConfirmBottomSheet } from '@/ui/components/sheets/openers';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { AFTER_TRIAL } from '@/ui/pages/Journals';

import type { ClassPart } from './types';

/** Asks whether the lessons end with the trial, and ends them. */
export function useFinishTrial({ class_, isTutor, counterpart, showToast }: ClassPart) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const userId = user?.id;
  const classId = class_.id;

  const { mutate: finish } = useSyncMutation(['finish_demo_class', classId], async () => {
    // Login is not required here, so the user id may be undefined; without both ids nothing is
    // saved, sent or told.
    if (!userId || !classId) return;
    const answer = await saveRecord(classes, classId, {
      changes: endStamp(isTutor),
      send: () => EscrowLessonClassApiService.finishDemoClass({ userId, classId }),
    });
    // It has ended, or the other side has said meanwhile that it goes on.
    void reloadClass(classId);
    if (!answer.isSuccess) return sayRefusal(answer, showToast);
    // With a string pattern, replace swaps just the first line break for a space.
    if (isTutor) showToast?.(AFTER_TRIAL.replace('\n', ' '));
  });

  return () =>
    OpenConfirmBottomSheet(navigation, {
      title: `${counterpart?.nickname ?? ''}${isTutor ? '님' : ' 선생님'}과\n수업이 종료되셨나요?`,
      description: isTutor
        ? '시범과외를 끝으로 더이상 수업을 진행하지 않기로 학부모님과 명확히 협의하셨다면 버튼을 눌러주세요.'
        : '선생님과 수업 종료에 대한 이야기가 진행되지 않았다면 선생님께 수업종료 의사를 꼭 전달해주세요!',
      cancelButtonTitle: '취소',
      buttonProps: {
        title: isTutor ? '시범과외로 종료' : '확인',
        buttonColor: isTutor ? Color.ZidudiVov : Color.ZuzodiRizuz,
        textColor: Color.White,
      },
      onConfirm: () => void finish(),
    });
}
