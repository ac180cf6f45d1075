/*
 * Keeps the status of the logged-in user towards one event and turns a press into the step that
 * `eventStep` picks from it. The status lives in the query cache: the query fills it, and answers
 * to an entry or a wish change it through `learn`. Entries go through `enter`, which can look up
 * whether one has arrived, whereas wishes call `send` directly. The caller draws `status` and
 * `missing`, and hands its button `press`.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { EventApplyStatus } from '@/records/membership';
import { UserApiService } from '@/services/UserApiService';
import type { ServiceResult } from '@/services/serverApi';
import { queryClient } from '@/state/queryClient';
import { refused } from '@/state/queries/refused';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { DialogPicture } from '@/ui/components/dialogs/DialogPicture';
import { ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';
import { sayDone, sayOn } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { eventStep } from './eventState';

const EVENT = 'goods';
const STATUS = 'membership-event';
const ENTERED = '이벤트 응모를 완료했어요!';

/** How a tutor stands towards the event, and the one way into it. */
export function useEvent(showToast: ShowToast) {
  const navigation = useAppNavigation();
  const userId = useLoginUser().user?.id;
  const say = sayOn(navigation, showToast);
  // Waits until the user's id is known, which is why the `!` on it holds in the fetch. A message
  // of the server is shown even when the answer is a success, but not when `isUnanswered` is set.
  const { data, missing, refetch } = useSyncQuery<EventApplyStatus>(
    STATUS,
    async () => {
      const answer = await UserApiService.getCanApplyEvent(userId!, EVENT);
      if (answer.systemMessage && !answer.isUnanswered) showToast(answer.systemMessage);
      return answer.isSuccess ? answer : refused(answer);
    },
    { enabled: userId !== undefined },
  );

  // Merges into what is cached and leaves an empty cache empty, as a status made of the changes
  // alone would lack the rest. With 6 applicants and `canApply` true, learning a count of 7
  // changes only the count.
  const learn = (changes: EventApplyStatus) =>
    queryClient.setQueryData<EventApplyStatus>([STATUS], (held) => held && { ...held, ...changes });
  // Shared by entries and wishes, so the count of applicants in the button's title follows either
  // of them without another fetch.
  const send = async (): Promise<ServiceResult<{ stored: ServiceResult }>> => {
    const answer = await UserApiService.applyEvent(userId!, EVENT);
    if (answer.applyCount !== undefined) learn({ applyCount: answer.applyCount });
    return { ...answer, stored: answer };
  };
  const enter = useSentOnce<void, ServiceResult>({
    send,
    // Finds out from a fresh status whether an entry has been stored. A failed refetch gives
    // undefined, since nothing is known then; null means that no entry was found, because one is
    // still possible or the event is over; otherwise the entry counts as made.
    async find() {
      const { data: now, isSuccess } = await refetch();
      if (!isSuccess) return undefined;
      return now.canApply || now.isEndEvent ? null : { isSuccess: true };
    },
    onFailed: (answer) => sayRefusal(answer, say),
  });

  const { mutate: apply, isLoading } = useSyncMutation<boolean>(
    ['MembershipBenefitListTab.onComplete'],
    async (isOver) => {
      if (isOver) {
        // Who wishes for another event twice counts once.
        const wish = await send();
        // A wish ends here in each case, so it never reaches the lines below that mark an entry as
        // made.
        if (!wish.isSuccess) return sayRefusal(wish, say);
        const text = wish.alertMessage || wish.systemMessage;
        return text && say(text);
      }
      const answer = await enter();
      if (!answer) return;
      // Set by hand so that `eventStep` moves from 'enter' to 'tellEntered' as soon as the entry
      // has succeeded. Without it the button would offer the entry again once loading ends.
      learn({ canApply: false });
      if (answer.alertMessage) {
        // The event may have ended meanwhile: then it was a wish for the next.
        await refetch();
        return say(answer.alertMessage);
      }
      sayDone(navigation, ENTERED, () =>
        ShowConfirmDialog(navigation, {
          body: (
            <DialogPicture source={AppAssets.images.illustration.present} headline={ENTERED}>
              이벤트에 당첨되면 알림톡을 보내드릴게요. 알림톡을 차단하신 경우에는 당첨 알림을 받으실
              수 없으니 꼭 알림톡 차단을 해제해주세요!
            </DialogPicture>
          ),
        }),
      );
    },
  );

  // From the press on the entry counts; a failure takes that back.
  const status = data && isLoading ? { ...data, canApply: false } : data;

  // Before the status has loaded no case matches, and the press does nothing. While an entry is on
  // its way `canApply` is already false, so a second press lands in 'tellEntered' instead of
  // sending again.
  function press() {
    switch (status && eventStep(status)) {
      case 'wish':
        return void apply(true);
      case 'enter':
        return void apply(false);
      case 'tellLevel':
        return ShowConfirmDialog(navigation, {
          title: '벨모과외 멤버십 레벨을 높여 주세요!',
          description:
            '정말 아쉽게도, 이번 <벨모과외 10주년 감사 이벤트>는 벨모과외에서 과외를 구한 적이 있는 선생님들만 응모 가능해요.',
          buttonColor: Color.ZuzodiRizuz,
          textColor: Color.White,
          isOutline: false,
        });
      case 'tellEntered':
        return showToast('이미 응모가 완료된 이벤트입니다. ');
    }
  }
  return { status, missing, press };
}
