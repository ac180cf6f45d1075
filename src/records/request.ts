import type { LessonGrade, LessonGradeDepartment, Personality, Place, Subject } from './codes';
import type { Id } from './id';
import type { Member } from './member';
import type { LessonOffer } from './offer';
import type { LessonReview } from './review';
import type { WeekSchedule } from './schedule';
import type { Gender, Picture, UserAddress, UserRole } from './user';

export type RequestRequirementState = 'needed' | 'thinking' | 'not_needed';
export type LessonPaymentMethod = 'direct' | 'escrow';

export type NamedGrade = Pick<LessonGrade, 'id' | 'name'>;
export type NamedGradeDepartment = Pick<LessonGradeDepartment, 'id' | 'name'>;
export type NamedSubject = Pick<Subject, 'id' | 'name'>;

export interface Requester extends Member {
  grade?: { name: string };
  authChild?: { age?: number; gender?: Gender; state?: string };
  matchings?: { lessonFee?: number }[];
}

/** What a student or parent posts to find a tutor, as the lesson server sends it. */
export interface LessonRequest extends WeekSchedule {
  id: Id;
  title?: string;
  user?: Requester;
  userRole?: UserRole;
  requirementState?: RequestRequirementState;
  gender?: Gender;
  lessonGrade?: NamedGrade;
  lessonGradeDepartment?: NamedGradeDepartment;
  /** Set by the app when it hands a request to the form. */
  lessonGradeId?: number;
  lessonGradeDepartmentId?: number;
  canOfflineClass?: boolean;
  canOnlineClass?: boolean;
  subjects?: NamedSubject[];
  address?: UserAddress;
  extraSchedule?: string;
  /** In units of 10,000 won; 999 means no limit. */
  budgetPrice?: number;
  requestComment?: string;
  paymentMethod?: LessonPaymentMethod;
  extraProfile?: LessonRequestExtraProfile;
  offer?: LessonOffer;
  reviews?: LessonReview[];
  viewCount?: number;
  createdAt?: string;
  updatedAt?: string;
  alreadySeen?: boolean;
  isChat?: boolean;
  /** Its owner has read the viewer's offer. */
  isConfirmed?: boolean;
}

/** The form in which a request is created and changed. */
export interface LessonRequestBody extends WeekSchedule {
  id?: Id;
  user?: { id: Id };
  title?: string;
  requirementState?: RequestRequirementState;
  gender?: Gender;
  lessonGradeId?: number;
  lessonGradeDepartmentId?: number;
  canOfflineClass?: boolean;
  canOnlineClass?: boolean;
  subjects?: NamedSubject[];
  subjectIds?: Id[];
  address?: UserAddress | { stateId: string; cityId: number; townId: number };
  extraSchedule?: string;
  budgetPrice?: number;
  requestComment?: string;
  paymentMethod?: LessonPaymentMethod;
}

export interface LessonRequestExtraProfile {
  listPlace?: (Place & { etcPlace?: string })[];
  schoolStateId?: string;
  schoolStateName?: string;
  schoolName?: string;
  authSchool?: {
    photo?: Picture;
    authSchoolState?: string;
    authSchoolName?: string;
    authSchoolDocument?: string;
  };
  schoolGrade?: string;
  mockExamGrade?: string;
  tuteeLevel?: string;
  listPersonality?: Personality[];
  reason?: string;
  extraPhoto?: Picture[];
  /** Completeness in percent, worked out by the server. */
  degree?: number;
}
