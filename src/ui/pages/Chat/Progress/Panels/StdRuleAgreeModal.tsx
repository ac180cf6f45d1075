import { PanelSheet } from './PanelSheet';
import { RuleConsentRow } from './RuleConsentRow';

/** The "+" panel of students and parents. */
export const StdRuleAgreeModal = () => (
  <PanelSheet>
    <RuleConsentRow />
  </PanelSheet>
);
