/*
 * Shows an invitation whose button leads to the request form. The navigation is passed to
 * `closeAndAnswerLater` as a callback and not run on the press itself, so that helper decides when
 * the form opens relative to the closing of the sheet.
 */
import { useAnswer, useAppNavigation } from '@/platform/navigation';
import { AppAssets } from '@/theme/assets';
import { InvitationButtons, PictureSheet } from '@/ui/components/sheets/PictureSheet';

/** Invites a student or parent without a request to post one. */
export default function NeedLessonRequestModal() {
  const navigation = useAppNavigation();
  const { closeAndAnswerLater } = useAnswer();
  return (
    <PictureSheet
      picture={AppAssets.images.illustration._100.request_write}
      title={'과외 요청서를 작성하면 선생님들에게\n과외 제안을 받을 수 있어요'}
      buttons={
        <InvitationButtons
          title="과외 요청서 작성"
          onPress={() =>
            closeAndAnswerLater(() => navigation.navigate('LessonRequestFormPage', {}))
          }
        />
      }
    />
  );
}
