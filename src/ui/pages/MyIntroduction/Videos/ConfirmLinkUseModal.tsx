/*
 * Asks the tutor to agree or disagree to the use of a class video in advertisements, and reports
 * the answer as a boolean to the `onComplete` of the page's params. The choice lives only in this
 * dialog and is gone once it closes. It saves nothing itself; `VideoForm` opens it and sends the
 * video with the answer.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useCheckedParams } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { DialogFrame } from '@/ui/components/dialogs/DialogFrame';
import { closeButton } from '@/ui/components/dialogs/closeButton';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { DotText } from '@/ui/components/text/DotText';

/**
 * The codes do not leave this dialog. 'agree' is compared by its spelling when the answer is
 * confirmed, so renaming it here alone would turn each consent into a refusal.
 */
const choices = [
  { code: 'agree', name: '동의' },
  { code: 'disagree', name: '미동의' },
];

/**
 * Stands inside another `Text`, so that a phrase can be coloured without breaking out of its
 * sentence.
 */
const Marked = ({ children }: { children: string }) => (
  <Text style={styles.marked}>{children}</Text>
);

/** Asks whether parts of a class video may be shown in advertisements. */
export default function ConfirmLinkUseModal() {
  const { onComplete } = useCheckedParams<'ConfirmLinkUseModal'>();
  // Undefined until the tutor picks: neither option is preselected, and the confirm button stays
  // disabled.
  const [choice, setChoice] = useState<string>();
  return (
    <DialogFrame
      buttons={[
        closeButton('취소'),
        {
          title: '확인',
          disabled: !choice,
          // Disagreeing is an answer too: it calls `onComplete` with false, and the video is still
          // handed in. The cancel button is not given the callback. The answer is passed on before
          // the dialog closes.
          onPress(close) {
            onComplete?.(choice === 'agree');
            close();
          },
        },
      ]}
    >
      <View style={styles.body}>
        <Text role="heading" style={styles.title}>
          {'벨모과외를 광고할 때\n영상의 일부를 사용해도 될까요?'}
        </Text>
        <Text style={styles.text}>
          <Marked>광고 소재 사용에 동의</Marked>하시면, 광고에 사용할 때마다 선생님의 닉네임을
          노출하여 <Marked>과외 매칭에 유리</Marked>해질 수 있어요!
        </Text>
        <RadioButtonContainer
          items={choices.map((item) => ({ ...item, selected: item.code === choice }))}
          itemContainerStyle={styles.choices}
          itemWrapperStyle={Layout.fit}
          onItemSelected={({ code }) => setChoice(code)}
        />
        <Box title="꼭 읽어주세요">
          <DotText tStyle="c1-r">
            동의하실 경우 유튜브 광고, SNS 광고 등의 소재에 사용될 수 있습니다.
          </DotText>
          <DotText tStyle="c1-r">미동의하실 경우 벨모튜브에서만 공개됩니다.</DotText>
        </Box>
      </View>
    </DialogFrame>
  );
}

const styles = {
  body: Style({ px: 20, pt: 24, pb: 20, g: 12 }),
  title: Style({ t: 'h2-b', tx: 'center', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_7 }),
  marked: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
  choices: Style({ layout: ['row'] }),
};
