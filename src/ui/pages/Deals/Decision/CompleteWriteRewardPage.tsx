import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { LessonMatching, MatchingState } from '@/records/matching';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { decisionWithdrawn } from '@/state/changes/offers';
import { useBusyWhile } from '@/state/queries/useBusyWhile';
import { useSaveOnce } from '@/state/queries/useSaveOnce';
import { matchings, useRecord } from '@/state/records';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { PageView } from '@/ui/components/layout/PageView';
import { Section } from '@/ui/components/layout/Section';
import { ScrollView, Text } from '@/ui/components/native';

import { NoDeal } from '../shared/NoDeal';
import { useDeal } from '../shared/useDeal';
import { AfterRegistration } from './AfterRegistration';
import { DecisionSummary } from './DecisionSummary';

/** What a student or parent has decided, while the tutor has not registered the deal. */
export default function CompleteWriteRewardPage() {
  const navigation = useAppNavigation();
  const { userId, offer, changedNormalKey, isChangeToNormal, onChange } =
    useScreenParams<'CompleteWriteRewardPage'>();
  const offerId = offer?.id;
  const isKnown = !!offer?.matching;
  const loaded = useDeal({
    userId,
    matchingKey: changedNormalKey,
    // After a reload of the browser the page knows the offer alone.
    offerId: isKnown ? undefined : offerId,
  });
  const own = useRecord(matchings, offer?.matching?.key) ?? offer?.matching;
  const deal = loaded.isLoaded || loaded.isLoading ? loaded.deal : own;
  useBusyWhile(loaded.isLoading && !deal);

  const change = (toForm: LessonMatching) => {
    if (!userId || !offer) return;
    navigation.navigate('AddLessonMatchingByTuteeParentPage', {
      userId,
      offer: { ...offer, matching: deal },
      matching: toForm,
      isChangeToNormal: isChangeToNormal ?? false,
      onComplete: (matching: LessonMatching, state: MatchingState) => onChange?.(matching, state),
    });
  };

  const withdraw = useSaveOnce('CancelMatching', async () => {
    if (!offerId || !deal) return false;
    const { isSuccess, matching } = await LessonOfferApiService.CancelMatching({ offerId });
    if (!isSuccess || !matching) return false;
    const { rewardBankName, rewardBankAccountHolder, rewardBankAccountNumber } = deal;
    // Who decides anew does not have to look for the account again.
    const left = {
      ...matching,
      rewardBankName,
      rewardBankAccountHolder,
      rewardBankAccountNumber,
    };
    const state = decisionWithdrawn(offerId, deal.key, left);
    onChange?.(left, state);
    navigation.goBack();
    return true;
  });
  const askToWithdraw = () =>
    ShowAlertDialog(navigation, {
      title: '이 선생님과의 과외 결정을 취소하시겠어요?',
      description: '입력했던 과외 정보가 모두 삭제됩니다.',
      buttonTitle: '결정 취소',
      cancelTitle: '닫기',
      onButtonPress: () => void withdraw(),
    });

  if (!offerId || (!deal && !loaded.isLoading)) return <NoDeal />;
  if (!deal) return <PageView />;
  return (
    <PageView style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Section style={styles.top}>
          <SizedImage source={AppAssets.images.illustration._100.applause} size={80} />
          <Text role="heading" aria-level={1} style={styles.title}>
            {'축하드려요!\n원하는 선생님을 찾으셨네요'}
          </Text>
        </Section>
        <DecisionSummary deal={deal} onChange={change} onWithdraw={askToWithdraw} />
        <AfterRegistration />
      </ScrollView>
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0, bgColor: Color.Grayscale_1 }),
  content: Style({ g: 8 }),
  top: Style({ item: 'center' }),
  title: Style({ t: 'h1-b', tx: 'center', tColor: Color.Grayscale_9 }),
};
