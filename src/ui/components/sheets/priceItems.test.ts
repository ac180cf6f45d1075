/*
 * Checks order and wording of the price entries against the built-in code table and a small mixed
 * list. The expected texts depend on that table, so a change to its rows can fail these tests
 * while the functions are unchanged.
 */
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';

import { lessonBudgetItems, lessonPayItems } from './priceItems';

const { lessonBudgetPrices, lessonPayPrices } = DefaultCommonCode;
const namesOf = (items: { name: string }[]) => items.map(({ name }) => name);

test('lists the budgets as the table does or, with "전체", from the lowest up', () => {
  expect(lessonBudgetItems(lessonBudgetPrices).slice(0, 2)).toEqual([
    { code: 999, name: '제한없이 협의가능' },
    { code: 100, name: '100만원' },
  ]);
  const items = lessonBudgetItems(lessonBudgetPrices, true);
  // Twelve rows of the table and "전체" in front.
  expect(items).toHaveLength(13);
  expect(items[0]).toEqual({ name: '전체' });
  expect(namesOf(items.slice(1, 3))).toEqual(['20만원 이상 전체', '25만원 이상 전체']);
  expect(namesOf(items.slice(-2))).toEqual(['100만원 이상 전체', '제한없이 협의가능']);
});

test('lists the fees from the highest down, with the words that fit the question', () => {
  // Out of order and with 999 above the limit of 100, so the results show both the sorting and the
  // dropped row.
  const rows = [
    { id: 20, name: '20만원' },
    { id: 999, name: '제한없음' },
    ...lessonPayPrices.slice(0, 2),
  ];
  expect(namesOf(lessonPayItems(rows))).toEqual([
    '전체',
    '100만원 이하',
    `${lessonPayPrices[1].name} 이하`,
    '20만원 이하',
  ]);
  // The middle row keeps its bare name, while 20 reads "이하" even with `moreThan`.
  expect(namesOf(lessonPayItems(rows, { moreThan: true, needAllOption: false }))).toEqual([
    '100만원 이상',
    lessonPayPrices[1].name,
    '20만원 이하',
  ]);
});
