/*
 * Loads the documents of a tutor and works out from their counts whether enough are accepted. The
 * documents stay in the query cache, the verdict goes to a shared atom, and the first verdict is
 * also kept in the state of the hook that heard it. Once a paper is filed, `documentFiled` brings
 * cache and atom up to date without a request.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useAtom } from 'jotai';
import { useEffect, useState } from 'react';

import type { Picture } from '@/records/user';
import type { TutoringAuthMyInfo } from '@/records/verification';
import { hasAllDocuments } from '@/rules/businessDocuments';
import { TutoringAuthApiService } from '@/services/TutoringAuthApiService';

import { TutorDocumentAuthState } from '../atoms/session';
import { useSyncQuery } from '../queries/useSyncQuery';
import { useLoginUser } from '../session/useLoginUser';
import { store } from '../store';

/**
 * The tutor's business documents. `tempAllDocPassed` is what the app heard first since it started.
 */
export function useGetTutoringAuthMyInfo() {
  const { user } = useLoginUser({ required: false });
  const queryClient = useQueryClient();
  const [allDocPassed, setAllDocPassed] = useAtom(TutorDocumentAuthState, { store });
  const [tempAllDocPassed, setTempAllDocPassed] = useState<boolean>();
  const key = ['tutoring_auth_my_info', user?.id];
  const isTutor = user?.userRole === 'tutor';

  const { data, missing, refetch } = useSyncQuery<TutoringAuthMyInfo>(
    key,
    async ({ signal }) => {
      if (!user) return;
      const answer = await TutoringAuthApiService.GetTutoringAuthMyInfo(user.id, signal);
      const { isSuccess, univState, tutoringType, listAuthDoc, docCount } = answer;
      if (!isSuccess || !Array.isArray(listAuthDoc) || signal.aborted) return;
      const { countAuth = 0, countRequired = 0 } = docCount ?? {};
      // 2 accepted of 3 required do not pass, 3 of 3 do. Without counts it is 0 of 0, which
      // passes.
      const hasPassed = countAuth >= countRequired;
      // Has to come before the atom is set below, since an undefined atom is what marks the first
      // answer. A hook that mounts later keeps `tempAllDocPassed` undefined.
      if (store.get(TutorDocumentAuthState) === undefined) setTempAllDocPassed(hasPassed);
      setAllDocPassed(hasPassed);
      return { univState, tutoringType, listAuthDoc, docCount };
    },
    { enabled: isTutor },
  );

  // They may follow from what the member has changed.
  const [firstUser] = useState(user);
  // The user of the first render is passed over, because the query then loads by itself. Any later
  // user object of a tutor asks again, even with the same id.
  useEffect(() => {
    if (isTutor && user !== firstUser) void refetch();
  }, [isTutor, user, firstUser, refetch]);

  /** The server has taken a paper, and looks at it. */
  const documentFiled = (docType: string, authPhotos: Picture[]) => {
    // Before the documents have been loaded there is nothing to mark, and the verdict stays as it
    // is.
    const held = queryClient.getQueryData<TutoringAuthMyInfo>(key);
    if (!held) return;
    const listAuthDoc = held.listAuthDoc.map((one) =>
      one.docType === docType
        ? { ...one, authPhotos, state: 'waiting', isExpired: false, rejectMent: undefined }
        : one,
    );
    queryClient.setQueryData(key, { ...held, listAuthDoc });
    // Judged by the documents themselves, since the cached `docCount` is still the one from before
    // the filing.
    setAllDocPassed(hasAllDocuments(listAuthDoc));
  };

  return {
    documentFiled,
    myTutoringAuthInfo: data,
    missing,
    refetchTutoringMyAuthInfo: refetch,
    allDocPassed,
    tempAllDocPassed,
    setAllDocPassed,
  };
}
