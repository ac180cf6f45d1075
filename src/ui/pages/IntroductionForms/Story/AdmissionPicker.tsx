/*
 * Puts two buttons side by side, each opening a bottom sheet with its own list. The current
 * choices come from the parent's story and new ones go back through `onChange`, so nothing is
 * stored here and a button shows a choice only once the parent has passed it down again.
 */
import type { TutorPassNote } from '@/records/tutor';
import { Style } from '@/theme';
import { PickerButton } from '@/ui/components/dropdown/PickerButton';
import { Row } from '@/ui/components/layout/Row';
import {
  usePasscaseCategoryBottomSheet,
  usePasscaseTypeBottomSheet,
} from '@/ui/components/sheets/profileSheets';

interface Props {
  story: TutorPassNote;
  /**
   * Gets just the field that was chosen, so the parent must merge it into the story. Replacing the
   * story with it would lose the other choice.
   */
  onChange: (fields: Pick<TutorPassNote, 'passCategory' | 'passType'>) => void;
}

/** Two choices that look like one field. */
export function AdmissionPicker({ story: { passCategory, passType }, onChange }: Props) {
  const openCategories = usePasscaseCategoryBottomSheet({
    selectedItemCode: passCategory?.id,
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

const styles = {
  left: Style({ layout: ['row', 'fit'], rr: 0 }),
  // The line between the two is drawn once.
  right: { ...Style({ layout: ['row', 'fit'], rl: 0 }), borderLeftWidth: 0 },
};
