import { useAtom } from 'jotai';

import type { LessonMatching } from '@/records/matching';
import { sharedAtom } from '@/state/sharedAtom';

import type { RegistrationForm } from './registration';

/** The registration that is open: its steps write it, and nothing of it outlives the page. */
export const TutorLessonMatchingFormState = sharedAtom<RegistrationForm>(
  'TutorLessonMatchingFormState',
);

/** For the steps, which are there only while a registration is open. */
export function useRegistrationForm() {
  const [form, setForm] = useAtom(TutorLessonMatchingFormState);
  const change = (facts: Partial<LessonMatching>) =>
    setForm((now) => now && { ...now, matching: { ...now.matching, ...facts } });
  return { form: form!, change, setForm };
}
