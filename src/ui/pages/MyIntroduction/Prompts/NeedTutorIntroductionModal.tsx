/*
 * Tells the tutor that required fields are still empty, and offers one button that leads to the
 * introduction page at the class information tab.
 */
import { useAnswer, useAppNavigation } from '@/platform/navigation';
import { AppAssets } from '@/theme/assets';
import { InvitationButtons, PictureSheet } from '@/ui/components/sheets/PictureSheet';
import { introductionTab } from '@/utils/tabs';

/** Stops a verification that needs more of the introduction, and leads there. */
export default function NeedTutorIntroductionModal() {
  const navigation = useAppNavigation();
  const { closeAndAnswerLater } = useAnswer();
  // Handed to `closeAndAnswerLater` rather than run in the press itself, which ties the move to
  // the closing of this prompt. The tab is named by key, not by a bare number.
  const openIntroduction = () =>
    navigation.navigate('MyLessonTutorDetailPage', {
      initialTabIndex: introductionTab.classInformation,
    });
  return (
    <PictureSheet
      picture={AppAssets.images.illustration._100.teacher_write}
      title="선생님의 소개서를 작성해주세요"
      description={
        '선생님의 소개서에 입력되지 않은 항목이 있어 완전인증을 진행할 수 없어요.\n필수 항목을 모두 입력한 후 인증을 다시 시도해주세요.'
      }
      buttons={
        <InvitationButtons
          title="내 소개서 관리"
          onPress={() => closeAndAnswerLater(openIntroduction)}
        />
      }
    />
  );
}
