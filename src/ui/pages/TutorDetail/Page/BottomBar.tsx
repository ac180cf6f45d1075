/*
 * Draws the strip at the bottom of a tutor's introduction. BottomBar joins two hooks: useBookmark
 * gives the toggle behind the heart, and useConsultation gives the state that picks one button out
 * of a table, together with its handlers. BookmarkCount is the display-only counterpart, a
 * floating heart without a press handler.
 */
import { View } from 'react-native';

import type { LessonTutor } from '@/records/tutor';
import { Color, Layout, Space, Style } from '@/theme';
import { beside, HeartButton } from '@/ui/components/buttons/HeartButton';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton, type TextButtonProps } from '@/ui/components/buttons/TextButton';
import { Row } from '@/ui/components/layout/Row';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { useBookmark } from './useBookmark';
import { useConsultation } from './useConsultation';
import type { ConsultationBar } from './consultation';

interface Props {
  tutorId: Id;
  /** Missing while it loads: what the bar needs beside it loads meanwhile. */
  tutor?: LessonTutor;
  showToast: ShowToast;
}

/** For students and parents. */
export function BottomBar({ tutorId, tutor, showToast }: Props) {
  // While the tutor is missing, these defaults only feed the hooks; nothing is drawn from them.
  const { isBookmark = false, bookmarkCount = 0 } = tutor ?? {};
  const toggleBookmark = useBookmark(tutorId, isBookmark, showToast);
  const { bar, missing, start, showHistory } = useConsultation(tutorId, tutor, showToast);
  // Stands below the hooks because they must run in the same order on every render, whether or not
  // the tutor is there.
  if (!tutor) return null;
  // The Record type makes the compiler ask for an entry whenever ConsultationBar gains a member.
  // `none` without a failed load has no button, so the heart stands alone then.
  const buttons: Record<ConsultationBar, TextButtonProps | undefined> = {
    notWanted: { title: '과외를 구하지 않습니다.', disabled: true },
    ask: { title: '과외 상담하기', onPress: start },
    history: {
      title: '상담내역 보기',
      ...quiet,
      onPress: showHistory,
    },
    // Without the viewer's requests nobody knows whether the two have talked.
    none: missing?.hasFailed
      ? { title: '상담 정보 다시 불러오기', ...quiet, onPress: () => void missing.reload() }
      : undefined,
  };
  const button = buttons[bar];
  return (
    <Row style={styles.bar}>
      <HeartButton
        isOn={isBookmark}
        color={isBookmark ? Color.VelmosPink : Color.Grayscale_5}
        onPress={() => void toggleBookmark()}
      >
        {`찜 ${Parser.numberWithCommas(bookmarkCount)}`}
      </HeartButton>
      {button && <TextButton {...button} style={Layout.fit} buttonStyle={beside} />}
    </Row>
  );
}

/** For everybody else: how many look back at the tutor. */
export const BookmarkCount = ({ children }: { children?: number }) => (
  <View style={styles.floating}>
    <HeartButton isOn color={Color.VelmosPink}>
      {children}
    </HeartButton>
  </View>
);

const styles = {
  bar: Style({
    px: 16,
    py: 8,
    g: Space.lg,
    bt: 1,
    bColor: Color.Grayscale_2,
    bgColor: Color.White,
  }),
  floating: Style({ position: { b: 16, l: 16 } }),
};
