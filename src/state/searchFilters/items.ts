import type { SubjectGroup } from '@/records/codes';
import type { SelectorItem } from '@/records/selection';
import type { Id } from '@/utils/ids';

type MaybeItem = { code?: Id | null } | null | undefined;

const isSet = (code: Id | null | undefined): code is Id => code != null && code !== '';

export const textCode = (item: MaybeItem) => (isSet(item?.code) ? String(item.code) : undefined);

const codesOf = (items: readonly MaybeItem[] | null | undefined) =>
  (items ?? []).map((item) => item?.code).filter(isSet);

export const textCodes = (items: readonly MaybeItem[] | null | undefined) =>
  codesOf(items).map(String);

export const numberCodes = (items: readonly MaybeItem[] | null | undefined) =>
  codesOf(items).map(Number);

export const itemOf = (code: string | undefined): SelectorItem<string> | undefined =>
  code ? { code, name: '' } : undefined;

/** The chosen items with the names that the code table has today; a code without a row stays. */
export function itemsOf<Code extends Id>(
  codes: readonly Code[],
  rows: () => readonly { id: Code; name: string }[],
): SelectorItem<Code>[] {
  if (codes.length === 0) return [];
  const names = rows();
  return codes.map((code) => ({
    name: names.find(({ id }) => id === code)?.name ?? '',
    code,
    selected: Boolean(code),
  }));
}

export const subjectsOf = (groups: SubjectGroup[]) => groups.flatMap(({ subjects }) => subjects);

/** Without the fields that hold nothing: searches ask whether a filter has a field. */
export function withoutEmpty<T extends object>(filter: T): T {
  return Object.fromEntries(
    Object.entries(filter).filter(([, value]) => value !== undefined && value !== ''),
  ) as T;
}
