import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { links } from '@/platform/links';
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { WebPage } from '@/platform/webview';
import { isWebAddress } from '@/platform/webview/isWebAddress';
import type { LoginUser } from '@/records/user';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { quiet } from '@/ui/components/buttons/looks';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageMessage } from '@/ui/components/layout/PageMessage';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import type { ProviderPageParams } from '../params';
import { endAddresses, isAt, providerPage, readMessage, readPayment } from './providerPage';
import { usePaymentEnd } from './usePaymentEnd';

interface Props {
  params: ProviderPageParams;
  user: LoginUser;
}

const AMOUNT_WITHOUT_PARAM = 1000;

function Provider({ params, user }: Props) {
  const navigation = useAppNavigation();
  const { toast, showToast } = usePageToast();
  const { settle, unsettled, leave } = usePaymentEnd(params, user.id, showToast);
  const amount = params.payAmount ?? AMOUNT_WITHOUT_PARAM;
  // Drawn once: a page made anew would lose what was chosen on it.
  const [html] = useState(() => providerPage(amount, user));
  const orderId = useRef<string>(undefined);

  function onRequest(address: string) {
    const { success, fail } = endAddresses(user.id);
    if (isAt(address, fail)) navigation.goBack();
    else if (!isAt(address, success)) return true;
    else {
      const payment = readPayment(address, { orderId: orderId.current, amount });
      if (payment) void settle(payment);
    }
    return false;
  }

  function onMessage(text: string, sender?: string) {
    // The pages of banks come and go in the same view.
    const message = isWebAddress(sender) ? undefined : readMessage(text);
    if (message?.type === 'close') navigation.goBack();
    if (message?.type === 'paymentStarted') orderId.current = message.orderId;
    if (message?.type === 'paymentFailure') {
      showToast(`결제에 실패했습니다. ${message.message ?? ''}`);
    }
  }

  async function openApp(address: string) {
    if (Platform.OS === 'web' || (await links.openOtherApp(address))) return;
    showToast(`${Platform.OS} 결제 실행에 실패했습니다`);
  }

  return (
    <PageView toast={toast} toastPosition={{ b: 80 }} style={Layout.noPadding}>
      <WebPage
        html={html}
        cacheEnabled={false}
        sharesCookies
        onRequest={onRequest}
        onAppAddress={(address) => void openApp(address)}
        onMessage={onMessage}
      />
      {unsettled && (
        <View style={StyleSheet.absoluteFill}>
          <PageMessage
            title="결제를 마치지 못했어요"
            text={'인터넷 연결을 확인하고\n다시 시도해 주세요.'}
          >
            <TextButton title="다시 시도" onPress={() => void settle(unsettled)} />
            <TextButton title="나가기" {...quiet} onPress={leave} />
          </PageMessage>
        </View>
      )}
    </PageView>
  );
}

/** The payment provider's page. Closed by hand, nothing is paid. */
export default function TossPaymentPage() {
  const params = useScreenParams<'TossPaymentPage'>();
  const { user } = useLoginUser({ required: false });
  const { isReIssue, acceeptedIds = [], onComplete } = params;
  // An answer that accepts nothing would refuse what is being paid.
  const isComplete = !!onComplete && (isReIssue || acceeptedIds.length > 0);
  if (!user || !isComplete) return <MissingPage />;
  return <Provider params={params as ProviderPageParams} user={user} />;
}
