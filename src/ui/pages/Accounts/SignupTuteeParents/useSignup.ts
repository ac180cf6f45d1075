/*
 * Sends the collected answers as an account and a lesson request in one call, then replaces the
 * session with the new user and leaves the wizard. If the server refuses, only a toast appears and
 * the session stays as it was.
 */
import type { SignupData } from '@/records/account';
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { FirebaseHelper } from '@/platform/push';
import { UserApiService } from '@/services/UserApiService';
import { LoginUserIDState, LoginUserState, SignupAccountState } from '@/state/atoms/session';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { store } from '@/state/store';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { OpenMainPage } from '@/ui/pages/Main';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';

import { keepAccount } from '../steps/keepAccount';
import { offersPaymentMethod, signupRequest, signupUser } from './request';

/** Creates the account with its first lesson request, and signs it in. */
export function useSignup(showToast: ShowToast) {
  const navigation = useAppNavigation();
  const { userRole } = useScreenParams<'SignupTuteeParentsPage'>();

  const signUp = async (data: SignupData) => {
    const fcmToken = await FirebaseHelper.getToken();
    // The data may still hold a method from a payment step that no longer applies, for example
    // after going back and choosing another city; it's then left out.
    const paymentMethod = offersPaymentMethod(userRole, data) ? data.paymentMethod : undefined;
    const { isSuccess, systemMessage, user } = await UserApiService.SignupTuteeParents(
      data.marketingConsented,
      signupUser(data, fcmToken),
      signupRequest(data, paymentMethod),
    );
    // A success without a user id counts as a failure, since keeping the account and signing in
    // both need the id.
    if (!isSuccess || !user?.id) return showToast(systemMessage || API_CALL_NOT_SUCCESS_MESSAGE);

    // The order matters: the previous user and id are cleared first, the new account is kept, and
    // only then is the new id set, so no one is signed in while keepAccount is awaited.
    store.set(LoginUserState, undefined);
    store.set(LoginUserIDState, undefined);
    await keepAccount({
      id: user.id,
      nickname: user.nickname,
      userRole: data.userRole,
      pictureUrl: user.primaryProfileImage?.fileUrl,
    });
    store.set(SignupAccountState, user);
    store.set(LoginUserIDState, user.id);

    if (data.requirementState === 'not_needed') return OpenMainPage(navigation, { isSignup: true });
    navigation.resetTo('SignupCompleteTuteeParentsPage', { requestId: user.requests?.[0]?.id });
  };
  const { mutate } = useSyncMutation('SignupTuteeParentsPage.onComplete', signUp);
  return mutate;
}
