import type { PropsWithChildren } from 'react';

import { onDemand } from '@/ui/components/loaders/onDemand';

import { ForcedUpdateAlert } from './ForcedUpdateAlert';
import { useUpdateGate } from './useUpdateGate';

const ProgressScreen = onDemand(() => import('./ProgressScreen'), {
  // The update goes on without its picture.
  Failed: () => null,
});

/** The update gate: an outdated build goes to the store, newer scripts are installed at once. */
export function CodepushProvider({ children }: PropsWithChildren) {
  const { percent, needsStore, closeAlert } = useUpdateGate();
  if (percent !== undefined) return <ProgressScreen percent={percent} />;
  return (
    <>
      {children}
      {needsStore && <ForcedUpdateAlert onClose={closeAlert} />}
    </>
  );
}
