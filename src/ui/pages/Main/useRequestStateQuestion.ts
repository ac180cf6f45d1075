import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { checkSavedDateDifferenceDays } from '@/storage';

const DAYS_BETWEEN_QUESTIONS = 5;

/** Asks students and parents now and then whether they still look for a tutor. */
export function useRequestStateQuestion(user: LoginUser) {
  const navigation = useAppNavigation();
  useEffect(() => {
    if (user.userRole === 'tutor') return;
    void checkSavedDateDifferenceDays({
      key: 'SelectLessonRequirementState',
      userId: user.id,
      differenceDays: DAYS_BETWEEN_QUESTIONS,
      required: false,
      onComplete: () =>
        navigation.navigate('SelectLessonRequirementStateModal', {
          selectedUser: user,
          fromWhere: 'main',
        }),
    });
  }, [navigation, user]);
}
