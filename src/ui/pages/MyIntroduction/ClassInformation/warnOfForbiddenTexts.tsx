/*
 * Shows a dialog with the kinds of content a tutor's introduction must not hold, and carries on
 * once the tutor has confirmed it.
 */
import { View } from 'react-native';

import type { AppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { green } from '@/ui/components/buttons/looks';
import { ShowDialog } from '@/ui/components/dialogs/ShowDialog';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';

/**
 * Each text also serves as the key of its line, so no two may be equal.
 */
const forbidden = [
  '휴대폰 번호, 카카오톡 아이디 등의 연락처',
  '과외를 받을 수 없는 상황임에도 대기자 명단을 받는다는 내용',
  '대필(불법과외) 수업을 진행한다는 내용',
  '타인에게 성적 수치심, 불쾌감을 유발하는 닉네임 또는 프로필 사진',
];

const Warning = () => (
  <View style={styles.body}>
    <Text role="heading" style={styles.title}>
      잠깐! 이런 내용은 피해주세요!
    </Text>
    <Text style={styles.text}>
      선생님 소개서에 아래와 같은 내용이 입력될 경우 이용규칙에 따라 벨모과외 서비스 이용이 제한될
      수 있어요.
    </Text>
    <Box style={styles.box}>
      {forbidden.map((text) => (
        <DotText key={text}>{text}</DotText>
      ))}
    </Box>
  </View>
);

/**
 * Nothing remembers that the warning was read, so each call shows it again. The one button is the
 * only place here that runs goOn.
 */
export const warnOfForbiddenTexts = (navigation: AppNavigation, goOn: () => void) =>
  ShowDialog(navigation, {
    body: <Warning />,
    buttons: [
      {
        title: '이해했어요',
        ...green,
        // The dialog is told to close before goOn runs, so that whatever goOn opens comes after it
        // and not on top of it.
        onPress(close) {
          close();
          goOn();
        },
      },
    ],
  });

const styles = {
  body: Style({ g: 12 }),
  title: Style({ t: 'h2-b', tx: 'center', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_7 }),
  box: Style({ mt: 4 }),
};
