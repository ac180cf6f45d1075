import type { ServiceResult } from '@/services/serverApi';
import type { Id } from '@/utils/ids';

import type { Changes, RecordHome } from './recordHome';

export interface Save<Kind, Answer> {
  /** What the record says with it. */
  changes: Changes<Kind>;
  /** Gets the record as the server will have it, without what was refused before. */
  send: (record: Kind) => Promise<ServiceResult<Answer>>;
  /** What the record says by the answer, where only the server knows it. */
  learn?: (answer: ServiceResult<Answer>) => Changes<Kind>;
}

/** The last save of each record. */
const lastSaves = new Map<string, Promise<unknown>>();

/**
 * Saves a change that shows at once. The saves of one record go out one after the other, in their
 * order; what the server refuses leaves the screen again.
 */
export function saveRecord<Kind extends object, Answer>(
  home: RecordHome<Kind>,
  id: Id,
  { changes, send, learn = () => changes }: Save<Kind, Answer>,
): Promise<ServiceResult<Answer>> {
  const takeBack = home.showAhead(id, changes);
  const run = async () => {
    try {
      const held = home.getAccepted(id) ?? ({ id } as Kind);
      const facts = typeof changes === 'function' ? changes(held) : changes;
      const answer = await send({ ...held, ...facts });
      if (answer.isSuccess) home.change(id, learn(answer));
      return answer;
    } finally {
      takeBack();
    }
  };
  const key = `${home.entries.debugLabel} ${id}`;
  const save = (lastSaves.get(key) ?? Promise.resolve()).then(run, run);
  lastSaves.set(key, save);
  return save;
}
