export interface LinkPiece {
  text: string;
  /** The address that the text names. */
  url?: string;
}

const address = /(?:https?:\/\/|www\.)[^\s<>"'`{}|\\^]+/gi;
const ends = /[.,!?:;~…·]/;

/** Without the marks that end the sentence, not the address; a bracket stays when the address opened it. */
function trimmed(found: string): string {
  const count = (sign: string) => found.split(sign).length - 1;
  const unopened: Record<string, number> = {
    ')': count(')') - count('('),
    ']': count(']') - count('['),
  };
  let end = found.length;
  for (; end > 0; end--) {
    const last = found[end - 1];
    if (!(last in unopened ? unopened[last] > 0 : ends.test(last))) break;
    if (last in unopened) unopened[last]--;
  }
  return found.slice(0, end);
}

/** Leaves out the signs that turn the writing around: with them an address reads as another one. */
export const withoutTurns = (text: string) => text.replace(/[\u202a-\u202e\u2066-\u2069]/g, '');

/** Cuts a text at the web addresses in it. */
export function linkPieces(written: string): LinkPiece[] {
  const text = withoutTurns(written);
  const pieces: LinkPiece[] = [];
  let end = 0;
  for (const match of text.matchAll(address)) {
    const found = trimmed(match[0]);
    if (!/^(https?:\/\/|www\.)[^/.]/i.test(found)) continue;
    pieces.push({ text: text.slice(end, match.index) });
    pieces.push({ text: found, url: /^http/i.test(found) ? found : `https://${found}` });
    end = match.index + found.length;
  }
  return [...pieces, { text: text.slice(end) }].filter((piece) => piece.text);
}
