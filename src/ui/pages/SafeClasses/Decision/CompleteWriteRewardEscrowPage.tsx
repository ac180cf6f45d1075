/*
 * Shows the first lesson date and fee that a parent has decided on, and lets the parent change or
 * withdraw them. The values are merged from the offer, the trial class and the latest change, and
 * the server is asked where a class lacks one of them. Withdrawing goes to the class service when
 * there is a class id and to the offer service otherwise. Meanwhile usePaymentAsked watches for
 * the tutor's request and replaces this page once there is one.
 */
import { useState } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import { decisionOf } from '@/rules/class';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { EscrowLessonOfferApiService } from '@/services/EscrowLessonOfferApiService';
import { decisionWithdrawn } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { Section } from '@/ui/components/layout/Section';
import { askToWithdraw } from '@/ui/components/lessons/askToWithdraw';
import { Congratulations } from '@/ui/components/lessons/Congratulations';
import { DecisionCard } from '@/ui/components/lessons/DecisionCard';
import { PromiseRows } from '@/ui/components/lessons/PromiseRows';
import { PAYBACK_TO_ACCOUNT, promises } from '@/ui/components/lessons/promises';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView, Text } from '@/ui/components/native';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

import { decidedClassOf } from './decision';
import { usePaymentAsked } from './usePaymentAsked';

/** What a parent has decided, while the tutor has not asked for money. */
export default function CompleteWriteRewardEscrowPage() {
  const navigation = useAppNavigation();
  const { offer, isChangeToNormal, onChange } = useScreenParams<'CompleteWriteRewardEscrowPage'>();
  const { user } = useLoginUser({ required: false });
  const userId = user?.id;

  // Prefers the class that carries a decision; the first class is the fallback when none does.
  const trial = isChangeToNormal
    ? (decidedClassOf(offer?.classes) ?? offer?.classes?.[0])
    : undefined;
  const classId = trial?.id;
  const [changed, setChanged] = useState<LessonMatching>();
  // Later spreads win: the class's decision covers the offer's matching, and a change made on this
  // page covers both.
  const told = { ...offer?.matching, ...(isChangeToNormal && decisionOf(trial)), ...changed };

  // A fee of 0 counts as missing. Without a class id nothing is incomplete, because the query
  // below can only ask by class.
  const isIncomplete = classId !== undefined && (!told.firstLessonDate || !told.lessonFee);
  const { data: loaded, missing } = useSyncQuery(
    ['escrow_change_to_normal', userId, String(classId)],
    async ({ signal }) => {
      // `enabled` guards both assertions: isIncomplete implies a class id, and the user id is
      // checked beside it.
      const ids = { userId: userId!, classId: classId! };
      const answer = await EscrowLessonClassApiService.getChangeToNormalEscrowClass(ids, signal);
      return answer.isSuccess ? answer.matching : undefined;
    },
    { enabled: isIncomplete && userId !== undefined },
  );
  // The loaded answer counts only while something is missing. Once a change supplies both date and
  // fee, `told` is complete and an older answer can't cover it.
  const matching = isIncomplete ? { ...told, ...loaded } : told;

  const followTutor = usePaymentAsked(offer, classId);
  const { mutate: withdraw } = useSyncMutation('cancel_escrow_matching', async () => {
    // A trial whose class is unknown must stop here: the missing class id would otherwise send the
    // withdrawal to the offer service.
    if (!offer || userId === undefined || (isChangeToNormal && classId === undefined)) return;
    const answer = await (classId === undefined
      ? EscrowLessonOfferApiService.cancelEscrowMatching({ userId, offerId: offer.id })
      : EscrowLessonClassApiService.cancelchangeToNormalEscrowClass({ userId, classId }));
    if (!answer.isSuccess) {
      sayRefusal(answer);
      // The refusal may mean that the tutor has asked for money meanwhile, so that request is
      // looked up and opened. The records stay as they are.
      return followTutor();
    }
    decisionWithdrawn({ offer, classId }, matching.key);
    onChange?.();
    navigation.goBack();
  });

  // Tests the offer's own matching, since the merged one is an object even when there was nothing
  // to merge. It stands below the hooks, which must run on every render.
  if (offer?.id === undefined || !offer.matching) return <NoRecord />;
  // After a failed load the card would have gaps, so a retry is offered in its place.
  if (isIncomplete && missing) {
    return (
      <PageView>
        <NotLoaded {...missing} title="수업정보를 불러오지 못했어요" />
      </PageView>
    );
  }
  // The form starts from the merged values shown here, not from those the page was opened with.
  const change = () =>
    navigation.navigate('AddEscrowMatchingByParentPage', {
      isChangeToNormal: isChangeToNormal ?? false,
      offer: { ...offer, matching },
      matching: { ...matching, lessonFee: matching.lessonFee ?? 0 },
      classId,
      // The offer in the params stays as it was, so the new decision is kept in state to show it
      // here, and the opener gets it merged into the full matching.
      onComplete(decision) {
        setChanged(decision);
        onChange?.({ ...matching, ...decision });
      },
    });
  return (
    <PageView style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Congratulations />
        <DecisionCard
          firstLessonDate={matching.firstLessonDate}
          fee={matching.lessonFee}
          onChange={change}
          onWithdraw={() => askToWithdraw(navigation, () => void withdraw())}
        />
        <Section>
          <Text style={styles.title}>
            {'선생님이 수업료 결제를 요청하면\n수업정보를 확인하고 수업료를 결제해주세요.'}
          </Text>
          <Text style={styles.text}>수업료가 결제되면 선생님과의 안심결제 수업이 시작됩니다.</Text>
          <Text role="heading" aria-level={2} style={styles.subtitle}>
            안심결제 수업이 시작되면!
          </Text>
          <PromiseRows rows={promises(PAYBACK_TO_ACCOUNT)} />
        </Section>
      </ScrollView>
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0, bgColor: Color.Grayscale_1 }),
  content: Style({ g: 8 }),
  title: Style({ t: 'h3-m', tx: 'center', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
  subtitle: Style({ t: 'h3-m', mt: 12, tColor: Color.Grayscale_9 }),
};
