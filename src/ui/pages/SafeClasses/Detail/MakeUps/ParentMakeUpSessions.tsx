/*
 * Shows a parent either the requests still to be paid or the paid lessons to come. Both lists are
 * held whichever shows, since each chip takes its badge from the rows of its own list. Paying
 * opens the payment flow, whose callback reloads the requests.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowSession, EscrowTransaction } from '@/records/escrow';
import { classLists, useClassList } from '@/state/hooks/classLists';
import { openPayment } from '@/ui/pages/Payments';

import { ClassTabList } from '../ClassTabList';
import type { MakeUpTabProps } from './EscrowMakeUpSessionInfoTab';
import { PaidMakeUpSession, RequestedMakeUpSessions } from './ParentMakeUpSessionItem';
import { useMakeUpCategory } from './useMakeUpCategory';

/** A parent pays for make-up lessons, and sees which are to come. */
export function ParentMakeUpSessions({ classId, classInfo = {}, landingSub }: MakeUpTabProps) {
  const navigation = useAppNavigation();
  const requests = useClassList(classLists.wait_payment, classId);
  const paid = useClassList(classLists.in_scheduled, classId);
  // The keys must be the parent's category codes, by which a chip finds its list.
  const { category, chips } = useMakeUpCategory(
    false,
    { wait_payment: requests, in_scheduled: paid },
    landingSub,
  );
  const list = { header: chips, emptyTitle: category.emptyTitle, emptyText: category.emptyText };

  // Spread order matters: the offer and id of the class are fallbacks that the transaction's own
  // values replace.
  const pay = (transaction: EscrowTransaction) =>
    openPayment(
      navigation,
      { offer: classInfo.offer, ...transaction, class_: { id: classId, ...transaction.class_ } },
      () => void requests.reload(),
    );

  // Different keys make React mount a fresh list on a switch, so no state carries over.
  return category.code === 'wait_payment' ? (
    <ClassTabList<EscrowTransaction>
      key="requests"
      {...requests}
      {...list}
      renderItem={(item) => <RequestedMakeUpSessions transaction={item} onPress={pay} />}
    />
  ) : (
    <ClassTabList<EscrowSession>
      key="paid"
      {...paid}
      {...list}
      renderItem={(item) => <PaidMakeUpSession session={item} />}
    />
  );
}
