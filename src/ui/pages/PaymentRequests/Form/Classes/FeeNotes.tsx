/*
 * Tells the tutor that count and fee of regular and short courses refer to the first month, and
 * leads to the page with worked cases for several subjects. It returns a fragment, so the caller's
 * notes area decides the layout around it; the class step and the page for asking again both use
 * it.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { Text } from '@/ui/components/native';

import { OutlineButton } from '../OutlineButton';

/** How count and fee are meant. */
export function FeeNotes() {
  const navigation = useAppNavigation();
  return (
    <>
      <Text style={styles.note}>
        <Text style={styles.strong}>
          {'정규 또는 단기 수업일 경우 수업 횟수와 수업료는\n첫 달을 기준으로'}
        </Text>{' '}
        입력해주세요.
      </Text>
      <Text style={styles.note}>
        여러 과목을 수업하시는 경우, 아래 한 눈에 이해되는 수업료 입력방법을 꼭 확인해보세요.
      </Text>
      <OutlineButton
        title="한 눈에 이해되는 수업료 입력방법 보기"
        glyph="chevron-forward"
        isForward
        style={styles.guide}
        onPress={() => navigation.navigate('EnterLessonInfoPopupPage')}
      />
    </>
  );
}

const styles = {
  note: Style({ t: 'b2-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  strong: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1, bgColor: Color.ZuzodiRizuz_L3 }),
  guide: { marginTop: 16 },
};
