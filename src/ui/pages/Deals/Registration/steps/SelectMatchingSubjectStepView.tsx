/*
 * Lets the tutor tick the subjects of the lessons or fetch further ones from a separate page. The
 * form's own subject list supplies the chips, and matching.subjects decides which of them are
 * ticked. Ticking changes the selection alone, while the separate page also renews the chips and
 * the offer. At least one subject is needed before the form can be saved.
 */
import { useEffect, useMemo } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { NamedSubject } from '@/records/request';
import { Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CheckBoxContainer } from '@/ui/components/checkboxes/CheckBoxContainer';
import { LabelSelectorItem } from '@/ui/components/selectors/LabelSelectorItem';
import { sameId } from '@/utils/ids';

import { useRegistrationForm } from '../formState';
import { subjectsToChoose } from '../registration';
import { RegistrationStep, type RegistrationStepProps } from '../RegistrationStep';

/**
 * Entries without a code are dropped, since a subject cannot be stored without an id: [{ code:
 * '7', name: 'A' }, { name: 'B' }] becomes [{ id: '7', name: 'A' }].
 */
const toSubjects = (items: readonly { code?: string; name: string }[]): NamedSubject[] =>
  items.flatMap(({ code, name }) => (code ? [{ id: code, name }] : []));

export function SelectMatchingSubjectStepView({
  step,
  stepSize,
  goNext,
  save,
}: RegistrationStepProps) {
  const navigation = useAppNavigation();
  const { form, change, setForm } = useRegistrationForm();
  const { subjects: chips, matching } = form;
  const { subjects, demoMatching } = matching;

  // Lessons after a trial begin with its subjects. Whoever unticks them has decided.
  useEffect(() => {
    // Only an empty selection is filled, so a choice made earlier survives a return to this step.
    // The effect runs on mount alone; if it followed subjects, unticking the last chip would bring
    // the trial's subjects back. The spread gives the form an array of its own.
    if (!subjects?.length && demoMatching?.subjects?.length) {
      change({ subjects: [...demoMatching.subjects] });
    }
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const items = useMemo(
    () =>
      chips.map(({ id, name }) => ({
        code: id,
        name,
        selected: !!subjects?.some((chosen) => sameId(chosen.id, id)),
      })),
    [chips, subjects],
  );
  const addSubjects = () =>
    navigation.navigate('SelectMultipleSubjectPage', {
      userRole: 'tutor',
      initialValue: subjects ?? [],
      onComplete(chosen) {
        const next = toSubjects(chosen);
        // An empty result leaves the form as it was, so the page cannot clear the selection.
        if (!next.length) return;
        // The updater works on the form as it is when the page answers, not as it was when the
        // page opened, and leaves a form that has been cleared alone. Offer, selection and chips
        // change in one write; a new subject missing from the chips would be chosen but invisible.
        setForm(
          (now) =>
            now && {
              ...now,
              offer: { ...now.offer, subjects: next },
              matching: { ...now.matching, subjects: next },
              subjects: subjectsToChoose({ subjects: now.subjects }, { subjects: next }),
            },
        );
      },
    });

  return (
    <RegistrationStep
      step={step}
      stepSize={stepSize}
      title="수업과목을 알려주세요"
      description="해당되는 과목을 모두 선택해주세요."
      button={{
        disabled: !subjects?.length,
        // save gives nothing when the form was not stored, and goNext is then skipped.
        onPress: async () => (await save(form)) && goNext(),
      }}
    >
      <CheckBoxContainer
        items={items}
        itemProvider={LabelSelectorItem}
        itemContainerStyle={styles.chips}
        onItemSelected={(chosen) => change({ subjects: toSubjects(chosen) })}
      />
      <TextButton
        {...outline}
        isSmall
        title="+ 과목 추가"
        style={styles.add}
        onPress={addSubjects}
      />
    </RegistrationStep>
  );
}

const styles = {
  chips: Style({ layout: ['row'], wrap: true, flex: 'center' }),
  add: Style({ self: 'center', mt: 16 }),
};
