import type { LessonRequest } from '@/records/request';
import { isOpen } from '@/rules/request';

export type BottomBar =
  'reopen' | 'manage' | 'offer' | 'none' | 'conversation' | 'offerAgain' | 'read' | 'sent';

interface Viewer {
  isOwner: boolean;
  isTutor: boolean;
}

/** What the viewer can do next. For others than the owner it follows their own offer. */
export function bottomBarOf(request: LessonRequest, { isOwner, isTutor }: Viewer): BottomBar {
  if (isOwner) return isOpen(request) ? 'manage' : 'reopen';
  const { offer } = request;
  if (!offer) return isTutor && isOpen(request) ? 'offer' : 'none';
  if (offer.tuteeSentAt) return 'conversation';
  if (offer.canResendOffer && isOpen(request)) return 'offerAgain';
  return offer.isConfirmed ? 'read' : 'sent';
}
