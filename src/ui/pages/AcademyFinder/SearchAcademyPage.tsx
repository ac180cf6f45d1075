/*
 * Lets a member pick a region and lists the partner academies of its city. `useRegion` supplies
 * the regions and the current choice; the filter button opens the city picker, which hands its
 * result back through `setRegion`. The new region changes the query key and so brings another
 * list. A press on a row opens the academy, and the end of the list offers to recommend one that
 * is not there.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { PartnerAcademy } from '@/records/academy';
import { LessonApiService } from '@/services/LessonApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { wholeList } from '@/state/queries/wholeList';
import { academies } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Box } from '@/ui/components/layout/Box';
import { PageView } from '@/ui/components/layout/PageView';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { PagedList } from '@/ui/components/lists/PagedList';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Text } from '@/ui/components/native';
import { FilterButton } from '@/ui/components/search/FilterSelector';
import { ChipLine } from '@/ui/components/selectors/ChipLine';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { AcademyRow } from './AcademyRow';
import { useRecommendation } from './useRecommendation';
import { useRegion } from './useRegion';

/**
 * The whole record is spread because `AcademyRow` takes the academy itself as its props. Defined
 * out here, the function stays the same one at each render of the page.
 */
const renderAcademy = (academy: PartnerAcademy) => <AcademyRow {...academy} />;

const empty = (
  <EmptyView title="이 지역에는 아직 제휴 학원이 없어요" text="다른 지역을 선택해 보세요." />
);

const Recommendation = ({ onPress }: { onPress: () => void }) => (
  <Box style={styles.box}>
    <Text style={styles.title}>이 지역에서 할인 제휴를 맺은 학원은 여기까지예요.</Text>
    <Text style={styles.text}>내가 찾는 학원이 없다면 학원을 추천해주세요.</Text>
    <TextButton title="학원 추천하기" {...outline} isSmall onPress={onPress} />
  </Box>
);

/** Students and parents find the academies of a region that give members a discount. */
export default function SearchAcademyPage() {
  const navigation = useAppNavigation();
  const userId = useLoginUser().user?.id;
  const { toast, showToast } = usePageToast();
  const { regions, missing, region, setRegion } = useRegion();
  // The first city counts as the chosen one. The picker returns a state with a single city, while
  // the member's own state still has its whole list, of which the first is taken.
  const city = region?.cities?.[0];
  const found = useSyncQuery<PartnerAcademy[]>(
    ['academy-list-by-address', userId, region?.id, city?.id],
    async ({ signal }) => {
      // `enabled` already holds the query back without a city; this check narrows the types for
      // the lines below.
      if (!region || !city) return;
      const query = { userId, stateId: region.id, cityId: city.id, page: 1 };
      const answer = await LessonApiService.GetAcademyListByAddress(query, signal);
      // A failed answer gives `undefined` and not an empty list, which would mean that the region
      // has no academies.
      return answer.isSuccess ? answer.academies : undefined;
    },
    { records: academies, enabled: userId !== undefined && !!city },
  );
  const recommend = useRecommendation(region, showToast);
  // The filter button is disabled until the regions are there, since the picker needs them. The
  // list depends on a city alone, so trouble with loading the regions shows in its place just when
  // no city is known. A pressed row passes its academy along as `_consulting`, from which the
  // detail page can draw at once.
  return (
    <PageView title="우리동네 학원찾기" toast={toast} style={styles.page}>
      <ChipLine contentContainerStyle={styles.chips} style={styles.line}>
        <FilterButton
          name={region ? `${region.name} ${city?.name ?? ''}` : '지역 선택'}
          selected={!!region}
          disabled={!regions}
          onPress={() =>
            navigation.navigate('SelectSingleCityAddressPage', {
              addresses: regions,
              initialSelectedAddress: region,
              onComplete: setRegion,
            })
          }
        />
      </ChipLine>
      {city && (
        <PagedList
          pages={wholeList(found)}
          renderRow={renderAcademy}
          onRowPress={(_consulting) =>
            navigation.navigate('AcademyDetailForTuteePage', { _consulting })
          }
          empty={empty}
          end={<Recommendation onPress={recommend} />}
        />
      )}
      {!city && missing && (
        <NotLoaded {...missing} title="지역을 불러오지 못했어요" shape="picture" />
      )}
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  line: Style({ grow: 0, shrink: 0 }),
  chips: Style({ p: 12 }),
  box: Style({ item: 'center', m: 16 }),
  title: Style({ t: 'b2-m', tx: 'center', tColor: Color.Grayscale_8 }),
  text: Style({ t: 'b2-r', tx: 'center', mb: 8, tColor: Color.Grayscale_6 }),
};
