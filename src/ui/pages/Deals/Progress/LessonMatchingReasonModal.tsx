/*
 * Asks for one reason and hands it to the caller as plain text. The chosen row and the typed text
 * are separate states, from which the reason is derived at each render; that one value both
 * enables the submit button and is what gets sent. The caller hears nothing unless the submit
 * button is pressed.
 */
import { useState } from 'react';

import { useCheckedParams } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { closeButton } from '@/ui/components/dialogs/closeButton';
import { DialogFrame } from '@/ui/components/dialogs/DialogFrame';
import * as dialog from '@/ui/components/dialogs/dialogStyles';
import { ScrollView, Text } from '@/ui/components/native';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { CTextInput } from '@/ui/components/text/CTextInput';

/**
 * Shared by the list and by both checks for the text field, so that they cannot drift apart.
 */
const OTHER = 4;
const reasons = [
  { code: 1, name: '시간이 안맞았어요' },
  { code: 2, name: '수업료가 안맞았어요' },
  { code: 3, name: '지역이 안맞았어요' },
  { code: OTHER, name: '기타 (직접입력)' },
];

/** Why a consultation led to no lessons. */
export default function LessonMatchingReasonModal() {
  const { onComplete } = useCheckedParams<'LessonMatchingReasonModal'>();
  const [chosen, setChosen] = useState<(typeof reasons)[number]>();
  // Lives here rather than in the input, which is removed when another row is chosen; the text is
  // there again on return.
  const [text, setText] = useState('');
  // Row 1 gives '시간이 안맞았어요', while the last row gives the typed text. Before a choice, or with
  // nothing typed, the reason is empty and the button stays disabled.
  const reason = chosen?.code === OTHER ? text : chosen?.name;
  return (
    <DialogFrame
      withKeyboard
      buttons={[
        closeButton('취소'),
        {
          title: '제출',
          flex: 3,
          disabled: !reason,
          onPress(close) {
            // Closes first, so whatever the caller opens in answer is not affected by this
            // dialog's closing.
            close();
            onComplete?.(reason!);
          },
        },
      ]}
    >
      <ScrollView style={styles.scroll} contentContainerStyle={dialog.content}>
        <Text role="heading" aria-level={1} style={dialog.title}>
          과외 미성사 이유를 알려주세요
        </Text>
        <RadioButtonContainer
          items={reasons}
          itemContainerStyle={styles.list}
          onItemSelected={setChosen}
        />
        {chosen?.code === OTHER && (
          <CTextInput
            multiline
            value={text}
            onChangeText={setText}
            placeholder="자세한 내용을 입력해주세요."
            placeholderTextColor={Color.Grayscale_4}
            aria-label="과외 미성사 이유"
            style={[dialog.field, styles.field]}
          />
        )}
      </ScrollView>
    </DialogFrame>
  );
}

const styles = {
  // On a low screen the keyboard leaves no room for all of it.
  scroll: { flexGrow: 0 },
  // The rows bring a space of their own.
  list: Style({ mt: 8, mx: -12 }),
  field: Style({ h: 3 * 22 + 24, mt: 4, ty: 'top' }),
};
