import { lazy, type PropsWithChildren, Suspense } from 'react';

import { ForcedUpdateAlert } from './updateGate/ForcedUpdateAlert';
import { useUpdateGate } from './updateGate/useUpdateGate';

const ProgressScreen = lazy(() => import('./updateGate/ProgressScreen'));

/** The update gate: an outdated build goes to the store, newer scripts are installed at once. */
export function CodepushProvider({ children }: PropsWithChildren) {
  const { percent, needsStore, closeAlert } = useUpdateGate();
  if (percent !== undefined) {
    return (
      <Suspense fallback={null}>
        <ProgressScreen percent={percent} />
      </Suspense>
    );
  }
  return (
    <>
      {children}
      {needsStore && <ForcedUpdateAlert onClose={closeAlert} />}
    </>
  );
}
