import type { UserNotice } from '@/records/notification';

export interface StoredNotice extends UserNotice {
  id: number;
  userId: string;
  /** How often the member has been told. */
  told?: number;
}

/** The app tells nobody what was read. Its home asks, and then its list: by then it is no news. */
export function tellNotice(notice: StoredNotice): UserNotice {
  notice.told = (notice.told ?? 0) + 1;
  const { title, ment, createdAt, landing, data } = notice;
  return { title, ment, createdAt, landing, data, isNew: notice.isNew && notice.told <= 2 };
}
