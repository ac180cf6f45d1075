/*
 * Holds the rules for sending papers and for recognising sent ones to small tables, using nothing
 * but picture addresses.
 */
import { haveArrived, maySubmit, photosOnFile } from './universityCheck';

/**
 * 'data:new' plays a picture just added, and 'c' the address it has once it is on file.
 */
const [first, second, added, kept] = ['a', 'b', 'data:new', 'c'].map((fileUrl) => ({ fileUrl }));

test.each([
  ['nothing at all', [], [first], 'waiting', false],
  ['what is on file', [first, second], [first, second], 'waiting', false],
  ['fewer under review', [first], [first, second], 'waiting', true],
  ['fewer after a rejection', [first], [first, second], 'reject', false],
  ['a new one after a rejection', [added, first], [first], 'reject', true],
  ['the first one', [added], [], undefined, true],
] as const)('%s may be sent: %p', (_, photos, onFile, state, may) => {
  expect(maySubmit(photos, onFile, state)).toBe(may);
});

test('older papers are a single picture', () => {
  expect(photosOnFile({ photo: 'a' })).toEqual([first]);
  expect(photosOnFile({ photo: 'a', authPhotos: [second] })).toEqual([second]);
  expect(photosOnFile({})).toEqual([]);
});

// Sent data:new over a: if c is on file now, one new address matches one sent, so true; if a is
// still there, none matches one, so false.
test.each([
  ['a new one', [added, first], [first], [kept, first], true],
  ['a new one that got lost', [added, first], [first], [first], false],
  ['one in the place of another', [added], [first], [kept], true],
  ['one that was to replace another', [added], [first], [first], false],
  ['fewer', [first], [first, second], [first], true],
] as const)('the file tells of %s', (_, sent, before, now, isThere) => {
  expect(haveArrived(sent, before, now)).toBe(isThere);
});
