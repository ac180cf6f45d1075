/*
 * Asks for the missing names of a university one step at a time and hands the finished university
 * to the opener. The page holds the typed names, and the steps read them and report each added
 * level back through `onChange`, so going back and forth loses nothing. The last step completes
 * with the whole university, which is then registered as a code before the page closes and
 * answers.
 */
import { useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { CommonApiService } from '@/services/CommonApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { type StepItem, StepView } from '@/ui/components/steps/StepView';

import {
  RegisterCampusStep,
  RegisterDepartmentStep,
  type RegisterProps,
  RegisterUniversityStep,
} from './register/steps';
import { startTyping, type TypedUniversity } from './register/typed';
import type { ChosenUniversity, KnownUniversity } from './university/choice';

/**
 * An id of 0 counts as missing, like no id at all. A seed of `{ id: 0, name }` therefore starts at
 * the university with the name filled in, while one with id 5 and no campus starts at the campus.
 * The department is asked in either case.
 */
const stepsFrom = (known: KnownUniversity | undefined, props: RegisterProps): StepItem[] =>
  [
    !known?.id && { name: 'UniversityTab', component: RegisterUniversityStep, props },
    !known?.campus?.id && { name: 'CampusTab', component: RegisterCampusStep, props },
    { name: 'DepartmentTab', component: RegisterDepartmentStep, props },
  ].filter((item) => !!item);

/** Takes the names of a university that the lists lack, from the first level that is missing. */
export default function RegisterUniversityPage() {
  const { initialUniversity, onComplete } = useCheckedParams<'RegisterUniversityPage'>();
  const { closeAndAnswer } = useAnswer();
  const [typed, setTyped] = useState(() => startTyping(initialUniversity));

  const { mutate: register } = useSyncMutation(
    'RegisterUnivCode',
    async (university: TypedUniversity) => {
      const reply = await CommonApiService.registerCode('university', university);
      // When the registration does not succeed, or brings no university, the answer falls back to
      // the one put together from the steps.
      const registered = reply.isSuccess ? reply.university : undefined;
      // The picker beneath may end with this answer, and a page answers only from the front.
      closeAndAnswer(() =>
        onComplete?.((registered as ChosenUniversity | undefined) ?? university),
      );
    },
  );
  return (
    <StepView<TypedUniversity>
      items={stepsFrom(initialUniversity, { typed, onChange: setTyped })}
      processosBarEnabled={false}
      onComplete={register}
    />
  );
}
