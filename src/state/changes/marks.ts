import type { ServiceResult } from '@/services/serverApi';
import type { Id } from '@/utils/ids';

import { type RecordHome, saveRecord } from '../records';

/** What a member sets on a record and takes away again: a like, a bookmark, an alarm. */
export interface Mark<Type> {
  isOn: (record: Type) => boolean | undefined;
  /** What the record says once the mark is set or gone, its counts included. */
  change: (record: Type, isOn: boolean) => Partial<Type>;
  send: (isOn: boolean) => Promise<ServiceResult>;
  /** It stays on the screen although the server has refused it. */
  staysRefused?: boolean;
}

/** A count with one more, or one less. */
export const counted = (count = 0, isOn: boolean) => Math.max(0, count + (isOn ? 1 : -1));

/**
 * Sets a mark or takes it away. It shows at once, and leaves the screen again where the server
 * refuses. Presses in quick succession go out one by one, and count once each.
 */
export async function setMark<Type extends object>(
  home: RecordHome<Type>,
  id: Id,
  isOn: boolean,
  { isOn: wasOn, change, send, staysRefused = false }: Mark<Type>,
): Promise<ServiceResult> {
  const changes = (record: Type) => (!!wasOn(record) === isOn ? {} : change(record, isOn));
  const answer = await saveRecord<Type, unknown>(home, id, { changes, send: () => send(isOn) });
  if (!answer.isSuccess && staysRefused) home.change(id, changes);
  return answer;
}
