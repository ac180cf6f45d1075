/*
 * Lets a tutor edit the settlement account that is already on file. useAccountForm supplies the
 * loaded account and the edited form, ValidateAccountChange compares the two on each render, and
 * the button either tells the first failure or sends the form. The outcome is shown in a success
 * or a failure sheet. The holder's name is shown but stays closed to editing here.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import {
  ChangeAccountInfoFailureBottomSheet,
  ChangeAccountInfoSuccessBottomSheet,
} from '@/ui/components/sheets/confirmOpeners';
import { DotText } from '@/ui/components/text/DotText';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { ValidateAccountChange } from './settlementAccount';
import { AccountRows } from './AccountRows';
import { useAccountForm } from './useAccountForm';

/**
 * Each text is also its own React key, so no two may be equal.
 */
const NOTICES = [
  '아래의 계좌로 수업료가 정산되니 본인 명의의 계좌번호를 정확히 입력해주세요.',
  '수업료 정산계좌는 학부모님에게 노출되지 않아요.',
  '정산 계좌는 1개만 등록 가능하며, 진행중인 모든 안심결제 수업료가 입력하신 계좌번호로 정산됩니다.',
];

/** Where a tutor's fees go from now on. */
export default function ChangeTutorEscrowAccountPage() {
  const navigation = useAppNavigation();
  const { toast, showToast } = usePageToast();
  // `held` stays as the server gave it while `form` carries the edits. Both are needed: the check
  // for a change compares them, and the request sends `held` along as `opened`.
  const { held, missing, form, change, refuse, registerEscrowTutorAccount } = useAccountForm({
    showToast,
    onChangeSuccess: () => ChangeAccountInfoSuccessBottomSheet(navigation),
    onChangeFailure: () => ChangeAccountInfoFailureBottomSheet(navigation),
  });
  // With nothing edited, the form equals the held account, so `isSuccess` is false and the message
  // says that nothing has changed. The button then looks disabled but can still be pressed, which
  // is how the tutor gets to read that message.
  const { isSuccess, systemMessage } = ValidateAccountChange(held, form);
  return (
    <PageView
      title="정산계좌 변경"
      withKeyboard
      style={styles.page}
      toast={toast}
      toastPosition={{ b: 60 }}
    >
      <ScrollView style={Layout.fit}>
        <Column style={styles.notices}>
          {NOTICES.map((notice) => (
            <DotText key={notice}>{notice}</DotText>
          ))}
        </Column>
        <AccountRows
          held={held}
          missing={missing}
          form={form}
          isHolderOpen={false}
          onChange={change}
          refuse={refuse}
        />
      </ScrollView>
      <TextButton
        title="변경"
        style={styles.button}
        disabled={!isSuccess}
        disabledButtonPressable
        onPress={() =>
          systemMessage
            ? refuse(systemMessage)
            : void registerEscrowTutorAccount({ account: form, opened: held })
        }
      />
    </PageView>
  );
}

const styles = {
  page: { padding: 0 },
  notices: Style({ px: 16, py: 16, g: 8, bgColor: Color.Grayscale_1 }),
  button: Style({ px: 16, pt: 12, pb: 16 }),
};
