import type { AppNavigation } from '@/platform/navigation';
import { NormalToast } from '@/utils/toasts';

import type { ShowToast } from './useToast';

/**
 * Tells on the page that something has been done. Whoever has left the page meanwhile reads it in
 * passing: nothing opens over what they do by then.
 */
export const sayDone = (navigation: AppNavigation, text: string, open: () => void) =>
  navigation.isFocused() ? open() : NormalToast(text);

/** The same for what is only said. */
export const sayOn = (navigation: AppNavigation, showToast: ShowToast) => (text: string) =>
  sayDone(navigation, text, () => showToast(text));
