/*
 * Confirms with a picture, a title and a description that something was sent; its one button goes
 * back.
 */
import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { quiet } from '@/ui/components/buttons/looks';
import { PictureSheet } from '@/ui/components/sheets/PictureSheet';

/**
 * The caller sets the title, so one sheet can serve several kinds of sending.
 */
export default function LessonOfferCompleteModal() {
  const navigation = useAppNavigation();
  // The default description stands in when the parameter is undefined; an empty string would be
  // kept as it is.
  const { title, description = '답변이 오면 알림을 보내드릴게요.' } =
    useCheckedParams<'LessonOfferCompleteModal'>('title', 'description');
  return (
    <PictureSheet
      picture={AppAssets.images.illustration._100.send}
      title={title}
      description={description}
      buttons={
        <TextButton
          {...quiet}
          title="확인"
          style={Layout.fit}
          onPress={() => navigation.goBack()}
        />
      }
    />
  );
}
