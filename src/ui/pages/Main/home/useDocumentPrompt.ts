import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { useGetTutoringAuthMyInfo } from '@/state/hooks/useGetTutoringAuthMyInfo';
import { useTutorAuth } from '@/state/hooks/useTutorAuth';
import { ModalService } from '@/storage/ModalService';

const SHEET = 'NeedTutoringAuthenticationModal';

/** Asks a fully verified tutor for the business documents, once on a device. */
export function useDocumentPrompt(user: LoginUser) {
  const navigation = useAppNavigation();
  const { tempIsAllAuth } = useTutorAuth(user, true);
  const { tempAllDocPassed } = useGetTutoringAuthMyInfo();
  const isOwed = user.userRole === 'tutor' && tempIsAllAuth === true && tempAllDocPassed === false;
  // The answers may come when the tutor is elsewhere: the question waits for the home.
  const isDue = useIsFocused() && isOwed;

  useEffect(() => {
    if (!isDue) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isGone = false;
    void ModalService.getModalCheck(SHEET).then((check) => {
      if (!check?.isModalShown && !isGone)
        timer = setTimeout(() => navigation.navigate(SHEET), 500);
    });
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, [isDue, navigation]);
}
