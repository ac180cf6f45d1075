/*
 * Pins down the limits of the arrows and the layout of the weeks, including the turn of a year.
 */
import { arrowsOf, firstShownMonth, monthTitle, weeksOf } from './calendarMonths';

/**
 * The given date outranks today in `firstShownMonth`, so the clock has no effect here.
 */
const monthAt = (date: string) => firstShownMonth(new Date(), date);

// With a reach of three months, January 2027 spans October 2026 to April 2027. July 2026 lies
// outside, so just the way forward is open.
test.each`
  today           | shown           | past     | back     | forward  | drawn
  ${'2027-01-15'} | ${'2027-01-15'} | ${false} | ${true}  | ${true}  | ${true}
  ${'2027-01-15'} | ${'2026-10-01'} | ${false} | ${false} | ${true}  | ${true}
  ${'2027-01-15'} | ${'2026-07-20'} | ${false} | ${false} | ${true}  | ${true}
  ${'2027-01-15'} | ${'2027-04-30'} | ${false} | ${true}  | ${false} | ${true}
  ${'2026-12-31'} | ${'2027-06-01'} | ${false} | ${true}  | ${false} | ${true}
  ${'2027-01-15'} | ${'2027-01-01'} | ${true}  | ${true}  | ${false} | ${false}
  ${'2027-01-15'} | ${'2026-11-30'} | ${true}  | ${true}  | ${true}  | ${true}
`(
  'on $today the arrows beside $shown lead back: $back, forward: $forward',
  ({ today, shown, past, back, forward, drawn }) => {
    // Without a zone the time is local, so 23:00 stays within the same day and month wherever the
    // test runs.
    const options = { today: new Date(`${today}T23:00:00`), disableFutureSelect: past };
    expect(arrowsOf(monthAt(shown), options)).toEqual({
      canGoBack: back,
      canGoForward: forward,
      hasForward: drawn,
    });
  },
);

test('a month stands in weeks from Sunday on, without the days of its neighbours', () => {
  const december = monthAt('2026-12-05');
  expect([monthTitle(december), monthTitle(december + 1)]).toEqual(['2026년 12월', '2027년 1월']);
  const numbers = (date: string) =>
    weeksOf(monthAt(date)).map((week) => week.map((day) => day?.number ?? 0));
  // February 2026 begins on a Sunday and has 28 days: four full weeks, no blanks.
  expect(numbers('2026-02-10')).toEqual([
    [1, 2, 3, 4, 5, 6, 7],
    [8, 9, 10, 11, 12, 13, 14],
    [15, 16, 17, 18, 19, 20, 21],
    [22, 23, 24, 25, 26, 27, 28],
  ]);
  // December 2026 begins on a Tuesday: 2 blanks + 31 days = 33 cells, hence five weeks with 5 days
  // in the last.
  const weeks = weeksOf(december);
  expect(weeks[0].map((day) => day?.date)).toEqual([
    undefined,
    undefined,
    '2026-12-01',
    '2026-12-02',
    '2026-12-03',
    '2026-12-04',
    '2026-12-05',
  ]);
  expect(weeks.at(-1)!.filter(Boolean)).toHaveLength(5);
});
