export interface RuleConsentParams {
  /** Runs once the member has agreed and the page is closed. */
  onComplete?: () => void;
}
