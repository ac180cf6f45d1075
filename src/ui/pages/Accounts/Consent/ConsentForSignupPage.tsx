/*
 * Collects the consents needed before signup and sends the member on to the next step. The ticks
 * are kept here as one record, while the list and its rules come from consents; each row shows one
 * entry of that record. Agreeing passes the phone number, the marketing answer and addOtherAccount
 * along as parameters, and nothing is saved on this page.
 */
import { useAtomValue } from 'jotai';
import { useState } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { LoginUserState } from '@/state/atoms/session';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';

import { CollectionNotice } from './CollectionNotice';
import { consents, hasAll, hasRequired, type Ticks, toggleAll } from './consents';
import { SelectableItem } from './SelectableItem';

export default function ConsentForSignupPage() {
  const navigation = useAppNavigation();
  const { phoneNumber = '', addOtherAccount } = useScreenParams<'ConsentForSignupPage'>();
  const { toast, showToast } = usePageToast();
  const user = useAtomValue(LoginUserState);
  // Starts without keys, and a missing key counts as not ticked. Both the single rows and the row
  // for all write to this record, so they stay in step.
  const [ticks, setTicks] = useState<Ticks>({});
  // Includes the optional marketing consent, so the row for all can be unticked while agreeing is
  // already possible.
  const isComplete = hasAll(ticks);

  const agree = () => {
    // The button can be pressed even when a required tick is missing, and is merely paler then.
    // This check is what stops the member, and the toast says why.
    if (!hasRequired(ticks)) return showToast('필수항목을 모두 체크해주세요.');
    // The marketing key may be missing, so it is turned into a plain boolean for the next page.
    const params = { phoneNumber, marketingConsented: !!ticks.marketing, addOtherAccount };
    // Beside the account of a student or parent there is room for a tutor's only.
    const isTutorNext = addOtherAccount && user?.userRole !== 'tutor';
    // With addOtherAccount, a tutee goes straight to SignupTutorPage, while a tutor gets the type
    // page, which then offers just parent and student. A first signup reaches the type page with
    // all three. A missing user counts as not being a tutor.
    navigation.navigate(isTutorNext ? 'SignupTutorPage' : 'SelectSignupAccountTypePage', params);
  };

  return (
    <PageView toast={toast} toastPosition={{ b: 60 }}>
      <ScrollView style={styles.body}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {addOtherAccount ? '새로운 계정을 만들어 볼까요?' : '벨모과외가 처음이시네요!'}
        </Text>
        <Text style={styles.explanation}>이용약관에 동의해주세요.</Text>
        <SelectableItem
          title="약관에 모두 동의"
          selected={isComplete}
          onChange={() => setTicks(toggleAll)}
          style={[styles.all, isComplete && styles.allTicked]}
          textStyle={isComplete && { color: Color.ZuzodiRizuz }}
        />
        {consents.map(({ key, name, isRequired, ...consent }) => (
          <SelectableItem
            key={key}
            title={`(${isRequired ? '필수' : '선택'}) ${name}`}
            selected={!!ticks[key]}
            onChange={(selected) => setTicks({ ...ticks, [key]: selected })}
            onViewPress={
              'uri' in consent
                ? () => OpenCommonWebviewPage(navigation, { uri: consent.uri, title: name })
                : undefined
            }
            style={styles.item}
          />
        ))}
        <CollectionNotice />
      </ScrollView>
      <TextButton
        title="동의하기"
        buttonColor={hasRequired(ticks) ? Color.ZuzodiRizuz : Color.ZuzodiRizuz_L1}
        style={styles.button}
        onPress={agree}
      />
    </PageView>
  );
}

const styles = {
  body: { flex: 1 },
  title: Style({ t: 'h1-b', mt: 8, tColor: Color.Grayscale_9 }),
  explanation: Style({ t: 'b1-r', mt: 4, mb: 20, tColor: Color.Grayscale_6 }),
  all: Style({ px: 12, py: 4, mb: 8, r: 8, b: 1 }),
  allTicked: { borderColor: Color.ZuzodiRizuz, backgroundColor: Color.VelmosBlue_L3 },
  item: Style({ px: 12 }),
  button: { marginTop: 12 },
};
