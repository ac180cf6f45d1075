/*
 * Runs one small table of criteria through `useChips` and through `CriteriaPage`. The table has an
 * entry of each kind: `null`, a criterion, the name of another member and a row of its own. Its
 * pickers answer at once instead of opening anything, so pressing a row already makes the choice.
 */
import { renderHook } from '@testing-library/react-native';

import { openStack } from '@/testing/stack';

import { CheckRow } from '../checkboxes/CheckRow';
import type { Criteria } from './criteria';
import { CriteriaPage } from './CriteriaPage';
import { useChips } from './useChips';

interface Filter {
  keyword?: string;
  place?: string;
  from?: number;
  to?: number;
  onlyOpen?: boolean;
}

const criteria: Criteria<Filter> = {
  keyword: null,
  place: {
    title: '지역',
    text: ({ place }) => place,
    usePicker:
      ({ change }) =>
      () =>
        change({ place: '강남구' }),
  },
  from: {
    title: '영업시간',
    // Speaks for both ends, as `to` is chosen with `from`. With 9 and 18 it gives "9:00 ~ 18:00";
    // with one end missing it counts as not chosen.
    text: ({ from, to }) => (from && to ? `${from}:00 ~ ${to}:00` : undefined),
    chip: { text: () => '시간' },
    row: { all: '' },
    isIdle: ({ place }) => !place,
    usePicker:
      ({ change }) =>
      () =>
        change({ from: 9, to: 18 }),
  },
  to: 'from',
  // A function gets a row but no chip, since `chipsIn` passes over it.
  onlyOpen: ({ filter, change }) => (
    <CheckRow
      name="영업 중"
      isChecked={filter.onlyOpen}
      onPress={() => change({ onlyOpen: !filter.onlyOpen })}
    />
  ),
};

// Of the five members only `place` and `from` are criteria, so two chips are expected. The second
// is named "시간" even when chosen, because its `chip.text` goes before the hours.
test.each<[Filter, object[]]>([
  [
    { onlyOpen: true },
    [
      { name: '지역', selected: false },
      { name: '시간', selected: false, disabled: true },
    ],
  ],
  [
    { place: '강남구', from: 9, to: 18 },
    [
      { name: '강남구', selected: true },
      { name: '시간', selected: true, disabled: false },
    ],
  ],
])('%j gives a chip for each criterion', async (filter, chips) => {
  const { result } = await renderHook(() => useChips(criteria, { filter, change: () => {} }));
  expect(result.current).toMatchObject(chips);
  expect(result.current).toHaveLength(chips.length);
});

const Start = () => null;

test('a page changes its own copy, and hands it over with the main button', async () => {
  const onComplete = jest.fn();
  const Page = () => (
    <CriteriaPage
      criteria={criteria}
      initialValue={{ keyword: '카페' }}
      reset={({ place }) => ({ place })}
      more={{}}
      onComplete={onComplete}
    />
  );
  const stack = await openStack({ Start: { component: Start }, Page: { component: Page } });
  await stack.open('Page');
  // No place is chosen yet, so `from` is idle and its row is no button.
  expect(() => stack.button('영업시간')).toThrow('No button');
  // The title "지역" and the "전체" of a criterion without a choice, read as one label.
  await stack.press('지역전체');
  // `reset` keeps the place alone. This drops the keyword "카페", which is why the result below has
  // none.
  await stack.press('초기화');
  await stack.press('영업시간');
  await stack.press('영업 중');
  expect(onComplete).not.toHaveBeenCalled();
  await stack.press('필터 설정 완료');
  expect(onComplete.mock.calls).toEqual([[{ place: '강남구', from: 9, to: 18, onlyOpen: true }]]);
  // The main button also leaves the page.
  expect(stack.routes()).toEqual(['Start']);
  await stack.close();
});
