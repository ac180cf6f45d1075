import type { AppNavigation } from '@/platform/navigation';

export interface BackKey {
  /**
   * Calls `take` on a press of the back key, the newest listener first, until one returns true.
   * A press that nobody takes closes the top route. Returns what ends the listening.
   */
  listen(take: () => boolean): () => void;
  /**
   * The browser's arrow closes a page unasked. Until the returned function is called, it calls
   * `goBack` for this page instead, which then stands as it was. Phones have no such arrow.
   */
  replaceBrowserBack(
    navigation: Pick<AppNavigation, 'addListener'>,
    goBack: () => void,
  ): () => void;
}
