/*
 * Checks that starring and unstarring a text keep the recent and starred lists in step.
 */
import { withoutStar, withStar } from './stars';

const text = (id: number, createdAt: string, title?: string) => ({
  id,
  createdAt,
  title,
  isStarred: !!title,
});
const plain = text(2, '2027-01-02');
const [newer, older] = [text(3, '2027-01-03', '가'), text(1, '2027-01-01', '나')];
const texts = { id: 7, recent: [newer, plain], starred: [newer, older] };

test('a starred text takes its place by date, and an unstarred one leaves', () => {
  // The changes are partial, so they are laid over the whole record, as its id must survive. The
  // text of 2 January lands between those of the 3rd and the 1st.
  const starred = { ...texts, ...withStar(plain, '다')(texts) };
  expect(starred.recent.map(({ title }) => title)).toEqual(['가', '다']);
  expect(starred.starred.map(({ id }) => id)).toEqual([3, 2, 1]);
  expect(withoutStar(plain)(starred)).toEqual({ recent: texts.recent, starred: texts.starred });
});
