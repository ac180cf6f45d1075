/*
 * Maps the settings pages to their screens; each import sits in a function, so a page's module
 * loads only when that is called.
 */
import { screen } from '@/platform/navigation';

import type { RuleConsentParams } from './params';

export const settingRoutes = {
  SettingPage: screen('standard', () => import('./SettingPage')),
  NotificationSettingsPage: screen('standard', () => import('./NotificationSettingsPage')),
  StdRuleAgreePage: screen<RuleConsentParams | undefined>(
    'single',
    () => import('./StdRuleAgreePage'),
    { needsOpener: false },
  ),
};
