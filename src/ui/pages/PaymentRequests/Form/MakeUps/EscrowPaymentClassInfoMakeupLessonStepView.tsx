/*
 * Keeps a growing list of make-up lessons and hands it on as the sessions of a single entry's
 * plan. Each item reports a changed lesson, which is put back into the list by its id. The list is
 * checked again on every render, and the first message found holds the submit button back.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { EscrowSession } from '@/records/escrow';
import { Color, Style } from '@/theme';
import { Text } from '@/ui/components/native';

import { askToDelete } from '../askToDelete';
import { freshId } from '../Classes/classEntry';
import { OutlineButton } from '../OutlineButton';
import { RequestStep, type RequestStepProps } from '../RequestStep';
import { SubmitButton } from '../SubmitButton';
import { MakeupClassPaymentItem } from './MakeupClassPaymentItem';
import { ValidatePaymentRequestSession } from '../validation';

const notes = [
  '정규수업 외, 시험 특강 등을 추가로 진행하기로 협의한 경우에만 보충수업료 결제를 요청할 수 있어요.',
  '협의한 보충수업이 2개 이상일 경우, [보충수업 추가] 버튼을 눌러 여러 건의 수업료 결제를 요청해보세요.',
];

/** Lessons beside the regular ones, each with its own date and fee. */
export function EscrowPaymentClassInfoMakeupLessonStepView({
  step,
  completeStep,
  complete,
  showToast,
}: RequestStepProps) {
  const navigation = useAppNavigation();
  // The first lesson has no id and is found by undefined === undefined, with 'first' as its key.
  // That works only while no other lesson lacks an id, which is why added ones get theirs from
  // freshId. The first item offers no deletion, so the list does not run empty.
  const [sessions, setSessions] = useState<EscrowSession[]>([{}]);
  // Messages keep the order of the lessons. With the first complete and the second empty, this is
  // "수업 2의 수업 날짜를 선택해주세요."; with all complete it is undefined and the button submits.
  const failure = sessions
    .map((session, index) => ValidatePaymentRequestSession(session, index).systemMessage)
    .find(Boolean);

  // The id is made from the newest list inside the updater, so two quick additions do not both
  // start from the same old one.
  const addEmptyLesson = () => setSessions((all) => [...all, { id: freshId(all) }]);
  // Replaces the lesson as a whole, so the item has to send back the unchanged fields and the id
  // as well.
  const change = (changed: EscrowSession) =>
    setSessions((all) => all.map((session) => (session.id === changed.id ? changed : session)));

  return (
    <RequestStep
      step={step}
      completeStep={completeStep}
      title={'학부모님에게 결제 요청할\n보충수업 정보를 알려주세요'}
      notes={notes.map((note) => (
        <Text key={note} style={styles.note}>
          {note}
        </Text>
      ))}
      footer={
        <SubmitButton
          failure={failure}
          showToast={showToast}
          onPress={() => complete([{ plan: { sessions } }])}
        />
      }
    >
      {sessions.map((session, index) => (
        <View key={session.id ?? 'first'} style={index > 0 && styles.next}>
          <MakeupClassPaymentItem
            index={index}
            sessionInfo={session}
            onItemChanged={change}
            onPressDelete={(id) =>
              askToDelete(navigation, () =>
                setSessions((all) => all.filter((one) => one.id !== id)),
              )
            }
          />
        </View>
      ))}
      <OutlineButton
        title="보충수업 추가"
        glyph="add"
        style={styles.add}
        onPress={addEmptyLesson}
      />
    </RequestStep>
  );
}

const styles = {
  note: Style({ t: 'b2-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  next: Style({ bt: 1, bColor: Color.Grayscale_3 }),
  add: Style({ mx: 16, mb: 24 }),
};
