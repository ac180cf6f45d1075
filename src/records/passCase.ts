import type { CommunityUser } from './community';
import type { Id } from './id';
import type { UniversityInfo } from './tutor';

interface Named {
  id?: number;
  name?: string;
}

/** How somebody was admitted to a department, as tutors tell it in a few words. */
export interface PassCase {
  id: Id;
  univInfo?: UniversityInfo;
  univGrade?: Named;
  highschoolType?: string;
  /** Category and type of the admission in one text. */
  passTypeInCase?: string;
  score?: string;
  passResult?: string;
  spec?: string;
}

/** A department with some of its cases. */
export interface PassCaseDepartment {
  univInfo?: UniversityInfo;
  isBookmark?: boolean;
  list?: PassCase[];
}

export interface PassCaseGradeGroup {
  univGrade?: Named;
  list?: PassCase[];
}

/** The story of an admission, which its author shows in the introduction. */
export interface PassNote {
  user?: CommunityUser;
  univGrade?: Named;
  passCategory?: Named;
  passType?: Named;
  score?: string;
  ment?: string;
  createdAt?: string;
}

export interface PassCaseWriteBody {
  user: { id: Id };
  univInfo: { campus: { department: { id: number } } };
  univGrade: { id: number };
  highschoolType: string;
  score: string;
  passResult: string;
  passCategory: { id: number };
  passType: { id: number };
  spec: string;
}

export type PassCaseListType = 'UNIVERSITY' | 'DEPARTMENT' | 'BOOKMARK';
