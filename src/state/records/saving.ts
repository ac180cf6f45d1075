import type { ServiceResult } from '@/services/serverApi';
import type { Id } from '@/utils/ids';

import { type Changes, changesOf, type RecordHome } from './recordHome';

export interface Save<Type, Answer> {
  /** What the record says with it. */
  changes: Changes<Type>;
  /** Gets the record as the server will have it, without what was refused before. */
  send: (record: Type) => Promise<ServiceResult<Answer>>;
  /** What the record says by the answer, where only the server knows it. */
  learn?: (answer: ServiceResult<Answer>) => Changes<Type>;
}

/** The last save of each record. */
const lastSaves = new WeakMap<object, Promise<unknown>>();

/**
 * Saves a change that shows at once. The saves of one record go out one after the other, in their
 * order; what the server refuses leaves the screen again.
 */
export function saveRecord<Type extends object, Answer>(
  home: RecordHome<Type>,
  id: Id,
  { changes, send, learn = () => changes }: Save<Type, Answer>,
): Promise<ServiceResult<Answer>> {
  const isKnown = !!home.get(id);
  const takeBack = home.showAhead(id, changes);
  const run = async () => {
    try {
      const held = home.get(id);
      // After a logout the server would get a part of the record for the whole.
      if (isKnown && !held)
        return { isSuccess: false, isUnanswered: true } as ServiceResult<Answer>;
      const record = held ?? ({ id } as Type);
      const answer = await send({ ...record, ...changesOf(changes, record) });
      if (answer.isSuccess) home.change(id, learn(answer));
      return answer;
    } finally {
      takeBack();
    }
  };
  const { held } = home.at(id);
  const save = (lastSaves.get(held) ?? Promise.resolve()).then(run, run);
  lastSaves.set(held, save);
  return save;
}
