/*
 * Nests the notification context inside the update gate, so children sit within both and the gate
 * encloses the notifications too.
 */
import type { PropsWithChildren } from 'react';

import { NotificationProvider } from '@/contexts/NotificationContext';

import { CodepushProvider } from './updateGate/CodepushProvider';

export function IncludeProviders({ children }: PropsWithChildren) {
  return (
    <CodepushProvider>
      <NotificationProvider>{children}</NotificationProvider>
    </CodepushProvider>
  );
}
