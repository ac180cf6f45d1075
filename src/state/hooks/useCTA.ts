import { isFullyVerified } from '@/rules/member';
import { CTAApiService } from '@/services/CTAApiService';

import { CTAState } from '../atoms/session';
import { useInFront } from '../queries/useInFront';
import { loadUser } from '../session/session';
import { useLoginUser } from '../session/useLoginUser';
import { useSessionData } from './useSessionData';

/**
 * The calls to action of the home tab. Others may have done something meanwhile that asks for the
 * member, so `force` loads them at each visit.
 */
export function useCTA(force?: boolean) {
  const { user } = useLoginUser();
  const { value, refetch } = useSessionData({
    key: ['user-cta', user?.id, user?.userRole],
    atom: CTAState,
    user,
    force,
    isWanted: !!user?.userRole,
    load: async (member, signal) => {
      const { id, userRole } = member;
      const result = await CTAApiService.List({ userId: id, userRole }, signal);
      // Who reads that the papers are accepted may act on it at once, also where no push has told it.
      const isAccepted = result.list?.some(({ name }) => name === 'user_auth_completed');
      if (isAccepted && !isFullyVerified(member)) void loadUser();
      if (result.isSuccess && result.list) return result.list;
      if (result.systemMessage) console.error(result.systemMessage);
    },
  });
  useInFront(() => force && user?.userRole && refetch());
  return value;
}
