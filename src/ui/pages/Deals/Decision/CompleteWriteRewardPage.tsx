/*
 * Shows what was decided and lets the student or parent change or withdraw it. The deal comes from
 * the route, the record store or the server, and the page redraws when the stored records change.
 * News in the chat room starts a fresh load, changes go through the form page, and the results of
 * both form and withdrawal are passed to the opener's onChange.
 */
import { useAtomValue } from 'jotai';

import { useRoomNews } from '@/contexts/LiveChat';
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { LessonMatching, MatchingState } from '@/records/matching';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { LoginUserIDState } from '@/state/atoms/session';
import { loadRecords } from '@/state/queries/loadRecords';
import { matchings, offers, useRecord } from '@/state/records';
import { Color, Style } from '@/theme';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { askToWithdraw } from '@/ui/components/lessons/askToWithdraw';
import { Congratulations } from '@/ui/components/lessons/Congratulations';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView } from '@/ui/components/native';

import { useDeal } from '../shared/useDeal';
import { AfterRegistration, DeniedByTutor } from './AfterRegistration';
import { DecisionSummary } from './DecisionSummary';
import { useWithdrawal } from './useWithdrawal';
import { isDenied } from '../shared/dealState';

/** What a student or parent has decided, while the tutor has not registered the deal. */
export default function CompleteWriteRewardPage() {
  const navigation = useAppNavigation();
  const { offer, changedNormalKey, isChangeToNormal, onChange } =
    useScreenParams<'CompleteWriteRewardPage'>();
  const userId = useAtomValue(LoginUserIDState);
  const offerId = offer?.id;
  const key = offer?.matching?.key;
  // After a reload of the browser the page knows no more than the names of offer and deal.
  const decided = offer?.matching?.firstLessonDate ? offer.matching : undefined;
  // With a dated deal in hand useDeal gets neither its key nor the offer id. A deal with key 5 but
  // no date is looked up by both. A changedNormalKey goes first in either case.
  const loaded = useDeal({
    matchingKey: changedNormalKey ?? (decided ? undefined : key),
    offerId: decided ? undefined : offerId,
  });
  // The stored record comes before the one from the route, which stays as it was when the page
  // opened.
  const own = useRecord(matchings, key) ?? decided;
  const { missing } = loaded;
  // The deal at hand fills in only while a load is still open. Once loading has ended without a
  // deal, or has failed, it is dropped, and the page shows NoRecord or NotLoaded instead of
  // outdated terms.
  const deal = loaded.deal ?? (loaded.isLoaded || missing ? undefined : own);
  const told = useRecord(offers, offerId) ?? offer;
  // The tutor may register the deal while the page stands here, or deny it.
  useRoomNews(told?.chatRoomId, () => {
    if (offerId === undefined) return;
    const load = () => LessonOfferApiService.GetMatching({ userId, offerId });
    // The answer goes to the matchings store, which useRecord reads, so nothing here has to wait
    // for it.
    void loadRecords({ matching: matchings }, load);
  });

  const change = (toForm: LessonMatching) => {
    if (!offer) return;
    // The offer carries the deal shown here, while toForm goes in as matching, which the form page
    // prefers when it works out what was known.
    navigation.navigate('AddLessonMatchingByTuteeParentPage', {
      offer: { ...offer, matching: deal },
      matching: toForm,
      isChangeToNormal: isChangeToNormal ?? false,
      onComplete: (matching: LessonMatching, state: MatchingState) => onChange?.(matching, state),
    });
  };

  // Has to run before the early returns, as hooks must not be skipped. Offer and deal may still be
  // undefined, and then a withdrawal sends nothing.
  const withdraw = useWithdrawal(offerId, deal, onChange);
  if (missing) {
    return (
      <PageView>
        <NotLoaded {...missing} title="수업정보를 불러오지 못했어요" />
      </PageView>
    );
  }
  // Failures are dealt with above, so a missing deal is either truly absent, once loading is done,
  // or still on its way, which the next line shows as an empty page.
  if (!offerId || (!deal && loaded.isLoaded)) return <NoRecord />;
  if (!deal) return <PageView />;
  return (
    <PageView style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        {isDenied(deal, told) ? <DeniedByTutor /> : <Congratulations />}
        <DecisionSummary
          deal={deal}
          onChange={change}
          onWithdraw={() => askToWithdraw(navigation, () => void withdraw())}
        />
        {!isDenied(deal, told) && <AfterRegistration isRegistered={!!deal.completedAt} />}
      </ScrollView>
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0, bgColor: Color.Grayscale_1 }),
  content: Style({ g: 8 }),
};
