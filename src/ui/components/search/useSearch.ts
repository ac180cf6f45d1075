import { useEffect, useState } from 'react';

import { useDelayTransition } from '@/ui/components/search/useDelayTransition';
import { withoutOpenLetter } from '@/utils/inputRules';

const nothing = () => {};

/** What a keyword finds, once typing pauses. Missing until then, and at once for an empty field. */
export function useSearch<Result>(
  typed: string,
  search: (keyword: string) => Result,
  delay?: number,
): Result | undefined {
  const keyword = withoutOpenLetter(typed);
  const [, run] = useDelayTransition(delay);
  const [found, setFound] = useState<{ result: Result }>();
  if (!keyword && found) setFound(undefined);

  useEffect(() => {
    run(keyword ? () => setFound({ result: search(keyword) }) : nothing);
  }, [keyword, search, run]);

  return keyword ? found?.result : undefined;
}
