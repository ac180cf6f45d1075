export interface SafetyNumberGuideParams {
  /** Shows the button that asks for a number; it closes the page first. */
  onRequest?: () => void;
}
