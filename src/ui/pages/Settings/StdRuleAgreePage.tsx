/*
 * Shows the standard rules and takes the member's answer. Agreeing stores the consent on the
 * server, then locally, closes the page and runs onComplete. Putting it off, by going back or by
 * the later button, first opens a modal that asks again. Refusing asks for a reason, checks
 * whether the account may be closed, and then leads to the withdrawal notice. The reason sits in a
 * ref that the form and the check share.
 */
import { useLayoutEffect, useRef } from 'react';

import { type AppNavigation, useAppNavigation, useScreenParams } from '@/platform/navigation';
import { UserApiService } from '@/services/UserApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { saveRuleConsent } from '@/state/session/consents';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { UnderlineTextButton } from '@/ui/components/buttons/UnderlineTextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { CanNotSignOutDueToEscrowClass } from '@/ui/components/sheets/confirmOpeners';
import { useExitCheck } from '@/ui/pages/Accounts';
import { Utility } from '@/utils/Utility';

import { RuleSections } from './RuleSections';

/**
 * Milliseconds between closing one screen and the next navigation step, so that the two do not run
 * in the same tick.
 */
const DELAY = { leaving: 100, withdrawing: 1000 };

const askBack = (navigation: AppNavigation) =>
  navigation.navigate('ExitStdRuleAgreeModal', {
    // The modal's cancel is what leaves this page: goBack runs 100 ms after it. The navigation
    // passed in is this page's own, not the modal's.
    onCancel: () => void setTimeout(navigation.goBack, DELAY.leaving),
    page: navigation.key,
  });

/** Asks for the consent without which no lessons are arranged. */
export default function StdRuleAgreePage() {
  const navigation = useAppNavigation();
  const { onComplete } = useScreenParams<'StdRuleAgreePage'>();
  // The user may be absent here, which is why agree checks for one before it calls the server.
  const { user } = useLoginUser({ required: false });

  // A layout effect runs before the screen is painted, so the going-back handler is in place
  // before the member can use it. The handler opens the modal and returns false instead of leaving
  // by itself.
  useLayoutEffect(() => {
    navigation.setOptions({
      onGoBack() {
        askBack(navigation);
        return false;
      },
    });
  }, [navigation]);

  const { mutate: agree } = useSyncMutation('agree_standard_rules', async () => {
    if (!user) return;
    const { isSuccess } = await UserApiService.StdRuleAgree(user.id);
    // A refused request ends here: nothing is saved locally, the page stays open and onComplete
    // does not run.
    if (!isSuccess) return;
    await saveRuleConsent();
    // Has to be read before goBack, which changes the focus itself. It is true when another
    // screen, such as the modal that asks again, has come on top while the request was under way.
    const isLeaving = !navigation.isFocused();
    navigation.goBack();
    // Who is leaving has agreed all the same, but begins nothing.
    if (isLeaving) Utility.NormalToast('표준 규정에 동의하셨습니다.');
    else onComplete?.();
  });

  /** Why the member refuses; it stands there again after a failed check. */
  const reason = useRef('');
  // The callback gets the result of the check. If leaving is not allowed, the member is told so
  // and this page stays. Otherwise the page closes first and the notice is pushed 1000 ms later;
  // params is built beforehand, so it carries the reason as it was at that moment.
  const checkExit = useExitCheck((canExit) => {
    if (!canExit) return CanNotSignOutDueToEscrowClass(navigation);
    navigation.goBack();
    const params = { type: '표준규정 미동의', ment: reason.current };
    setTimeout(() => navigation.push('ExitUserNoticePage', params), DELAY.withdrawing);
  });
  const refuse = () =>
    navigation.navigate('FormDialogModal', {
      title: '벨모과외 표준규정에 동의하지 않고\n서비스를 탈퇴하시겠어요?',
      body: (
        <Text style={styles.label}>
          탈퇴 사유 입력 <Text style={styles.required}>(필수)</Text>
        </Text>
      ),
      placeholder: '서비스를 이용하면서 불편했던 점을 알려주시면 서비스 개선에 적극 반영할게요.',
      numberOfLines: 4,
      buttonFlex: 1,
      buttonTitle: '회원 탈퇴',
      buttonColor: Color.ZidudiVov,
      cancelTitle: '계속 이용하기',
      initialValue: reason.current,
      onComplete(ment) {
        // Stored before the check starts, since the callback of checkExit reads it from the ref. A
        // ref gives that callback the latest text without a new render.
        reason.current = ment;
        void checkExit();
      },
    });

  return (
    <PageView style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={1} style={styles.title}>
          {'과외 서비스 이용을 위한\n벨모과외 표준규정에 동의해주세요'}
        </Text>
        <RuleSections />
        <UnderlineTextButton
          title="벨모과외 표준규정에 동의하고 싶지 않아요"
          style={styles.refuse}
          onPress={refuse}
        />
        <ButtonRow>
          <TextButton
            {...quiet}
            title="다음에"
            style={styles.later}
            onPress={() => askBack(navigation)}
          />
          <TextButton
            title="벨모과외 표준규정에 동의합니다"
            style={Layout.fit}
            buttonStyle={styles.agree}
            onPress={() => void agree()}
          />
        </ButtonRow>
      </ScrollView>
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  content: Style({ px: 20, py: 24, g: 24 }),
  title: Style({ t: 'xlh-b', tColor: Color.Grayscale_9 }),
  refuse: Style({ self: 'center' }),
  later: Style({ w: 100 }),
  agree: Style({ px: 4 }),
  label: Style({ t: 'b1-m', mt: 16, tColor: Color.Grayscale_8 }),
  required: { color: Color.ZidudiVov },
};
