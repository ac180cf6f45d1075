/*
 * Draws one long text of the class information, the field named by the prop, and opens the page
 * for writing it. Labels and opener come from longTexts, so one component serves all of its
 * fields. The subject description alone shows a warning first, and its form opens once that is
 * confirmed.
 */
import { useAppNavigation } from '@/platform/navigation';
import { saveClassInfo } from '@/state/changes/tutors';
import { EditableText } from '@/ui/components/forms/EditableText';
import { Section } from '@/ui/components/layout/Section';

import { useClassInfo, useWritten } from '../shared/introduction';
import { type LongTextField, longTexts } from './texts';
import { warnOfForbiddenTexts } from './warnOfForbiddenTexts';

export function TextSection({ field }: { field: LongTextField }) {
  const navigation = useAppNavigation();
  const classInfo = useClassInfo();
  const written = useWritten(classInfo);
  // The opener is split off here so that what remains can be spread into EditableText as props.
  const { open, ...texts } = longTexts[field];

  const edit = () =>
    open(navigation, {
      initialValue: written[field],
      // The computed key saves just this one field.
      onComplete: (text) => void saveClassInfo({ [field]: text }, classInfo),
    });
  return (
    <Section>
      <EditableText
        {...texts}
        value={classInfo[field]}
        onEditPress={() =>
          field === 'subjectDescription' ? warnOfForbiddenTexts(navigation, edit) : edit()
        }
      />
    </Section>
  );
}
