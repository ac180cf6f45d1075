import { replaceEqualDeep } from '@tanstack/react-query';

import type { ChatMessage } from '@/records/chat';
import { sameId } from '@/utils/ids';

/** What is said in a room, apart from the room's own record: either changes without the other. */
export interface Conversation {
  /** In sending order. What was written here stays last until the server gives it an id. */
  messages: ChatMessage[];
  /**
   * Where the talk ended when it was last loaded. Only then can new words be told from the same
   * ones said before.
   */
  loadedUpTo?: number;
  /** The last message that each member has read. */
  read?: Readonly<Record<string, number>>;
  /** Unread ones that nobody has brought yet: their ids, `Infinity` where a push told none. */
  announced?: readonly number[];
  /** Written, but not sent when the room was left. */
  draft?: string;
  /** What the server did not take: it belongs back into the input. Of a card nothing does. */
  returned?: string;
  /** Why, in the words of the server. */
  refusal?: string;
  /** Went back because the server did not know them. A slow line may still bring them there. */
  doubted?: ChatMessage[];
  /** Came to the server after all: it must leave the input, or it would be said twice. */
  arrived?: string;
}

export const silence: Conversation = { messages: [] };

const isOpen = ({ delivery }: ChatMessage) => delivery !== undefined;
const sameText = (a: string, b: string) => plain(a) === plain(b);
/** The servers' answers come with such signs undone, the hub's messages do not. */
const plain = (text: string) =>
  text
    .replace(/&lt;/g, '<')
    .replace(/&gt;/g, '>')
    .replace(/&nbsp;/g, ' ')
    .replace(/&amp;/g, '&');

/** Ids rise, also those that stand for one the server has not given yet. */
const lastId = (messages: readonly ChatMessage[]) => messages.at(-1)?.id ?? 0;

const isSame = (a: ChatMessage, b: ChatMessage) =>
  sameId(a.userId, b.userId) && sameText(a.message, b.message);

const joinTexts = (...texts: (string | undefined)[]) => texts.filter(Boolean).join('\n');

const withReturned = ({ returned }: Conversation, ...refused: ChatMessage[]) =>
  refused.length > 0
    ? joinTexts(returned, ...refused.map(({ data, message }) => (data ? '' : message)))
    : returned;

/** The input after texts have come back, which go before what is being written by now. */
export function inputAfter(written: string, { returned, arrived }: Conversation): string {
  const text = joinTexts(returned, written);
  if (!arrived) return text;
  return text === arrived ? '' : text.replace(`${arrived}\n`, '');
}

/** The server has taken up messages that nobody was waiting for any more. */
function withLate(held: Conversation, taken: readonly ChatMessage[]): Conversation {
  const late = held.doubted?.find((doubted) => taken.some((message) => isSame(message, doubted)));
  if (!late) return held;
  const doubted = held.doubted?.filter((one) => one !== late);
  return { ...held, doubted, arrived: late.message };
}

/** A message written here, with an id above all that anybody may have read. */
export function withSent(held: Conversation, message: Omit<ChatMessage, 'id'>): Conversation {
  const id = Math.max(lastId(held.messages), ...Object.values(held.read ?? {})) + 1;
  return { ...held, messages: [...held.messages, { ...message, id, delivery: 'pending' }] };
}

function withDelivery(held: Conversation, key: string, delivery: ChatMessage['delivery']) {
  const index = held.messages.findLastIndex((message) => message.key === key && isOpen(message));
  // The hub may have told of it before it answered.
  if (index < 0) return held;
  const message = { ...held.messages[index]!, delivery };
  return { ...held, messages: held.messages.with(index, message) };
}

export const withTaken = (held: Conversation, key: string) => withDelivery(held, key, 'taken');
/** The connection was lost before the hub answered: the next load of the room tells. */
export const withUnsure = (held: Conversation, key: string) => withDelivery(held, key, 'unsure');

