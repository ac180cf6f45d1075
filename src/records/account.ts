import type { City, State, Town } from './codes';
import type { Id } from './id';
import type {
  LessonPaymentMethod,
  LessonRequest,
  NamedSubject,
  RequestRequirementState,
} from './request';
import type { WeekCode } from './schedule';
import type { RegionSelection } from './selection';
import type { AttendingState, LessonMethodCode, TutorSubject } from './tutor';
import type { Gender, LoginUserTutor, Picture, UserRole } from './user';

/** One of the accounts that a phone number has. */
export interface LoginAccount {
  id: Id;
  nickname?: string;
  userRole?: UserRole;
  gender?: Gender;
  primaryProfileImage?: Picture;
  userProfileImage?: Picture;
  primaryProfileImageUrl?: string;
  isAuth?: boolean;
  tutors?: Pick<LoginUserTutor, 'id' | 'univAuthStatus'>[];
  requests?: LessonRequest[];
  /** Deals concluded so far. */
  matchingCount?: number;
  accessedAt?: string;
  deletedAt?: string;
}

/** What the server says about a phone number whose code was entered. */
export interface CertificationResult {
  isSuccess: boolean;
  systemMessage?: string;
  /** The open accounts; on a refusal the withdrawn one. */
  users?: LoginAccount[];
  blackReason?: string;
  /** Why it was refused: "incorrect", "under14", "black" or another code. */
  type?: string;
}

interface Named {
  id: Id;
  name: string;
}

/** The answers of a signup that is under way. */
export interface SignupData {
  phoneNumber?: string;
  marketingConsented: boolean;
  userRole?: UserRole;
  parentsGender?: Gender;
  /** The signed-in account to which the new one is added. */
  beforeUserId?: Id;
  /** The question that shows, from 0. */
  step?: number;
  methods?: LessonMethodCode[];

  // Students and parents
  lessonGrade?: number;
  lessonGradeDepartment?: number;
  addressState?: State;
  addressCity?: City;
  addressTown?: Town;
  /** The student's, also where a parent signs up. */
  gender?: Gender;
  requirementState?: RequestRequirementState;
  subjects?: NamedSubject[];
  budget?: number;
  paymentMethod?: LessonPaymentMethod;
  weekSchedules?: WeekCode[];
  extraSchedule?: string;
  wish?: string;

  // Tutors
  addresses?: RegionSelection;
  subjectsForTutor?: TutorSubject[];
  subjectDescriptions?: string;
  payPrice?: number;
  payPriceGuide?: string;
  university?: Named;
  universityCampus?: Named;
  universityDepartment?: Named;
  universityGrade?: Named;
  attendingState?: AttendingState;
  highschool?: Named;
}
