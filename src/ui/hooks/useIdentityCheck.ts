import { useAppNavigation } from '@/platform/navigation';
import type { AuthenticationOutcome } from '@/rules/authentication';
import { LoginUserState } from '@/state/atoms';
import { store } from '@/state/store';
import { useLoginUser } from '@/state/session/useLoginUser';
import { authenticationHandler } from '@/ui/components/dialogs/authenticationHandler';

interface CheckResult {
  isSuccess?: boolean;
  failType?: string | null;
}

type NextSteps = Pick<AuthenticationOutcome, 'setCTAs' | 'onRemoveCTA' | 'onNextAction'>;

/** The phone identity check, with what follows its result. */
export function useIdentityCheck(next: NextSteps) {
  const navigation = useAppNavigation();
  const { save, logout } = useLoginUser();

  const check = () => {
    navigation.navigate('NiceAuthenticationPage', {
      authChild: false,
      onComplete: (result: CheckResult) => {
        // A page that was left halfway answers without this entry; null is an answer.
        const member = store.get(LoginUserState);
        if (result.failType === undefined || !member) return;
        authenticationHandler({
          navigation,
          // The server knows whether the check counts, and has told by now.
          isSuccess: result.isSuccess === true && !!member.isAuth,
          failType: result.failType,
          user: member,
          save,
          logout,
          onPressAuthenticationPage: check,
          ...next,
        });
      },
    });
  };
  return check;
}
