/** Whether a search field shows the result for its text, so that its icon clears it. */
export const isSearched = (value: string, lastSearched: string, autoSearch: boolean) =>
  value !== '' && (autoSearch || value === lastSearched);
