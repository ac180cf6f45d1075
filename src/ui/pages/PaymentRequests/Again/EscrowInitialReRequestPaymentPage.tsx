/*
 * Lets a tutor edit the classes of a payment request that was already made and send it again. The
 * page checks its parameters first and hands them to an inner form, which holds the entries and
 * sends them once the tutor has confirmed. What happens after sending comes from useAgainEnd,
 * built on the callback of whoever opened the page.
 */
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { useScreenParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { MissingPage } from '@/ui/components/layout/MissingPage';

import type { FirstRequestAgainParams } from '../params';
import { ClassEntries, useClassEntries } from '../Form/Classes/ClassEntries';
import { FeeNotes } from '../Form/Classes/FeeNotes';
import { useEscrowPaymentRequestModifyCancel } from '../shared/useEscrowPaymentRequestModifyCancel';
import { AgainForm } from './AgainForm';
import { CORRECT_AND_ASK } from './texts';
import { useAgainEnd } from './useAgainEnd';

function ClassesForm({ transaction, classItems, onModifyPaymentRequest }: FirstRequestAgainParams) {
  const { user } = useLoginUser({ required: false });
  // One ref for two users: the form attaches it to its scroll view, and the class entries receive
  // it to reach that same view.
  const page = useRef<ScrollViewInstance>(null);
  // Starts from a copy of the list, so adding or removing an entry does not alter the array in the
  // screen's parameters.
  const { entries, setEntries, failure } = useClassEntries(() => [...classItems]);
  const { modifyRequestClassPlanPayment } = useEscrowPaymentRequestModifyCancel({
    userId: user?.id,
    offerId: transaction.offer?.id,
    existingTransaction: transaction,
    ...useAgainEnd(onModifyPaymentRequest),
  });
  return (
    <AgainForm
      ref={page}
      title={CORRECT_AND_ASK}
      notes={<FeeNotes />}
      failure={failure}
      onConfirm={() => void modifyRequestClassPlanPayment(entries)}
    >
      <ClassEntries
        entries={entries}
        setEntries={setEntries}
        fresh={() => ({ lessonType: 'normal' })}
        page={page}
      />
    </AgainForm>
  );
}

/** A tutor corrects the first request of a consultation, which may be for several classes. */
export default function EscrowInitialReRequestPaymentPage() {
  const { transaction, classItems, ...params } =
    useScreenParams<'EscrowInitialReRequestPaymentPage'>();
  // An empty list counts as missing too. Checking here, outside the form, lets the form's hooks
  // rely on a transaction and at least one class.
  if (!transaction || !classItems?.length) return <MissingPage />;
  return <ClassesForm {...params} transaction={transaction} classItems={classItems} />;
}
