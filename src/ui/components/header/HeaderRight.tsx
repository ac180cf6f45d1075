import { type ReactNode, useLayoutEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';

interface Props {
  children?: ReactNode;
  /** Every value that the children depend on. */
  dependency?: readonly unknown[];
}

/** Draws nothing here: its children become the buttons on the right of the page's header. */
export function HeaderRight({ children, dependency = [] }: Props) {
  const navigation = useAppNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => children });
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [navigation, ...dependency]);
  // What follows on the same page may have no buttons.
  useLayoutEffect(() => () => navigation.setOptions({ headerRight: undefined }), [navigation]);
  return null;
}
