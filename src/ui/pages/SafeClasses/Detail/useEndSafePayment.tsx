/*
 * Gives a parent's page a function that opens a confirmation sheet with the terms of ending safe
 * payment. Confirming runs the mutation: it asks for the end, then either tells of the refusal or
 * opens the customer centre and reports the request through endingAsked.
 */
import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { endingAsked } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { quiet } from '@/ui/components/buttons/looks';
import { Box } from '@/ui/components/layout/Box';
import { OpenConfirmBottomSheet } from '@/ui/components/sheets/openers';
import { DotText } from '@/ui/components/text/DotText';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';
import { Utility } from '@/utils/Utility';

import { askForEnd } from './askForEnd';

/**
 * Each text is also its own key in the list, so no two may be the same.
 */
const notes = [
  '안심결제 서비스 해지는 반드시 선생님과 사전 협의 후 요청해주세요.',
  '안심결제 서비스를 해지 요청하면 벨모과외 고객센터로 연결됩니다.',
  '고객센터에 해지 의사를 밝혀주시면 벨모과외 환불 규정에 따라 결제하신 수업료를 환불해드릴 예정입니다.',
  '해지 요청 후에도 진행된 수업이 있을 경우, 선생님이 수업일지를 전송하실 수 있습니다. 만약 진행하지 않은 수업에 대한 수업일지를 받으신 경우 벨모과외 고객센터로 문의 부탁드립니다.',
];

/** For parents: asks whether safe payment shall end, and leads to the staff who ends it. */
export function useEndSafePayment(classId: Id | undefined, showToast: ShowToast) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser({ required: false });
  const userId = user?.id;
  const { mutate: end } = useSyncMutation(['cancel_escrow', userId], async () => {
    // Without a user or a class, confirming ends here, with no request and no message.
    if (!userId || !classId) return;
    const answer = await askForEnd({ userId, classId }, isTutor);
    // A refusal stops here, so the customer centre stays closed and the class is not reported as
    // asked.
    if (!answer.isSuccess) return sayRefusal(answer, showToast);
    Utility.OpenURL(settings.customerCentre);
    // Comes last because it may run only once the request has succeeded.
    endingAsked(classId, isTutor);
  });
  return () =>
    OpenConfirmBottomSheet(navigation, {
      title: '안심결제 해지 전,\n아래 안내 사항을 꼭 확인해주세요',
      body: (
        <Box style={box}>
          {notes.map((note) => (
            <DotText key={note}>{note}</DotText>
          ))}
        </Box>
      ),
      cancelButtonProps: {
        title: '취소',
        ...quiet,
      },
      buttonProps: {
        title: '서비스 해지 요청',
        buttonColor: Color.ZidudiVov,
        textColor: Color.White,
      },
      onConfirm: () => void end(),
    });
}

const box = Style({ mt: 16 });
