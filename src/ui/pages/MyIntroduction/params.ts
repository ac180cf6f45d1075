import type {
  AttendingState,
  ClassInfo,
  LessonCareer,
  LessonCareerType,
  LessonMatchingCareer,
  LessonTutor,
  TutorPassNote,
  TutorRegion,
  UniversityInfo,
} from '@/records/tutor';
import type { Id } from '@/utils/ids';

export interface MyLessonTutorDetailParams {
  initialTabIndex?: number;
  /** "video" leads on to the class videos. */
  detail?: string;
  /** Some callers tell it; nothing follows from it. */
  division?: number;
}

export type PayPrice = Pick<ClassInfo, 'minPayPrice' | 'payDescription'>;

export interface LessonPayPriceFormParams {
  title?: string;
  initialValue?: PayPrice;
  onComplete: (value: PayPrice) => void;
}

export interface PriorityRegionsParams {
  title?: string;
  /** The regions to choose among. */
  targetAddresses: readonly TutorRegion[];
  initialValue?: readonly TutorRegion[];
  onComplete: (regions: TutorRegion[]) => void;
}

export interface ConfirmLinkUseParams {
  onComplete: (isAgreed: boolean) => void;
}

type UniversityGrade = LessonTutor['univGrade'];

export interface TutorUniversityParams {
  university?: UniversityInfo;
  universityGrade?: UniversityGrade;
  attendingState?: AttendingState;
  /** Runs once the page has gone. */
  onComplete: (
    university: UniversityInfo,
    universityGrade: NonNullable<UniversityGrade>,
    attendingState: AttendingState,
  ) => void;
}

export type TutorSchools = Pick<
  LessonTutor,
  | 'middleschool'
  | 'highschool'
  | 'highschoolStudyGrade'
  | 'highschoolStudyGradeImages'
  | 'openMiddleSchool'
  | 'openHighSchool'
  | 'openHighSchoolScore'
>;

export type TutorDocuments = Pick<
  LessonTutor,
  | 'canUniversityStudyGradeDocument'
  | 'canCsatGradeDocument'
  | 'canPersonalTutorIdcard'
  | 'availableDocument'
>;

/** A part of the introduction: what it is now, and who gets it once the page has gone. */
export interface PartParams<Part> {
  initialValue?: Part;
  onComplete: (value: Part) => void;
}

/** The form saves them by itself. */
export interface TutorSchoolParams {
  initialValue: TutorSchools;
  /** What the introduction said by then. */
  opened: TutorSchools;
}
export type TutorPassNoteParams = PartParams<TutorPassNote>;
export type TutorDocumentParams = PartParams<TutorDocuments>;

export interface MatchingCareerParams {
  /** The key of the deal from which the career comes. */
  matchingKey?: Id;
  initialValue?: LessonMatchingCareer;
  /** Gets the saved career once the page has gone. */
  onComplete: (career: LessonMatchingCareer) => void;
}

export interface CareerParams {
  type: LessonCareerType;
  /** Missing for a new career. */
  id?: Id;
  initialValue?: LessonCareer;
  /** Gets the saved career while the page is still there. */
  onComplete: (career: LessonCareer) => void;
}

export interface SearchSingleSubjectParams {
  onComplete: (subject: { id: string; name: string }) => void;
}

export interface RegisterSubjectParams {
  /** What was searched for. */
  searchKeyword?: string;
  /** Runs once the request has been sent. */
  onComplete: () => void;
}

/** Of the signed-in tutor's introduction. */
export interface UniversityInfoParams {
  university?: UniversityInfo;
  universityGrade?: UniversityGrade;
  attendingState?: AttendingState;
}

export interface UniversityGradeParams {
  onComplete: (item: { code?: number; name?: string; selected?: boolean }) => void;
}
