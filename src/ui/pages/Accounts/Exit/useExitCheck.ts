import { useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { EscrowUserApiService } from '@/services/EscrowUserApiService';
import { useBusyWhile } from '@/state/queries/useBusyWhile';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { CanNotSignOutDueToEscrowClass } from '@/ui/components/sheets/confirmOpeners';

/** Whether lessons paid safely still run: until then nobody withdraws. */
function useExitState(isAskedAtOnce: boolean) {
  const { user } = useLoginUser();
  return useSyncQuery(
    ['check_exit', user?.id, user?.userRole],
    async ({ signal }) => {
      const answer = await EscrowUserApiService.checkExit({ userId: user!.id }, signal);
      if (answer.isSuccess) return answer;
      console.log('exit check', answer.systemMessage);
    },
    { enabled: isAskedAtOnce && !!user?.userRole },
  );
}

/** Returns what asks; `onAnswer` hears nothing after the page is left. */
export function useExitCheck(onAnswer: (canExit: boolean) => void) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const { refetch } = useExitState(false);
  const { mutate } = useSyncMutation('check_exit', async () => {
    if (!user?.userRole) return;
    const { data, isSuccess } = await refetch();
    if (isSuccess && navigation.isFocused()) onAnswer(data.canExitState !== false);
  });
  return () => mutate();
}

/** Returns what begins the withdrawal, once the server has agreed to it. */
export function useExitPage() {
  const navigation = useAppNavigation();
  const { data, refetch } = useExitState(true);
  const [isWaiting, setWaiting] = useState(false);
  useBusyWhile(isWaiting);
  return async () => {
    if (data?.canExitState) return navigation.navigate('ExitUserSelectReasonPage');
    if (isWaiting) return;
    setWaiting(true);
    const answer = await refetch();
    setWaiting(false);
    // A failure has shown its message, and who has gone elsewhere stays there.
    if (!answer.data || answer.isError || !navigation.isFocused()) return;
    if (answer.data.canExitState) navigation.navigate('ExitUserSelectReasonPage');
    else CanNotSignOutDueToEscrowClass(navigation);
  };
}
