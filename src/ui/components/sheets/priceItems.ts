import type { LessonBudgetPrice, LessonPayPrice } from '@/records/codes';

interface PriceItem {
  code?: number;
  name: string;
}

const all: PriceItem = { name: '전체' };

/** With "전체" they rise from the lowest amount, each standing for itself and more. */
export function lessonBudgetItems(
  rows: readonly LessonBudgetPrice[],
  needAllOption = false,
): PriceItem[] {
  if (!needAllOption) return rows.map(({ id, name }) => ({ code: id, name }));
  const rising = rows.map(({ id, name }) => ({
    code: id,
    name: name.includes('제한') ? name : `${name} 이상 전체`,
  }));
  return [all, ...rising.reverse()];
}

const HIGHEST = 100;
const LOWEST = 20;

/** From the highest amount down: the most that is paid or, with `moreThan`, the amount itself. */
export function lessonPayItems(
  rows: readonly LessonPayPrice[],
  { moreThan = false, needAllOption = true } = {},
): PriceItem[] {
  const suffixOf = (id: number) => {
    if (!moreThan || id === LOWEST) return ' 이하';
    return id === HIGHEST ? ' 이상' : '';
  };
  const items = rows
    .filter(({ id }) => id <= HIGHEST)
    .sort((a, b) => b.id - a.id)
    .map(({ id, name }) => ({ code: id, name: name + suffixOf(id) }));
  return needAllOption ? [all, ...items] : items;
}
