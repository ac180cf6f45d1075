import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import type { LessonTutor } from '@/records/tutor';
import type { ServiceResult } from '@/services/serverApi';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import type { Shape } from '@/state/records';

interface Kind<Career> {
  name: string;
  /** Where a career tells of other members. */
  records?: Shape;
  load: (
    tutor: Partial<LessonTutor>,
    signal: AbortSignal,
  ) => Promise<ServiceResult<{ list: Career[] }>> | undefined;
}

/**
 * The careers of one kind. They belong to the tutor, not to a page: what the tutor changes shows in
 * the preview, too.
 */
export function useCareers<Career>(
  tutor: Partial<LessonTutor>,
  { name, records, load }: Kind<Career>,
) {
  const key = [name, tutor.user?.id];
  const queryClient = useQueryClient();
  const {
    data: careers,
    missing,
    refetch,
  } = useSyncQuery<Career[]>(
    key,
    async ({ signal }) => {
      const answer = await load(tutor, signal);
      return answer?.isSuccess ? (answer.list ?? []) : undefined;
    },
    { records, enabled: false },
  );

  const { id } = tutor;
  const userId = tutor.user?.id;
  useEffect(() => {
    if (id !== undefined && userId !== undefined) void refetch();
  }, [id, userId, refetch]);

  const change = (next: (careers: Career[]) => Career[]) =>
    missing
      ? void refetch()
      : void queryClient.setQueryData<Career[]>(key, (held) => held && next(held));
  return { careers, missing, change };
}
