import { useEffect } from 'react';

import { useAppNavigation, useQuestionBeforeLeaving } from '@/platform/navigation';
import { useIsPageResting } from '@/platform/rest/pages';

import { closeDialog, ShowAlertDialog } from './ShowDialog';

/** The dialog is gone by then. */
const DELAY_BEFORE_LEAVING = 100;

const whileSending = {
  title: '아직 전송하고 있어요',
  description:
    '지금 나가셔도 전송은 계속돼요.\n전송에 실패하면 작성하신 내용은 남지 않으니 조금만 기다려주세요.',
  cancelTitle: '기다리기',
  buttonTitle: '나가기',
};

interface Question {
  title: string;
  description?: string;
  stayTitle?: string;
  leaveTitle?: string;
  /** Asked on the way back: without a need the page closes at once. */
  isNeeded?: () => boolean;
}

/** Asks before a form closes that would lose what was written, also for a notice that leads elsewhere. */
export function useLeaveQuestion({
  title,
  description = '작성 중이던 내용은 삭제되며 복구가 불가능합니다.',
  stayTitle = '계속 작성하기',
  leaveTitle = '나가기',
  isNeeded = () => true,
}: Question) {
  const navigation = useAppNavigation();
  const isSending = useIsPageResting(navigation.key);
  useQuestionBeforeLeaving((goOn) => {
    if (!isSending && !isNeeded()) return false;
    ShowAlertDialog(navigation, {
      ...(isSending
        ? whileSending
        : { title, description, cancelTitle: stayTitle, buttonTitle: leaveTitle }),
      onButtonPress: () => void setTimeout(goOn, DELAY_BEFORE_LEAVING),
    });
    return true;
  });
  // The answer settles that question.
  useEffect(() => (isSending ? () => closeDialog(whileSending) : undefined), [isSending]);
}
