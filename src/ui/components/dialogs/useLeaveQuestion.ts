import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';

import { closeDialog, ShowAlertDialog } from './ShowDialog';

/** The dialog is gone by then. */
const DELAY_BEFORE_LEAVING = 100;

interface Question {
  title: string;
  description: string;
  stayTitle?: string;
  leaveTitle?: string;
  /** Asked on the way back: without a need the page closes at once. */
  isNeeded?: () => boolean;
}

/** Asks before a form closes that would lose what was written. */
export function useLeaveQuestion({
  title,
  description,
  stayTitle = '계속 작성하기',
  leaveTitle = '나가기',
  isNeeded = () => true,
}: Question) {
  const navigation = useAppNavigation();
  const leave = useEffectEvent(() => {
    if (!isNeeded()) return true;
    ShowAlertDialog(navigation, {
      title,
      description,
      cancelTitle: stayTitle,
      buttonTitle: leaveTitle,
      onButtonPress: () => void setTimeout(navigation.goBack, DELAY_BEFORE_LEAVING),
    });
    return false;
  });
  useLayoutEffect(() => {
    navigation.setOptions({ onGoBack: () => leave() });
  }, [navigation]);
  // A form that is sent meanwhile closes by itself.
  useEffect(() => () => closeDialog({ title, description }), [title, description]);
}
