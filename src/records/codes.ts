/** The rows of the code tables. Held lists are shared: copy one before you sort or change it. */
export interface Personality {
  id: string;
  name: string;
  orderSeq?: number;
}

export interface Place {
  id: string;
  name: string;
  orderSeq?: number;
}

export interface LessonGradeDepartment {
  id: number;
  name: string;
  orderSeq?: number;
}

export interface LessonGrade {
  id: number;
  name: string;
  orderSeq: number;
  /** Only a parent can choose this grade, for a child. */
  onlyParent?: boolean;
  departments: LessonGradeDepartment[];
}

/** The id is the monthly amount in units of 10,000 won. */
export interface LessonPayPrice {
  id: number;
  name: string;
  orderSeq?: number;
}

/** As `LessonPayPrice`; the id 999 means "no limit". */
export interface LessonBudgetPrice {
  id: number;
  name: string;
  orderSeq?: number;
}

export interface Town {
  id: number;
  name: string;
  orderSeq?: number;
}

export interface City {
  id: number;
  name: string;
  orderSeq?: number;
  towns: Town[];
}

export interface State {
  id: string;
  name: string;
  shortName?: string;
  orderSeq?: number;
  cities: City[];
}

export interface Address {
  state: State;
  city: City;
  town: Town;
}

/** A region without the regions below it: rows that are sent or stored stay small. */
export type StateName = Omit<State, 'cities'>;
export type CityName = Omit<City, 'towns'>;

export interface AddressName {
  state: StateName;
  city: CityName;
  town: Town;
}

export interface Subject {
  id: string;
  name: string;
  orderSeq?: number;
}

/** An absent mark means "for all": pickers treat null otherwise. */
export interface SubjectGroup {
  key?: string;
  name: string;
  subjects: Subject[];
  userRole?: string;
  lessonGradeId?: number;
  lessonGradeGroupId?: number;
}

export interface AcademySubject {
  id: string;
  name: string;
  orderSeq: number;
}

export interface UniversityMajor {
  id: number;
  name: string;
}

export interface UniversityDepartment {
  id: number;
  name: string;
  isEducationRelated: boolean;
  major: UniversityMajor | null;
}

export interface UniversityCampus {
  id: number;
  name: string;
  shortName: string;
  state: StateName;
  departments: UniversityDepartment[];
}

export interface University {
  id: number;
  name: string;
  shortName: string;
  orderSeq: number | null;
  campuses: UniversityCampus[];
  /** Null in the table; a user's chosen university carries the chosen campus here. */
  campus: UniversityCampus | null;
}

export interface UniversityGrade {
  id: number;
  name: string;
}

export interface School {
  id: number;
  name: string;
  orderSeq: number;
  address: AddressName;
}

export type Highschool = School;
export type Middleschool = School;

export interface PasscaseCategory {
  id: number;
  name: string;
  orderSeq: number;
}

export interface PasscaseType {
  id: number;
  name: string;
  orderSeq: number;
}

export interface LearningContentCategory {
  primaryKeyId: string;
  id: number;
  parentId?: number;
  name: string;
  depth: number;
  isHot: boolean;
  isNew: boolean;
  categories?: LearningContentCategory[];
}

/** The table that is built into the app. */
export interface CommonCode {
  personalities: Personality[];
  lessonGrades: LessonGrade[];
  lessonPayPrices: LessonPayPrice[];
  lessonBudgetPrices: LessonBudgetPrice[];
  lessonRequestPlaces: Place[];
  /** The region tree; `CodeTables` calls it `states`. */
  addresses: State[];
  subjectsByGroup: SubjectGroup[];
  universities: University[];
  universityGrades: UniversityGrade[];
  highschools: Highschool[];
  middleschools: Middleschool[];
  passcaseCategories: PasscaseCategory[];
  passcaseTypes: PasscaseType[];
}

/** What `useSystemCode` gives every screen; a list is empty until its table has loaded. */
export interface CodeTables {
  personalities: Personality[];
  lessonRequestPlaces: Place[];
  lessonGrades: LessonGrade[];
  lessonPayPrices: LessonPayPrice[];
  lessonBudgetPrices: LessonBudgetPrice[];
  /** One record for every town. */
  addresses: Address[];
  states: State[];
  subjectGroups: SubjectGroup[];
  subjects: Subject[];
  academySubjects: AcademySubject[];
  universities: University[];
  universityMajors: UniversityMajor[];
  universityGrades: UniversityGrade[];
  highschools: Highschool[];
  middleschools: Middleschool[];
  passcaseCategories: PasscaseCategory[];
  passcaseTypes: PasscaseType[];
  learningContentCategories: LearningContentCategory[];
  /** The major of every department, repeats kept. */
  listFormUniversityMajors: UniversityMajor[];
}
