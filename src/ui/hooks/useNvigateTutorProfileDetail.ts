/*
 * Decides what happens when a member opens a tutor's introduction. `goTutorDetailPage` first looks
 * at the tutor: a closed page is explained in a toast, and a suspended tutor ends the attempt
 * silently. Then it looks at the viewer, for whom `canSeeTutors` decides, with the lesson requests
 * loaded first if the viewer is not a tutor. Who may not see the page gets a bottom sheet leading
 * to what is missing.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { Member } from '@/records/member';
import type { LessonTutor } from '@/records/tutor';
import { canSeeTutors, closedPageText } from '@/rules/member';
import { AppAssets } from '@/theme/assets';
import { useLoginUser } from '@/state/session/useLoginUser';
import { useMyLessonRequests } from '@/state/hooks/useMyLessonRequests';
import { green } from '@/ui/components/buttons/looks';
import { authenticationTab } from '@/utils/tabs';

export function useNvigateTutorProfileDetail({
  showToast,
}: { showToast?: (message: string) => void } = {}) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser();
  const { lessonRequests, refetch } = useMyLessonRequests(true);

  const askForVerification = () =>
    navigation.navigate('ConfirmBottomSheetModal', {
      icon: AppAssets.images.illustration._100.certified,
      title: '완전인증이 필요해요',
      description: '벨모과외 완전인증을 받은 선생님들만\n확인할 수 있어요.',
      cancelButtonTitle: '다음에',
      buttonProps: { title: '완전인증 바로가기', ...green },
      onConfirm: () =>
        navigation.navigate('AuthenticationPage', { initialTabIndex: authenticationTab.checks }),
    });

  const askForRequest = () =>
    navigation.navigate('ConfirmBottomSheetModal', {
      icon: AppAssets.images.illustration._100.request_write,
      title: '모집중인 공고가 있어야\n선생님 정보를 확인할 수 있어요',
      description:
        '내 공고 관리 화면에서 마감된 공고를 재오픈하거나 새로운 공고를 등록하여 자세한 선생님 정보를 확인해보세요.',
      cancelButtonTitle: '다음에',
      buttonProps: { title: '내 공고 관리', ...green },
      onConfirm: () => navigation.navigate('MyLessonRequestListPage'),
    });

  /** `removeUser` takes the tutor out of the caller's list. */
  const goTutorDetailPage = async (
    lessonTutor?: Partial<LessonTutor>,
    removeUser?: (user?: Member) => void,
  ) => {
    const { user: tutor } = lessonTutor ?? {};
    // Whoever blocked somebody looks for that reason first.
    const closed = closedPageText(tutor?.isBlock ? { isBlock: true } : tutor, 'tutor');
    // Without a `showToast` the attempt still ends here, only with no message.
    if (closed) return showToast?.(closed);
    // Must come after the toast above, or a tutor who is both suspended and gone would get no
    // explanation.
    if (tutor?.isBlack) return;
    // Nobody is told that a request is missing before the requests are known.
    const requests = isTutor ? undefined : (lessonRequests ?? (await refetch()).data);
    // Ends quietly when the load brought no list or the member has left the screen meanwhile. An
    // empty list passes, so `askForRequest` can follow.
    if (!isTutor && (!requests || !navigation.isFocused())) return;
    if (canSeeTutors(user, requests)) {
      return navigation.navigate('LessonTutorDetailPage', {
        lessonTutor: lessonTutor ?? {},
        removeUser,
      });
    }
    // Tutors are sent to verification, anyone else to their own requests.
    return isTutor ? askForVerification() : askForRequest();
  };

  return { goTutorDetailPage };
}
