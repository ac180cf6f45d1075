import { useAppNavigation } from '@/platform/navigation';
import { EscrowUserApiService } from '@/services/EscrowUserApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';

/** Asks whether lessons paid safely still run; `onAnswer` hears nothing after the page is left. */
export function useExitCheck(onAnswer: (canExit: boolean) => void) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const { refetch } = useSyncQuery(
    ['check_exit_before_notice', user?.id, user?.userRole],
    async ({ signal }) => {
      const answer = await EscrowUserApiService.checkExit({ userId: user!.id }, signal);
      if (answer.isSuccess) return answer;
      console.log('exit check', answer.systemMessage);
    },
    { enabled: false },
  );
  return async () => {
    if (!user?.userRole) return;
    const { data, isSuccess } = await refetch();
    if (isSuccess && navigation.isFocused()) onAnswer(data.canExitState !== false);
  };
}
