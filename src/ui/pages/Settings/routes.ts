import { screen } from '@/platform/navigation';

import type { RuleConsentParams, SafetyNumberGuideParams } from './params';

export const settingRoutes = {
  StdRuleAgreePage: screen<RuleConsentParams | undefined>(
    'single',
    () => import('./StdRuleAgreePage'),
    { needsOpener: false },
  ),
  SafetyNumberGuidePage: screen<SafetyNumberGuideParams | undefined>(
    'single',
    () => import('./SafetyNumberGuidePage'),
    { needsOpener: false },
  ),
};
