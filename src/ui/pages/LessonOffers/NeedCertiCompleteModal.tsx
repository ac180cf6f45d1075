/*
 * Shows a sheet that asks the user to verify who they are, worded for a chat or for a consultation
 * request depending on `fromChat`. Declining runs `onCancel` and then goes back. Agreeing goes
 * back first, then hands over to `onConfirm` in a chat or to the identity check elsewhere.
 */
import { useSetAtom } from 'jotai';

import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { CTAState } from '@/state/atoms/session';
import { useLoginUser } from '@/state/session/useLoginUser';
import { store } from '@/state/store';
import { Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { quiet } from '@/ui/components/buttons/looks';
import { OpenAuthSelfCompleteDialog } from '@/ui/components/dialogs/openers';
import { useIdentityCheck } from '@/ui/hooks/useIdentityCheck';
import { narrow, PictureSheet } from '@/ui/components/sheets/PictureSheet';

/** Stops a student or parent who has not proven who they are, and shows the way. */
export default function NeedCertiCompleteModal() {
  const navigation = useAppNavigation();
  const { isTutor } = useLoginUser({ required: false });
  const { fromChat, onNext, onCancel, onConfirm } = useCheckedParams<'NeedCertiCompleteModal'>();
  const checkIdentity = useIdentityCheck({
    setCTAs: useSetAtom(CTAState, { store }),
    // The opener's `onNext` takes precedence; without one the check ends in the dialog for
    // self-completion, which is told whether the user is a tutor.
    onNextAction: () => (onNext ? onNext() : OpenAuthSelfCompleteDialog(navigation, isTutor)),
  });

  const cancel = () => {
    // A second tap while the sheet is leaving would run `onCancel` twice and could pop the page
    // beneath as well.
    if (!navigation.isFocused()) return;
    onCancel?.();
    navigation.goBack();
  };
  const confirm = () => {
    if (!navigation.isFocused()) return;
    // Going back has to come before the check: if the check opened a screen first, this call would
    // close that screen and not the sheet.
    navigation.goBack();
    // A chat checks by itself.
    if (fromChat) onConfirm?.();
    else checkIdentity();
  };
  return (
    <PictureSheet
      picture={AppAssets.images.illustration._100.identity}
      title={
        fromChat
          ? '본인인증을 완료하고\n선생님과 대화를 시작해보세요!'
          : '본인인증을 완료하고\n선생님에게 과외 상담을 요청해보세요!'
      }
      closesBy="buttons"
      buttons={
        <>
          <TextButton
            {...quiet}
            title={fromChat ? '다음에' : '상담취소'}
            style={narrow}
            onPress={cancel}
          />
          <TextButton title="본인인증하기" style={Layout.fit} onPress={confirm} />
        </>
      }
    />
  );
}
