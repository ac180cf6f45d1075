import type { CallToAction } from '@/records/cta';

import { CTAState } from '../atoms/session';
import { store } from '../store';

export const dropCall = ({ name }: Pick<CallToAction, 'name'>) =>
  store.set(CTAState, (calls) => calls?.filter((call) => call.name !== name));

export const putCallFirst = (call: CallToAction) =>
  store.set(CTAState, (calls = []) => [call, ...calls.filter(({ name }) => name !== call.name)]);
