import { useAppNavigation } from '@/platform/navigation';
import { LoginUserState } from '@/state/atoms/session';
import { useLoginUser } from '@/state/session/useLoginUser';
import { store } from '@/state/store';
import type { AuthenticationOutcome } from '@/ui/components/dialogs/authenticationHandler';
import { authenticationHandler } from '@/ui/components/dialogs/authenticationHandler';
import { NormalToast } from '@/utils/toasts';

/** The server knows whether the check counts, and has told by now. */
const NOT_COUNTED = '인증 결과가 아직 반영되지 않았어요.\n잠시 후 다시 확인해 주세요.';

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
        if (result.isSuccess && !member.isAuth) return NormalToast(NOT_COUNTED);
        authenticationHandler({
          navigation,
          isSuccess: result.isSuccess === true,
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
