/*
 * Draws the editable fields of one class and reports each change to the form around it. The entry
 * is held here as well as by the parent: startEntry makes it on mount, an effect reports it once,
 * and after that the text fields and the pickers share one change function that updates both
 * copies. The item prop is not read again after mounting, so other contents need a new key.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { NamedSubject } from '@/records/request';
import { Style } from '@/theme';
import { LabeledPickerButtonBox } from '@/ui/components/forms/LabeledPickerButtonBox';
import { LabeledTextInputBox } from '@/ui/components/forms/LabeledTextInputBox';
import { GetLessonType } from '@/utils/labels';
import { Parser } from '@/utils/Parser';

import type { RequestEntry } from '../../shared/sendRequest';
import { numberOf } from '../requestForm';
import { type EntryUse, startEntry, withPlan } from './classEntry';
import { useEntryPickers } from './useEntryPickers';

/**
 * The flags of EntryUse arrive as plain props and are gathered again by the rest pattern of the
 * component. A prop added here has to be named in that pattern, or it ends up in use.
 */
interface Props extends EntryUse {
  /** To start from. */
  item: RequestEntry;
  index: number;
  /** Told each change, and first how the class stands when the form opens. */
  onChange: (entry: RequestEntry, index: number) => void;
  /** Asks again for a later month: only date, count and fee may change. */
  isReRequestNextPlanPayment?: boolean;
  /** Chosen in any class of the form. */
  alreadySelectedSubjects?: readonly NamedSubject[];
  /** Offered before all others. */
  initialSubjects?: readonly NamedSubject[];
  style?: StyleProp<ViewStyle>;
}

/**
 * One shared array, so that the default keeps its identity from render to render.
 */
const none: NamedSubject[] = [];

/** One class for which the tutor asks for money. */
export function EscrowClassMatchingItem({
  item,
  index,
  onChange,
  isReRequestNextPlanPayment,
  alreadySelectedSubjects = none,
  initialSubjects = none,
  style,
  ...use
}: Props) {
  // startEntry can alter the item, for instance turn 'demo_class' into 'normal', so this copy and
  // the parent's may differ until the effect has run.
  const [entry, setEntry] = useState(() => startEntry(item, use));
  // The form hears of what the class starts with.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useEffect(() => onChange(entry, index), []);

  // Expects a whole entry, not a patch: it replaces what both sides hold.
  const change = (next: RequestEntry) => {
    setEntry(next);
    onChange(next, index);
  };
  const { chooseType, chooseDate, chooseSubjects } = useEntryPickers({
    entry,
    onChange: change,
    isChangeToNormal: use.isChangeToNormal,
    suggested: initialSubjects,
    taken: alreadySelectedSubjects,
  });

  const { lessonType, subjects, plan } = entry;
  // Locks type and subjects when a later month is asked for again. A trial that turns into normal
  // lessons is exempt, as its type and subjects are still to be settled.
  const isFixed = use.isReRequest && isReRequestNextPlanPayment && !use.isChangeToNormal;
  // Built once and placed in one of two spots under opposite conditions: second as a rule, last
  // when a later month is asked for again.
  const date = (
    <LabeledPickerButtonBox
      labelText="첫 수업일"
      labelStyle={styles.label}
      placeholder="날짜 선택"
      value={plan?.firstLessonDate && Parser.formatDate(plan.firstLessonDate)}
      onPress={chooseDate}
    />
  );
  // The count is locked for a trial, because withLessonType has set it to 1. Count and fee pass
  // through numberOf before they are stored, so the entry does not hold the raw text.
  return (
    <View style={[styles.rows, style]}>
      <LabeledPickerButtonBox
        labelText="과외 유형"
        labelStyle={styles.label}
        value={GetLessonType(lessonType)}
        disabled={isFixed}
        onPress={chooseType}
      />
      {!isReRequestNextPlanPayment && date}
      <LabeledPickerButtonBox
        labelText="수업 과목"
        labelStyle={styles.label}
        placeholder="과목 선택"
        value={subjects?.map(({ name }) => name).join(', ')}
        disabled={isFixed}
        onPress={chooseSubjects}
      />
      <LabeledTextInputBox
        labelText="수업 횟수"
        labelStyle={styles.label}
        placeholder="숫자만 입력"
        unitLabel="회"
        needNumFormat
        value={plan?.totalSessionCount}
        disabled={lessonType === 'demo_class'}
        onChangeText={(text) => change(withPlan(entry, { totalSessionCount: numberOf(text) }))}
      />
      <LabeledTextInputBox
        labelText="수업료"
        labelStyle={styles.label}
        placeholder="숫자만 입력"
        unitLabel="원"
        needNumFormat
        value={plan?.lessonFee}
        onChangeText={(text) => change(withPlan(entry, { lessonFee: numberOf(text) }))}
      />
      {isReRequestNextPlanPayment && date}
    </View>
  );
}

const styles = { rows: Style({ g: 12 }), label: { width: 64 } };
