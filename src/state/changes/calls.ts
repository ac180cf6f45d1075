/*
 * Edits the shared list of calls to action from outside components, through the store. Names
 * identify the calls. Removing leaves a list that was never loaded undefined, while adding starts
 * a new one.
 */
import type { CallToAction } from '@/records/cta';
import { type Id, sameId } from '@/utils/ids';

import { CTAState } from '../atoms/session';
import { offers } from '../records';
import { store } from '../store';

export const dropCall = ({ name }: Pick<CallToAction, 'name'>) =>
  store.set(CTAState, (calls) => calls?.filter((call) => call.name !== name));

/** Drops those of these names that are about one offer, or its chat room. */
export function dropCallsOf(offerId: Id, ...names: string[]) {
  const roomId = offers.get(offerId)?.chatRoomId;
  // A call goes only if its name is listed and its offer or its room matches. The others keep
  // their order.
  store.set(CTAState, (calls) =>
    calls?.filter(
      ({ name, data }) =>
        !names.includes(name) || (!sameId(data?.offerId, offerId) && !sameId(data?.roomId, roomId)),
    ),
  );
}

/**
 * A call of the same name is taken out first, so the new one replaces it instead of standing
 * twice.
 */
export const putCallFirst = (call: CallToAction) =>
  store.set(CTAState, (calls = []) => [call, ...calls.filter(({ name }) => name !== call.name)]);
