import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import type { LessonTutor } from '@/records/tutor';
import type { ServiceResult } from '@/services/serverApi';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import type { Shape } from '@/state/records';
import type { Id } from '@/utils/ids';

interface Kind<Career> {
  name: string;
  /** Where a career tells of other members. */
  records?: Shape;
  /** By what the server knows them. Without it there are none yet. */
  idOf: (tutor: Partial<LessonTutor>) => Id | undefined;
  load: (id: Id, signal: AbortSignal) => Promise<ServiceResult<{ list: Career[] }>>;
}

/**
 * The careers of one kind. They belong to the tutor, not to a page: what the tutor changes shows in
 * the preview, too.
 */
export function useCareers<Career>(
  tutor: Partial<LessonTutor>,
  { name, records, idOf, load }: Kind<Career>,
) {
  const id = idOf(tutor);
  const key = [name, String(id)];
  const queryClient = useQueryClient();
  const {
    data: careers,
    missing,
    refetch,
  } = useSyncQuery<Career[]>(
    key,
    async ({ signal }) => {
      const answer = await load(id!, signal);
      return answer.isSuccess ? (answer.list ?? []) : undefined;
    },
    { records, enabled: false },
  );

  useEffect(() => {
    if (id !== undefined) void refetch();
  }, [id, refetch]);

  const change = (next: (careers: Career[]) => Career[]) =>
    missing
      ? void refetch()
      : void queryClient.setQueryData<Career[]>(key, (held) => held && next(held));
  return { careers, missing: id === undefined ? undefined : missing, change };
}
