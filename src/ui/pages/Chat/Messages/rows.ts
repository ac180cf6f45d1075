import type { ChatMessage } from '@/records/chat';
import { sameId } from '@/utils/ids';

export interface Row {
  message: ChatMessage;
  /** Somebody else wrote the message before. */
  isTurn: boolean;
}

const makeRow = (message: ChatMessage, before: ChatMessage | undefined): Row => ({
  message,
  isTurn: before !== undefined && !sameId(before.userId, message.userId),
});

/**
 * Makes the rows of a conversation. Those up to the first change stay themselves, so that a new
 * message draws itself alone, however long the talk.
 */
export function createRows() {
  let messages: readonly ChatMessage[] = [];
  let rows: Row[] = [];
  return (next: readonly ChatMessage[]): Row[] => {
    if (next === messages) return rows;
    let kept = 0;
    while (kept < next.length && next[kept] === messages[kept]) kept++;
    const changed = next.slice(kept).map((one, i) => makeRow(one, next[kept + i - 1]));
    messages = next;
    rows = rows.slice(0, kept).concat(changed);
    return rows;
  };
}
