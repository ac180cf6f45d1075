import type { EscrowClass } from '@/records/escrow';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { HeaderTabBodyProps } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';

import type { MakeUpFilter } from '../../params';
import { ParentMakeUpSessions } from './ParentMakeUpSessions';
import { TutorMakeUpSessions } from './TutorMakeUpSessions';

export interface MakeUpTabProps extends HeaderTabBodyProps {
  classId: Id;
  classInfo?: EscrowClass;
  /** A link may name what shows first. */
  landingSub?: MakeUpFilter;
}

/** Lessons on top of the regular ones, each paid on its own. */
export function EscrowMakeUpSessionInfoTab(props: MakeUpTabProps) {
  const { isTutor } = useLoginUser();
  return isTutor ? <TutorMakeUpSessions {...props} /> : <ParentMakeUpSessions {...props} />;
}
