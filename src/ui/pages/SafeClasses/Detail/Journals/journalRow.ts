import type { EscrowClass, SessionReport } from '@/records/escrow';
import { isFinished } from '@/rules/class';
import { journalsOfPeriod } from '@/rules/journal';

/** Canceled journals keep their place until the tutor deletes them. */
export const canWriteJournal = (
  class_: Pick<EscrowClass, 'plan' | 'state'>,
  journals: readonly SessionReport[],
) =>
  !isFinished(class_) &&
  journalsOfPeriod(class_, journals).length < (class_.plan?.totalSessionCount ?? 0);

/** How far the fee of the lesson has come, as its tutor reads it. */
export function settlementLabel({
  state,
  session,
}: Pick<SessionReport, 'session' | 'state'>): string | undefined {
  const settlement = session?.settlementTransaction?.state;
  if (state === 'canceled' || settlement === 'completed') return undefined;
  if (settlement === 'in_progress' || state === 'confirmed') return '정산 진행중';
  return state === 'created' ? '학부모 미확인' : undefined;
}
