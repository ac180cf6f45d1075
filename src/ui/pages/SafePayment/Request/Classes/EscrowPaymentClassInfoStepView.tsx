/*
 * Collects one or more class entries and hands them all to `complete` when the tutor submits. The
 * entries live in this component's state; each item reports its edits through `change`, while
 * `add` and `remove` alter the list. Every render validates the entries again, and the submit
 * button gets the first message found, which it shows as a toast instead of submitting.
 */
import { useRef, useState } from 'react';
import { type ScrollViewInstance, View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { ValidatePaymentRequest } from '@/rules/escrow';
import { Color, Style } from '@/theme';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';

import { EntryHeader } from '../EntryHeader';
import { OutlineButton } from '../OutlineButton';
import type { RequestEntry } from '../requestForm';
import { RequestStep, type RequestStepProps } from '../RequestStep';
import { SubmitButton } from '../SubmitButton';
import { firstEntry, freshId } from './classEntry';
import { EscrowClassMatchingItem } from './EscrowClassMatchingItem';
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
  const navigation = useAppNavigation();
  const page = useRef<ScrollViewInstance>(null);
  // Built once, on the first render: a later change of `classItem` or of the flags does not reach
  // the entries.
  const [entries, setEntries] = useState<RequestEntry[]>(() => [
    firstEntry(classItem, {
      isChangeToNormal,
      isInitial: isInitialPaymentRequest || parentMakeDecisionFirst,
    }),
  ]);
  const { subjects, offer } = classItem;
  // The first source that is not null or undefined wins, so an empty `subjects` list still hides
  // those of the offer and its request.
  const suggested = subjects ?? offer?.subjects ?? offer?.request?.subjects;
  // Holds the subjects of all entries, so each item also finds its own choice in it.
  const taken = entries.flatMap((entry) => entry.subjects ?? []);
  const failure = entries
    .map((entry, index) => ValidatePaymentRequest(entry, index).systemMessage)
    .find(Boolean);

  // Matches by position, because the first entry may have no id, as the fallback key `first`
  // shows.
  const change = (entry: RequestEntry, index: number) =>
    setEntries((all) => all.map((one, at) => (at === index ? entry : one)));
  function add() {
    // Can be fixed to `true`, since the add button is drawn for an initial request only.
    const fresh = firstEntry(classItem, { isInitial: true });
    setEntries((all) => [...all, { ...fresh, id: freshId(all) }]);
    // The new class is drawn by then.
    setTimeout(() => page.current?.scrollToEnd({ animated: true }), 100);
  }
  const remove = (entry: RequestEntry) =>
    ShowAlertDialog(navigation, {
      title: '수업 정보를 삭제하시겠어요?',
      description: '작성 중이던 내용은 삭제되며 복구가 불가능합니다.',
      buttonTitle: '삭제하기',
      // Filters by id on the list as it stands when the dialog is answered, so edits to other
      // entries are kept.
      onButtonPress: () => setEntries((all) => all.filter(({ id }) => id !== entry.id)),
    });

  return (
    <RequestStep
      ref={page}
      step={step}
      completeStep={completeStep}
      title={'학부모님에게 결제 요청할\n수업정보를 알려주세요'}
      notes={<FeeNotes />}
      footer={
        <SubmitButton failure={failure} showToast={showToast} onPress={() => complete(entries)} />
      }
    >
      {entries.map((entry, index) => (
        <View key={entry.id ?? 'first'} style={[styles.entry, index > 0 && styles.next]}>
          {!isChangeToNormal && (
            <EntryHeader
              title={`수업 ${index + 1}`}
              onDelete={index > 0 ? () => remove(entry) : undefined}
            />
          )}
          <EscrowClassMatchingItem
            item={entry}
            index={index}
            onChange={change}
            isChangeToNormal={isChangeToNormal}
            parentFirstMakeDecision={parentMakeDecisionFirst}
            alreadySelectedSubjects={taken}
            initialSubjects={suggested}
          />
        </View>
      ))}
      {isInitialPaymentRequest && (
        <OutlineButton title="수업 추가" glyph="add" style={styles.add} onPress={add} />
      )}
    </RequestStep>
  );
}

const styles = {
  entry: Style({ px: 16, py: 24 }),
  next: Style({ bt: 1, bColor: Color.Grayscale_3 }),
  add: Style({ mx: 16, mb: 24 }),
};
