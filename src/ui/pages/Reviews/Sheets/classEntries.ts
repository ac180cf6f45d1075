import type { EscrowClass } from '@/records/escrow';

const HEIGHT = { entry: 126, frame: 84, description: 60 };

/** Deals without a class are told apart by their consultation. */
export const keyOf = ({ id, offer }: EscrowClass) => id ?? offer?.id;

export const bodyHeight = (count: number, hasDescription: boolean) =>
  HEIGHT.entry * count + HEIGHT.frame + (hasDescription ? HEIGHT.description : 0);

interface Place {
  hasEscrowRequest?: boolean;
  fromChat?: boolean;
}

/** How the lessons are paid, for members to whom both ways are open. */
export function paymentLabel({ offer }: EscrowClass, { hasEscrowRequest, fromChat }: Place) {
  if (!hasEscrowRequest || fromChat) return undefined;
  return (offer?.paymentMethod ?? 'direct') === 'direct' ? 'direct' : 'escrow';
}
