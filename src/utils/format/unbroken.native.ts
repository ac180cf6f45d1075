/** Lines then break between syllables, as in a printed paragraph, and fill their width. */
export const unbroken = (text: string) => text.replaceAll(' ', '\u00a0');
