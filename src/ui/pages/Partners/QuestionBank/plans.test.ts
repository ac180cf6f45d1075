/*
 * Checks prices and discounts on both sides of the steps after 5 and 15 students.
 */
import { plans } from './plans';

test.each([
  [1, 15_100, 10_000],
  [5, 75_500, 10_000],
  [6, 90_600, 15_000],
  [15, 226_500, 20_000],
  [16, 241_600, 25_000],
  [19, 286_900, 25_000],
])('%i students pay %i won, less %i with a coupon', (people, price, maximumDiscount) => {
  expect(plans[people - 1]).toEqual({ people, questions: people * 300, price, maximumDiscount });
});
