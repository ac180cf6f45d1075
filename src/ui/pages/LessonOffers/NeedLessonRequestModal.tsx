import { useAnswer, useAppNavigation } from '@/platform/navigation';
import { Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { quiet } from '@/ui/components/buttons/looks';
import { narrow, PictureSheet } from '@/ui/components/sheets/PictureSheet';

/** Invites a student or parent without a request to post one. */
export default function NeedLessonRequestModal() {
  const navigation = useAppNavigation();
  const { closeAndAnswerLater } = useAnswer();
  return (
    <PictureSheet
      picture={AppAssets.images.illustration._100.request_write}
      title={'과외 요청서를 작성하면 선생님들에게\n과외 제안을 받을 수 있어요'}
      buttons={
        <>
          <TextButton
            {...quiet}
            title="다음에"
            style={narrow}
            onPress={() => navigation.goBack()}
          />
          <TextButton
            title="과외 요청서 작성"
            style={Layout.fit}
            onPress={() =>
              closeAndAnswerLater(() => navigation.navigate('LessonRequestFormPage', {}))
            }
          />
        </>
      }
    />
  );
}
