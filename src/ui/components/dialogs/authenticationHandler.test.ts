/*
 * Checks which callbacks follow a failed and a passed identity check, and in which order. Each
 * callback writes its name and argument into the shared `calls`, so one comparison covers both.
 */
import type { AppNavigation } from '@/platform/navigation';
import type { CallToAction } from '@/records/cta';

import { authenticationHandler } from './authenticationHandler';

// Jest hoists this above the imports, so the handler gets these openers, which act as if the user
// had pressed the button at once.
jest.mock('./openers', () => ({
  OpenAuthUnder14Dialog: (_: unknown, onConfirm: () => void) => onConfirm(),
  OpenAuthMatchingPhoneDialog: (_: unknown, onRetry?: () => void) => onRetry?.(),
}));

const calls: string[] = [];
const call = (name: string) => (argument?: unknown) =>
  void calls.push(argument === undefined ? name : `${name} ${JSON.stringify(argument)}`);

const outcome = {
  navigation: {} as AppNavigation,
  user: { id: 1 },
  save: call('save'),
  logout: call('logout'),
  onPressAuthenticationPage: call('retry'),
  onRemoveCTA: call('removeCTA'),
  onNextAction: call('next'),
  // Runs the change on a sample list to record the result, and checks that a list not loaded yet
  // stays undefined.
  setCTAs: (change: (list: CallToAction[] | undefined) => CallToAction[] | undefined) => {
    call('ctas')(change([{ name: 'user_auth_self_not_completed' }, { name: 'other' }]));
    expect(change(undefined)).toBeUndefined();
  },
};

// Empties the array in place, because the recorders hold on to this very array.
beforeEach(() => calls.splice(0));

test.each([
  ['under_14', ['logout']],
  ['matching_phone', ['retry']],
  ['other', []],
])('a failed check: %s', (failType, expected) => {
  authenticationHandler({ ...outcome, isSuccess: false, failType });
  expect(calls).toEqual(expected);
});

test('a passed check marks the member, then goes on', () => {
  authenticationHandler({ ...outcome, isSuccess: true });
  expect(calls).toEqual([
    'save {"id":1,"isAuth":true}',
    'removeCTA',
    'ctas [{"name":"other"}]',
    'next',
  ]);
});
