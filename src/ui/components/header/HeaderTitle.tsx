import { type ReactNode, useLayoutEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';

import type { HeaderOptions } from './types';

interface Props {
  children?: ReactNode;
  containerPosition?: HeaderOptions['containerPosition'];
  /** Every value that the children depend on. */
  dependency?: readonly unknown[];
}

/** Draws nothing here: its children become the title of the page's header. */
export function HeaderTitle({ children, containerPosition, dependency = [] }: Props) {
  const navigation = useAppNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ containerPosition, headerTitle: () => children });
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [navigation, ...dependency]);
  return null;
}
