/*
 * Runs a card or account payment inside a web view and turns what happens there into app steps.
 * The page is built once as HTML and talks back in two ways: by messages, which announce an order,
 * a failure or a close, and by trying to open one of two end addresses. The order id from a
 * message must be known before the success address arrives, since that address counts only if it
 * names the same order and amount. A matching payment goes to `settle` from `usePaymentEnd`, whose
 * `unsettled` and `refusal` then decide whether `Unfinished` covers the page.
 */
import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { links } from '@/platform/links';
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { WebPage, type WebPageHandle } from '@/platform/webview';
import { isWebAddress } from '@/platform/webview/isWebAddress';
import type { LoginUser } from '@/records/user';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { UnopenedPage } from '@/ui/components/loaders/UnopenedPage';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { useWayOut } from '@/ui/components/web/useWayOut';

import type { ProviderPageParams } from '../params';
import { endAddresses, isAt, providerPage, readMessage, readPayment } from './providerPage';
import { Unfinished } from './Unfinished';
import { usePaymentEnd } from './usePaymentEnd';

interface Props {
  params: ProviderPageParams;
  user: LoginUser;
}

/**
 * Stands in only when `payAmount` is null or undefined; an amount of 0 is kept. The page and the
 * check in `onRequest` use the same result, so they can't disagree.
 */
const AMOUNT_WITHOUT_PARAM = 1000;

function Provider({ params, user }: Props) {
  const navigation = useAppNavigation();
  const { toast, showToast } = usePageToast();
  const end = usePaymentEnd(params, user.id, showToast);
  const { settle, unsettled, refusal, leave } = end;
  const amount = params.payAmount ?? AMOUNT_WITHOUT_PARAM;
  // Drawn once: a page made anew would lose what was chosen on it.
  const [html] = useState(() => providerPage(amount, user));
  const view = useRef<WebPageHandle>(null);
  // Kept from the 'paymentStarted' message for `onRequest`. While it is undefined, `readPayment`
  // accepts no address.
  const orderId = useRef<string>(undefined);
  // Set as soon as a payment is recognised, so that a failed load of the end address doesn't cover
  // the page with the retry view.
  const isTaken = useRef(false);
  const [isUnreachable, setUnreachable] = useState(false);
  const [isAway, setAway] = useState(false);
  // The cross stands on the app's own page, and an iPhone has no back key.
  useWayOut(Platform.OS === 'ios' && isAway ? 0 : undefined);

  function startAnew() {
    isTaken.current = false;
    setUnreachable(false);
    end.startAnew();
    view.current?.reload();
  }

  // Gives true for every address except the two ends, which are handled here and answered with
  // false. A success address that doesn't match the started order and amount settles nothing.
  function onRequest(address: string) {
    // Built from the same user id as in `providerPage`, so both sides arrive at the same text.
    const { success, fail } = endAddresses(user.id);
    if (isAt(address, fail)) navigation.goBack();
    else if (!isAt(address, success)) return true;
    else {
      const payment = readPayment(address, { orderId: orderId.current, amount });
      if (payment) {
        isTaken.current = true;
        void settle(payment);
      }
    }
    return false;
  }

  function onMessage(text: string, sender?: string) {
    // The pages of banks come and go in the same view.
    const message = isWebAddress(sender) ? undefined : readMessage(text);
    // 'paymentSuccess' has no branch here, because settling starts from the success address in
    // `onRequest`.
    if (message?.type === 'close') navigation.goBack();
    if (message?.type === 'paymentStarted') orderId.current = message.orderId;
    if (message?.type === 'paymentFailure') {
      showToast(`결제에 실패했습니다. ${message.message ?? ''}`);
    }
  }

  async function openApp(address: string) {
    // On the web the first test ends the function before any app is tried. Elsewhere the toast
    // appears only if `openOtherApp` reports no success.
    if (Platform.OS === 'web' || (await links.openOtherApp(address))) return;
    showToast(`${Platform.OS} 결제 실행에 실패했습니다`);
  }

  return (
    <PageView toast={toast} toastPosition={{ b: 80 }} style={Layout.noPadding}>
      <WebPage
        ref={view}
        html={html}
        cacheEnabled={false}
        sharesCookies
        onRequest={onRequest}
        onAppAddress={(address) => void openApp(address)}
        onAddressChange={(address) => setAway(isWebAddress(address))}
        onMessage={onMessage}
        // A phone that is busy may load the address at the end, which no host answers.
        onLoadEnd={(isReached) => setUnreachable(!isReached && !isTaken.current)}
      />
      {isUnreachable && (
        <View style={StyleSheet.absoluteFill}>
          <UnopenedPage onRetry={startAnew} />
        </View>
      )}
      {(unsettled || refusal) && (
        <Unfinished
          refusal={refusal}
          onRepeat={() => unsettled && void settle(unsettled)}
          onChoose={startAnew}
          onLeave={leave}
        />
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
  // `Provider` reads `user.id` at once and hands `onComplete` on, so both are checked before it is
  // mounted; the cast below rests on this check.
  if (!user || !isComplete) return <MissingPage />;
  return <Provider params={params as ProviderPageParams} user={user} />;
}
