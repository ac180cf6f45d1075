const lowerCaseNames = new WeakMap<readonly object[], string[]>();

/** The rows whose name contains the keyword, whatever its case, in the order of the list. */
export function searchByName<T extends { name: string }>(list: readonly T[], keyword: string): T[] {
  let names = lowerCaseNames.get(list);
  if (!names) {
    names = list.map(({ name }) => name.toLowerCase());
    lowerCaseNames.set(list, names);
  }
  const wanted = keyword.toLowerCase();
  return list.filter((_, i) => names[i].includes(wanted));
}
