/*
 * Turns a press on a member into one outcome: the page of their only open request, a modal to pick
 * from several, a toast, or nothing at all. The returned function starts the mutation and gives
 * nothing back, so callers cannot wait for it.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { Member } from '@/records/member';
import type { LessonRequest } from '@/records/request';
import { isOpen } from '@/rules/request';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import type { ShowToast } from '@/ui/components/toast/useToast';

/** Shows a tutor what a student or parent looks for. Among several requests the tutor chooses. */
export function useNavigateLessonRequestDetail({ showToast }: { showToast: ShowToast }) {
  const navigation = useAppNavigation();
  const open = (lessonRequest: LessonRequest) =>
    navigation.navigate('LessonRequestDetailPage', { lessonRequest });

  const { mutate } = useSyncMutation(
    'open_requests',
    async (user: Member) => {
      const { isSuccess, requests } = await LessonRequestApiService.GetMyRequests(user.id);
      // A failed answer ends here without a word. So does one that arrives after the user has
      // moved on, since navigating then would pull them off another page.
      if (!isSuccess || !requests || !navigation.isFocused()) return;
      // The owner is read from the first request, so a member without requests passes both checks
      // and ends at the toast for an empty list.
      const owner = requests[0]?.user;
      if (owner?.deletedAt) return showToast('탈퇴한 회원입니다.');
      if (owner?.isBlack) return;
      const wanted = requests.filter(isOpen);
      if (wanted.length > 1) {
        const params = { user, requests: wanted, onComplete: open };
        return navigation.navigate('SelectUserLessonRequestModal', params);
      }
      if (!wanted.length) return showToast('등록된 공고가 없는 회원입니다.');
      if (wanted[0].id) open(wanted[0]);
      else showToast(`${user.nickname ?? ''}님이 등록한 과외모집공고가 없습니다.`);
    },
    { isAside: true },
  );
  return (user: Member) => void mutate(user);
}
