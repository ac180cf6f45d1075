import type { ComponentType } from 'react';

import { useOpenings } from '@/platform/navigation';

interface Restarts {
  /** The tabs begin anew, at `initialTabIndex`, each time the open page is asked for again. */
  restarts?: boolean;
}

export const restarting = <Props extends object>(Tabs: ComponentType<Props>) =>
  function RestartingTabs({ restarts = false, ...props }: Props & Restarts) {
    const openings = useOpenings();
    return <Tabs key={restarts ? openings : 0} {...(props as Props)} />;
  };
