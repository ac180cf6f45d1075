/*
 * Offers single choices about a lesson, such as its fee, method or grade, through hooks that
 * return the function which opens the sheet. Rows become entries with `code` and `name` for the
 * radio sheet, and the chosen entry is turned back into what the caller expects: an `id` with a
 * name, a whole grade, or the entry itself. Hooks that read their rows from `useSystemCode` pass
 * the opener through `useOpenWithCodes`, while the fixed lists open directly.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonGrade, LessonGradeDepartment } from '@/records/codes';
import type { RequestRequirementState } from '@/records/request';
import type { SelectorItem } from '@/records/selection';
import type { LessonMethodCode } from '@/records/tutor';
import { useSystemCode } from '@/state/codes';

import { useOpenWithCodes } from '../loaders/useOpenWithCodes';
import { lessonBudgetItems, lessonPayItems } from './priceItems';
import { ShowRadioButtonBottomSheet } from './openers';
import { type Choice, type NamedChoice, useRadioSheet } from './useRadioSheet';

/** Only where "전체" is among the entries may the id be missing. */
type PriceChoice<All extends boolean> = NamedChoice<All extends true ? number | undefined : number>;

interface PriceSheet<All extends boolean> extends Choice<PriceChoice<All>> {
  title?: string;
  needAllOption?: All;
}

function usePriceSheet<All extends boolean>(
  items: readonly { code?: number; name: string }[],
  { title = '수업료', selectedItemCode, onItemSelected }: PriceSheet<All>,
) {
  const open = useRadioSheet({
    title,
    items,
    selectedItemCode,
    // "전체" has no `code`, so its `id` comes out undefined. The compiler can't link that to
    // `needAllOption`, hence the cast, which holds as long as `All` tells whether the list has
    // that entry.
    onItemSelected: ({ code, name }) => onItemSelected({ id: code, name } as PriceChoice<All>),
  });
  return useOpenWithCodes(open);
}

/**
 * The default of `All` has to match that of `needAllOption` in `lessonBudgetItems`, here false. If
 * they differed, a caller that leaves the option out would be promised an `id` that "전체" lacks.
 */
export const useLessonBudgetBottomSheet = <All extends boolean = false>(sheet: PriceSheet<All>) =>
  usePriceSheet(lessonBudgetItems(useSystemCode().lessonBudgetPrices, sheet.needAllOption), sheet);

/**
 * Both defaults are true here, so a caller that leaves `needAllOption` out must handle a missing
 * `id`. With `moreThan` the row 100 reads "100만원 이상" and not "100만원 이하".
 */
export const useLessonPayBottomSheet = <All extends boolean = true>(
  sheet: PriceSheet<All> & { moreThan?: boolean },
) => usePriceSheet(lessonPayItems(useSystemCode().lessonPayPrices, sheet), sheet);

type RequirementItem = SelectorItem<RequestRequirementState>;

/**
 * The entry without `code` is the one marked when `selectedItemCode` is missing.
 */
const requirementStates: RequirementItem[] = [
  { name: '전체' },
  { code: 'needed', name: '과외급함' },
  { code: 'thinking', name: '생각중' },
];

export const useRequirementStateBottomSheet = ({
  title = '과외구함 상태',
  items = requirementStates,
  ...choice
}: Choice<RequirementItem> & { title?: string; items?: readonly RequirementItem[] }) =>
  useRadioSheet({ title, items, ...choice });

type MethodItem = SelectorItem<LessonMethodCode>;

const methods: MethodItem[] = [
  { name: '전체' },
  { code: 'offline', name: '대면과외' },
  { code: 'online', name: '화상과외' },
];

export const useLessonMethodBottomSheet = ({
  title = '과외방식',
  ...choice
}: Choice<MethodItem> & { title?: string }) => useRadioSheet({ title, items: methods, ...choice });

export function useSingleLessonGradeBottomSheet({
  selectedItemCode,
  onItemSelected,
}: Choice<LessonGrade>) {
  const open = useRadioSheet({
    title: '학년',
    items: useSystemCode().lessonGrades.map((data) => ({ code: data.id, name: data.name, data })),
    selectedItemCode,
    // `data` carries the full row through the sheet, so the caller gets the grade without a lookup
    // by id.
    onItemSelected: ({ data }) => onItemSelected(data),
  });
  return useOpenWithCodes(open);
}

/** The opener takes the departments of the chosen grade, and opens nothing where it has none. */
export function useLessonGradeDepartmentBottomSheet({
  selectedItemCode,
  onItemSelected,
}: Choice<NamedChoice>) {
  const navigation = useAppNavigation();
  return (departments?: readonly LessonGradeDepartment[]) => {
    // A missing list and an empty one end here alike, and `onItemSelected` is not called, so a
    // caller can't rely on an answer after opening.
    if (!departments?.length) return;
    // The departments are known only at the press, so this goes straight to the opener instead of
    // `useRadioSheet`, which takes its items during render.
    ShowRadioButtonBottomSheet(navigation, {
      title: '계열',
      items: departments.map((data) => ({ code: data.id, name: data.name, data })),
      selectedItemCode,
      onItemSelected: ({ code, name }) => onItemSelected({ id: code, name }),
    });
  };
}
