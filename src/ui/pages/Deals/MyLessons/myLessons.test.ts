/*
 * Checks the lesson list's pure rules as tables: which tabs a viewer gets, which tab opens first,
 * and under which filters a deal is found. Nothing is rendered.
 */
import type { LessonMatching } from '@/records/matching';

import { type Filter, passes } from './filter';
import { firstTab, tabsOf } from './tabs';

const [tutor, parent] = [['direct', 'escrow'] as const, ['escrow', 'direct'] as const];

// A tutor's tabs depend on history and a parent's on the request; the middle rows show that the
// other flag alone changes nothing.
test.each([
  ['tutor', false, true, tutor],
  ['tutor', true, false, ['direct']],
  ['parent', true, false, parent],
  ['parent', false, true, ['direct']],
  ['tutee', true, true, ['direct']],
] as const)('%s: asked for safe payment %s, has lessons with it %s', (...row) => {
  const [userRole, hasEscrowRequest, hasEscrowHistory, tabs] = row;
  expect(tabsOf({ userRole, hasEscrowRequest, hasEscrowHistory })).toEqual(tabs);
});

// A wish that is absent or not among the tabs gives -1 from indexOf, which firstTab raises to 0.
test.each([
  [tutor, 'escrow', 1],
  [tutor, undefined, 0],
  [parent, 'escrow', 0],
  [parent, 'direct', 1],
  [parent, 'anything', 0],
  [['direct'] as const, 'escrow', 0],
])('of %j the landing %s opens number %i', (tabs, wanted, index) => {
  expect(firstTab(tabs, wanted)).toBe(index);
});

test.each<[LessonMatching, Filter[]]>([
  [{ lessonType: 'normal', completedAt: '2026-01-01' }, ['all', 'normal']],
  [{ lessonType: 'normal' }, ['all', 'matching_ing']],
  [{ lessonType: 'demo_class', completedAt: '2026-01-01' }, ['all', 'demo_class']],
  [{}, ['all', 'matching_ing']],
])('%j is listed under %j', (deal, found) => {
  // Kept in the order of the expected lists, because filter keeps order and toEqual compares it.
  const filters: Filter[] = ['all', 'matching_ing', 'normal', 'short_term', 'demo_class'];
  expect(filters.filter((filter) => passes(deal, filter))).toEqual(found);
});
