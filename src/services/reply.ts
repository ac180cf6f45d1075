const ENTITIES: [RegExp, string][] = [
  [/&lt;/g, '<'],
  [/&gt;/g, '>'],
  [/&amp;/g, '&'],
  [/&nbsp;/g, ' '],
  [/u0026lt;/g, '<'],
  [/u0026gt;/g, '>'],
];

const mayHoldEntities = (text: string) => text.includes('&') || text.includes('u0026');

/**
 * Servers write what is missing as null. It becomes undefined, for which defaults stand in; the
 * member itself stays, so that a merge into a held record forgets the old value. Works on the value
 * itself, which has just been read: a long chat holds ten thousands of records.
 */
export function withoutNulls(value: unknown): unknown {
  if (value === null) return undefined;
  if (typeof value !== 'object') return value;
  if (Array.isArray(value)) {
    for (const [i, element] of value.entries()) value[i] = withoutNulls(element);
    return value.includes(undefined) ? value.filter((element) => element !== undefined) : value;
  }
  const record = value as Record<string, unknown>;
  for (const name in record) {
    const member = record[name];
    if (typeof member === 'object') record[name] = withoutNulls(member);
  }
  return record;
}

function parse(text: string): unknown {
  const reply: unknown = JSON.parse(text);
  if (!mayHoldEntities(text)) return reply;
  const plain = ENTITIES.reduce(
    (json, [entity, character]) => json.replace(entity, character),
    JSON.stringify(reply),
  );
  return JSON.parse(plain);
}

/** Reads the JSON text of a reply and undoes one level of HTML entities; nothing for no text. */
export function parseReply(text: string): unknown {
  if (!text.trim()) return undefined;
  const reply = parse(text);
  return text.includes('null') ? withoutNulls(reply) : reply;
}

export const isRecord = (reply: unknown): reply is object =>
  !!reply && typeof reply === 'object' && !Array.isArray(reply);

/** The academy server marks success with the number 1, the others with a flag, some not at all. */
export function isLogicalSuccess(reply: unknown): boolean {
  if (!isRecord(reply) || !('isSuccess' in reply || 'is_success' in reply)) return true;
  const { isSuccess, is_success } = reply as { isSuccess?: unknown; is_success?: unknown };
  return Boolean(isSuccess ?? is_success === 1);
}
