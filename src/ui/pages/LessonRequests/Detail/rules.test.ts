/*
 * Checks the two pure rules of the detail page: which bottom bar a viewer gets, and how many bars
 * a percentage fills.
 */
import type { LessonOffer } from '@/records/offer';
import type { LessonRequest } from '@/records/request';

import { type BottomBar, bottomBarOf } from './bottomBar';
import { levelOf } from './completeness';

const owner = { isOwner: true, isTutor: false };
const tutor = { isOwner: false, isTutor: true };
const other = { isOwner: false, isTutor: false };
/**
 * Builds a request that carries the viewer's own offer; the fixed id merely completes the record.
 */
const withOffer = (offer: Partial<LessonOffer>) => ({ offer: { id: 1, ...offer } });

// Rows with two matching conditions fix which one wins: `tuteeSentAt` beats `canResendOffer`,
// which beats `isConfirmed`. For the owner an offer changes nothing. A request without
// `requirementState` counts as open, and on a closed one a resendable offer falls back to `sent`.
test.each<[Partial<LessonRequest>, typeof owner, BottomBar]>([
  [{ requirementState: 'not_needed' }, owner, 'reopen'],
  [{ requirementState: 'thinking' }, owner, 'manage'],
  [withOffer({ tuteeSentAt: '2026-01-01' }), owner, 'manage'],
  [{}, tutor, 'offer'],
  [{ requirementState: 'not_needed' }, tutor, 'none'],
  [{}, other, 'none'],
  [withOffer({ tuteeSentAt: '2026-01-01', canResendOffer: true }), tutor, 'conversation'],
  [withOffer({ canResendOffer: true, isConfirmed: true }), tutor, 'offerAgain'],
  [withOffer({ canResendOffer: true }), other, 'offerAgain'],
  [{ ...withOffer({ canResendOffer: true }), requirementState: 'not_needed' }, tutor, 'sent'],
  [withOffer({ isConfirmed: true }), tutor, 'read'],
  [withOffer({}), tutor, 'sent'],
])('%j leaves %j with the bar "%s"', (request, viewer, bar) => {
  expect(bottomBarOf({ id: '1', ...request }, viewer)).toBe(bar);
});

// Each pair sits on both sides of a step: 20 still fills one bar, 21 already begins the second.
// Values outside 0 to 100 have no level at all, which differs from the level with 0 bars.
test.each([
  [0, 0],
  [1, 1],
  [20, 1],
  [21, 2],
  [40, 2],
  [41, 3],
  [60, 3],
  [61, 4],
  [80, 4],
  [81, 5],
  [100, 5],
  [101, undefined],
  [-1, undefined],
  [undefined, undefined],
])('%s percent fill %s bars', (degree, bars) => {
  expect(levelOf(degree)?.bars).toBe(bars);
});
