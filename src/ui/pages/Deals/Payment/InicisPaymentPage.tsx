/*
 * Runs one payment inside a web view and hands its result to the caller. The page checks the
 * screen's parameters and the user, then Gateway shows the generated form and listens for a
 * message from the return address. A readable result goes through finish, which closes the page
 * and answers once. Anything that fails on the way ends in one of two messages, depending on
 * whether the return address had been reached.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { links } from '@/platform/links';
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { WebPage, type WebPageHandle } from '@/platform/webview';
import type { LoginUser } from '@/records/user';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageMessage } from '@/ui/components/layout/PageMessage';
import { PageView } from '@/ui/components/layout/PageView';
import { UnopenedPage } from '@/ui/components/loaders/UnopenedPage';
import { readLastPage, resultScript } from '@/ui/components/web/handOver';

import {
  type InicisPaymentResult,
  isPayment,
  type Payment,
  paymentPage,
  readResult,
  returnAddress,
} from './paymentForm';

interface Props {
  payment: Payment;
  user: LoginUser;
  onResult: (result: InicisPaymentResult) => void;
}

function Gateway({ payment, user, onResult }: Props) {
  const navigation = useAppNavigation();
  // Compared in full, query included, with what the web view reports, so it must be built from the
  // same payment and user as the form's P_NEXT_URL.
  const address = returnAddress(payment, user.id);
  // Drawn once: a page made anew would order once more.
  const [html] = useState(() => paymentPage(payment, user, new Date()));
  const view = useRef<WebPageHandle>(null);
  // The latest address the web view reported. A ref is enough, since it is read only when a load
  // ends and needs no new render.
  const shown = useRef<string>(undefined);
  const [failure, setFailure] = useState<'page' | 'result'>();

  // Offered only for a 'page' failure. The html state is untouched, so the form keeps the order
  // number it was first made with.
  function retry() {
    setFailure(undefined);
    view.current?.reload();
  }

  return (
    <>
      <WebPage
        ref={view}
        html={html}
        cacheEnabled={false}
        sharesCookies
        script={resultScript(`location.href === ${JSON.stringify(address)}`)}
        onAppAddress={(appAddress) => void links.openOtherApp(appAddress)}
        onAddressChange={(current) => (shown.current = current)}
        onMessage={(message, sender) => {
          const page = readLastPage(message, sender);
          // A message that cannot be read, or that comes from another address, is dropped without
          // showing a failure.
          if (page?.address !== address) return;
          const result = readResult(page.text);
          if (result) onResult(result);
          else setFailure('result');
        }}
        onLoadEnd={(isReached) => {
          // A failed load at the return address may follow a finished payment, so it counts as
          // 'result' and gets no retry; at any other address it is 'page'.
          if (!isReached) setFailure(shown.current === address ? 'result' : 'page');
        }}
      />
      {failure && (
        <View style={StyleSheet.absoluteFill}>
          {failure === 'page' ? (
            <UnopenedPage onRetry={retry} />
          ) : (
            // It may be paid: nothing here may pay once more.
            <PageMessage
              title="결제 결과를 확인하지 못했어요"
              text={'화면을 닫고\n다시 시도해주세요.'}
            >
              <TextButton title="닫기" onPress={navigation.goBack} />
            </PageMessage>
          )}
        </View>
      )}
    </>
  );
}

/** Takes a payment through the gateway's own pages. Closed by hand, it has no result. */
export default function InicisPaymentPage() {
  const navigation = useAppNavigation();
  const { onComplete, ...asked } = useScreenParams<'InicisPaymentPage'>();
  const { user } = useLoginUser({ required: false });
  const isDone = useRef(false);
  // Parameters that fail the check, such as a price of 0.5, leave this undefined, so no form is
  // made.
  const payment = isPayment(asked) ? asked : undefined;

  // Leaving is a navigation change, which may not happen while rendering, so it waits for the
  // effect.
  useEffect(() => {
    if (!payment) navigation.goBack();
  }, [payment, navigation]);

  const finish = (result: InicisPaymentResult) => {
    // The return page may speak more than once; a second goBack would close the screen beneath.
    // The ref changes at once, where state would wait for the next render.
    if (isDone.current) return;
    isDone.current = true;
    // Goes back before answering, so that a screen opened by onComplete is not the one that goBack
    // closes.
    navigation.goBack();
    onComplete?.(result);
  };
  return (
    <PageView style={Layout.noPadding}>
      {payment && user?.id && user.nickname && (
        <Gateway payment={payment} user={user} onResult={finish} />
      )}
    </PageView>
  );
}
