/*
 * Checks how a post or reply whose answer was lost is recognised in a list by what it says, since
 * the sent one has no id yet.
 */
import type { CommunityItem, CommunityReply } from '@/records/community';

import { findArrivedPost, findArrivedReply } from './post';

/**
 * Counted from the real clock because the match compares with `Date.now()`: 1 minute lies within
 * the ten allowed, 1440 is a whole day.
 */
const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();
const post = (more: CommunityItem = {}): CommunityItem => ({
  communityId: 7,
  type: 'tutee',
  title: '급식',
  ment: '"귤" 최고\n끝',
  images: [{ fileUrl: 'a' }],
  createdAt: minutesAgo(1),
  ...more,
});

test.each<[string, CommunityItem, boolean]>([
  ['just written', post(), true],
  ['as the server writes it', post({ ment: '&quot;귤&quot; 최고<br>끝' }), true],
  ['on another board', post({ type: 'salon' }), false],
  ['with another title', post({ title: '석식' }), false],
  ['without the photo', post({ images: [] }), false],
  ['of yesterday', post({ createdAt: minutesAgo(1440) }), false],
])('a post %s is the one that was sent: %#', (_, held, isSent) => {
  expect(findArrivedPost([held], post({ communityId: undefined }))).toBe(isSent ? held : undefined);
});

test('the same thanks said before are no sign that the new ones have arrived', () => {
  const reply = (replyId: number | undefined, id = 1): CommunityReply => ({
    replyId,
    ment: '감사합니다!',
    user: { id },
  });
  // Reply 1 is the same author's earlier thanks. Reply 3 counts as the new one when user 1 wrote
  // it, but not when user 9 did.
  const [before, sent] = [[reply(1), reply(2, 9)], reply(undefined)];
  expect(findArrivedReply([...before, reply(3, 9)], sent, before)).toBeUndefined();
  expect(findArrivedReply([...before, reply(3)], sent, before)).toEqual(reply(3));
});
