import type { Id } from './id';
import type { Picture, UserRole } from './user';

/** A call to action of the home tab; which fields `data` has depends on the card. */
export interface CallToAction {
  id?: Id;
  name: string;
  landing?: string;
  userRole?: UserRole;
  data?: CallToActionData;
}

export interface CallToActionData {
  nickname?: string;
  roomId?: Id;
  classId?: Id;
  lessonType?: string;
  paymentCount?: number;
  seq?: number;
  userId?: Id;
  transactionId?: Id;
  isFirst?: boolean;
  offerId?: Id;
  sessionId?: Id;
  primaryProfileImage?: Picture;
}
