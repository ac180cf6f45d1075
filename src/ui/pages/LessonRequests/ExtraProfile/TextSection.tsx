/*
 * Ties one text field of the record to a titled input line, reading and writing it by its name.
 */
import { FormSection } from '@/ui/components/forms/FormSection';
import { LineInput } from '@/ui/components/forms/LineInput';

import type { SectionProps } from './ExtraProfileForm';

interface Props extends SectionProps {
  /**
   * Limited to fields that hold plain text, since the typed string is written straight into the
   * field named here.
   */
  field: 'schoolGrade' | 'mockExamGrade' | 'tuteeLevel' | 'reason';
  title: string;
  placeholder: string;
}

/** A section with one line to write. */
export const TextSection = ({ profile, change, field, title, placeholder }: Props) => (
  <FormSection title={title}>
    <LineInput
      label={title}
      placeholder={placeholder}
      value={profile[field]}
      onChangeText={(text) => change({ [field]: text })}
    />
  </FormSection>
);
