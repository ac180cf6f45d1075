import { useQuery } from '@tanstack/react-query';

import { loadLearningContentCode, useSystemCode } from '@/state/codes';
import { useLoginUser } from '@/state/session/useLoginUser';

/** The categories of the store. They load with the first page that asks for them. */
export function useCategories() {
  const role = useLoginUser().user?.userRole;
  const { learningContentCategories: categories } = useSystemCode(role);
  const { isError, refetch } = useQuery({
    queryKey: ['learning_content_code'],
    queryFn: () => loadLearningContentCode(role),
    enabled: false,
  });
  return { categories, hasFailed: isError && !categories.length, reload: () => void refetch() };
}
