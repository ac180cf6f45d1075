import { useEffect } from 'react';

import { isRouteOpen, navigationRef, useAppNavigation } from './navigation';

/** Closes a question together with the page that it is about, whatever lies over either by then. */
export function useGoesWith(page: string | undefined) {
  const { goBack } = useAppNavigation();
  useEffect(() => {
    // What follows a page that is gone already stands by itself.
    if (!page || !isRouteOpen(page)) return;
    return navigationRef.addListener('state', () => {
      if (!isRouteOpen(page)) goBack();
    });
  }, [page, goBack]);
}
