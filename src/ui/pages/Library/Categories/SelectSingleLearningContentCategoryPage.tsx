/*
 * Offers the parts of one main category and answers on the first press, without a button to
 * confirm. useMainCategory keeps the open category, while the chosen part is read from the
 * parameters and not held as state, since the page closes with the answer.
 */
import { useCallback, useMemo } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { LearningContentCategory } from '@/records/codes';
import { Layout } from '@/theme';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { TickColumns } from '@/ui/components/regions/TickColumns';

import { useMainCategory } from './useMainCategory';

/**
 * Picks one part of a category. A press on the part that is chosen stands for the whole category.
 */
export default function SelectSingleLearningContentCategoryPage() {
  const {
    title = '필터 설정',
    categories = [],
    initialValue = [],
    onComplete,
  } = useCheckedParams<'SelectSingleLearningContentCategoryPage'>('title');
  const { answerAndClose } = useAnswer();
  const { main, show } = useMainCategory(categories, initialValue);
  // Reads just the first part of the first category. An empty initial value, or a category without
  // parts, gives undefined.
  const chosenId = initialValue[0]?.categories?.[0]?.id;
  const ticked = useMemo(
    () => new Set(main?.categories?.filter(({ id }) => id === chosenId)),
    [main, chosenId],
  );
  const choose = useCallback(
    ({ id, name }: LearningContentCategory) => {
      // With 7 chosen, a press on 7 answers with no parts, and a press on 8 with part 8 alone.
      const parts = id === chosenId ? [] : [{ id, name }];
      answerAndClose(() => onComplete?.([{ id: main.id, name: main.name, categories: parts }]));
    },
    [answerAndClose, onComplete, main, chosenId],
  );
  if (!main) return <NoRecord />;
  return (
    <PageView title={title} style={Layout.noPadding}>
      <TickColumns
        wholes={categories}
        current={main}
        onWholePress={show}
        parts={main.categories ?? []}
        ticked={ticked}
        onPartPress={choose}
      />
    </PageView>
  );
}
