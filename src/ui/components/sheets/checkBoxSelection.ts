/*
 * Works out which items of a check-box sheet are chosen, at opening and after each press, and
 * keeps the entry for all in step with the others. Both functions return new arrays and leave
 * their arguments alone.
 */
import type { SelectorItem } from '@/records/selection';
import type { Id } from '@/utils/ids';

/** The entry that stands for all the others. It stays in the answer, first. */
const ALL = { code: -1, name: '전체선택' };
/**
 * Told by name, not by code.
 */
const isAll = ({ name }: SelectorItem) => name === ALL.name;

const holds = (selection: readonly SelectorItem[], { code }: SelectorItem) =>
  selection.some((item) => item.code === code);

/**
 * The entry for all is passed over, so it can neither complete the selection nor keep it from
 * being complete.
 */
const holdsAll = (selection: readonly SelectorItem[], items: readonly SelectorItem[]) =>
  items.every((item) => isAll(item) || holds(selection, item));

export function openSelection(
  items: readonly SelectorItem[],
  codes: readonly Id[] = [],
  isAllSelectable = false,
): SelectorItem[] {
  const chosen = items.filter(({ code }) => code !== undefined && codes.includes(code));
  const isMissingAll = isAllSelectable && holdsAll(chosen, items) && !chosen.some(isAll);
  return isMissingAll ? [ALL, ...chosen] : chosen;
}

/** The selection after a press, out of what the list reports as chosen. */
export function selectionAfter(
  items: readonly SelectorItem[],
  selection: readonly SelectorItem[],
  report: readonly SelectorItem[],
): SelectorItem[] {
  // A press adds or removes one item, so the longer list is the one that holds the changed item.
  const isRemoved = selection.length > report.length;
  const [longer, shorter] = isRemoved ? [selection, report] : [report, selection];
  const changed = longer.find((item) => !holds(shorter, item));
  // Pressing the entry for all takes every item or none.
  if (changed && isAll(changed)) return isRemoved ? [] : [...items];
  const others = report.filter((item) => !isAll(item));
  // A report of B, A, C gives all, B, A, C. Taking B out of the full selection leaves A, C: the
  // entry for all is dropped from the report and not put back.
  return holdsAll(report, items) ? [ALL, ...others] : others;
}
