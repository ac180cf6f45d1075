/*
 * Builds the dialogs of the phone login: help when no code arrives, the notice for numbers under
 * the age limit, and the notice for a recent withdrawal. Each opener takes the navigation of the
 * page that calls it and keeps no state. The first two share one way to the customer centre.
 */
import type { AppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { quiet } from '@/ui/components/buttons/looks';
import { closeButton } from '@/ui/components/dialogs/closeButton';
import { ShowConfirmDialog, ShowDialog } from '@/ui/components/dialogs/ShowDialog';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

import { endOfRest } from './certification';

const openCustomerCentre = () => Utility.OpenURL(settings.customerCentre);

/**
 * Titles serve as React keys in Help and must differ. The numbers shown come from the order of
 * this list.
 */
const questions = [
  {
    title: '문자가 오지 않아요',
    answer: `벨모과외 인증번호 발송 번호(${settings.smsSender})를 혹시 스팸처리 하셨는지 확인해봐주시고, 그래도 안 온다면 벨모과외 고객센터로 연락 주세요.`,
  },
  {
    title: '한국 번호가 없어요',
    answer: '고객센터로 연락주시면 로그인 또는 회원가입 진행을 도와드릴 수 있어요.',
  },
];

const Help = () => (
  <>
    <Text style={styles.text}>아래의 내용에 해당하는지 확인해주세요.</Text>
    {questions.map(({ title, answer }, index) => (
      <Box key={title} style={styles.box}>
        <Text style={styles.question}>{`${index + 1}. ${title}`}</Text>
        <Text style={styles.text}>{answer}</Text>
      </Box>
    ))}
  </>
);

/**
 * openCustomerCentre takes no close function, so that button does not itself close the dialog,
 * unlike the one in the age notice.
 */
export const OpenLoginHelpDialog = (navigation: AppNavigation) =>
  ShowDialog(navigation, {
    title: '인증에 어려움이 있으신가요?',
    body: <Help />,
    buttons: [closeButton('닫기'), { title: '고객센터 바로가기', onPress: openCustomerCentre }],
  });

export const OpenUnderAgeDialog = (navigation: AppNavigation) =>
  ShowDialog(navigation, {
    title: '만 14세 미만으로 인증된 휴대폰 번호는\n서비스 이용이 불가능해요',
    description:
      '입력하신 휴대폰 번호는 만 14세 미만으로 인증되어 이용이 정지된 번호입니다.\n이용정지 해제를 원하시거나 궁금한 점이 있으신 경우 카카오톡 플러스친구 벨모과외 고객센터로 문의해주세요.',
    buttons: [
      {
        ...quiet,
        title: '고객센터 문의하기',
        // The customer centre is opened first, and the dialog is closed without waiting for it.
        onPress(close) {
          openCustomerCentre();
          close();
        },
      },
      { title: '확인', onPress: (close) => close() },
    ],
  });

const day = (date: Date) => Parser.convertDateTimeToDateFormat(date, 'YYYY년 M월 D일');

/**
 * The title is the server's own message. The second date comes from endOfRest, which
 * readCertification uses as well, so the text and the rule keep the same length: a withdrawal on 3
 * January names 10 January.
 */
export const OpenWithdrawnDialog = (navigation: AppNavigation, title: string, deletedAt: Date) =>
  ShowConfirmDialog(navigation, {
    title,
    description: `회원님께서는 ${day(deletedAt)}에 벨모과외 계정을 탈퇴한 이력이 있어 신규 회원가입이 불가능합니다.\n\n${day(endOfRest(deletedAt))}에 다시 시도해주세요.`,
    buttonText: '확인했어요',
  });

const styles = {
  text: Style({ t: 'b2-r', mt: 4, tColor: Color.Grayscale_6 }),
  box: Style({ mt: 12 }),
  question: Style({ t: 'b2-m', tColor: Color.Grayscale_9 }),
};
