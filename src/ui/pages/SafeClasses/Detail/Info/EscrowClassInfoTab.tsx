/*
 * Puts together the tab on how a class stands: banner, a waiting payment if it is the tutor's
 * turn, the plan, facts, review prompt, settlement and history. It gathers the class, its journals
 * and the other party once and hands them on as one `part`, so the sections work from the same
 * data. The class and the reports are loaded by separate hooks and joined by journalsOf.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { counterpartOf } from '@/rules/class';
import { journalsOf } from '@/rules/journal';
import { classLists, useClassList } from '@/state/hooks/classLists';
import { useEscrowClass } from '@/state/hooks/useEscrowClass';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { type HeaderTabBodyProps, TabScrollView } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';

import { tutorsTurnOf } from '../classDetail';
import { EscrowHistoryWaitingPaymentItem } from '../../Waiting/EscrowHistoryWaitingPaymentItem';
import { ClassFacts } from './ClassFacts';
import { RequestedPlan } from './RequestedPlan';
import { ReviewPrompt } from './ReviewPrompt';
import { Settlement } from './Settlement';
import { StatusBanner } from './StatusBanner';
import { TransactionHistory } from './TransactionHistory';
import type { ClassPart } from './types';

interface Props extends HeaderTabBodyProps {
  classId: Id;
}

/** How a class stands, what comes next, and what was paid. */
export function EscrowClassInfoTab({ classId, showToast }: Props) {
  const { isTutor } = useLoginUser({ required: false });
  const { class_, reload } = useEscrowClass(classId);
  // A refusal of the reports is told in the page's toast and does not keep the rest of the tab
  // from showing.
  const { rows } = useClassList(classLists.reports, classId, { onRefused: showToast });
  // Joined again only when the class or the rows change, so the sections get the same array on
  // other renders. Without a class there is nothing to join, hence the empty list.
  const journals = useMemo(() => (class_ ? journalsOf(class_, rows) : []), [class_, rows]);
  // Has to stay below useMemo and the other hooks. Nothing is drawn here in place of the class,
  // neither a loader nor an error.
  if (!class_) return null;

  const counterpart = counterpartOf(class_, { isTutor });
  // Holds more than a yes or no: for a tutor it is the result of tutorsTurnOf, which becomes the
  // `item` of the payment entry below. For a parent it is false and the entry is left out.
  const tutorsTurn = isTutor && tutorsTurnOf(class_);
  const part: ClassPart = { class_, journals, isTutor, counterpart, showToast };
  // The payment entry calls `reload` to refresh its items, so the class is fetched again and every
  // section follows from the new one.
  return (
    <TabScrollView style={styles.page}>
      <StatusBanner {...part} />
      <View style={styles.sections}>
        {tutorsTurn && (
          <EscrowHistoryWaitingPaymentItem
            isTutor
            item={tutorsTurn}
            showToast={showToast}
            handleRefreshItems={() => void reload()}
          />
        )}
        <RequestedPlan {...part} />
        <ClassFacts {...part} />
        <ReviewPrompt isTutor={isTutor} />
        <Settlement {...part} />
        <TransactionHistory {...part} />
      </View>
    </TabScrollView>
  );
}

const styles = {
  page: { backgroundColor: Color.Grayscale_1 },
  sections: Style({ g: 8 }),
};
