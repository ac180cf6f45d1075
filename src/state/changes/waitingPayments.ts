import type { EscrowSession, EscrowTransaction } from '@/records/escrow';
import { type Id, sameId } from '@/utils/ids';

const isMakeUp = ({ session, sessions }: EscrowTransaction) => !!session || !!sessions?.length;
const isOfSameClass = (a: EscrowTransaction, b: EscrowTransaction) =>
  a.class_?.id === undefined ? b.class_?.id === undefined : sameId(a.class_.id, b.class_?.id);

/** Whether the first waits for the money that the second asks for anew. */
function isReplacedBy(entry: EscrowTransaction, request: EscrowTransaction): boolean {
  if (sameId(entry.id, request.id)) return true;
  const { class_, classes, sessions, offer } = request;
  if (sessions?.length) {
    const isAsked = ({ id }: EscrowSession) => sessions.some((asked) => sameId(asked.id, id));
    return (
      isMakeUp(entry) && [...(entry.sessions ?? []), entry.session ?? []].flat().every(isAsked)
    );
  }
  if (isMakeUp(entry) || !isOfSameClass(entry, request)) return false;
  const isRequested = [class_?.nextPlan, class_?.plan].some(
    (plan) => plan?.paymentState === 'requested',
  );
  // Within a chat room the requests don't repeat the offer that they all have.
  return isRequested || (!!classes?.length && (!entry.offer || sameId(entry.offer.id, offer?.id)));
}

/**
 * Requests that wait for their money, once the tutor has sent another or one of them again; `oldId`
 * is that one, where it is known.
 */
export function waitingAfter(
  waiting: readonly EscrowTransaction[],
  request: EscrowTransaction,
  oldId?: Id,
): EscrowTransaction[] {
  const isOld = (entry: EscrowTransaction) =>
    sameId(entry.id, oldId) || isReplacedBy(entry, request);
  // The parent hears of it a week before the lessons: until then nothing waits.
  if (request.class_?.nextPlan?.paymentState === 'scheduled') {
    return waiting.filter((entry) => isMakeUp(entry) || !isOfSameClass(entry, request));
  }
  const place = waiting.findIndex(isOld);
  if (place < 0) return [request, ...waiting];
  const { request: asked, tutor } = waiting[place].offer ?? {};
  const next = { ...request, offer: { ...request.offer!, request: asked, tutor } };
  return waiting
    .map((entry, at) => (at === place ? next : entry))
    .filter((entry) => entry === next || !isOld(entry));
}
