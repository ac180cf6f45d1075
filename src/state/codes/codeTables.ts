/*
 * Turns the raw code tables into the lists that screens read. Short lists are passed on as they
 * are, while addresses, subjects and majors are flattened from nested tables on first reading.
 * These results are remembered by the identity of their source array, so several table objects
 * made from the same source share one list. Tables that have not arrived read as empty lists.
 */
import type {
  AcademySubject,
  Address,
  CodeTables,
  CommonCode,
  LearningContentCategory,
  State,
  Subject,
  SubjectGroup,
  University,
  UniversityMajor,
} from '@/records/codes';
import { departmentMajors } from '@/utils/codes';

/** Works a list out when it is first read; the same source gives the same list again. */
function derived<Source extends object, Row>(build: (source: Source) => Row[]) {
  // The source is held weakly, so a replaced table can be freed together with its list. A source
  // changed in place would still give the old list.
  const lists = new WeakMap<Source, Row[]>();
  return (source: Source): Row[] => {
    let list = lists.get(source);
    if (!list) {
      list = build(source);
      lists.set(source, list);
    }
    return list;
  };
}

/** One row for each id, at the place of the first and with the content of the last. */
function distinct<Row extends { id: string | number }>(rows: Row[]): Row[] {
  const byId = new Map<string | number, Row>();
  // Setting a known key again keeps its place in a Map: ids 1, 2, 1 give the last row of 1, then
  // 2. Rows with an empty or zero id are dropped, and 1 and '1' count as different.
  for (const row of rows) if (row.id) byId.set(row.id, row);
  return [...byId.values()];
}

const addressesOf = derived((states: State[]): Address[] =>
  states.flatMap((state) =>
    (state.cities ?? []).flatMap((city) =>
      (city.towns ?? []).map((town) => ({ state, city, town })),
    ),
  ),
);

const subjectsOf = derived((groups: SubjectGroup[]): Subject[] =>
  distinct(groups.flatMap(({ subjects }) => subjects)),
);

/**
 * Keeps repeated majors. Where departmentMajors has an entry for this very array, that supplies
 * the list and the walk through the campuses is skipped.
 */
const majorsOf = derived((universities: University[]): UniversityMajor[] => {
  const known = departmentMajors.get(universities);
  if (known) return known();
  const majors: UniversityMajor[] = [];
  for (const { campuses } of universities) {
    for (const { departments } of campuses) {
      for (const { major } of departments) if (major?.id) majors.push(major);
    }
  }
  return majors;
});

/**
 * Needs its own memory, since `distinct` makes a new array at each call.
 */
const distinctMajorsOf = derived((universities: University[]) => distinct(majorsOf(universities)));

/**
 * One shared array, so that a missing table gives the same empty list at each read, also through
 * the derived ones.
 */
const none: never[] = [];

/** The lists of the tables that have arrived. The long ones are built when somebody reads them. */
export function createCodeTables(
  common?: CommonCode,
  learningContentCategories: LearningContentCategory[] = none,
  readAcademySubjects: () => AcademySubject[] | undefined = () => undefined,
): CodeTables {
  const universities = () => common?.universities ?? none;
  return {
    personalities: common?.personalities ?? none,
    lessonRequestPlaces: common?.lessonRequestPlaces ?? none,
    lessonGrades: common?.lessonGrades ?? none,
    lessonPayPrices: common?.lessonPayPrices ?? none,
    lessonBudgetPrices: common?.lessonBudgetPrices ?? none,
    learningContentCategories,
    // Calls the function at each read, which lets the caller notice that somebody wants this list.
    get academySubjects() {
      return readAcademySubjects() ?? none;
    },
    get states() {
      return common?.addresses ?? none;
    },
    get addresses() {
      return addressesOf(common?.addresses ?? none);
    },
    get subjectGroups() {
      return common?.subjectsByGroup ?? none;
    },
    get subjects() {
      return subjectsOf(common?.subjectsByGroup ?? none);
    },
    get universities() {
      return universities();
    },
    get universityMajors() {
      return distinctMajorsOf(universities());
    },
    get listFormUniversityMajors() {
      return majorsOf(universities());
    },
    get universityGrades() {
      return common?.universityGrades ?? none;
    },
    get highschools() {
      return common?.highschools ?? none;
    },
    get middleschools() {
      return common?.middleschools ?? none;
    },
    get passcaseCategories() {
      return common?.passcaseCategories ?? none;
    },
    get passcaseTypes() {
      return common?.passcaseTypes ?? none;
    },
  };
}
