/*
 * Joins the query for the tutor's number with the one mutation that both issues a first number and
 * replaces an existing one. The guide page and the change dialog each lead to that mutation, and
 * after a success the query is fetched again, so that the returned number follows. Without a user
 * nothing is sent.
 */
import { useAppNavigation } from '@/platform/navigation';
import { SafetynumberApiService } from '@/services/SafetynumberApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color } from '@/theme';
import { ShowAlertDialog, ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';
import { Parser } from '@/utils/Parser';

import { useSafetyNumber } from './useSafetyNumber';

/** The tutor's own number, with the ways to a first one and to another. */
export function useSafetyNumberSteps(onChanged?: () => void) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { data: { safetyNumber, dDay } = {}, missing, refetch } = useSafetyNumber();

  const { mutate: issue } = useSyncMutation(['issue_safety_number', user?.id], async () => {
    if (!user) return;
    // Having a number decides the request: Modify replaces it, Request asks for the first.
    const answer = await SafetynumberApiService[safetyNumber ? 'Modify' : 'Request'](user.id);
    if (!answer.isSuccess) return;
    void refetch();
    // This is still the number from before the request, whatever the refetch brings, so it tells a
    // change from a first issue. Only a change calls onChanged; a first issue shows the dialog
    // below.
    if (safetyNumber) return onChanged?.();
    if (!answer.safetyNumber) return;
    ShowConfirmDialog(navigation, {
      title: '안심번호를 발급받았어요!',
      description: `안심번호는 회원가입 시 인증한 핸드폰번호\n${Parser.withParticle(user.phoneNumber ?? '', '와')} 연결됩니다.\n\n채팅창에서 플러스버튼을 눌러 상대방에게 안심번호를 전송할 수 있어요.`,
    });
  });

  return {
    safetyNumber,
    dDay,
    missing,
    refetch,
    /** Explains the number, and offers one to whom has none. */
    openGuide: () =>
      navigation.navigate(
        'SafetyNumberGuidePage',
        safetyNumber ? {} : { onRequest: () => void issue() },
      ),
    change() {
      // Any dDay other than zero or undefined stops here, before the confirmation, so no request
      // leaves.
      if (dDay) {
        return ShowConfirmDialog(navigation, {
          title: '아직 안심번호를 변경할 수 없어요!',
          description: '안심번호는 7일에 한 번 변경할 수 있어요.',
        });
      }
      ShowAlertDialog(navigation, {
        title: '안심번호를 변경할까요?',
        description:
          '안심번호를 변경하면 지금 사용하고 있는 안심번호는 즉시 만료되어 더 이상 사용할 수 없어요.\n\n상담 중인 학생/학부모님이 있다면 안심번호 변경 후 새로운 번호를 알려주셔야 해요.',
        buttonTitle: '변경',
        buttonColor: Color.ZuzodiRizuz,
        onButtonPress: () => void issue(),
      });
    },
  };
}
