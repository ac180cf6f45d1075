import { useQueryClient } from '@tanstack/react-query';
import { useAtom } from 'jotai';
import { useEffect, useState } from 'react';

import type { TutoringAuthMyInfo } from '@/records/verification';
import { TutoringAuthApiService } from '@/services/TutoringAuthApiService';

import { TutorDocumentAuthState } from '../atoms/session';
import { useSyncQuery } from '../queries/useSyncQuery';
import { useLoginUser } from '../session/useLoginUser';
import { store } from '../store';

/** The tutor's business documents. `tempAllDocPassed` is what the app heard first since it started. */
export function useGetTutoringAuthMyInfo() {
  const { user } = useLoginUser({ required: false });
  const queryClient = useQueryClient();
  const [allDocPassed, setAllDocPassed] = useAtom(TutorDocumentAuthState, { store });
  const [tempAllDocPassed, setTempAllDocPassed] = useState<boolean>();
  const key = ['tutoring_auth_my_info', user?.id];

  const { data, isFetching, refetch } = useSyncQuery<TutoringAuthMyInfo>(
    key,
    async ({ signal }) => {
      const held = queryClient.getQueryData<TutoringAuthMyInfo>(key);
      if (!user) return held;
      const answer = await TutoringAuthApiService.GetTutoringAuthMyInfo(user.id, signal);
      const { isSuccess, univState, tutoringType, listAuthDoc, docCount } = answer;
      if (!isSuccess || !listAuthDoc || signal.aborted) return held;
      const hasPassed = (docCount?.countAuth ?? 0) >= (docCount?.countRequired ?? 0);
      if (store.get(TutorDocumentAuthState) === undefined) setTempAllDocPassed(hasPassed);
      setAllDocPassed(hasPassed);
      return { univState, tutoringType, listAuthDoc, docCount };
    },
    { enabled: false },
  );

  useEffect(() => {
    if (user?.id && user.userRole === 'tutor') void refetch();
  }, [user, refetch]);

  return {
    myTutoringAuthInfo: data ?? undefined,
    myTutoringAuthInfoLoading: isFetching,
    refetchTutoringMyAuthInfo: refetch,
    allDocPassed,
    tempAllDocPassed,
    setAllDocPassed,
  };
}
