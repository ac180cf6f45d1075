/*
 * Shows a pressable row that leads to the verification page, with one of two messages chosen from
 * the tutor's state.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonTutor } from '@/records/tutor';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { Text } from '@/ui/components/native';
import { goAuthenticationPage } from '@/ui/pages/Authentication';

const REJECTED = '학력인증 제출 서류가 반려되었어요. 반려 사유를 확인해보세요.';
const DUE = '완전인증을 완료하시면 바로 과외 제안을 할 수 있어요. 최대 24시간 이내에 처리됩니다.';

/** Leads a tutor who is not fully verified to the verification. */
export function TutorAuthView({ user, univAuthStatus }: Partial<LessonTutor>) {
  const navigation = useAppNavigation();
  // Both conditions are needed for the rejection text. With 'reject' but `isAuth` false or
  // missing, the row shows `DUE`, as it does for a status that is absent or still open.
  const isRejected = user?.isAuth === true && univAuthStatus === 'reject';
  return (
    <PictureRow
      picture={AppAssets.images.illustration.uncertificated}
      text={<Text style={styles.message}>{isRejected ? REJECTED : DUE}</Text>}
      label="완전인증 바로가기"
      hasArrow
      style={styles.row}
      onPress={() => goAuthenticationPage(navigation, {})}
    />
  );
}

const styles = {
  row: Style({ p: 16, bgColor: Color.Grayscale_1 }),
  message: { color: Color.ZidudiVov },
};
