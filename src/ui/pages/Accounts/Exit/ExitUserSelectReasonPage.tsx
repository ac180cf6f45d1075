/*
 * Asks a member who wants to withdraw for a reason and an optional note, and lets them on only if
 * their lessons allow it. The button calls the function from useExitCheck, which asks the server
 * and hands the answer to the callback below. That callback either carries the reason and the note
 * to ExitUserNoticePage or opens a dialog with a way to the lessons in progress. Nothing is
 * withdrawn here: useExit reads both values from the next page's params and sends them.
 */
import { useRef, useState } from 'react';
import { type ScrollViewInstance, View } from 'react-native';

import { type AppNavigation, useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { goMyLessonListPage } from '@/ui/hooks/goMyLessonListPage';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { ShowDialog } from '@/ui/components/dialogs/ShowDialog';
import { closeButton } from '@/ui/components/dialogs/closeButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text, TextInput } from '@/ui/components/native';

import { exitReasons } from './reasons';
import { useExitCheck } from './useExitCheck';

const OpenRunningClassDialog = (navigation: AppNavigation) =>
  ShowDialog(navigation, {
    title: '진행중인 안심결제 수업이 있어\n탈퇴할 수 없습니다',
    description:
      '안심결제 수업을 진행중인 학부모님과 협의 후,\n수업을 종료하고 탈퇴를 진행해주세요.',
    buttons: [
      closeButton('닫기'),
      {
        title: '안심결제 수업 목록 보기',
        buttonColor: Color.ZidudiVov,
        flex: 2,
        // The dialog is closed before the lesson list opens, so the navigation that follows starts
        // without it.
        onPress(close) {
          close();
          goMyLessonListPage(navigation, { mainTab: 'escrow', subTab: 'in_progress' });
        },
      },
    ],
  });

export default function ExitUserSelectReasonPage() {
  const navigation = useAppNavigation();
  const [type, setType] = useState<string>();
  // The note may stay empty. It travels on exactly as typed, and the button does not depend on it.
  const [ment, setMent] = useState('');
  const scroll = useRef<ScrollViewInstance>(null);
  // A ref is enough, as the layout handler reads it when it runs and a change of focus need not
  // draw the page again.
  const isWriting = useRef(false);
  const check = useExitCheck((canExit) => {
    // The button is disabled without a reason; the test here also narrows the type to a string for
    // the params.
    if (!type) return;
    // useExitCheck passes true unless the server's state is exactly false, and stays silent when
    // the query fails or this page has lost the focus.
    if (canExit) navigation.navigate('ExitUserNoticePage', { type, ment });
    else OpenRunningClassDialog(navigation);
  });

  return (
    <PageView withKeyboard>
      <ScrollView
        ref={scroll}
        style={Layout.fit}
        // The keyboard has just taken its room, and the field lies at the end.
        onLayout={() => isWriting.current && scroll.current?.scrollToEnd()}
      >
        <Text role="heading" aria-level={2} style={styles.heading}>
          탈퇴하시는 이유를 알려주세요
        </Text>
        <View role="radiogroup">
          {exitReasons.map((reason) => {
            // Reasons are told apart by their text, which is also the key, so the list must hold
            // no duplicates. A tap on the chosen one clears it and disables the button again.
            const isChosen = reason === type;
            return (
              <Row
                key={reason}
                role="radio"
                aria-checked={isChosen}
                style={styles.reason}
                onPress={() => setType(isChosen ? undefined : reason)}
              >
                <VectorIcon
                  name={isChosen ? 'radio-on' : 'radio-off'}
                  color={isChosen ? Color.ZuzodiRizuz : Color.Grayscale_4}
                />
                <Text style={[styles.text, !isChosen && { color: Color.Grayscale_6 }]}>
                  {reason}
                </Text>
              </Row>
            );
          })}
        </View>
        <Text style={styles.label}>탈퇴 사유 입력</Text>
        <TextInput
          multiline
          aria-label="탈퇴 사유 입력"
          placeholder="서비스를 이용하면서 불편했던 점을 알려주시면 서비스 개선에 적극 반영할게요."
          value={ment}
          onChangeText={setMent}
          onFocus={() => (isWriting.current = true)}
          onBlur={() => (isWriting.current = false)}
          style={styles.field}
        />
      </ScrollView>
      <TextButton
        title="회원탈퇴하기"
        disabled={!type}
        style={styles.button}
        onPress={() => void check()}
      />
    </PageView>
  );
}

const styles = {
  heading: Style({ t: 'h1-b', mt: 8, mb: 12, tColor: Color.Grayscale_9 }),
  reason: Style({ g: 8, py: 12 }),
  text: Style({ t: 'h3-r', tColor: Color.Grayscale_9 }),
  label: Style({ t: 'b1-m', mt: 20, mb: 8 }),
  field: Style({ t: 'b1-r', h: 88, px: 16, py: 12, r: 8, b: 1, ty: 'top' }),
  button: { marginTop: 12 },
};
