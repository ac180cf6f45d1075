/*
 * Lets the user gather categories across several main ones and answer once. useMainCategory tells
 * which main category is open, the rows list its parts, and each press derives a new selection
 * through the helpers of selection. The caller hears nothing until the button at the bottom is
 * pressed. Until then the chips can take single entries out again.
 */
import { useCallback, useMemo, useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { LearningContentCategory } from '@/records/codes';
import { Font, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CheckBoxSelectedFooter } from '@/ui/components/checkboxes/CheckBoxSelectedFooter';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { TickColumns } from '@/ui/components/regions/TickColumns';

import {
  chipsOf,
  isPartTicked,
  isWhole,
  type Selection,
  toggleMain,
  togglePart,
  withoutChip,
} from './selection';
import { useMainCategory } from './useMainCategory';

/** Without a part it stands for the whole category. */
interface Row {
  name: string;
  part?: LearningContentCategory;
}

/** Picks any number of categories, whole or in parts. */
export default function SelectMultipleLearningContentCategoryPage() {
  const {
    title = '필터 설정',
    categories = [],
    initialValue = [],
    onComplete,
  } = useCheckedParams<'SelectMultipleLearningContentCategoryPage'>('title');
  const { answerAndClose } = useAnswer();
  const { main, show } = useMainCategory(categories, initialValue);
  const [selection, setSelection] = useState<Selection>(initialValue);

  // The first row has no part and stands for the whole, so a category with 3 parts gives 4 rows.
  // The ticked set below holds these very objects and therefore has to be filtered from this same
  // array.
  const rows = useMemo(
    (): Row[] =>
      main
        ? [
            { name: `${main.name} 전체` },
            ...(main.categories ?? []).map((part) => ({ name: part.name, part })),
          ]
        : [],
    [main],
  );
  // Starts from the selection that the setter hands in, so quick presses build on one another and
  // the callback changes only with main.
  const press = useCallback(
    ({ part }: Row) =>
      setSelection((all) => (part ? togglePart(all, main, part) : toggleMain(all, main))),
    [main],
  );
  // Stands after the hooks, which have to run in the same order on every render.
  if (!main) return <NoRecord />;
  const isTicked = ({ part }: Row) =>
    part ? isPartTicked(selection, main, part) : isWhole(selection, main);
  const chips = chipsOf(selection);
  return (
    <PageView title={title} style={Layout.noPadding}>
      <TickColumns
        wholes={categories}
        current={main}
        onWholePress={show}
        parts={rows}
        ticked={new Set(rows.filter(isTicked))}
        onPartPress={press}
      />
      {chips.length > 0 && (
        <CheckBoxSelectedFooter
          wraps
          selectedItems={chips}
          onItemCanceled={({ code }) => setSelection((all) => withoutChip(all, code))}
        />
      )}
      <TextButton
        title="선택 완료"
        textStyle={Font.style.Header3_M}
        style={styles.button}
        onPress={() => answerAndClose(() => onComplete?.([...selection]))}
      />
    </PageView>
  );
}

const styles = { button: Style({ px: 16, py: 12 }) };
