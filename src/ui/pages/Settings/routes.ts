import { screen } from '@/platform/navigation';

import type { RuleConsentParams, SafetyNumberGuideParams } from './params';

export const settingRoutes = {
  StdRuleAgreePage: screen<RuleConsentParams | undefined>(
    'single',
    () => import('./StdRuleAgreePage'),
  ),
  SafetyNumberGuidePage: screen<SafetyNumberGuideParams | undefined>(
    'single',
    () => import('./SafetyNumberGuidePage'),
  ),
};
