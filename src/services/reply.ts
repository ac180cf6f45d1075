const ENTITIES: [RegExp, string][] = [
  [/&lt;/g, '<'],
  [/&gt;/g, '>'],
  [/&amp;/g, '&'],
  [/&nbsp;/g, ' '],
  [/u0026lt;/g, '<'],
  [/u0026gt;/g, '>'],
];

const mayHoldEntities = (text: string) => text.includes('&') || text.includes('u0026');

/** Reads the JSON text of a reply and undoes one level of HTML entities; nothing for no text. */
export function parseReply(text: string): unknown {
  if (!text.trim()) return undefined;
  const reply: unknown = JSON.parse(text);
  if (!mayHoldEntities(text)) return reply;
  const plain = ENTITIES.reduce(
    (json, [entity, character]) => json.replace(entity, character),
    JSON.stringify(reply),
  );
  return JSON.parse(plain);
}

/** The academy server marks success with the number 1, the others with a flag, some not at all. */
export function isLogicalSuccess(reply: unknown): boolean {
  if (!reply || typeof reply !== 'object' || Array.isArray(reply)) return true;
  if (!('isSuccess' in reply) && !('is_success' in reply)) return true;
  const { isSuccess, is_success } = reply as { isSuccess?: unknown; is_success?: unknown };
  return Boolean(isSuccess ?? is_success === 1);
}
