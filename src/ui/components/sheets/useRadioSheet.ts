import { useAppNavigation } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import type { Id } from '@/utils/ids';

import { useOpenWithCodes } from '../loaders/useOpenWithCodes';
import type { RadioButtonBottomSheetParams } from './params';
import { ShowRadioButtonBottomSheet } from './openers';

/** What most openers take: the current choice, and who gets another one. */
export interface Choice<Result> {
  selectedItemCode?: Id;
  onItemSelected: (result: Result) => void;
}

export interface NamedChoice<ChosenId = number> {
  id: ChosenId;
  name: string;
}

/** Returns what opens the sheet. */
export function useRadioSheet<Item extends SelectorItem>(
  params: RadioButtonBottomSheetParams<Item>,
): () => void {
  const navigation = useAppNavigation();
  return () => ShowRadioButtonBottomSheet(navigation, params);
}

/** Choices out of the rows of a code table, handed back as such rows. */
export function useRowSheet(
  title: string,
  rows: readonly NamedChoice[],
  { selectedItemCode, onItemSelected }: Choice<NamedChoice>,
): () => void {
  const open = useRadioSheet({
    title,
    items: rows.map(({ id, name }) => ({ code: id, name })),
    selectedItemCode,
    onItemSelected: ({ code, name }) => onItemSelected({ id: code, name }),
  });
  return useOpenWithCodes(open);
}

/** Choices out of codes, handed back as such a code. */
export function useCodeSheet<Code extends string>(
  title: string,
  codes: readonly Code[],
  labelOf: (code: Code) => string | undefined,
  { selectedItemCode, onItemSelected }: Choice<Code>,
): () => void {
  return useRadioSheet({
    title,
    items: codes.map((code) => ({ code, name: labelOf(code) ?? '' })),
    selectedItemCode,
    onItemSelected: ({ code }) => onItemSelected(code),
  });
}
