import type { TutoringAuthDoc } from './tutor';
import type { Picture } from './user';

export type AuthenticationType = 'auth_self' | 'auth_child' | 'auth_academic';
export type AuthenticationState = 'accept' | 'waiting' | 'hold' | 'reject' | 'none';

/** The papers of which members send pictures. */
export type DocumentType =
  | 'TUTORING_FEE_CERTIFICATE'
  | 'BUSINESS_LICENSE'
  | 'BUSINESS_LICENSE_FOR_ONLINE'
  | 'IN_SCHOOL_CERTIFICATE'
  | 'ONLINE_BUSINESS_LICENSE'
  | 'TUTORING_LICENSE'
  | 'ACADEMIC_STATUS_CERTIFICATE';

export interface AuthenticationItem {
  type: AuthenticationType;
  state?: AuthenticationState;
  /** Why the documents were turned down. */
  rejectMent?: string;
  authPhotos?: Picture[];
  /** The one document of older submissions. */
  photo?: string;
}

/** What the law asks of a tutor, and what has been filed. */
export interface TutoringAuthMyInfo {
  univState?: string;
  /** The kinds of lessons, in words. */
  tutoringType?: string[];
  listAuthDoc: TutoringAuthDoc[];
  docCount?: { countRequired?: number; countAuth?: number };
}
