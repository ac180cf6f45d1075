/*
 * Gives the page the press handler of its booking button. A first press opens a dialog that tells
 * what follows; its confirm button runs the mutation, which sends the request through
 * `useSentOnce`. After success the dialog closes, the shared record is marked as reserved and the
 * toast is shown, in this order.
 */
import { useAppNavigation } from '@/platform/navigation';
import { LessonApiService } from '@/services/LessonApiService';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { academies } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { closeButton } from '@/ui/components/dialogs/closeButton';
import { ShowDialog } from '@/ui/components/dialogs/ShowDialog';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { sayOn } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';

const BOOKED = '상담이 예약되었어요!\n학원 담당자가 연락을 드릴 예정입니다.';

const whatFollows = (
  <Column style={Style({ mt: 16, g: 6 })}>
    <DotText>학원 상담은 전화 또는 문자로 진행됩니다.</DotText>
    <DotText>원활한 상담 진행을 위해 회원님의 휴대폰번호가 학원에 전달됩니다</DotText>
    <Text style={Style({ t: 'b2-r', mt: 8, tColor: Color.Grayscale_7 })}>
      {'위 내용에 동의하신다면\n[예약하기] 버튼을 눌러주세요'}
    </Text>
  </Column>
);

/** Books a consultation with an academy, once: it gets the number of the member, and calls. */
export function useBooking(academyId: Id, isReserved: boolean, showToast: ShowToast) {
  const navigation = useAppNavigation();
  const userId = useLoginUser().user?.id;
  const say = sayOn(navigation, showToast);
  // Keeps three cases apart: `true` for a booking that exists, `null` for an answer that shows
  // none, and `undefined` where the lookup itself failed and nothing is known.
  const findBooking = async (id: Id) => {
    const { isSuccess, academy } = await LessonApiService.getAcademyDetailForTutee(academyId, id);
    return isSuccess ? academy?.isReserved || null : undefined;
  };
  const book = useSentOnce<Id, true>({
    async send(id, isBooked) {
      // Who has booked on another phone meanwhile would be called twice.
      if (isBooked) return { isSuccess: true, stored: true };
      const answer = await LessonApiService.sendReservationConsultingRequest(id, academyId);
      // The `true` here is the same value that `findBooking` gives for a booking that exists.
      return { ...answer, stored: true };
    },
    find: findBooking,
    onFailed: sayRefusal,
  });
  const { mutate } = useSyncMutation(
    ['sendReservatioinConsultingRequest', userId, academyId],
    async (close: () => void) => {
      // Without a member or a successful booking it stops here: `close` isn't called and the
      // record stays unreserved.
      if (userId === undefined || !(await book(userId))) return;
      close();
      // The detail page reads `isReserved` from this record, so its button changes without another
      // request.
      academies.change(academyId, { isReserved: true });
      say(BOOKED);
    },
  );
  return () => {
    if (isReserved) return showToast(BOOKED);
    ShowDialog(navigation, {
      title: '상담을 예약하시겠어요?',
      body: whatFollows,
      buttons: [closeButton('취소'), { title: '예약하기', onPress: mutate }],
      page: navigation.key,
    });
  };
}
