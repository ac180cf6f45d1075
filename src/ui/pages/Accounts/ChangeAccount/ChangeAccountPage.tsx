/*
 * Explains the rules for holding a second account and then starts the way to it. With
 * canSignUpOtherAccount the member must agree first, the account is added on the server, and the
 * sign-up goes on at the consent page. Otherwise the account exists already, and the member is
 * logged out to choose it at the next login. The same flag picks the texts, the checkbox and the
 * colour of the button.
 */
import { useState } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { UserApiService } from '@/services/UserApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { NormalToast } from '@/utils/toasts';

import { SelectableItem } from '../Consent/SelectableItem';
import { headingOf, wordingFor } from './wording';

/** Before a member crosses to the other side of the market, with a new account or one they have. */
export default function ChangeAccountPage() {
  const navigation = useAppNavigation();
  // Opened without the parameter, the page treats the other account as an existing one.
  const { canSignUpOtherAccount: isNew = false } = useScreenParams<'ChangeAccountPage'>();
  const { user, isTutor, logout } = useLoginUser();
  const { toast, showToast } = usePageToast();
  const [isAgreed, setAgreed] = useState(false);
  const wording = wordingFor(isTutor);

  const { mutate } = useSyncMutation('change_account', async () => {
    if (!isNew) {
      // The toast comes after the logout, yet still names the right side, because wording was
      // worked out in the render before it.
      await logout();
      return NormalToast(`다시 로그인하고 ${wording.other} 계정을 선택해주세요.`, 0);
    }
    // The button is only paler without consent and can still be pressed, so the check is made here
    // and tells the member what is left to do.
    if (!isAgreed) return showToast('유의사항을 읽고 동의항목에 체크해주세요.');
    if (!user) return;
    const answer = await UserApiService.AddOtherAccount(user.id, true);
    const { phoneNumber } = user;
    // The consent page needs the phone number, so the flow ends here without one, just as it does
    // for a refused answer.
    if (!answer.isSuccess || !phoneNumber) return sayRefusal(answer);
    // Pushed on top, so this page stays in the stack beneath the consent page.
    navigation.push('ConsentForSignupPage', { phoneNumber, addOtherAccount: true });
  });

  // The explicit spaces in the texts are needed because JSX drops the whitespace at a line break.
  return (
    <PageView toast={toast} toastPosition={{ b: 60 }}>
      <ScrollView style={Layout.fit}>
        <Text role="heading" aria-level={2} style={styles.heading}>
          {headingOf(wording, isNew)}
        </Text>
        <Text style={styles.box}>
          {isNew ? '새로 만드시는 계정은' : `${wording.other} 계정은`}{' '}
          <Text style={styles.purpose}>{wording.purpose}</Text>으로만 사용되어야 합니다.
        </Text>
        <Text style={styles.box}>
          이밖에 다른 목적으로 벨모과외 서비스를 이용하는 등 벨모과외 운영정책에 위반되는 행위가
          확인되는 경우, 벨모과외 이용약관 제 19조에 의거{' '}
          <Text style={styles.warning}>영구정지</Text>
          {` 처리될 수 있습니다. (이때, 현재 이용중인 ${wording.current} 계정도 함께 정지 처리됩니다.)`}
        </Text>
        {isNew && (
          <SelectableItem
            title={`내용을 확인했으며, ${wording.promise} 외의 목적으로 이용하지 않을 것을 약속합니다.`}
            selected={isAgreed}
            onChange={setAgreed}
            style={styles.promise}
          />
        )}
      </ScrollView>
      <TextButton
        title={isNew ? '계정 만들기' : '확인'}
        buttonColor={isNew && !isAgreed ? Color.ZuzodiRizuz_L1 : Color.ZuzodiRizuz}
        style={styles.button}
        onPress={() => void mutate()}
      />
    </PageView>
  );
}

const styles = {
  heading: Style({ t: 'h1-b', mt: 8, mb: 24, tColor: Color.Grayscale_9 }),
  box: Style({ t: 'b1-r', mb: 12, p: 16, r: 8, bgColor: Color.Grayscale_1 }),
  purpose: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
  warning: Style({ t: 'b1-m', tColor: Color.ZidudiVov }),
  promise: { marginTop: 8 },
  button: { marginTop: 12 },
};
