import { useQuery } from '@tanstack/react-query';

import { loadLearningContentCode, useSystemCode } from '@/state/codes';
import { useTruth } from '@/state/queries/useTruth';
import { useLoginUser } from '@/state/session/useLoginUser';

const KEY = ['learning_content_code'];

/** The categories of the store. They load with the first page that asks for them. */
export function useCategories() {
  const role = useLoginUser().user?.userRole;
  const { learningContentCategories: categories } = useSystemCode(role);
  const { isError, refetch } = useQuery({
    queryKey: KEY,
    queryFn: () => loadLearningContentCode(role),
    enabled: false,
  });
  // Who asks anew for something else that failed gets them, too.
  useTruth(KEY, refetch, false);
  return { categories, hasFailed: isError && !categories.length, reload: () => void refetch() };
}
