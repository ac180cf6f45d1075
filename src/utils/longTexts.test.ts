/*
 * Feeds very long or deeply repetitive texts to the functions that read messages, replies and
 * links, and fails where one needs ten seconds or more. What they return does not matter here.
 */
import { linkPieces } from '@/ui/components/labels/linkPieces';
import { previewOf } from '@/ui/pages/Chat/List/chatRow';
import { replyText } from '@/ui/pages/Community/Replies/replyText';

import { Parser } from './Parser';

/** Far above what a busy machine takes, and far below what a text takes that is read by the square. */
const LIMIT = 10_000;

const preview = (message: string) => previewOf({ id: 1, message });
const link = `<a ${'<a '.repeat(400)}${'href="'.repeat(233)}${'"'.repeat(1400)}\n>x</a>`;

test.each<[string, (text: string) => unknown, string]>([
  ['a link', Parser.parseATags, link],
  ['links', Parser.parseATags, '<a '.repeat(200_000)],
  ['marks of academies', Parser.convertAcademyChatMessage, '<header'.repeat(200_000)],
  ['a preview', preview, '<a '.repeat(200_000)],
  ['names in a reply', replyText, '<alpha-tag '.repeat(100_000)],
  ['an address', linkPieces, `https://a${'.'.repeat(200_000)}`],
])('a text that is made to be read for ever is read at once: %s', (_, read, text) => {
  // The reading is synchronous, so the clock is looked at only once it has returned: a slow reader
  // holds up the run before it fails.
  const begin = Date.now();
  read(text);
  expect(Date.now() - begin).toBeLessThan(LIMIT);
});
