export interface TextRun<T> {
  text: string;
  style?: T;
}

/**
 * Cuts a text into runs: the partial texts, each searched for after the one before, and the rest.
 */
export function textRuns<T>(text: string, partialText: string[], partialStyle: T[]): TextRun<T>[] {
  const runs: TextRun<T>[] = [];
  let rest = text;
  partialText.forEach((partial, index) => {
    const start = partial ? rest.indexOf(partial) : -1;
    if (start < 0) return;
    const style = partialStyle[partialStyle.length === partialText.length ? index : 0];
    runs.push({ text: rest.slice(0, start) }, { text: partial, style });
    rest = rest.slice(start + partial.length);
  });
  return [...runs, { text: rest }].filter((run) => run.text);
}
