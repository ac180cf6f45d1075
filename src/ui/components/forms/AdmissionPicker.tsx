/*
 * Joins two picker buttons into one field, each opening its own bottom sheet. The values belong to
 * the parent: a choice in a sheet goes up through `onChange` and comes back as props.
 */
import type { TutorPassNote } from '@/records/tutor';
import { Style } from '@/theme';

import { PickerButton } from '../dropdown/PickerButton';
import { Row } from '../layout/Row';
import {
  usePasscaseCategoryBottomSheet,
  usePasscaseTypeBottomSheet,
} from '../sheets/profileSheets';

type Admission = Pick<TutorPassNote, 'passCategory' | 'passType'>;

interface Props extends Admission {
  onChange: (fields: Admission) => void;
}

/** How somebody was admitted to a university: two choices that look like one field. */
export function AdmissionPicker({ passCategory, passType, onChange }: Props) {
  // Both sheets are prepared on every render, and the current id tells each which entry is
  // selected.
  const openCategories = usePasscaseCategoryBottomSheet({
    selectedItemCode: passCategory?.id,
    // Only the changed field is sent, so the parent has to merge it; replacing its record would
    // lose the type.
    onItemSelected: (chosen) => onChange({ passCategory: chosen }),
  });
  const openTypes = usePasscaseTypeBottomSheet({
    selectedItemCode: passType?.id,
    onItemSelected: (chosen) => onChange({ passType: chosen }),
  });
  return (
    <Row>
      <PickerButton
        placeholder="모집구분"
        value={passCategory?.name}
        style={styles.left}
        onPress={openCategories}
      />
      <PickerButton
        placeholder="전형"
        value={passType?.name}
        style={styles.right}
        onPress={openTypes}
      />
    </Row>
  );
}

/**
 * May stand below the component, since it is read only when that renders, after the module has
 * run.
 */
const styles = {
  left: Style({ layout: ['row', 'fit'], rr: 0 }),
  // The line between the two is drawn once.
  right: { ...Style({ layout: ['row', 'fit'], rl: 0 }), borderLeftWidth: 0 },
};
