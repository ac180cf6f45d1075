import type { Subject } from './codes';
import type { Id } from './id';
import type { LessonMatching } from './matching';
import type { Member } from './member';
import type { LessonOffer } from './offer';
import type { NamedGrade, NamedGradeDepartment } from './request';
import type { WeekSchedule } from './schedule';
import type { Gender, Picture } from './user';

export type LessonMethodCode = 'offline' | 'online';
export type DemoClassState = 'pay' | 'free' | 'impossible';
export type AttendingState = 'attending' | 'rest' | 'graduate' | 'drop' | 'certi' | 'scheduled';
export type LessonRequirementState = 'needed' | 'not_needed';
export type AcademyRequirementState = 'want' | 'get' | 'no';
export type LongTermGrade = '1s' | '2s' | '3s' | '4s';
export type ClassInfoVideoState = 'reject' | 'publish' | 'checking' | 'ready';
export type LessonCareerType = 'lesson' | 'extra' | 'etc';
export type LessonCareerStudyGrade =
  'highest' | 'high' | 'middle_high' | 'middle' | 'middle_low' | 'low' | 'lowest';

interface Named {
  id: Id;
  name: string;
}

export interface TutorSubject extends Pick<Subject, 'id' | 'name'> {
  isSpecialized?: boolean;
}

/** A state with the chosen cities; without cities the whole state is meant. */
export interface TutorRegion {
  id: string;
  name: string;
  shortName?: string;
  orderSeq?: number;
  cities?: { id: number; name: string }[];
}

export interface ClassInfoVideo {
  id?: Id;
  storageUrl?: string;
  isAgree?: boolean;
  videoUrl?: string;
  thumbnailImageUrl?: string;
  title?: string;
  /** Set when a member of the staff takes up the review. */
  managerName?: string;
  publishedAt?: string;
  rejectedAt?: string;
  rejectComment?: string;
}

export interface ClassInfoPhoto extends Picture {
  id?: Id;
}

export interface ClassInfo extends WeekSchedule {
  simpleIntroduction?: string;
  videos?: ClassInfoVideo[];
  photos?: ClassInfoPhoto[];
  canOfflineClass?: boolean;
  canOnlineClass?: boolean;
  subjects?: TutorSubject[];
  /** A month, in units of 10,000 won. */
  minPayPrice?: number;
  payDescription?: string;
  extraSchedule?: string;
  demoClassState?: DemoClassState;
  addresses?: TutorRegion[];
  priorityAddresses?: TutorRegion[];
  subjectDescription?: string;
  classDescription?: string;
  onlineClassDescription?: string;
  differentiation?: string;
  appeal?: string;
}

export interface UniversityInfo {
  id?: Id;
  name?: string;
  shortName?: string;
  campus?: { id?: Id; name?: string; department?: { id?: Id; name?: string } };
}

export interface TutorPassNote {
  passCategory?: Named;
  passType?: Named;
  highschoolType?: string;
  score?: string;
  spec?: string;
  ment?: string;
  openPassSugi?: boolean;
}

export interface TutorSchool {
  /** -1, with an empty name, once the tutor removed the school. */
  id: number;
  name: string;
  address?: { state?: { name: string; shortName?: string } };
}

export interface TutoringAuthDoc {
  id?: Id;
  docType: string;
  state?: string;
  /** The law asks for it, or for another one of its group. */
  isRequired?: boolean;
  isExpired?: boolean;
  authPhotos?: Picture[];
  /** Why it was turned down. */
  rejectMent?: string;
  /** The papers of the full authentication would do. */
  canSubstitutionDoc?: boolean;
  docIssuedAt?: string;
  sector?: string;
}

/**
 * What a tutor keeps so that students and parents can judge the tutor. Any field may be missing.
 */
export interface LessonTutor {
  id: Id;
  user?: Member;
  classInfo?: ClassInfo;
  univInfo?: UniversityInfo;
  univGrade?: { id: number; name: string };
  attendingState?: AttendingState;
  univAuthStatus?: string;
  univAuth?: { authenticationDocument?: string };
  passNote?: TutorPassNote;
  middleschool?: TutorSchool;
  highschool?: TutorSchool;
  openMiddleSchool?: boolean;
  openHighSchool?: boolean;
  openHighSchoolScore?: boolean;
  highschoolStudyGrade?: string;
  highschoolStudyGradeImages?: Picture[];
  listPersonality?: { id: string; name: string }[];
  canUniversityStudyGradeDocument?: boolean;
  canCsatGradeDocument?: boolean;
  canPersonalTutorIdcard?: boolean;
  availableDocument?: string;
  listAuthDoc?: TutoringAuthDoc[];
  lessonRequirementState?: LessonRequirementState;
  lessonRecruitmentCount?: number;
  academyRequirementState?: AcademyRequirementState;
  isEscrowAgreed?: boolean;
  isPopular?: boolean;
  isReview?: boolean;
  ranking?: number;
  longTermGrade?: LongTermGrade;
  isBookmark?: boolean;
  bookmarkCount?: number;
  offers?: LessonOffer[];
  openWebProfile?: boolean;
  deletedAt?: string;
}

/** A career that comes from a deal made through the service. */
export interface LessonMatchingCareer {
  matching: LessonMatching;
  ment?: string;
  images?: Picture[];
  gender?: Gender;
  lessonGrade?: NamedGrade;
  lessonGradeDepartment?: NamedGradeDepartment;
}

/** A career that the tutor entered. */
export interface LessonCareer {
  id?: Id;
  careerType?: LessonCareerType;
  startYear?: number;
  startMonth?: number;
  /** 0 means ongoing. */
  endYear?: number;
  endMonth?: number;
  lessonGrade?: NamedGrade;
  lessonGradeDepartment?: NamedGradeDepartment;
  studyGrade?: LessonCareerStudyGrade;
  subject?: Named;
  gender?: Gender;
  title?: string;
  ment?: string;
  images?: Picture[];
}
