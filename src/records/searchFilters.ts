import type { RegionSelection, SelectorItem } from './selection';
import type { Gender, Region } from './user';

interface Named {
  id: number;
  name?: string;
}

/** The tutor search of students and parents. An absent field is no restriction. */
export interface LessonTutorSearchFilter {
  keyword?: string;
  gender?: Gender;
  payPrice?: number;
  age?: { min?: number; max?: number };
  subjects?: SelectorItem<string>[];
  onlyAllSubject?: boolean;
  specializedSubject?: SelectorItem<string>;
  lessonMethod?: SelectorItem<string>;
  addresses?: RegionSelection;
  university?: Named & { campus?: Named | null; campuses?: Named[] };
  universityMajor?: Named;
  passcaseCategory?: Named;
  passcaseType?: Named;
  universityGrades?: SelectorItem<number>[];
  highschool?: Named;
  middleschool?: Named;
  onlyFreeDemoClass?: boolean;
  onlyGraduated?: boolean;
  onlyEducationRelated?: boolean;
  onlyCashReceipt?: boolean;
  onlyMedicalSchool?: boolean;
}

/** The tutors' search of lesson requests. An absent field is no restriction. */
export interface LessonRequestSearchFilter {
  keyword?: string;
  gender?: Gender;
  budgetPrice?: number;
  lessonGrades?: SelectorItem<number>[];
  subjects?: SelectorItem<string>[];
  addresses?: RegionSelection;
  requirementState?: SelectorItem<string>;
  lessonMethod?: SelectorItem<string>;
  temperatureChat?: SelectorItem<string>;
  temperatureLesson?: SelectorItem<string>;
  places?: SelectorItem<string>[];
  authChild?: boolean;
  authSchool?: boolean;
  searchOrder?: SelectorItem<string>;
  gridView?: boolean;
}

/** The tutors' search of jobs at academies. An absent field is no restriction. */
export interface JobOfferSearchFilter {
  keyword?: string;
  addresses?: RegionSelection;
  subjects?: SelectorItem<string>[];
  /** An empty list lets all through, as an absent one does. */
  salaryType?: string[];
}

export interface SafePlaceSearchFilter {
  address?: { state?: Region<string>; city?: Region<number>; town?: Region<number> };
  businessType?: SelectorItem<string>[];
  operatingDays?: SelectorItem<string>[];
  businessHour?: { start?: number; end?: number; isOpen24Hours?: boolean };
  amenities?: SelectorItem<string>[];
  keyword?: string;
  searchOrder?: string;
  xLeft?: string;
  xRight?: string;
  yTop?: string;
  yBottom?: string;
}

/** The last map centre of the safe-place search: longitude and latitude as texts. */
export interface SafePlaceCoordinates {
  userId: string;
  avgX?: string;
  avgY?: string;
}
