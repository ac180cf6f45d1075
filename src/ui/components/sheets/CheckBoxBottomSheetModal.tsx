/*
 * Starts from the selection in its route params, keeps changes in its own state and hands them
 * over on confirmation. The list reports a press to `change`, which settles the new selection, and
 * `shown` turns that into ticks for the next draw. Closing in another way drops the selection, but
 * `afterCloseAction` runs on unmount in either case.
 */
import { useEffect, useMemo, useRef, useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';

import { FilterButtonFooter } from '../search/FilterButtonFooter';
import { usePageToast } from '../toast/usePageToast';
import { BottomSheet } from './BottomSheet';
import { openSelection, selectionAfter } from './checkBoxSelection';
import { CheckBoxSheetList } from './CheckBoxSheetList';
import { SheetDescription } from './SheetHeading';

/**
 * A `[]` written as the default would be new on each draw and defeat the memo of `shown`.
 */
const none: SelectorItem[] = [];

/** Asks for any number of its items, and closes once they are confirmed. */
export default function CheckBoxBottomSheetModal() {
  const { answerAndClose } = useAnswer();
  // `maxSize` has to stand before `overMaxSizeMessage`, whose default text reads it.
  const {
    type = 'checkbox',
    items = none,
    selectedItemCodes,
    onItemSelected,
    title,
    description,
    body,
    bodyHeight,
    maxSize,
    overMaxSizeMessage = `최대 ${maxSize}개까지 선택 가능합니다.`,
    mustSelect,
    canReset,
    dividerVisable,
    isAllSelectable,
    afterCloseAction,
    labelStyle,
  } = useCheckedParams<'CheckBoxBottomSheetModal'>(
    'type',
    'title',
    'description',
    'overMaxSizeMessage',
  );
  const { toast, showToast } = usePageToast();
  // Runs on the first draw only, so params that change later do not replace what has been ticked.
  const [selection, setSelection] = useState(() =>
    openSelection(items, selectedItemCodes, isAllSelectable),
  );
  const shown = useMemo(
    () =>
      items.map((item) => ({
        ...item,
        selected: selection.some(({ code }) => code === item.code),
      })),
    [items, selection],
  );

  // The cleanup on unmount reads the newest action from here. With the action as its dependency,
  // that cleanup would also run whenever the action changed.
  const afterClose = useRef(afterCloseAction);
  useEffect(() => {
    afterClose.current = afterCloseAction;
  }, [afterCloseAction]);
  useEffect(() => () => afterClose.current?.(), []);

  const change = (report: SelectorItem[]) => {
    if (isAllSelectable) return setSelection(selectionAfter(items, selection, report));
    // With a `maxSize` of 3, a report of three items is taken and one of four brings the toast.
    // Zero or a missing `maxSize` sets no limit.
    if (!maxSize || report.length <= maxSize) return setSelection(report);
    showToast(overMaxSizeMessage);
    // The list has ticked the item already: another list object takes that back.
    setSelection([...selection]);
  };
  const confirm = () => answerAndClose(() => onItemSelected?.(selection));

  return (
    <BottomSheet title={title} bodyHeight={bodyHeight} toast={toast} toastPosition={{ b: 72 }}>
      <SheetDescription>{description}</SheetDescription>
      {body}
      <CheckBoxSheetList
        type={type}
        items={shown}
        onItemSelected={change}
        dividerVisible={dividerVisable}
        labelStyle={labelStyle}
        fills={!!bodyHeight}
      />
      <FilterButtonFooter
        title="선택 완료"
        disabled={mustSelect && !selection.length}
        onReset={canReset === false ? undefined : () => setSelection([])}
        onPress={confirm}
      />
    </BottomSheet>
  );
}
