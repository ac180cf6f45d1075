/*
 * Checks how long a phone number rests after a withdrawal, and which account counts when there are
 * several.
 */
import { DAY, standingOf, type Account } from './account';

const now = Date.parse('2027-01-10T12:00:00Z');
/**
 * Holds only the fields that `standingOf` needs here, hence the cast.
 */
const leftDaysAgo = (id: string, days: number) =>
  ({ id, deletedAt: new Date(now - days * DAY).toISOString() }) as Account;

// Exactly seven days still rest; 7.01 days are over.
test.each([
  ['the later of two withdrawals', [leftDaysAgo('1', 6), leftDaysAgo('2', 1)], 'resting', '2'],
  ['in whatever order they stand', [leftDaysAgo('2', 1), leftDaysAgo('1', 6)], 'resting', '2'],
  ['seven days to the end', [leftDaysAgo('1', 7)], 'resting', '1'],
  ['no longer', [leftDaysAgo('1', 7.01)], 'new', undefined],
])('a number rests after %s', (_name, accounts, kind, id) => {
  const standing = standingOf(accounts, now);
  expect(standing.kind).toBe(kind);
  expect('account' in standing ? standing.account.id : undefined).toBe(id);
});
