import { createAuthenticationHandler } from '@/rules/authentication';

import { OpenAuthMatchingPhoneDialog, OpenAuthUnder14Dialog } from './openers';

export const authenticationHandler = createAuthenticationHandler({
  OpenAuthUnder14Dialog,
  OpenAuthMatchingPhoneDialog,
});
