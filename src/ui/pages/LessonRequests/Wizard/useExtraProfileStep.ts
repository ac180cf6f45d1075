import { useAtom } from 'jotai';

import type { LessonRequestExtraProfile } from '@/records/request';
import { SignupRequestWithExtraProfileState } from '@/state/atoms/session';

/** What was told so far, and a way to add to it. */
export function useExtraProfileStep() {
  const [{ lessonGradeId, extraProfile }, setRequest] = useAtom(SignupRequestWithExtraProfileState);
  const change = (fields: Partial<LessonRequestExtraProfile>) =>
    setRequest((request) => ({
      ...request,
      extraProfile: { ...request.extraProfile, ...fields },
    }));
  return { lessonGradeId, extraProfile, change };
}
