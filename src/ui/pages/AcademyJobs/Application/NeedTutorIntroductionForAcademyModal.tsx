/*
 * Shows a picture sheet whose button leads to the tutor's own introduction page.
 */
import { useAnswer, useAppNavigation } from '@/platform/navigation';
import { AppAssets } from '@/theme/assets';
import { InvitationButtons, PictureSheet } from '@/ui/components/sheets/PictureSheet';

/** Invites a tutor whom no academy can know yet to write the introduction. */
export default function NeedTutorIntroductionForAcademyModal() {
  const navigation = useAppNavigation();
  // Takes the navigation as a callback instead of running it on the press, so the sheet's closing
  // and the move to the next page are ordered in one place.
  const { closeAndAnswerLater } = useAnswer();
  return (
    <PictureSheet
      picture={AppAssets.images.illustration._100.teacher_write}
      title={'선생님 소개서를 작성하면 학원 담당자에게\n채용제안을 받을 수 있어요'}
      buttons={
        <InvitationButtons
          title="선생님 소개서 작성"
          onPress={() =>
            closeAndAnswerLater(() => navigation.navigate('MyLessonTutorDetailPage', {}))
          }
        />
      }
    />
  );
}
