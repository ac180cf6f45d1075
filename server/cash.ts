import { Refusal } from './call';
import type { Town } from './town';

export const balanceOf = (town: Town, userId: string) =>
  town.cash.filter((entry) => entry.userId === userId).reduce((sum, { cash }) => sum + cash, 0);

interface Move {
  /** Below 0 when spent. */
  cash: number;
  ment: string;
  at?: string;
}

/** Adds to what a member has to spend on study files, or takes from it. */
export function moveCash(
  town: Town,
  userId: string,
  { cash, ment, at = new Date().toISOString() }: Move,
) {
  if (balanceOf(town, userId) + cash < 0) {
    throw new Refusal('캐시가 부족해요. 충전 후 다시 시도해주세요.');
  }
  if (cash) town.cash.add({ id: town.nextId(), userId, ment, cash, createdAt: at });
}
