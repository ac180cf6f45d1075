import type { CallToAction } from '@/records/cta';
import { type Id, sameId } from '@/utils/ids';

import { CTAState } from '../atoms/session';
import { store } from '../store';

export const dropCall = ({ name }: Pick<CallToAction, 'name'>) =>
  store.set(CTAState, (calls) => calls?.filter((call) => call.name !== name));

/** Drops those of these names that are about one offer. */
export const dropCallsOf = (offerId: Id, ...names: string[]) =>
  store.set(CTAState, (calls) =>
    calls?.filter(
      ({ name, data }) =>
        !names.includes(name) ||
        (!sameId(data?.offerId, offerId) && !sameId(data?.roomId, offerId)),
    ),
  );

export const putCallFirst = (call: CallToAction) =>
  store.set(CTAState, (calls = []) => [call, ...calls.filter(({ name }) => name !== call.name)]);
