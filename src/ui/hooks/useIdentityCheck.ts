import { useAppNavigation } from '@/platform/navigation';
import type { AuthenticationOutcome } from '@/rules/authentication';
import { useLoginUser } from '@/state/session/useLoginUser';
import { authenticationHandler } from '@/ui/components/dialogs/authenticationHandler';

interface CheckResult {
  isSuccess: boolean;
  failType?: string | null;
}

type NextSteps = Pick<AuthenticationOutcome, 'setCTAs' | 'onRemoveCTA' | 'onNextAction'>;

/** The phone identity check, with what follows its result. */
export function useIdentityCheck(next: NextSteps) {
  const navigation = useAppNavigation();
  const { user, save, logout } = useLoginUser();

  const check = () => {
    navigation.navigate('NiceAuthenticationPage', {
      authChild: false,
      onComplete: (result: CheckResult) => {
        // A page that was left halfway answers without this entry; null is an answer.
        if (result.failType === undefined || !user) return;
        authenticationHandler({
          navigation,
          isSuccess: result.isSuccess,
          failType: result.failType,
          user,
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
