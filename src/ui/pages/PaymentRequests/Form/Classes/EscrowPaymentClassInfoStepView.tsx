/*
 * Collects the classes that a fee is asked for and passes them all to complete. useClassEntries
 * holds the list, ClassEntries edits it, and the submit button gets the first failure found in it.
 * Only an initial request can grow by further classes.
 */
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { RequestStep, type RequestStepProps } from '../RequestStep';
import { SubmitButton } from '../SubmitButton';
import { ClassEntries, useClassEntries } from './ClassEntries';
import { firstEntry } from './classEntry';
import { FeeNotes } from './FeeNotes';

/** The classes that the first fee is for, or the lessons that follow a trial. */
export function EscrowPaymentClassInfoStepView({
  step,
  completeStep,
  complete,
  showToast,
  classItem,
  parentMakeDecisionFirst,
  isInitialPaymentRequest,
  isChangeToNormal,
}: RequestStepProps) {
  const page = useRef<ScrollViewInstance>(null);
  // A parent who decides first counts as initial here, so firstEntry adds no subjects from the
  // offer. The button for another class, however, depends on isInitialPaymentRequest alone.
  const { entries, setEntries, failure } = useClassEntries(() => [
    firstEntry(classItem, {
      isChangeToNormal,
      isInitial: isInitialPaymentRequest || parentMakeDecisionFirst,
    }),
  ]);
  // Read for the suggestions below, which fall back from class to offer to its request. An empty
  // list stops the search, since ?? passes over null and undefined only.
  const { subjects, offer } = classItem;

  return (
    <RequestStep
      ref={page}
      step={step}
      completeStep={completeStep}
      title={'학부모님에게 결제 요청할\n수업정보를 알려주세요'}
      notes={<FeeNotes />}
      footer={
        <SubmitButton
          isThrottled
          failure={failure}
          showToast={showToast}
          onPress={() => complete(entries)}
        />
      }
    >
      <ClassEntries
        entries={entries}
        setEntries={setEntries}
        fresh={
          isInitialPaymentRequest ? () => firstEntry(classItem, { isInitial: true }) : undefined
        }
        page={page}
        suggested={subjects ?? offer?.subjects ?? offer?.request?.subjects ?? []}
        isChangeToNormal={isChangeToNormal}
        parentFirstMakeDecision={parentMakeDecisionFirst}
      />
    </RequestStep>
  );
}
