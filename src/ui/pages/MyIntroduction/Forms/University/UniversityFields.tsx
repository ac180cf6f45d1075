/*
 * Draws the university with its campus, and the department, as two required rows with a search
 * button. Neither keeps state: the press handlers are handed straight to TextWithButton, and the
 * text comes from the university given. Without a department the second row has no text, only its
 * placeholder.
 */
import type { UniversityInfo } from '@/records/tutor';
import { TextWithButton } from '@/ui/components/buttons/TextWithButton';
import { getUniversityAndCampus } from '@/utils/universityText';

import { Field } from '../shared/Field';

interface Props {
  university?: UniversityInfo;
  onButtonPress: () => void;
  /** The row beside the button; the same when missing. */
  onPress?: () => void;
}

export const UniversityField = ({ university, ...presses }: Props) => (
  <Field title="대학명" isRequired>
    <TextWithButton placeholder="대학명 검색" {...presses}>
      {getUniversityAndCampus(university)}
    </TextWithButton>
  </Field>
);

export const DepartmentField = ({ university, ...presses }: Props) => (
  <Field title="학과" isRequired>
    <TextWithButton placeholder="학과명 검색" {...presses}>
      {university?.campus?.department?.name}
    </TextWithButton>
  </Field>
);
