/*
 * Shows the question in a draggable sheet and gives the caller one of two answers. Both answer
 * buttons go through `answer`, which waits a moment and lets a newer press replace a pending one.
 * Refusing and merely closing call the same `onCancel`; `onceNotAgree` changes only how that
 * button looks and what it says. The sheet doesn't take itself away: the caller stops rendering
 * it.
 */
import { type ComponentProps, useRef, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { outline, quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CheckRow } from '@/ui/components/checkboxes/CheckRow';
import { Box } from '@/ui/components/layout/Box';
import { ScrollView, Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

import { DraggableSheet } from '../DraggableSheet';

interface Props extends Pick<ComponentProps<typeof DraggableSheet>, 'calls'> {
  /** Told whether the tutor agrees for good. */
  onConfirm: (alwaysAgree: boolean) => void;
  /**
   * Called for a first refusal and for a later cancel alike, so the caller must tell the two apart
   * by what it already knows.
   */
  onCancel: () => void;
  /** The tutor has refused before: the other button only closes. */
  onceNotAgree: boolean;
}

/**
 * In milliseconds.
 */
const DELAY_BEFORE_ANSWER = 100;

/**
 * Its last paragraph promises that a refusal has no bad effect for the tutor, so it has to agree
 * with what `onCancel` leads to.
 */
const explanation =
  '학부모님이 결제하신 수업료를 토스페이먼츠(PG사)에 안전하게 보관한 후, 매 회차 수업이 완료될 때마다 선생님께 자동 정산해드리는 서비스에요.\n안심결제로 수업을 진행하실 경우 장기지속경향 뱃지, 장기지속 후기 표시 등의 다양한 혜택을 받으실 수 있어요.\n안심결제 상담요청을 거절해도 선생님에게는 어떤 부정적인 영향도 끼치지 않아요.';

/** Asks the tutor whether safe payment, as the parent wishes it, is fine. */
export function EscrowAgreeChatModal({ onConfirm, onCancel, onceNotAgree, calls }: Props) {
  // The button for details navigates directly and not through `answer`, so reading them settles
  // nothing.
  const navigation = useAppNavigation();
  // Passed on as it stands when the tutor presses the agreeing button; a refusal ignores it.
  const [isAlways, setAlways] = useState(false);
  // Kept in a ref, so the pending timer survives the render that ticking the box causes.
  const answering = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The second of two presses gives no second answer. */
  function answer(give: () => void) {
    // Drops the pending answer first. Presses at 0 and 60 ms give one call, at 160 ms, and if they
    // hit different buttons the later one counts.
    clearTimeout(answering.current);
    answering.current = setTimeout(give, DELAY_BEFORE_ANSWER);
  }
  return (
    <DraggableSheet
      title="안심결제 과외에 대한 상담 요청이에요"
      drop={500}
      threshold={10}
      calls={calls}
    >
      <ScrollView style={styles.words}>
        <Text style={styles.lead}>
          {'안심결제에 동의하면\n이 학부모님과 상담을 진행할 수 있어요.'}
        </Text>
        <Box style={styles.box}>
          <Text style={styles.heading}>안심결제란?</Text>
          <Text style={styles.text}>{Parser.unbroken(explanation)}</Text>
          <TextButton
            {...outline}
            isSmall
            title="자세히 알아보기"
            style={styles.more}
            onPress={() => navigation.navigate('EscrowPaymentDetailPage')}
          />
        </Box>
      </ScrollView>
      <CheckRow
        name="안심결제에 항상 동의하고 이 팝업 다시 보지 않기"
        isChecked={isAlways}
        style={styles.check}
        onPress={() => setAlways(!isAlways)}
      />
      <ButtonRow>
        {onceNotAgree ? (
          <TextButton
            {...quiet}
            title="취소"
            style={styles.cancel}
            onPress={() => answer(onCancel)}
          />
        ) : (
          <TextButton
            title="안심결제 거절"
            buttonColor={Color.ZidudiVov_L3}
            textColor={Color.ZidudiVov}
            style={Layout.fit}
            onPress={() => answer(onCancel)}
          />
        )}
        <TextButton
          title="동의하고 상담 시작"
          style={Layout.fit}
          buttonStyle={styles.narrow}
          onPress={() => answer(() => onConfirm(isAlways))}
        />
      </ButtonRow>
    </DraggableSheet>
  );
}

/**
 * `words` takes no more height than its text and shrinks when space is short, so the text scrolls
 * while the checkbox and the buttons stay in view.
 */
const styles = {
  words: { flexGrow: 0, flexShrink: 1 },
  lead: Style({ t: 'h3-r', tx: 'center', tColor: Color.Grayscale_6 }),
  box: Style({ mt: 16 }),
  heading: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
  more: Style({ self: 'start' }),
  check: Style({ self: 'center', my: 12 }),
  cancel: Style({ w: 100 }),
  narrow: Style({ px: 4 }),
};
