import type { MemberRole } from '@/records/user';
import type { Id } from '@/utils/ids';

export interface ReportParams {
  targetUserId: Id;
  targetUserType: MemberRole;
  /** Runs once the report has arrived. */
  onComplete?: () => void;
}
