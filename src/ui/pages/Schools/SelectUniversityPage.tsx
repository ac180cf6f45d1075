/*
 * Runs the five steps of picking a university and answers the opener with the result. The steps
 * share their progress through one atom, which the page fills from `initialValue` when it opens.
 * `searchMode` sets the step at which the picker completes and also shapes the result.
 */
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { type StepItem, StepView } from '@/ui/components/steps/StepView';

import { choiceOf, lastStepOf, resultOf, type UniversityChoice } from './university/choice';
import { SearchUniversityState } from './university/state';
import {
  AttendingStateTab,
  CampusTab,
  DepartmentTab,
  GradeTab,
  UniversityTab,
} from './university/steps';

/**
 * The positions matter: `lastStepOf` answers 1 for the campus, 2 for the department and 4 for the
 * enrolment, and the registration jumps to 3 for the grade. Moving a step means changing those
 * numbers, too.
 */
const stepsOf = (canRegister?: boolean): StepItem[] => [
  { name: 'UniversityTab', component: UniversityTab, props: { canRegister } },
  { name: 'CampusTab', component: CampusTab, props: { canRegister } },
  { name: 'DepartmentTab', component: DepartmentTab, props: { canRegister } },
  { name: 'GradeTab', component: GradeTab },
  { name: 'AttendingStateTab', component: AttendingStateTab },
];

/** Names a university step by step, as far as the caller needs it. */
export default function SelectUniversityPage() {
  const { canRegister, searchMode, initialValue, onComplete } =
    useCheckedParams<'SelectUniversityPage'>('searchMode');
  const setChoice = useSetAtom(SearchUniversityState);
  const { answerAndClose } = useAnswer();

  useEffect(() => {
    // Without an initial value the atom is left alone, so the choice of an earlier opening still
    // stands.
    if (initialValue) setChoice(choiceOf(initialValue));
    // Only what the page was opened with counts.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <StepView<UniversityChoice>
      items={stepsOf(canRegister)}
      completeStep={lastStepOf(searchMode)}
      processosBarEnabled={false}
      onComplete={(choice) => answerAndClose(() => onComplete?.(resultOf(choice, searchMode)))}
    />
  );
}
