export interface RuleConsentParams {
  /** Runs once the member has agreed and the page is closed. */
  onComplete?: () => void;
}

export interface SafetyNumberGuideParams {
  /** Shows the button that asks for a number; it closes the page first. */
  onRequest?: () => void;
}
