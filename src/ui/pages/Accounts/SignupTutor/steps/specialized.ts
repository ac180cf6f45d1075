import type { TutorSubject } from '@/records/tutor';

const MOST = 3;

/** The subjects with that one's mark turned round; nothing where it would be one mark too many. */
export function markSpecialized(
  subjects: readonly TutorSubject[],
  id: TutorSubject['id'],
): TutorSubject[] | undefined {
  const next = subjects.map((subject) =>
    subject.id === id ? { ...subject, isSpecialized: !subject.isSpecialized } : subject,
  );
  return next.filter(({ isSpecialized }) => isSpecialized).length > MOST ? undefined : next;
}
