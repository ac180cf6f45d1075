/*
 * Returns a function that opens the subject page with the stored subjects and writes its result
 * back to the signup data. The page knows a subject by code and the data by id, so the key is
 * renamed both ways.
 */
import { useAppNavigation } from '@/platform/navigation';

import { useSignupData } from '../../steps/useSignupData';

interface Options {
  excludeSubjectGroupNames: string[];
  isRequired?: boolean;
  /**
   * Called after the new subjects are stored, and not for an empty result.
   */
  onChosen?: () => void;
}

/** Opens the subjects that tutors teach. A new choice has no specialised subjects yet. */
export function useSubjectPicker({ onChosen, ...options }: Options) {
  const navigation = useAppNavigation();
  const [{ subjectsForTutor = [] }, change] = useSignupData();
  return () =>
    navigation.navigate('SelectMultipleSubjectPage', {
      ...options,
      userRole: 'tutor',
      initialValue: subjectsForTutor.map(({ id, name }) => ({ code: id, name })),
      onComplete: (items) => {
        if (!items.length) return;
        change({
          subjectsForTutor: items.map(({ code, name }) => ({
            id: code!,
            name,
            isSpecialized: false,
          })),
        });
        onChosen?.();
      },
    });
}
