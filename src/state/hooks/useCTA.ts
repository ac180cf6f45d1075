import { CTAApiService } from '@/services/CTAApiService';

import { CTAState } from '../atoms/session';
import { useInFront } from '../queries/useInFront';
import { useLoginUser } from '../session/useLoginUser';
import { useSessionData } from './useSessionData';

/**
 * The calls to action of the home tab, and their setter. Others may have done something meanwhile
 * that asks for the member, so `force` loads them at each visit.
 */
export function useCTA(force?: boolean) {
  const { user } = useLoginUser();
  const { value, setValue, refetch } = useSessionData({
    key: ['user-cta', user?.id, user?.userRole],
    atom: CTAState,
    user,
    force,
    isWanted: !!user?.userRole,
    load: async ({ id, userRole }, signal) => {
      const result = await CTAApiService.List({ userId: id, userRole }, signal);
      if (result.isSuccess && result.list) return result.list;
      if (result.systemMessage) console.error(result.systemMessage);
    },
  });
  useInFront(() => force && user?.userRole && refetch());
  return [value, setValue] as const;
}
