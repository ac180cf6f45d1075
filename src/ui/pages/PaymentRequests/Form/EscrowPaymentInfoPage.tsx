/*
 * Leads a tutor through two steps, the bank account and then the content of the request. The
 * entries from the last step go to confirm, which checks them and opens PaymentRequestModal; only
 * its onConfirm sends them. StepView reports the current step back, and the header follows it.
 * Leaving by the close button or back out of the steps asks first, as the input is lost.
 */
import { useLayoutEffect, useState } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { StepView } from '@/ui/components/steps/StepView';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { EscrowPaymentBankInfoStepView } from '../Account/EscrowPaymentBankInfoStepView';
import { contentSteps } from './contentSteps';
import type { RequestEntry } from '../shared/sendRequest';
import { contentStepOf, hasParentDecided } from './requestForm';
import { useRequestPayment } from './useRequestPayment';
import { ValidateRequestContent } from './validation';

/** A tutor asks for money: first where it goes to, then what it is for. */
export default function EscrowPaymentInfoPage() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'EscrowPaymentInfoPage'>();
  const { toast, showToast } = usePageToast();
  // Follows StepView through onCurrentStep; setting it here would not move the steps.
  const [step, setStep] = useState(0);
  const send = useRequestPayment(params);
  const { class_, isInitialPaymentRequest, isChangeToNormal, isMakeupSession } = params;

  // A layout effect, so that the header changes before the new step is painted. The first step
  // shows no back button.
  useLayoutEffect(() => {
    navigation.setOptions({ headerBackVisible: step > 0 });
  }, [navigation, step]);

  // Has to come after the hooks, which React needs in the same order on every render. Below it
  // class_ is known to be there.
  if (!class_) return <MissingPage />;

  // goOn is what happens once leaving is confirmed; without one the page goes back.
  const leave = (goOn = navigation.goBack) =>
    ShowAlertDialog(navigation, {
      title: '결제 요청 화면을 나갈까요?',
      description: '작성 중이던 내용은 삭제되며 복구가 불가능합니다.',
      cancelTitle: '계속 작성하기',
      buttonTitle: '나가기',
      onButtonPress: goOn,
    });

  // A failure ends in a toast and the modal does not open. A missing make-up flag counts as false,
  // so the fee is then looked for in the plan itself and not in its sessions.
  function confirm(entries: RequestEntry[]) {
    const { systemMessage } = ValidateRequestContent(entries, !!isMakeupSession);
    if (systemMessage) return showToast(systemMessage);
    navigation.navigate('PaymentRequestModal', { onConfirm: () => send(entries) });
  }

  // Serves both as the step's name and as the key of its component, so the two cannot drift apart.
  const contentStep = contentStepOf(params);
  const props = {
    showToast,
    classItem: class_,
    parentMakeDecisionFirst: hasParentDecided(class_),
    isInitialPaymentRequest,
    isChangeToNormal,
    isMakeupSession,
  };
  return (
    <PageView withKeyboard style={styles} toast={toast} toastPosition={{ b: 76 }}>
      <HeaderAction icon="close" name="닫기" onPress={leave} />
      <StepView<RequestEntry[]>
        items={[
          { name: 'SettlementBankInfo', component: EscrowPaymentBankInfoStepView, props },
          { name: contentStep, component: contentSteps[contentStep], props },
        ]}
        processosBarEnabled={false}
        onNavigationBack={leave}
        onCurrentStep={setStep}
        onComplete={confirm}
      />
    </PageView>
  );
}

const styles = { padding: 0 };
