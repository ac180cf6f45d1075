/*
 * Lists the directly paid deals as cards under a row of filter chips. The hook supplies the whole
 * list and the chosen filter narrows it in memory, so a change of chip goes through state alone.
 * When no card is left, the place is taken by NotLoaded if the hook reports something missing, and
 * otherwise by the guide cards.
 */
import { useCallback, useMemo, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { LessonMatching } from '@/records/matching';
import { useGetLessonMatchingHistory } from '@/state/hooks/useGetLessonMatchingHistory';
import { useMembership } from '@/state/hooks/useMembership';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { List } from '@/ui/components/lists/List';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Text } from '@/ui/components/native';
import { LabelSelectorItem } from '@/ui/components/selectors/LabelSelectorItem';
import { ChipLine } from '@/ui/components/selectors/ChipLine';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { type Filter, filters, passes } from './filter';
import { GuideCards } from './GuideCards';
import { LessonMatchingHistoryItem } from './Item/LessonMatchingHistoryItem';

interface Props {
  showToast?: ShowToast;
  /** False: a parent is not told that these lessons are paid directly. */
  needPayDesc?: boolean;
}

/**
 * Built once, outside the component. The chip marked here must agree with the first value of the
 * `filter` state below, or the marked chip would not match the list shown.
 */
const chips = filters.map((filter) => ({ ...filter, selected: filter.code === 'all' }));

/** The member's deals that are paid directly. */
export function LessonMatchingHistoryListTab({ showToast, needPayDesc = true }: Props) {
  const { isTutor, isParent } = useLoginUser();
  const { lessonMatchingHistoryList: deals, missing } = useGetLessonMatchingHistory(true);
  useMembership();

  const [filter, setFilter] = useState<Filter>('all');
  // A list that is not there yet stays undefined instead of becoming an empty array. Otherwise the
  // same array is kept until the deals or the filter change.
  const shown = useMemo(() => deals?.filter((deal) => passes(deal, filter)), [deals, filter]);
  // Kept stable because the card is memoised: with the same role and toast function, a card that
  // stays in the list after a change of filter gets the same props.
  const renderItem = useCallback(
    ({ item }: { item: LessonMatching }) => (
      <LessonMatchingHistoryItem matchingItem={item} isTutor={isTutor} showToast={showToast} />
    ),
    [isTutor, showToast],
  );
  const { bottom } = useSafeAreaInsets();

  // The index stands in for a deal without a key; such a key is tied to the position and can pass
  // to another deal when the filter changes. The bottom padding is the larger of 24 and the inset,
  // so an inset of 34 gives 34 and none gives 24. A filter that matches nothing also counts as
  // empty, so the guide cards can appear although the member has deals.
  return (
    <List
      data={shown}
      keyExtractor={({ key }, index) => `lesson-matching-history${key ?? index}`}
      renderItem={renderItem}
      style={styles.list}
      contentContainerStyle={{ paddingBottom: Math.max(24, bottom) }}
      ListHeaderComponent={
        <>
          {isParent && needPayDesc && (
            <Text style={styles.description}>수업료를 선생님께 직접 지불하는 수업 목록</Text>
          )}
          <ChipLine style={styles.chips}>
            <RadioButtonContainer
              items={chips}
              itemProvider={LabelSelectorItem}
              itemContainerStyle={styles.row}
              onItemSelected={({ code }) => setFilter(code)}
            />
          </ChipLine>
        </>
      }
      ListEmptyComponent={
        missing ? <NotLoaded {...missing} shape="card" /> : <GuideCards isTutor={isTutor} />
      }
    />
  );
}

const styles = {
  list: Style({ layout: ['fit'], bgColor: Color.Grayscale_1 }),
  description: Style({
    t: 'b2-r',
    px: 16,
    py: 12,
    tColor: Color.Grayscale_7,
    bgColor: Color.White,
  }),
  chips: Style({ my: 8 }),
  row: Style({ layout: ['row'], px: 11 }),
};
