import type { EscrowTransaction } from '@/records/escrow';
import { type AskedItem, isFirstRequest, type RequestIds } from '@/rules/payment';
import { type Id, sameId } from '@/utils/ids';

/** What a parent answers. The lessons that follow a trial count as a next period. */
export type AnswerKind = 'initial' | 'makeup' | 'nextPlan';

export function answerKindOf(name: RequestIds, { sessions }: EscrowTransaction): AnswerKind {
  if (isFirstRequest(name)) return 'initial';
  return sessions?.length ? 'makeup' : 'nextPlan';
}

const isIn = (ids: readonly Id[], id: Id | undefined) => ids.some((one) => sameId(one, id));

export const chosenOf = (items: readonly AskedItem[], ids: readonly Id[]) =>
  items.filter(({ id }) => isIn(ids, id));

export const totalOf = (items: readonly AskedItem[]) =>
  items.reduce((sum, { fee }) => sum + fee, 0);

/** A request once the parent has accepted a part of it: the server refuses the rest. */
export const narrowedToAccepted = (
  transaction: EscrowTransaction,
  ids: readonly Id[],
): EscrowTransaction => ({
  ...transaction,
  classes: transaction.classes?.filter(({ id }) => isIn(ids, id)),
  sessions: transaction.sessions?.filter(({ id }) => isIn(ids, id)),
});
