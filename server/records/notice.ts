import type { UserNotice } from '@/records/notification';

export interface StoredNotice extends UserNotice {
  id: number;
  userId: string;
}
