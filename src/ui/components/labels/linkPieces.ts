export interface LinkPiece {
  text: string;
  /** The address that the text names. */
  url?: string;
}

const address = /(?:https?:\/\/|www\.)[^\s<>"'`{}|\\^]+/gi;
const openers: Record<string, string> = { ')': '(', ']': '[' };

/** Marks that end the sentence, not the address; a bracket stays when the address opened it. */
function trimmed(found: string): string {
  const last = found.at(-1) ?? '';
  const opener = openers[last];
  const isEnd = opener
    ? found.split(last).length > found.split(opener).length
    : /[.,!?:;~…·]/.test(last);
  return isEnd ? trimmed(found.slice(0, -1)) : found;
}

/** Cuts a text at the web addresses in it. */
export function linkPieces(text: string): LinkPiece[] {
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
