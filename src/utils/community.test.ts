/*
 * Pins down the sharing addresses, the texts of the boards and the equality rules that decide
 * whether a post has changed. The addresses and posts are run as tables, one case a row, and the
 * exceptions have tests of their own.
 */
import type { CommunityItem } from '@/records/community';
import { settings } from '@/settings';

import { COMMUNITY_TYPE, COMMUNITY_TYPE_TITLE, getCommunityTexts } from './community';
import { areCommunityItemsEqual, areCommunityRepliesEqual } from './communityEquality';
import { getSHARING_WEB_URL_COMMUNITY, getSHARING_WEB_URL_REQUEST_DETAIL } from './webAddresses';

/**
 * Taken from the settings, so the expected addresses follow whichever server is configured.
 */
const host = settings.servers.WebServer;

// The addresses are built while the table is, and `%s` makes each one the title of its case.
test.each([
  [getSHARING_WEB_URL_REQUEST_DETAIL(15), '/tutee/15?share=1'],
  [getSHARING_WEB_URL_COMMUNITY(3, 'mentoring'), '/community/tutee/mentoring/3?share=1'],
  [getSHARING_WEB_URL_COMMUNITY(3, 'tutor_parent'), '/community/parent/tutor/3?share=1'],
  [getSHARING_WEB_URL_COMMUNITY(3, 'tutee'), '/community/tutee/square/3?share=1'],
  [getSHARING_WEB_URL_COMMUNITY(3, 'salon', 8), '/community/parent/salon/3?themeId=8&share=1'],
  [getSHARING_WEB_URL_COMMUNITY(3, 'learning_suggestion'), '/content/request/3?share=1'],
])('%s', (address, path) => {
  expect(address).toBe(host + path);
});

test('boards without a page or a name', () => {
  // Without a page not even the host is written, only the query.
  expect(getSHARING_WEB_URL_COMMUNITY(3, 'tutor')).toBe('?share=1');
  expect(getCommunityTexts(COMMUNITY_TYPE_TITLE, COMMUNITY_TYPE.PARENT_TUTOR)).toBe('선생님들에게');
  expect(getCommunityTexts(COMMUNITY_TYPE_TITLE, 'learning_suggestion')).toBeUndefined();
});

/**
 * The cases below spread this post and replace one field, so a result of false can be traced to
 * that field.
 */
const post: CommunityItem = {
  title: '질문',
  my: { isLike: false },
  categories: [{ id: 1, name: '공부' }],
  replies: [{ ment: '답', images: [] }],
  images: [{ id: 1, fileUrl: 'a' }],
};

// `structuredClone` gives new nested objects, so the first case passes only if lists are compared
// by content and not by reference.
test.each<[string, CommunityItem | undefined, boolean]>([
  ['itself', structuredClone(post), true],
  ['nothing', undefined, true],
  ['another like mark', { ...post, my: { isLike: true } }, false],
  ['another topic', { ...post, categories: [{ id: 2, name: '공부' }] }, false],
  ['another reply', { ...post, replies: [{ ment: '답!', images: [] }] }, false],
  ['one picture less', { ...post, images: [] }, false],
  ['a field that lists do not show', { ...post, isBest: true }, true],
])('a post compared with %s', (_, other, equal) => {
  expect(areCommunityItemsEqual(post, other)).toBe(equal);
});

test('absent picture lists differ, absent reply lists do not', () => {
  // Even the same object is unequal to itself here, because its `images` are absent.
  const bare = { ...post, images: undefined };
  expect(areCommunityItemsEqual(bare, bare)).toBe(false);
  expect(areCommunityRepliesEqual(undefined, undefined)).toBe(true);
  expect(areCommunityRepliesEqual([], undefined)).toBe(false);
});
