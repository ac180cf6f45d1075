/*
 * Checks that starring and then unstarring a proposal changes both lists as expected and ends
 * where it began.
 */
import { withoutStar, withStar } from './savedTexts';

const text = (id: number, createdAt: string, bookmarkTitle?: string) => ({
  id,
  createdAt,
  bookmarkTitle,
});
const plain = text(2, '2027-01-02');
/**
 * The starred texts surround plain by date, so plain has to land between them; adding it at either
 * end would fail.
 */
const [newer, older] = [text(3, '2027-01-03', '가'), text(1, '2027-01-01', '나')];
const texts = { id: 7, recentOffers: [newer, plain], bookmarkedOffers: [newer, older] };

test('a starred text takes its place by date, and an unstarred one leaves', () => {
  const starred = { ...texts, ...withStar(plain, '다')(texts) };
  expect(starred.recentOffers.map(({ bookmarkTitle }) => bookmarkTitle)).toEqual(['가', '다']);
  expect(starred.bookmarkedOffers.map(({ id }) => id)).toEqual([3, 2, 1]);
  // toEqual ignores properties that are undefined, so a cleared bookmarkTitle equals one that was
  // never set.
  expect(withoutStar(plain)(starred)).toEqual({
    recentOffers: texts.recentOffers,
    bookmarkedOffers: texts.bookmarkedOffers,
  });
});
