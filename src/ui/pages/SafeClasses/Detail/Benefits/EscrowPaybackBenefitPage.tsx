/*
 * Collects a bank account and sends it as the place for the payback, for a class or for an offer.
 * The form starts from the account in the `matching` parameter, and the button opens up once the
 * three fields are filled. After the server accepts, the shared state is told through
 * paybackAsked, the opener through onComplete, and the page closes. A refusal leaves the page open
 * with the fields as typed.
 */
import { useState } from 'react';

import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { paybackAsked } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { BankAccountFields } from '@/ui/components/forms/BankAccountFields';
import { Box } from '@/ui/components/layout/Box';
import { Column } from '@/ui/components/layout/Column';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

/** Where a parent gets back a part of the first month's fee. */
export default function EscrowPaybackBenefitPage() {
  const navigation = useAppNavigation();
  // One of the two ids is enough. `matching` and `onComplete` are optional: without them the form
  // starts empty and no opener is told.
  const { classId, offerId, matching, onComplete } = useCheckedParams<'EscrowPaybackBenefitPage'>(
    'classId',
    'offerId',
  );
  const { user } = useLoginUser({ required: false });
  const { toast, showToast } = usePageToast();
  // The parameters are read for the first render only, so a later change of `matching` does not
  // overwrite what is being typed.
  const [account, setAccount] = useState({
    bankName: matching?.rewardBankName ?? '',
    holder: matching?.rewardBankAccountHolder ?? '',
    accountNumber: matching?.rewardBankAccountNumber ?? '',
  });
  // Spaces alone do not count: a holder of '  ' trims to '' and keeps the button disabled.
  const isReady = Object.values(account).every((text) => !!text.trim());

  const { mutate: send } = useSyncMutation('send_escrow_reward_account', async () => {
    // The page can be drawn without a login, but the request needs a user id, so nothing is sent
    // until there is one.
    if (!user) return;
    const told = {
      rewardBankAccountHolder: account.holder,
      rewardBankAccountNumber: account.accountNumber,
      rewardBankName: account.bankName,
    };
    const sent = { userId: user.id, matching: told };
    // A classId wins when both ids are given. The `!` on offerId holds because the page shows
    // MissingPage, and so no button, when both are undefined.
    const answer = await (classId === undefined
      ? EscrowLessonClassApiService.sendEscrowRewardAccountInfoOffer({ ...sent, offerId: offerId! })
      : EscrowLessonClassApiService.sendEscrowRewardAccountInfo({ ...sent, classId }));
    if (!answer.isSuccess) return sayRefusal(answer, showToast);
    // Both calls come after the refusal check, so no account is shown as registered that the
    // server has turned down.
    paybackAsked({ classId, offerId }, told);
    // The added 'waiting' matters: the benefit tab shows the account instead of the prompt as soon
    // as benefitState is set.
    onComplete?.({ ...told, benefitState: 'waiting' });
    navigation.goBack();
  });

  // This check stands below the hooks because they must run in the same order on each render.
  if (classId === undefined && offerId === undefined) return <MissingPage />;
  return (
    <PageView withKeyboard toast={toast} toastPosition={{ b: 76 }} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={1} style={styles.title}>
          벨모과외 페이백 혜택
        </Text>
        <Text style={styles.text}>
          첫 달 과외비의 0.5%를 고객님의 계좌로 입금해드려요. 입금받으실 계좌번호를 알려주세요.
        </Text>
        <Text style={styles.text}>
          수업 후 2주 뒤 후기까지 작성하시면 추가로 0.5%를 더 받을 수 있어요.
        </Text>
        <Column style={styles.fields}>
          <BankAccountFields
            {...account}
            onChange={(changes) => setAccount((held) => ({ ...held, ...changes }))}
          />
        </Column>
        <Box style={styles.notice}>
          계좌 정보가 정확하지 않을 경우, 페이백 혜택을 받기 어려우니 반드시 정확한 계좌 정보를
          입력해주세요.
        </Box>
      </ScrollView>
      <TextButton
        title="위 계좌로 페이백 혜택 받기"
        disabled={!isReady}
        style={styles.footer}
        onPress={() => void send()}
      />
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  content: Style({ px: 16, pt: 8, pb: 32 }),
  title: Style({ t: 'h1-b', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', mt: 8, tColor: Color.Grayscale_6 }),
  fields: Style({ mt: 24, g: 8 }),
  notice: Style({ mt: 16 }),
  footer: Style({ px: 16, pt: 8, pb: 16 }),
};
