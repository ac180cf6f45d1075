import type { PropsWithChildren } from 'react';

import { onDemand } from '@/ui/components/loaders/onDemand';

import { useUpdateGate } from './useUpdateGate';

const ProgressScreen = onDemand(() => import('./ProgressScreen'), {
  // The update goes on without its picture.
  Failed: () => null,
});
const ForcedUpdateAlert = onDemand(() => import('./ForcedUpdateAlert'), {
  // Phones have the file; a browser that can't load it can't load a page either.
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
