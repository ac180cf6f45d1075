import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { serverApi } from '@/services/serverApi';
import { TutorDocumentAuthState } from '@/state/atoms';
import { useTutorAuth } from '@/state/hooks/useTutorAuth';
import { store } from '@/state/store';
import { ModalService } from '@/storage';

interface BusinessDocuments {
  listAuthDoc: object[];
  docCount: { countAuth: number; countRequired: number };
}

const SHEET = 'NeedTutoringAuthenticationModal';

/** Whether all business documents are approved, as the first load since the app started tells. */
function useFirstDocumentState({ id, userRole }: LoginUser): boolean | undefined {
  const [allDocPassed, setAllDocPassed] = useState<boolean>();
  useEffect(() => {
    if (userRole !== 'tutor') return;
    void serverApi('UserServer')
      .get<BusinessDocuments>('/api/user/authentication/businessDoc/my', { query: { userId: id } })
      .then(({ isSuccess, docCount }) => {
        if (!isSuccess || !docCount) return;
        const hasPassed = docCount.countAuth >= docCount.countRequired;
        if (store.get(TutorDocumentAuthState) === undefined) setAllDocPassed(hasPassed);
        store.set(TutorDocumentAuthState, hasPassed);
      });
  }, [id, userRole]);
  return allDocPassed;
}

/** Asks a fully verified tutor for the business documents, once on a device. */
export function useDocumentPrompt(user: LoginUser) {
  const navigation = useAppNavigation();
  const { tempIsAllAuth } = useTutorAuth(user, true);
  const allDocPassed = useFirstDocumentState(user);
  const isDue = user.userRole === 'tutor' && tempIsAllAuth === true && allDocPassed === false;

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
