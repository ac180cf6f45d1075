import { useQuery } from '@tanstack/react-query';

import { useSystemCode } from '@/state/codes';
import { useLoginUser } from '@/state/session/useLoginUser';

/** The categories of the store. They load with the first page that asks for them. */
export function useCategories() {
  const { user } = useLoginUser();
  const { learningContentCategories: categories } = useSystemCode(user?.userRole);
  // The load itself is that of the code tables.
  const { isError, refetch } = useQuery({ queryKey: ['learning_content_code'], enabled: false });
  return { categories, hasFailed: isError && !categories.length, reload: () => void refetch() };
}
