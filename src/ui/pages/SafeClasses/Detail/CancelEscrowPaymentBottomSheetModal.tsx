/*
 * Asks for a reason and sends the request to end safe payment for one class. The sheet itself ends
 * nothing: askForEnd passes the request on, and endingAsked records that it was made. Both get the
 * isTutor flag, so the request and the record speak for the same side. After success the sheet
 * closes and the opener is told.
 */
import { useState } from 'react';

import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { dropCall } from '@/state/changes/calls';
import { endingAsked } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { ParagraphInput } from '@/ui/components/forms/ParagraphInput';
import { ScrollBottomSheet } from '@/ui/components/sheets/ScrollBottomSheet';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { askForEnd } from './askForEnd';

/** The tutor asks the staff to end safe payment for a class. */
export default function CancelEscrowPaymentBottomSheetModal() {
  const navigation = useAppNavigation();
  // targetUser serves only the title, where a missing nickname leaves the name out. The callback
  // is optional too.
  const { classId, targetUser, onCancelEscrowPayment } =
    useCheckedParams<'CancelEscrowPaymentBottomSheetModal'>('classId');
  const { user, isTutor } = useLoginUser();
  const { toast, showToast } = usePageToast();
  // An empty reason changes the colour of the request button but does not disable it: pressing it
  // then shows a toast asking for the reason, and `send` is not called.
  const [reason, setReason] = useState('');

  const { mutate: send } = useSyncMutation('cancel_escrow_payment', async () => {
    // Without a user or a class there is nobody to ask for, so the press ends here with no request
    // and no message.
    if (!user || !classId) return;
    const answer = await askForEnd({ userId: user.id, classId }, isTutor, reason);
    // Returning here keeps the sheet open with the reason still in the field, and nothing below is
    // recorded.
    if (!answer.isSuccess) return sayRefusal(answer);
    // From here on the request stands. The shared state is brought up to date before the sheet
    // closes, so the page below does not return to a state from before the request.
    endingAsked(classId, isTutor);
    // Drops the call of this name along with the request, by name alone and without the class id.
    dropCall({ name: 'escrow_need_payment_request' });
    navigation.goBack();
    // Runs last, after goBack, so whatever the opener does or shows is not followed by this
    // sheet's own step back.
    onCancelEscrowPayment?.();
  });

  return (
    <ScrollBottomSheet
      title={`${targetUser?.nickname ?? ''} 학부모님과\n안심결제 수업을 그만하기로 협의하셨나요?`}
      description="사유를 알려주시면 고객센터에서 학부모님께도 확인 후 안심결제를 해지해드릴게요."
      backButtonEnabled={false}
      toast={toast}
      toastPosition={styles.toast}
      contentContainerStyle={styles.body}
      bottomButton={
        <ButtonRow style={styles.buttons}>
          <TextButton title="취소" {...quiet} style={styles.cancel} onPress={navigation.goBack} />
          <TextButton
            title="안심결제 해지 요청"
            buttonColor={reason ? Color.ZidudiVov : Color.ZidudiVov_L2}
            style={Layout.fit}
            onPress={() => (reason ? void send() : showToast('안심결제 해지 사유를 입력해주세요.'))}
          />
        </ButtonRow>
      }
    >
      <ParagraphInput
        label="안심결제 해지 사유"
        placeholder="(필수) 안심결제 해지 사유 입력"
        value={reason}
        onChangeText={setReason}
      />
    </ScrollBottomSheet>
  );
}

const styles = {
  toast: { b: 60 },
  body: Style({ mt: 24, px: 16 }),
  buttons: Style({ g: 8, px: 16, pt: 12, pb: 16 }),
  cancel: Style({ w: 100 }),
};
