/*
 * Shows the date and fee of one make-up lesson and holds no state of its own. Both the calendar
 * and the fee field go through change, which reports the full lesson to the parent; the new value
 * shows once the parent passes it back in.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowSession } from '@/records/escrow';
import { Style } from '@/theme';
import { LabeledPickerButtonBox } from '@/ui/components/forms/LabeledPickerButtonBox';
import { LabeledTextInputBox } from '@/ui/components/forms/LabeledTextInputBox';
import { Column } from '@/ui/components/layout/Column';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { EntryHeader } from '../EntryHeader';
import { numberOf } from '../requestForm';

interface Props {
  /** Its place in a list; missing for a lesson that stands alone. */
  index?: number;
  /**
   * Only id, date and fee are read, and only these are sent back on a change.
   */
  sessionInfo: EscrowSession;
  onItemChanged: (session: EscrowSession) => void;
  /**
   * Gets the lesson's id, which is undefined for a lesson without one.
   */
  onPressDelete?: (id: Id | undefined) => void;
}

/** Date and fee of one make-up lesson. */
export function MakeupClassPaymentItem({
  index,
  sessionInfo: { id, makeUpSessionLessonDate, makeUpSessionLessonFee },
  onItemChanged,
  onPressDelete,
}: Props) {
  const navigation = useAppNavigation();
  // The changes come last, so they win even when undefined: emptying the fee field gives {
  // makeUpSessionLessonFee: undefined } and clears the old fee. The id goes along for the parent
  // to find the lesson by.
  const change = (changes: EscrowSession) =>
    onItemChanged({ id, makeUpSessionLessonDate, makeUpSessionLessonFee, ...changes });
  const chooseDate = () =>
    navigation.navigate('CalendarBottomSheetModal', {
      prevSelected: makeUpSessionLessonDate,
      // Stored as the calendar gives it; formatDate is used for display only.
      onSelected: (date: string) => change({ makeUpSessionLessonDate: date }),
    });

  // Index 0 is titled "수업 1" and a missing index "수업정보". Both are falsy, so neither gets a delete
  // button; from index 1 on there is one.
  return (
    <Column style={styles.lesson}>
      <EntryHeader
        title={index === undefined ? '수업정보' : `수업 ${index + 1}`}
        onDelete={index ? () => onPressDelete?.(id) : undefined}
      />
      <Column style={styles.rows}>
        <LabeledPickerButtonBox
          labelText="수업 날짜"
          labelStyle={styles.label}
          placeholder="날짜 선택"
          value={makeUpSessionLessonDate && Parser.formatDate(makeUpSessionLessonDate)}
          onPress={chooseDate}
        />
        <LabeledTextInputBox
          labelText="수업료"
          labelStyle={styles.label}
          placeholder="숫자만 입력"
          unitLabel="원"
          needNumFormat
          value={makeUpSessionLessonFee}
          onChangeText={(text) => change({ makeUpSessionLessonFee: numberOf(text) })}
        />
      </Column>
    </Column>
  );
}

const styles = {
  lesson: Style({ px: 16, py: 24 }),
  rows: Style({ g: 12 }),
  label: { width: 64 },
};
