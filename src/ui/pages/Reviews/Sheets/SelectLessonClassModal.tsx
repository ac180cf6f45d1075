/*
 * Lists the lessons shared with one counterpart and lets the member pick exactly one. The pick
 * stays in local state until the button is pressed, then goes to `onComplete` as a copy with an
 * added `itemId`. Closing without that button calls nothing.
 */
import { useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';
import { ScrollBottomSheet } from '@/ui/components/sheets/ScrollBottomSheet';

import { bodyHeight, keyOf } from './classEntries';
import { ClassEntry } from './ClassEntry';

/**
 * Handed to `closeAndAnswerLater` together with the answer, so that `onComplete` does not run at
 * once.
 */
const DELAY_BEFORE_ANSWER = 150;
const none: readonly EscrowClass[] = [];

/** Asks which of several lessons with the same counterpart is meant. */
export default function SelectLessonClassModal() {
  // `place` gathers the remaining params and is spread into each entry. The props written after
  // that spread win over params of the same name.
  const {
    classes = none,
    title,
    description,
    buttonName,
    onComplete,
    ...place
  } = useCheckedParams<'SelectLessonClassModal'>('title', 'description', 'buttonName');
  const { closeAndAnswerLater } = useAnswer();
  const { user } = useLoginUser({ required: false });
  // Holds the entry object itself, and selection is compared by identity. A lesson without a key
  // can therefore still be chosen, its index serving as the React key.
  const [chosen, setChosen] = useState<EscrowClass>();

  // Does nothing until a lesson is chosen, in line with the disabled button.
  const confirm = () =>
    chosen &&
    closeAndAnswerLater(
      () => onComplete?.({ ...chosen, itemId: keyOf(chosen) }),
      DELAY_BEFORE_ANSWER,
    );
  return (
    <ScrollBottomSheet
      title={title}
      bodyHeight={bodyHeight(classes.length, !!description)}
      contentContainerStyle={styles.body}
      bottomButton={
        <TextButton
          title={buttonName ?? '확인'}
          disabled={!chosen}
          style={styles.button}
          onPress={confirm}
        />
      }
    >
      {!!description && classes.length > 0 && <Text style={styles.description}>{description}</Text>}
      {classes.map((entry, index) => (
        <ClassEntry
          key={keyOf(entry) ?? index}
          {...place}
          entry={entry}
          hasEscrowRequest={user?.hasEscrowRequest}
          selected={chosen === entry}
          onPress={() => setChosen(entry)}
        />
      ))}
    </ScrollBottomSheet>
  );
}

const styles = {
  body: Style({ px: 16 }),
  description: Style({ t: 'b1-r', tx: 'center', mb: 12, tColor: Color.Grayscale_6 }),
  button: Style({ m: 16 }),
};
