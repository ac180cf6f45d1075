import type { LoginUser } from '@/records/user';

import type { MyLessonsLanding } from '../params';

type Tab = NonNullable<MyLessonsLanding['mainTab']>;

interface Viewer extends Pick<LoginUser, 'userRole' | 'hasEscrowRequest'> {
  /** There are lessons under safe payment. */
  hasEscrowHistory: boolean;
}

/** The tabs in their order; one list needs none. */
export function tabsOf({ userRole, hasEscrowRequest, hasEscrowHistory }: Viewer): Tab[] {
  if (userRole === 'tutor' && hasEscrowHistory) return ['direct', 'escrow'];
  return userRole === 'parent' && hasEscrowRequest ? ['escrow', 'direct'] : ['direct'];
}

/** Where the list opens; the first tab for any other wish. */
export const firstTab = (tabs: readonly string[], wanted: string | undefined) =>
  Math.max(0, tabs.indexOf(wanted ?? ''));
