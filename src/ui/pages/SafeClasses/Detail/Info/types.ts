import type { EscrowClass, SessionReport } from '@/records/escrow';
import type { Member } from '@/records/member';
import type { ShowToast } from '@/ui/components/toast/useToast';

/** What each part of a class's page gets. */
export interface ClassPart {
  class_: EscrowClass;
  journals: SessionReport[];
  isTutor: boolean;
  /** Who teaches or learns on the other side. */
  counterpart?: Member;
  showToast?: ShowToast;
}
