/*
 * Shows one academy under two tabs, its job offers and its own details, with a head above them.
 * The id from the screen params decides whether there is a page at all; the academy passed with it
 * is drawn until the loaded one replaces it. Both tabs get the same academy object from here, so
 * they change together when the answer arrives.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { Academy } from '@/records/academy';
import { AcademyApiService } from '@/services/AcademyApiService';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { RecordHead } from '@/ui/components/layout/RecordHead';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { HeaderTabView } from '@/ui/layouts/TabView';

import { JobButtons } from '../shared/JobButtons';
import { AcademyInformationTab } from './AcademyInformationTab';
import { AcademyJobOfferListTab } from './AcademyJobOfferListTab';

export default function AcademyDetailPage() {
  const { academy } = useScreenParams<'AcademyDetailPage'>();
  const academyId = academy?.academy_id;
  // The id is settled here, before the query below uses it in its key.
  return academyId === undefined ? <NoRecord /> : <AcademyPage academyId={academyId} />;
}

/** An academy, with all the jobs that it offers. */
function AcademyPage({ academyId }: { academyId: string }) {
  const navigation = useAppNavigation();
  const params = useScreenParams<'AcademyDetailPage'>();
  const { toast, showToast } = usePageToast();
  // Until there is loaded data, the academy from the opener stands in. It may hold no more than
  // its id, which is why `isKnown` looks for a name.
  const { data: academy = params.academy, missing } = useSyncQuery<Academy>(
    ['Academy', academyId],
    async ({ signal }) => {
      const answer = await AcademyApiService.GetDetail<Academy>(academyId, signal);
      // Success without an item counts as refused as well, and a refusal hides the tabs even if
      // the opener gave a name.
      return answer.isSuccess && answer.item ? answer.item : refused(answer);
    },
  );
  // The array stays the same one until the academy changes, so a render for a toast doesn't hand
  // new tab items to the view.
  const tabs = useMemo(
    () => [
      { name: '공고 목록', contentTab: AcademyJobOfferListTab, tabProps: { academyId, academy } },
      { name: '학원 정보', contentTab: AcademyInformationTab, tabProps: { academy } },
    ],
    [academyId, academy],
  );
  // After a reload of the browser only its id is known. One that is gone tells nothing any more.
  const isKnown = academy?.name !== undefined && !missing?.refusal;
  // The buttons stand outside the `isKnown` check and are there while the academy still loads.
  // Their `academy_id` is set after the spread, so it is present even when `academy` is undefined.
  // On a block the opener is told first and the page left second, so `onDelete` has been called
  // before the screen beneath returns.
  return (
    <PageView toast={toast} style={Layout.noPadding}>
      <JobButtons
        jobOfferId={params.jobOfferId}
        academy={{ ...academy, academy_id: academyId }}
        onBlocked={() => {
          params.onDelete?.();
          navigation.goBack();
        }}
      />
      {isKnown ? (
        <HeaderTabView
          tabItems={tabs}
          tabHeader={<AcademyHead {...academy} />}
          showToast={showToast}
        />
      ) : (
        missing && <NotLoaded {...missing} title="학원을 불러오지 못했어요" />
      )}
    </PageView>
  );
}

/**
 * With `pointerEvents` at none the head takes no touches, neither on the picture nor on the texts.
 * The empty default covers an academy whose name is undefined.
 */
const AcademyHead = ({ name = '', state_name, city_name, logo_url }: Academy) => (
  <View pointerEvents="none" style={styles.head}>
    <RecordHead
      title={name}
      picture={
        <UrlImage
          url={logo_url}
          width={120}
          height={80}
          radius={8}
          resizeMode="contain"
          defaultSource={AppAssets.images.thumbnail._3_by_2.lg}
        />
      }
    >
      <Text style={styles.place}>{[state_name, city_name].filter(Boolean).join(' ')}</Text>
    </RecordHead>
  </View>
);

const styles = {
  head: Style({ p: 16 }),
  place: Style({ t: 'b1-r' }),
};
