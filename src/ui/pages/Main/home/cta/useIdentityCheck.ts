import { useAppNavigation } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { authenticationHandler } from '@/ui/components/dialogs/authenticationHandler';
import { OpenAuthSelfCompleteDialog } from '@/ui/components/dialogs/openers';

interface CheckResult {
  isSuccess: boolean;
  failType?: string | null;
}

/** The phone identity check, with what follows its result. */
export function useIdentityCheck(onRemoveCTA: () => void) {
  const navigation = useAppNavigation();
  const { user, isTutor, save, logout } = useLoginUser();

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
          onRemoveCTA,
          onNextAction: () => OpenAuthSelfCompleteDialog(navigation, isTutor),
        });
      },
    });
  };
  return check;
}
