import type { Member } from '@/records/member';
import { shownName } from '@/rules/member';
import { MemberLine } from '@/ui/components/members/MemberLine';

/** Who taught or learned: a journal keeps the name of somebody who has left. */
export const Counterpart = ({ user }: { user?: Partial<Member> }) => (
  <MemberLine user={user} name={shownName({ ...user, deletedAt: undefined }) ?? ''} />
);
