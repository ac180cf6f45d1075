import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';

import { MissingPage } from './MissingPage';
import { PageView } from './PageView';

/** For a page that was opened without its record: it goes back where it can. */
export function NoRecord() {
  const navigation = useAppNavigation();
  const [canGoBack] = useState(navigation.canGoBack);
  useEffect(() => {
    if (canGoBack) navigation.goBack();
  }, [canGoBack, navigation]);
  return canGoBack ? <PageView /> : <MissingPage />;
}
