/*
 * Pins down how a tutor's papers are grouped, when the groups count as complete, and which
 * messages a group leads to. Small builders make papers that differ in kind, state and expiry, and
 * the tables feed them to the rules as lists or as one group. The messages are matched by a single
 * word, so the rest of their wording may change.
 */
import type { TutoringAuthDoc } from '@/records/tutor';

import { groupDocuments, hasAllDocuments, leadOf, troublesOf } from './businessDocuments';

const inSchool = (more: Partial<TutoringAuthDoc> = {}) => ({
  docType: 'IN_SCHOOL_CERTIFICATE',
  isRequired: true,
  ...more,
});
const license = (state?: string) => ({ docType: 'TUTORING_LICENSE', isRequired: true, state });
const online = (state?: string) => ({
  docType: 'ONLINE_BUSINESS_LICENSE',
  isRequired: true,
  state,
});
const forOnline = { docType: 'BUSINESS_LICENSE_FOR_ONLINE', isRequired: true };
const business = { docType: 'BUSINESS_LICENSE' };

// The license precedes the certificate in the list, so it opens their group; the optional business
// license comes in first and ends up last.
test('papers that stand for each other share a group, and required groups come first', () => {
  const found = groupDocuments([business, license(), online(), inSchool(), forOnline]);
  expect(found.map((group) => group.map(({ docType }) => docType))).toEqual([
    ['TUTORING_LICENSE', 'IN_SCHOOL_CERTIFICATE'],
    ['ONLINE_BUSINESS_LICENSE', 'BUSINESS_LICENSE_FOR_ONLINE'],
    ['BUSINESS_LICENSE'],
  ]);
  expect(leadOf(found[0])).toBe('IN_SCHOOL_CERTIFICATE');
});

// An approved license makes up for the certificate beside it that has no state, but an approved
// paper that has expired covers nothing.
test.each([
  [[business], true],
  [[inSchool(), license('approved'), business], true],
  [[inSchool({ state: 'approved' }), license('approved'), online('waiting')], false],
  [[inSchool({ state: 'approved', isExpired: true }), license()], false],
])('%j has all that is asked for: %p', (documents, hasAll) => {
  expect(hasAllDocuments(documents)).toBe(hasAll);
});

const rejected = expect.stringContaining('반려');
const expired = expect.stringContaining('만료');
// In the second row expiry hides the certificate's own rejection, so the rejection message comes
// from the license.
test.each([
  [[inSchool({ state: 'rejected' }), license('rejected')], [rejected]],
  [
    [inSchool({ state: 'rejected', isExpired: true }), license('rejected')],
    [rejected, expired],
  ],
  [[inSchool({ isExpired: true }), license('approved')], [expired]],
  [[inSchool(), license('waiting')], []],
  [[online('rejected')], [rejected]],
])('%j leaves to do: %j', (group, troubles) => {
  expect(troublesOf(group)).toEqual(troubles);
});
