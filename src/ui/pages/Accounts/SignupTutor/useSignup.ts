/*
 * Sends the collected answers to the server and, on success, keeps the account, sets the login id
 * and resets navigation to the completion page. The answers come from the store, the photo and
 * nickname from the caller. A refusal by the server is shown through the given toast.
 */
import { useAppNavigation } from '@/platform/navigation';
import { FirebaseHelper } from '@/platform/push';
import { UserApiService } from '@/services/UserApiService';
import { LoginUserIDState, SignupDataState } from '@/state/atoms/session';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { store } from '@/state/store';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';

import { keepAccount } from '../steps/keepAccount';
import { signupTutor, signupUser, type TutorProfile } from './request';

/** Creates the account with its introduction, and signs it in. */
export function useSignup(showToast: ShowToast) {
  const navigation = useAppNavigation();

  const signUp = async (profile: TutorProfile) => {
    // The server hears of it with the member's record.
    await FirebaseHelper.getToken();
    // Read at the time of the call, not subscribed to, so changed answers do not redraw the
    // caller.
    const data = store.get(SignupDataState);
    const { isSuccess, systemMessage, user } = await UserApiService.SignupTutor(
      data.marketingConsented,
      signupUser(data, profile),
      signupTutor(data),
    );
    // A success without a user id counts as a failure too, since the steps below need it.
    if (!isSuccess || !user?.id) return showToast(systemMessage || API_CALL_NOT_SUCCESS_MESSAGE);
    await keepAccount({
      id: user.id,
      nickname: profile.nickname,
      userRole: 'tutor',
      pictureUrl: user.primaryProfileImage?.fileUrl,
    });
    // Set only after keepAccount has finished.
    store.set(LoginUserIDState, user.id);
    navigation.resetTo('SignupCompleteTutorPage');
  };
  const { mutate } = useSyncMutation('SignupTutorPage.onComplete', signUp);
  return mutate;
}
