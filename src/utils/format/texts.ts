export const Trim = (text: string | null | undefined) => text?.trim() ?? '';

/** 수학, 영어, 국어 */
export const joinNames = (items: readonly { name?: string }[] | null | undefined) =>
  items?.map(({ name }) => name).join(', ') ?? '';

/** "수학", or "수학 외 2" where two more follow. */
export function firstAndRest(items: readonly { name?: string }[] = []): string | undefined {
  if (items.length === 0) return undefined;
  const first = items[0].name ?? '';
  return items.length > 1 ? `${first} 외 ${items.length - 1}` : first;
}

const afterConsonant = { 를: '을', 와: '과', 로: '으로' };
const digits = [...'영일이삼사오육칠팔구'];
/** Where a syllable of this writing ends in no consonant, and in ㄹ. */
const [OPEN, WITH_L] = [0, 8];

/** A word with the particle that its last sound wants: 01012345679와, 01012345678과. */
export function withParticle(word: string, particle: keyof typeof afterConsonant): string {
  const last = /[가-힣\d](?=[^가-힣\d]*$)/.exec(word)?.[0] ?? '가';
  const end = ((digits[Number(last)] ?? last).charCodeAt(0) - '가'.charCodeAt(0)) % 28;
  const isOpen = end === OPEN || (particle === '로' && end === WITH_L);
  return word + (isOpen ? particle : afterConsonant[particle]);
}

/**
 * Writes the phone numbers of a text in three groups. The first takes three digits where it can,
 * so a ten-digit number always begins with three.
 */
export const formatPhoneNumber = (text: string) =>
  text.replace(/\b(0[1-9]?\d)-?([1-9]\d{2,3})-?(\d{4})\b/g, '$1-$2-$3');

export const escapeCharacters = (text: string | null | undefined) =>
  (text ?? '').replaceAll('&quot;', '"').replace(/<br ?\/>|<br>/g, '\n');

export interface LinkTag {
  /** The whole element. */
  tag: string;
  href: string;
  text: string;
}

export function getATabStructure(tag: string): LinkTag | undefined {
  // Step by step: one expression for all takes minutes for a text that is made for it.
  const start = /<a [^<]*?href=(["'])/.exec(tag);
  if (!start) return undefined;
  const from = start.index + start[0].length;
  const to = tag.indexOf(start[1], from);
  const head = to < 0 ? -1 : tag.indexOf('>', to);
  const end = head < 0 ? -1 : tag.indexOf('</a>', head);
  return end < 0 ? undefined : { tag, href: tag.slice(from, to), text: tag.slice(head + 1, end) };
}

/** A message has few. What follows these stays as it was written. */
const MOST_LINKS = 100;

/**
 * Takes the links out of a text. Of those that `leads` refuses the words stay. No element holds
 * another one, or finding them would take a time that grows with the square of the length.
 */
export function parseATags(
  text: string,
  leads: (link: LinkTag) => boolean = () => true,
): { text: string; tags: LinkTag[] } {
  const tags: LinkTag[] = [];
  const rest = text.replace(/<a [^<>]+>[^<\n]*<\/a>/g, (tag) => {
    const link = tags.length < MOST_LINKS ? getATabStructure(tag) : undefined;
    if (!link) return tag;
    if (!leads(link)) return link.text;
    tags.push(link);
    return '';
  });
  return { text: rest, tags };
}

export const getATags = (text: string): LinkTag[] => parseATags(text).tags;

export interface ParsedUrl {
  url: string;
  protocol: string;
  host: string;
  port: string;
  path: string;
  query?: string;
}

export function parseUrl(url: string): ParsedUrl | undefined {
  const found = /^(https?):\/\/([^:/?#]+)(?::(\d+))?([^?]*)(?:\?([^#]*))?/.exec(url);
  if (!found) return undefined;
  const [, protocol, host, port = protocol === 'https' ? '443' : '80', path, query] = found;
  return { url, protocol, host, port, path, query };
}
