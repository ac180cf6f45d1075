/*
 * Offers the possible answers as radio buttons and reports the chosen one only when the tutor
 * confirms. Picking merely updates `answer`; `onClose` carries it to the room, which decides what
 * follows. The guide button leads elsewhere without answering.
 */
import { useMemo, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { ProgressAnswer } from '@/records/matching';
import type { LessonPaymentMethod } from '@/records/request';
import { Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { progressAnswers } from '@/utils/labels';

import { DraggableSheet } from '../DraggableSheet';

interface Props {
  /**
   * Marks one answer from the start and makes the confirming button usable at once.
   */
  initialValue?: ProgressAnswer;
  /**
   * Only 'escrow' counts as safe payment; undefined gets the guide for direct deals.
   */
  paymentMethod?: LessonPaymentMethod;
  /** The room takes the question away once it is answered. */
  onClose: (answerCode: ProgressAnswer) => void;
}

/** Asks the tutor how the consultation stands. */
export function LessonProgressCheckModal({ initialValue, paymentMethod, onClose }: Props) {
  const navigation = useAppNavigation();
  // Undefined until a pick when there is no `initialValue`, and the confirming button is disabled
  // for as long.
  const [answer, setAnswer] = useState(initialValue);
  // `selected` tells only where the list begins. A pick doesn't flow back into it, so the memo
  // hands over the same array until `initialValue` changes.
  const items = useMemo(
    () => progressAnswers.map((one) => ({ ...one, selected: one.code === initialValue })),
    [initialValue],
  );
  const isSafe = paymentMethod === 'escrow';
  return (
    <DraggableSheet title="과외 진행상황을 알려주세요!" drop={240} threshold={5}>
      <RadioButtonContainer items={items} onItemSelected={({ code }) => setAnswer(code)} />
      <ButtonRow style={buttons}>
        <TextButton
          {...lightGreen}
          title={isSafe ? '관련규정 안내' : '성사등록 안내'}
          style={Layout.fit}
          onPress={() =>
            navigation.navigate(isSafe ? 'EscrowTutorGuidePage' : 'LessonMatchingGuidePage')
          }
        />
        <TextButton
          title="선택 완료"
          disabled={!answer}
          style={Layout.fit}
          onPress={() => answer && onClose(answer)}
        />
      </ButtonRow>
    </DraggableSheet>
  );
}

const buttons = Style({ g: 8, mt: 12 });
