/*
 * Closes a list of results with the advice to loosen the filters, and a button that opens the
 * filter page for the kind of list shown. The filter goes to that page as its initial value and
 * comes back through `onComplete` into the store. The view does not subscribe to the filter, so a
 * change of it does not render the footer again.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequestSearchFilter, LessonTutorSearchFilter } from '@/records/searchFilters';
import {
  LessonRequestSearchFilterData,
  LessonTutorSearchFilterData,
} from '@/state/atoms/searchFilters';
import { store } from '@/state/store';
import { Color, Style } from '@/theme';

import { outline } from '../buttons/looks';
import { TextButton } from '../buttons/TextButton';
import { Column } from '../layout/Column';
import { Text } from '../native';

/** Ends what a search found, and leads back to its filters. */
export function LessonListFooterView({ fromRequestList }: { fromRequestList: boolean }) {
  const navigation = useAppNavigation();
  // Reads the store when pressed, so the page starts from the filter held at that moment and not
  // from the one at the last render.
  const open = () =>
    fromRequestList
      ? navigation.navigate('SearchLessonRequestFilterPage', {
          initialValue: store.get(LessonRequestSearchFilterData),
          // The answer replaces the held filter as a whole; nothing is merged with the old one.
          onComplete: (filter: LessonRequestSearchFilter) =>
            store.set(LessonRequestSearchFilterData, filter),
        })
      : navigation.navigate('SearchLessonTutorFilterPage', {
          initialValue: store.get(LessonTutorSearchFilterData),
          // Takes the keyword out before storing, so completing the page leaves a tutor filter
          // without one. The request filter above is stored as it comes.
          onComplete: ({ keyword: _, ...filter }: LessonTutorSearchFilter) =>
            store.set(LessonTutorSearchFilterData, filter),
        });
  return (
    <Column style={styles.box}>
      <Text style={styles.title}>이 조건으로는 여기까지예요.</Text>
      <Text style={styles.text}>
        필터 조건을 너무 많이 설정할 경우 검색결과가 적게 노출될 수 있어요. 필터 조건을
        변경해보세요.
      </Text>
      <TextButton
        {...outline}
        isSmall
        title="필터 다시 설정하기"
        style={styles.button}
        needThrottle
        throttleTime={300}
        onPress={open}
      />
    </Column>
  );
}

const styles = {
  box: Style({ p: 20, g: 8, bgColor: Color.Grayscale_1 }),
  title: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  button: Style({ self: 'start', mt: 8 }),
};
