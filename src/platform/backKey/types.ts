export interface BackKey {
  /**
   * Calls `take` on a press of the back key, the newest listener first, until one returns true.
   * A press that nobody takes closes the top route. Returns what ends the listening.
   */
  listen(take: () => boolean): () => void;
}
