import { screen } from '@/platform/navigation';

import type { RuleConsentParams } from './params';

export const settingRoutes = {
  StdRuleAgreePage: screen<RuleConsentParams | undefined>(
    'single',
    () => import('./StdRuleAgreePage'),
    { needsOpener: false },
  ),
};
