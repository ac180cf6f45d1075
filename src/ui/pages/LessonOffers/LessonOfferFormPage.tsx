/*
 * Lets a tutor write a proposal, or take a saved one, and hands the text to the opener. Nothing is
 * sent to a server from here: onComplete gets the value after the page has been told to go back.
 * Typed and taken text share the one value of useInput. useLeaveQuestion supplies the question
 * about giving up the draft.
 */
import { useEffect } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useInput } from '@/ui/components/forms/useInput';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { useLeaveQuestion } from '@/ui/components/dialogs/useLeaveQuestion';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { TakeTextButton } from '@/ui/components/savedTexts/TakeTextButton';
import { CTextInput } from '@/ui/components/text/CTextInput';

/**
 * Milliseconds between mounting and focusing the input, so that focus doesn't come while the page
 * is still opening.
 */
const DELAY_BEFORE_FOCUS = 800;
/**
 * Shown beside the counter as advice. The send button asks merely for a non-empty text, so a
 * shorter proposal can be sent.
 */
const RECOMMENDED_LENGTH = 50;

/**
 * Serves as the placeholder. It never becomes part of value, so an untouched form stays empty and
 * its button disabled.
 */
const example = `작성 예시)

안녕하세요, 개념부터 차근차근 잡아드리는 수학 전문 선생님입니다.
학생의 현재 실력에 맞춰 아래와 같이 수업을 진행합니다.
- 첫 수업 진단 테스트와 목표 설정
- 교과서와 기본서로 개념 정리
- 유형별 문제 풀이와 오답 노트
- 시험 3주 전 학교별 기출 대비
(※ 교재와 진도는 상담 후 함께 정해요)

지난 학기에는 함께한 학생들의 성적이 평균 두 등급 올랐어요. 편하게 상담 신청해 주세요!`;

/** The text with which a tutor proposes on a request. */
export default function LessonOfferFormPage() {
  const navigation = useAppNavigation();
  const { initialValue, onComplete } = useScreenParams<'LessonOfferFormPage'>();
  const { value, setValue, setFocused, props } = useInput(initialValue);

  // The cleanup stops the timer when the page is left within the 800 ms, so no focus is set on a
  // form that is gone.
  useEffect(() => {
    const timer = setTimeout(() => setFocused(true), DELAY_BEFORE_FOCUS);
    return () => clearTimeout(timer);
  }, [setFocused]);

  useLeaveQuestion({
    title: '과외 제안서 작성을 포기하실건가요?',
    description: '입력하신 제안서 내용이 모두 삭제됩니다.',
    stayTitle: '계속 작성할게요',
    leaveTitle: '네, 포기할게요',
  });

  const send = () => {
    // After the first press the page is no longer focused, so a second press during the transition
    // neither goes back twice nor hands over the text twice.
    if (!navigation.isFocused()) return;
    // Going back comes first, so that whatever onComplete opens is put on top of the opener and
    // isn't closed by this goBack. value was captured by this render and is still there
    // afterwards.
    navigation.goBack();
    onComplete?.(value);
  };
  // setValue goes to the bookmark page as its onComplete, so a text taken there replaces the whole
  // draft instead of being added to it. The counter uses value.length: line breaks and spaces
  // count, and many emoji count as two or more.
  return (
    <PageView title="과외 제안서 작성" withKeyboard keyboardAutoDismiss={false} style={styles.page}>
      <Text style={styles.warning}>제안서 작성 시 연락처는 기재하지 말아주세요</Text>
      <CTextInput
        {...props}
        multiline
        aria-label="과외 제안서"
        placeholder={example}
        style={styles.input}
      />
      <Row style={styles.footer}>
        <TakeTextButton
          onPress={() => navigation.navigate('LessonOfferBookmarkPage', { onComplete: setValue })}
        />
        <Text style={styles.counter}>
          현재 <Text style={styles.length}>{value.length}자</Text> / {RECOMMENDED_LENGTH}자 이상
        </Text>
      </Row>
      <TextButton title="제안서 전송" disabled={!value} style={styles.button} onPress={send} />
    </PageView>
  );
}

/**
 * The input takes the free height through its 'fit' layout, with the text at the top, while the
 * footer and the button stay below it.
 */
const styles = {
  page: Style({ p: 0 }),
  warning: Style({
    t: 'c1-r',
    tx: 'center',
    py: 10,
    bgColor: Color.Grayscale_1,
    tColor: Color.ZidudiVov,
  }),
  input: Style({ layout: ['fit'], t: 'b1-r', mx: 16, my: 20, ty: 'top' }),
  footer: Style({ flex: 'between', px: 16 }),
  counter: Style({ t: 'c1-r', tColor: Color.Grayscale_5 }),
  length: { color: Color.Grayscale_7 },
  button: Style({ mx: 16, my: 12 }),
};
