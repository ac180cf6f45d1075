import { Header } from './Header';
import type { HeaderProps } from './types';

/** The header of a page that stands by itself: a close cross instead of the back arrow. */
export function SinglePageHeader({ options, ...props }: HeaderProps) {
  return <Header {...props} options={{ ...options, isSingleHeader: true }} />;
}
