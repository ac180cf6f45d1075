import { useMemo, useState } from 'react';

import type { LearningContentFile } from '@/records/learningContent';

/** The subjects of the files, in the order in which they first appear. */
const subjectsOf = (files: readonly LearningContentFile[] = []) => {
  const all = files.flatMap(({ subject }) => subject ?? []);
  return [...new Map(all.map((subject) => [subject.id, subject])).values()];
};

/** Narrows the member's own files down to a subject. With its last file a subject goes. */
export function useSubjectChoice(files: readonly LearningContentFile[] | undefined) {
  const [wantedId, choose] = useState<number>();
  const subjects = useMemo(() => subjectsOf(files), [files]);
  const chosenId = subjects.find(({ id }) => id === wantedId)?.id;
  const categories = useMemo(() => (chosenId === undefined ? undefined : [chosenId]), [chosenId]);
  return { subjects, chosenId, categories, choose };
}
