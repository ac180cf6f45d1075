/*
 * Draws two check rows over a filter that the caller holds. A press sends change a patch with just
 * that row's flag inverted: undefined or false becomes true, and true becomes false. The tick
 * follows only when the updated filter comes back.
 */
import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import { Style } from '@/theme';
import { CheckRow } from '@/ui/components/checkboxes/CheckRow';
import type { FilterChoice } from '@/ui/components/search/criteria';

/** What else may be asked about money. */
export const FeeChecks = ({ filter, change }: FilterChoice<LessonTutorSearchFilter>) => (
  <>
    <CheckRow
      name="시범과외비 무료인 선생님만"
      isChecked={filter.onlyFreeDemoClass}
      style={styles.check}
      onPress={() => change({ onlyFreeDemoClass: !filter.onlyFreeDemoClass })}
    />
    <CheckRow
      name="현금영수증 발급가능 선생님만"
      isChecked={filter.onlyCashReceipt}
      style={styles.lastCheck}
      onPress={() => change({ onlyCashReceipt: !filter.onlyCashReceipt })}
    />
  </>
);

const styles = {
  check: Style({ px: 15, pb: 12 }),
  lastCheck: Style({ px: 15, pb: 20 }),
};
