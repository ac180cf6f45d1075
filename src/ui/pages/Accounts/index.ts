import type { AppNavigation } from '@/platform/navigation';
import { UserApiService } from '@/services/UserApiService';
import type { Id } from '@/utils/ids';

export { useExitCheck, useExitPage } from './Exit/useExitCheck';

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
