import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';

/** A page of a deal that was opened without one: it goes back where it can. */
export function NoDeal() {
  const navigation = useAppNavigation();
  const [canGoBack] = useState(navigation.canGoBack);
  useEffect(() => {
    if (canGoBack) navigation.goBack();
  }, [canGoBack, navigation]);
  return canGoBack ? <PageView /> : <MissingPage />;
}