export function withRefused(held: Conversation, key: string, refusal?: string): Conversation {
  const refused = held.messages.find((message) => message.key === key && isOpen(message));
  if (!refused) return held;
  return {
    ...held,
    messages: held.messages.filter((message) => message !== refused),
    returned: withReturned(held, refused),
    refusal,
  };
}

/** A message from the hub, once, whichever way it came before. Its place is near the end. */
export function withReceived(held: Conversation, message: ChatMessage): Conversation {
  const { messages } = held;
  let end = messages.length;
  while (end > 0 && isOpen(messages[end - 1]!)) end--;
  let place = end;
  while (place > 0 && messages[place - 1]!.id > message.id) place--;
  if (messages[place - 1]?.id === message.id) return held;
  const open = messages.slice(end);
  const own = open.find((other) => isSame(other, message));
  return {
    ...(own ? held : withLate(held, [message])),
    announced: held.announced?.filter((id) => id !== message.id),
    messages: messages.slice(0, place).concat(
      { ...message, key: own?.key },
      messages.slice(place, end),
      open.filter((other) => other !== own),
    ),
  };
}

/** Messages of which the next load tells whether they arrived. */
export const unsureKeys = ({ messages }: Conversation): ReadonlySet<string | undefined> =>
  new Set(messages.filter(({ delivery }) => delivery === 'unsure').map(({ key }) => key));

/** Texts never change; a card's data may. What stays the same object is not drawn again. */
function withKnown(known: ChatMessage | undefined, loaded: ChatMessage): ChatMessage {
  if (!known) return loaded;
  if (known.message === loaded.message && !loaded.data && !known.data) return known;
  return replaceEqualDeep(known, known.key ? { ...loaded, key: known.key } : loaded);
}

/** What a list tells of a talk: all that is unread, or the last word. */
export function withListed(held: Conversation, listed: readonly ChatMessage[] = []): Conversation {
  const last = lastMessageId(held) ?? 0;
  if (held.loadedUpTo !== undefined) {
    return listed.filter(({ id }) => id > last).reduce(withReceived, held);
  }
  const since = held.messages.filter(({ id }) => id > lastId(listed));
  const messages = replaceEqualDeep(held.messages, [...listed, ...since]);
  return messages === held.messages ? held : { ...held, messages };
}

/**
 * The room's messages as the server has them. What arrived after the server was asked stays; what
 * was written here either is among them, is still under way, or comes back, if its end was unknown
 * before the server was asked.
 */
export function withLoaded(
  held: Conversation,
  loaded: readonly ChatMessage[],
  doubtful = unsureKeys(held),
): Conversation {
  const known = new Map<number, ChatMessage>();
  for (const message of held.messages) if (!isOpen(message)) known.set(message.id, message);
  const last = lastId(loaded);
  const messages = loaded.map((message) => withKnown(known.get(message.id), message));
  const isNew = (message: ChatMessage) => !known.has(message.id) && !message.key;
  const underWay: ChatMessage[] = [];
  const missing: ChatMessage[] = [];
  for (const message of held.messages) {
    if (!isOpen(message)) {
      if (message.id > last) messages.push(message);
      continue;
    }
    const arrived = messages.findIndex((one) => isNew(one) && isSame(one, message));
    if (arrived >= 0) messages[arrived] = { ...messages[arrived]!, key: message.key };
    else (doubtful.has(message.key) ? missing : underWay).push(message);
  }
  const top = lastId(messages);
  const before = held.doubted?.length ? withLate(held, messages.filter(isNew)) : held;
  return {
    ...before,
    loadedUpTo: last,
    messages: [
      ...messages,
      ...underWay.map((message, i) => ({ ...message, id: Math.max(message.id, top + 1 + i) })),
    ],
    returned: withReturned(held, ...missing),
    doubted: [...(before.doubted ?? []), ...missing],
  };
}

export const withoutReturned = (held: Conversation): Conversation => ({
  ...held,
  returned: undefined,
  refusal: undefined,
  arrived: undefined,
});

/** Read marks move to it. */
export const lastMessageId = ({ messages }: Conversation): number | undefined =>
  messages.findLast((message) => !isOpen(message))?.id;
