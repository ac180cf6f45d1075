import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';

import { whenRequestQuestionIsDue } from './whenRequestQuestionIsDue';

/**
 * Asks students and parents after a login, and now and then, whether they still look for a tutor.
 * Whoever has opened something by then is asked when they come back.
 */
export function useRequestStateQuestion(user: LoginUser) {
  const navigation = useAppNavigation();
  const { questionAfter } = useScreenParams<'MainPage'>();
  const isInFront = useIsFocused();
  const hasFollowedLogin = useRef(false);
  useEffect(() => {
    // The home may be drawn late, when another page lies over it already.
    if (!isInFront || !navigation.isFocused() || user.userRole === 'tutor') return;
    const ask = (fromWhere: 'main' | 'login' | 'loginByPhone') =>
      navigation.navigate('SelectLessonRequirementStateModal', { fromWhere });
    if (questionAfter && !hasFollowedLogin.current) {
      hasFollowedLogin.current = true;
      return ask(questionAfter);
    }
    void whenRequestQuestionIsDue(user.id, false, () => navigation.isFocused() && ask('main'));
  }, [navigation, isInFront, user, questionAfter]);
}
