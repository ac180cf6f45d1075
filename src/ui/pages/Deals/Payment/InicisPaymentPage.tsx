import { useEffect, useRef, useState } from 'react';

import { links } from '@/platform/links';
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { WebPage } from '@/platform/webview';
import type { LoginUser } from '@/records/user';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { resultScript } from '@/ui/components/web/handOver';
import { Utility } from '@/utils/Utility';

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
  const address = returnAddress(payment, user.id);
  // Drawn once: a page made anew would order once more.
  const [html] = useState(() => paymentPage(payment, user, new Date()));
  return (
    <WebPage
      html={html}
      cacheEnabled={false}
      sharesCookies
      script={resultScript(`location.href === ${JSON.stringify(address)}`)}
      onAppAddress={(appAddress) => void links.openOtherApp(appAddress)}
      onMessage={(text, sender) => {
        if (sender !== address) return;
        const result = readResult(text);
        if (result) onResult(result);
        // The page itself is white by then.
        else Utility.NormalToast('결제 결과를 확인하지 못했어요. 화면을 닫고 다시 시도해주세요.');
      }}
    />
  );
}

/** Takes a payment through the gateway's own pages. Closed by hand, it has no result. */
export default function InicisPaymentPage() {
  const navigation = useAppNavigation();
  const { onComplete, ...asked } = useScreenParams<'InicisPaymentPage'>();
  const { user } = useLoginUser({ required: false });
  const isDone = useRef(false);
  const payment = isPayment(asked) ? asked : undefined;

  useEffect(() => {
    if (!payment) navigation.goBack();
  }, [payment, navigation]);

  const finish = (result: InicisPaymentResult) => {
    if (isDone.current) return;
    isDone.current = true;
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
