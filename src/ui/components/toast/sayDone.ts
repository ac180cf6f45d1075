import type { AppNavigation } from '@/platform/navigation';
import { NormalToast } from '@/utils/toasts';

/**
 * Tells on the page that something has been done. Whoever has left the page meanwhile reads it in
 * passing: nothing opens over what they do by then.
 */
export const sayDone = (navigation: AppNavigation, text: string, open: () => void) =>
  navigation.isFocused() ? open() : NormalToast(text);
