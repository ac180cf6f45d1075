import type { AcademyChatRoom, JobOffer } from './academy';
import type { EscrowTransaction } from './escrow';
import type { Id } from './id';
import type { Member } from './member';
import type { LessonOffer } from './offer';
import type { LessonPaymentMethod } from './request';
import type { UserRole } from './user';

export type ChatModuleType = 'lesson' | 'academy';
export type ChatUserRole = UserRole | 'academy' | 'admin';

export interface ChatUser extends Omit<Member, 'userRole'> {
  userRole?: ChatUserRole;
}

export interface ChatMember {
  userId?: Id;
  userRole?: ChatUserRole;
  /** As the servers tell it; here each conversation knows how far it was read. */
  lastReadMessageId?: number;
  lastReadMessage?: { id: number };
  agreedAt?: string;
  description?: string;
  user?: ChatUser;
}

export interface ChatMessage {
  id: number;
  roomId?: Id;
  userId?: Id;
  message: string;
  data?: ChatMessageBody;
  sentAt?: string;
  /** Tells a message written here from before it has an id of the server. */
  key?: string;
  /** How far a message written here has come; absent once its id is the server's. */
  delivery?: 'pending' | 'unsure' | 'taken';
}

/** `ver` 0 is an academy message taken apart, 1 a lesson message with a card. */
export interface ChatMessageBody {
  ver: number;
  body: ChatMessageContent;
}

export interface ChatMessageContent {
  jobOffer?: Record<string, string>;
  type?: string;
  title?: string;
  lessonOffer?: LessonOffer;
  lesson?: string;
  subjectsCount?: number;
  chatRoom?: { id: Id };
  safetyNumber?: string;
  buttonsWithUrl?: { name: string; url: string }[];
  transaction?: EscrowTransaction;
  transactionId?: Id;
  transactionIds?: Id[];
  canceledTransactionId?: Id;
  classIds?: Id[];
  invisibleUserRole?: ChatUserRole[];
  invisibleButtonUserRole?: ChatUserRole[];
}

export interface ChatRoom {
  id: Id;
  /** Of an academy's room: its id may be that of a lesson room, too. */
  moduleType?: 'academy';
  createdAt?: string;
  members: ChatMember[];
  /** As the servers send them; here they live in the room's conversation. */
  messages?: ChatMessage[];
  isBookmarked?: boolean;
  isAlarm?: boolean;
  isShowEscrowToolTip?: boolean;
  /** Of an academy's room: the job that it is about, and how the tutor came to it. */
  jobApply?: JobApply;
  paymentMethod?: LessonPaymentMethod;
  lessonOffer?: LessonOffer;
}

/** In the academy server's own names. */
export interface JobApply {
  apply_id?: Id;
  apply_type?: 'tutor' | 'academy';
  apply_at?: string;
  job_offer?: JobOffer;
}

/** A row of the tutor's academy chats. */
export interface AcademyApplyItem extends JobApply {
  chat_room?: AcademyChatRoom;
}

export interface UnreadChatRoomEntry {
  id: Id;
  messages?: ChatMessage[];
  paymentMethod?: LessonPaymentMethod;
  lessonOffer?: { showProgressPopup?: boolean };
  /** Chat pushes counted since the entry was last loaded. */
  additionalCount?: number;
}

export interface UnreadChatMessages {
  lesson: UnreadChatRoomEntry[];
  academy: UnreadChatRoomEntry[];
}
