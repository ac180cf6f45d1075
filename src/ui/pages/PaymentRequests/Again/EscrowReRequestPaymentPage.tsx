/*
 * Lets a tutor correct the payment request for one class and ask again. The page checks its route
 * params, and ClassForm then takes a starting entry, a plan id and a use from classAgain and keeps
 * the edited entry in state. On confirm, classChangeOf turns that entry into one of three kinds of
 * change, and each kind goes to its own call of the modify hook. The same use steers the class
 * item, the heading and the choice of call, so what is drawn and what is sent agree.
 */
import { useState } from 'react';

import { useScreenParams } from '@/platform/navigation';
import { dropCall } from '@/state/changes/calls';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Column } from '@/ui/components/layout/Column';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { Text } from '@/ui/components/native';

import type { ClassAgainParams } from '../params';
import { EscrowClassMatchingItem } from '../Form/Classes/EscrowClassMatchingItem';
import { FeeNotes } from '../Form/Classes/FeeNotes';
import { useEscrowPaymentRequestModifyCancel } from '../shared/useEscrowPaymentRequestModifyCancel';
import { AgainForm, AgainNote } from './AgainForm';
import { classAgain, classChangeOf } from './classAgain';
import { CORRECT_AND_ASK } from './texts';
import { useAgainEnd } from './useAgainEnd';
import { ValidatePaymentRequest } from '../Form/validation';

function headingOf({ targetUser }: ClassAgainParams, month: number) {
  return {
    picture: AppAssets.images.illustration._100.complete,
    title: `${targetUser?.nickname ?? ''} 학부모님과 수업을 계속 진행할 예정이시라면 협의된 내용으로 수업정보를 수정하여 다시 ${month}개월 차 수업료 결제를 요청해주세요`,
    notes: <AgainNote>아래 입력한 내용의 수업정보로 수업료가 요청됩니다.</AgainNote>,
  };
}

function ClassForm(params: ClassAgainParams) {
  const { transaction, isReRequestNextPlanPayment, onModifyPaymentRequest } = params;
  const { user } = useLoginUser({ required: false });
  // Worked out once, when the form opens, and not set again. The plan that is modified thus stays
  // the one that the fields were filled from, even if the params change.
  const [{ start, planId, use }] = useState(() => classAgain(params));
  const [entry, setEntry] = useState(start);
  // Follows the edited entry. A plan without seq counts as 0, which both tests below treat like a
  // first month: the section title is shown, and the item is not told of a later month.
  const month = entry.plan?.seq ?? 0;

  const changes = useEscrowPaymentRequestModifyCancel({
    userId: user?.id,
    classId: transaction.class_?.id,
    planId,
    existingTransaction: transaction,
    ...useAgainEnd(onModifyPaymentRequest),
  });
  function send() {
    dropCall({ name: 'escrow_need_payment_request' });
    // An unanswered request gives 'nextPlan' or 'changeToNormal', any other gives 'refused'. The
    // last branch can do without a test because no fourth kind exists.
    const change = classChangeOf(entry, params, use);
    if (change.kind === 'nextPlan') void changes.modifyRequestNextPlanPayment(change);
    else if (change.kind === 'refused') void changes.modifyEscrowPlanPaymentRequest(change);
    else void changes.modifyRequestChangeToNormalEscrowClass(change.class_);
  }

  // A trial that turns into normal lessons takes the general heading, although it too is asked for
  // as a next plan.
  const isNextMonth = isReRequestNextPlanPayment && !use.isChangeToNormal;
  const heading = isNextMonth
    ? headingOf(params, start.plan?.seq ?? 0)
    : { title: CORRECT_AND_ASK, notes: <FeeNotes /> };
  const { subjects, plan } = entry;
  return (
    <AgainForm
      {...heading}
      failure={ValidatePaymentRequest({ subjects, plan }).systemMessage}
      onConfirm={send}
    >
      <Column style={styles.class}>
        {month <= 1 && (
          <Text role="heading" aria-level={2} style={styles.title}>
            수업 정보
          </Text>
        )}
        <EscrowClassMatchingItem
          item={start}
          index={0}
          onChange={setEntry}
          {...use}
          isReRequestNextPlanPayment={isReRequestNextPlanPayment && month > 1}
        />
      </Column>
    </AgainForm>
  );
}

/** A tutor corrects what was asked for one class, and asks again. */
export default function EscrowReRequestPaymentPage() {
  const { transaction, classItem, ...params } = useScreenParams<'EscrowReRequestPaymentPage'>();
  // Checked before ClassForm is drawn, since its state initializer reads the class and its hooks
  // the transaction on the first render.
  if (!transaction || !classItem) return <MissingPage />;
  return <ClassForm {...params} transaction={transaction} classItem={classItem} />;
}

const styles = {
  class: Style({ px: 16, py: 24 }),
  title: Style({ t: 'h3-b', mb: 16, tColor: Color.Grayscale_9 }),
};
