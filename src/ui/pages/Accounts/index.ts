import type { AppNavigation } from '@/platform/navigation';
import { EscrowUserApiService } from '@/services/EscrowUserApiService';
import { UserApiService } from '@/services/UserApiService';
import { CanNotSignOutDueToEscrowClass } from '@/ui/components/sheets/confirmOpeners';
import type { Id } from '@/utils/ids';

/**
 * Opens the notice before a change to the other side of the market. What it offers depends on the
 * server, so while the caller has no answer yet it is asked first.
 */
export async function OpenChangeAccountPage(
  navigation: AppNavigation,
  userId: Id,
  known?: boolean,
): Promise<void> {
  let canSignUpOtherAccount = known;
  if (canSignUpOtherAccount === undefined) {
    const { isSuccess, user } = await UserApiService.GetCanSignUp(userId);
    if (!isSuccess || !user || !navigation.isFocused()) return;
    canSignUpOtherAccount = user.canSignUpOtherAccount === true;
  }
  navigation.navigate('ChangeAccountPage', { canSignUpOtherAccount });
}

/** Begins the withdrawal, unless lessons paid safely still run. */
export async function OpenExitPage(navigation: AppNavigation, userId: Id): Promise<void> {
  const { isSuccess, canExitState } = await EscrowUserApiService.checkExit({ userId });
  // A failure has shown its message, and who has gone elsewhere stays there.
  if (!isSuccess || !navigation.isFocused()) return;
  if (canExitState) navigation.navigate('ExitUserSelectReasonPage');
  else CanNotSignOutDueToEscrowClass(navigation);
}
