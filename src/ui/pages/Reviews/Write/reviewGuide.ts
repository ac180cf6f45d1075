import { type AppNavigation, rootNavigation } from '@/platform/navigation';
import { LessonService } from '@/storage/LessonService';

/** Lets the screen that is being left close before the sheet opens. */
const CLOSING = 200;

/** Runs the action, after the guide to writing reviews where nobody on this device confirmed it. */
export async function checkShowReviewGuide(
  navigation: AppNavigation,
  onPressConfirm: () => void,
  needsGoBack = false,
): Promise<void> {
  const isAgreed = await LessonService.getLessonStorage().then(
    (lesson) => !!lesson?.lessonReviewGuideAgreed,
    () => true,
  );
  if (isAgreed) {
    onPressConfirm();
    return;
  }
  if (needsGoBack) navigation.goBack();
  setTimeout(
    () => rootNavigation.navigate('LessonReviewGuideBottomSheetModal', { onPressConfirm }),
    CLOSING,
  );
}
