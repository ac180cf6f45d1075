/*
 * Collects the details for a name card and gives them to `onComplete` once they are valid and the
 * user has agreed. What is typed lives here, while `CardFields` draws it and reports changes.
 * Rules for errors and validity come from `cardForm`. A refused submit changes how errors are
 * worked out from then on, through `wasRefused`.
 */
import { useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { NameCardApplyItem } from '@/records/membership';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CheckRow } from '@/ui/components/checkboxes/CheckRow';
import { useUnsavedQuestion } from '@/ui/components/dialogs/useUnsavedQuestion';
import { Box } from '@/ui/components/layout/Box';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { Parser } from '@/utils/Parser';

import { CardWarning } from '../Guides/parts';
import { CardFields } from './CardFields';
import { errorsOf, formatPhoneNumber, isValid } from './cardForm';

const consent = Parser.unbroken(
  '위의 개인정보 이용 동의 사항을 모두 확인하였으며, 이에 동의합니다.',
);

/** Asks for what a printed card needs, and hands it over. Its opener sends it. */
export default function ApplyForNameCardFormPage() {
  const { nameCardDetail, unsent, onComplete } = useCheckedParams<'ApplyForNameCardFormPage'>();
  const { nickname } = useLoginUser().user ?? {};
  const { closeAndAnswer } = useAnswer();
  const { toast, showToast } = usePageToast();
  // The order of the spreads matters: details of an earlier application come first, then the
  // formatted phone number, then what was typed but not sent, which wins over both. `namecardId`
  // is put last so that an unsent form cannot bring another card's id. The Korean name is taken
  // out of the earlier details, so only an unsent form can fill it in.
  const [typed, setTyped] = useState<NameCardApplyItem>(() => {
    const { nameKorea: _, phoneNumber = '', ...known } = nameCardDetail?.applyItem ?? {};
    const { namecardId } = known;
    return { ...known, phoneNumber: formatPhoneNumber(phoneNumber), ...unsent, namecardId };
  });
  // Kept apart from `typed`, so the consent is not part of what `onComplete` receives and has to
  // be given anew each time the form opens.
  const [isAgreed, setAgreed] = useState(false);
  const [wasRefused, setRefused] = useState(false);
  // Gets the typed details only; ticking the consent is not among the values it is given.
  useUnsavedQuestion([typed]);

  // The server may leave out how the member is called.
  const item = { ...typed, nickname: typed.nickname || nickname };
  // Checks `item` and not `typed`, as the nickname may come from the logged-in user. The button
  // turns pale while this is false but can still be pressed, so that `submit` can say what is
  // wrong.
  const isComplete = isAgreed && isValid(item);
  // Sets the flag in both cases, so a complete form also clears an earlier refusal. `onComplete`
  // is wrapped in a callback and left to `closeAndAnswer` to call, rather than being called here.
  function submit() {
    setRefused(!isComplete);
    if (isComplete) closeAndAnswer(() => onComplete?.(item));
    else showToast('모든 항목을 입력해주세요.');
  }

  return (
    <PageView
      title="명함 신청"
      withKeyboard
      toast={toast}
      toastPosition={{ b: 60 }}
      style={Layout.noPadding}
    >
      <ScrollView style={Layout.fit} contentContainerStyle={styles.form}>
        <CardFields
          item={typed}
          errors={errorsOf(typed, wasRefused)}
          onChange={(changes) => setTyped((held) => ({ ...held, ...changes }))}
        />
        <CardWarning />
        <Box title="개인정보 이용 동의">
          <DotText>이용 목적 : 멤버십 혜택 지급 등</DotText>
          <DotText>수집 항목 : 이름, 연락처, 이메일, 주소, 개인정보 이용 동의 여부</DotText>
          <DotText>보유 기간 : 혜택 지급 후 3일 이내 파기</DotText>
          <DotText>위 보유 기간은 벨모과외 이용 약관과는 별개로 적용됩니다.</DotText>
        </Box>
        <CheckRow name={consent} isChecked={isAgreed} onPress={() => setAgreed(!isAgreed)} />
      </ScrollView>
      <TextButton
        title="명함 신청하기"
        buttonColor={isComplete ? Color.ZuzodiRizuz : Color.ZuzodiRizuz_L1}
        style={styles.button}
        onPress={submit}
      />
    </PageView>
  );
}

const styles = {
  form: Style({ px: 15, pt: 8, pb: 32, g: 24 }),
  button: Style({ px: 16, py: 10 }),
};
