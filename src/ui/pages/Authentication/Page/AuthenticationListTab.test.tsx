/*
 * Presses the phone check button as a tutor and compares the names on the stack. An answer without
 * class information counts as an introduction that lacks something and opens its modal; a request
 * without an answer opens nothing.
 */
import type { ServiceResult } from '@/services/serverApi';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { LoginUserIDState, LoginUserState, TutorAuthenticationState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { openStack } from '@/testing/stack';

import { AuthenticationListTab } from './AuthenticationListTab';

const Empty = () => null;

// A row holds the end of the test's name, the answer of the service and the routes expected above
// Page.
test.each<[string, ServiceResult, string[]]>([
  [
    'is written first where it lacks something',
    { isSuccess: true },
    ['NeedTutorIntroductionModal'],
  ],
  ['is not blamed for a bad line', { isSuccess: false, isUnanswered: true }, []],
])('before the check the introduction %s', async (_, answer, opened) => {
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'tutor' });
  // With no accepted auth_self in the list, the card still shows its button.
  store.set(TutorAuthenticationState, []);
  jest.spyOn(LessonTutorApiService, 'GetClassInfomation').mockResolvedValue(answer);
  const stack = await openStack({
    Page: { component: AuthenticationListTab },
    NeedTutorIntroductionModal: { component: Empty },
    NiceAuthenticationPage: { component: Empty },
  });
  await stack.press('휴대폰 본인인증');
  expect(stack.routes()).toEqual(['Page', ...opened]);
  await stack.close();
});
