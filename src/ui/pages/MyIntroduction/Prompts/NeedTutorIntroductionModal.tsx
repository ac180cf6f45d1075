import { useAnswer, useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { quiet } from '@/ui/components/buttons/looks';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

const CLASS_INFORMATION = 1;

/** Stops a verification that needs more of the introduction, and leads there. */
export default function NeedTutorIntroductionModal() {
  const navigation = useAppNavigation();
  const { closeAndAnswerLater } = useAnswer();
  const openIntroduction = () =>
    navigation.navigate('MyLessonTutorDetailPage', { initialTabIndex: CLASS_INFORMATION });
  return (
    <BottomSheet contentContainerStyle={styles.sheet}>
      <SizedImage source={AppAssets.images.illustration._100.teacher_write} size={100} />
      <Text role="heading" style={styles.title}>
        선생님의 소개서를 작성해주세요
      </Text>
      <Text style={styles.text}>
        {
          '선생님의 소개서에 입력되지 않은 항목이 있어 완전인증을 진행할 수 없어요.\n필수 항목을 모두 입력한 후 인증을 다시 시도해주세요.'
        }
      </Text>
      <Row style={styles.buttons}>
        <TextButton
          title="다음에"
          {...quiet}
          style={styles.later}
          onPress={() => closeAndAnswerLater()}
        />
        <TextButton
          title="내 소개서 관리"
          style={Layout.fit}
          onPress={() => closeAndAnswerLater(openIntroduction)}
        />
      </Row>
    </BottomSheet>
  );
}

const styles = {
  sheet: Style({ item: 'center', px: 16, pt: 24, pb: 8 }),
  title: Style({ t: 'h2-b', tx: 'center', mt: 16, tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  buttons: Style({ g: 8, mt: 24, w: '100%' }),
  later: { width: 100 },
};
