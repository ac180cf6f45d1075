/*
 * Turns the compact text rows of the JSON files into the typed lists of codes. Each `read…` list
 * that is wrapped in `once` is parsed at its first call and handed out as the same objects
 * afterwards. The regions are the base: state names, the addresses of schools and the states of
 * campuses are drawn from them, so asking for schools parses the regions too. The departments of a
 * campus stay raw text until somebody reads them, and their majors can be told from the rows
 * without building them.
 */
import type {
  AddressName,
  City,
  School,
  State,
  StateName,
  Subject,
  SubjectGroup,
  University,
  UniversityCampus,
  UniversityDepartment,
  UniversityGrade,
  UniversityMajor,
} from '@/records/codes';

import admissionRows from './data/admission.json';
import highschoolRows from './data/highschools.json';
import middleschoolRows from './data/middleschools.json';
import regionRows from './data/regions.json';
import subjectRows from './data/subjects.json';
import universityRows from './data/universities.json';
import { departmentMajors } from './departmentMajors';

// The form of the rows is told in data/README.md.

function once<T>(build: () => T): () => T {
  // Callers share one value, so changing a returned list changes it for everybody. If `build`
  // throws, nothing is kept and the next call tries again.
  let value: T | undefined;
  return () => (value ??= build());
}

/** A text without an id of its own has the id after the one before it. */
function readNumbered<T>(texts: string[], read: (id: number, text: string) => T): T[] {
  // The texts `A:5`, `B`, `C:9` get the ids 5, 6 and 9, and a first text without an id gets 1. The
  // order of the texts therefore matters: moving one can renumber those after it.
  let last = 0;
  return texts.map((text) => {
    const colon = text.indexOf(':');
    last = colon < 0 ? last + 1 : Number(text.slice(colon + 1));
    return read(last, colon < 0 ? text : text.slice(0, colon));
  });
}

/**
 * The position in the file, counted from 1, becomes the order.
 */
function readNamed(rows: string[]) {
  return rows.map((row, i) => {
    const [id, name] = row.split('|');
    return { id: Number(id), name, orderSeq: i + 1 };
  });
}

const withoutOrder = ({ id, name }: { id: number; name: string }) => ({ id, name });

/**
 * The id of a city or town doubles as its order.
 */
function readCity(text: string): City {
  const [id, name, ...towns] = text.split('~');
  return {
    id: Number(id),
    name,
    orderSeq: Number(id),
    towns: readNumbered(towns, (town, townName) => ({ id: town, name: townName, orderSeq: town })),
  };
}

export const readStates = once((): State[] =>
  regionRows.map((row) => {
    // The id of a state stays a string, while `orderSeq` becomes a number. It is this number by
    // which addresses and campuses find their state.
    const [id, name, shortName, orderSeq, ...cities] = row.split('|');
    return { id, name, shortName, orderSeq: Number(orderSeq), cities: cities.map(readCity) };
  }),
);

/**
 * Keyed by `orderSeq`, not by `id`. The cities are left out, so that an address carries a state's
 * names without its whole tree.
 */
const stateNames = once(() => {
  const names = new Map<number, StateName>();
  for (const { id, name, shortName, orderSeq } of readStates()) {
    names.set(orderSeq!, { id, name, shortName, orderSeq });
  }
  return names;
});

/**
 * Towns of one city share its `city` object. Town ids have to be unique across all states, as a
 * later one would replace an earlier one.
 */
const addressesByTown = once(() => {
  const addresses = new Map<number, AddressName>();
  for (const { orderSeq, cities } of readStates()) {
    const state = stateNames().get(orderSeq!)!;
    for (const { towns, ...city } of cities) {
      for (const town of towns) addresses.set(town.id, { state, city, town });
    }
  }
  return addresses;
});

function readSchools(rows: string[]): School[] {
  return rows.map((row, i) => {
    const [id, name, town] = row.split('|');
    // The town has to occur in the regions: the `!` checks nothing at run time.
    const address = addressesByTown().get(Number(town))!;
    return { id: Number(id), name, orderSeq: i + 1, address };
  });
}

export const readHighschools = once(() => readSchools(highschoolRows));
export const readMiddleschools = once(() => readSchools(middleschoolRows));

const readMajors = once(
  () =>
    new Map(
      readNamed(universityRows.majors).map((major) => [major.id, withoutOrder(major)] as const),
    ),
);

/** The mark of a department that trains teachers follows the id. */
const readMajorId = (text: string, start: number, end: number) => parseInt(text.slice(start, end));

/**
 * For `12*=Name`, `end` is 3, the character before it is the mark, and `parseInt` stops there and
 * gives 12. With nothing before the `=` the id is NaN, which finds no major and gives null.
 */
function readDepartment(id: number, text: string): UniversityDepartment {
  const end = text.indexOf('=');
  return {
    id,
    name: text.slice(end + 1),
    isEducationRelated: text[end - 1] === '*',
    major: readMajors().get(readMajorId(text, 0, end)) ?? null,
  };
}

/**
 * Holds the raw text of a campus until its departments are first read, then the finished array.
 */
const departmentsOf = new WeakMap<object, string | UniversityDepartment[]>();

/**
 * Most screens show universities alone, and the departments are nine tenths of the work. One getter
 * for all campuses: a getter of its own for each costs as much as its departments.
 */
const lazyDepartments = {
  enumerable: true,
  // `this` is the campus, the key to its text. The first four pieces are its own fields, the rest
  // its departments. As the property is enumerable, spreading a campus or passing it to
  // `JSON.stringify` builds them.
  get(this: object) {
    let departments = departmentsOf.get(this)!;
    if (typeof departments === 'string') {
      departments = readNumbered(departments.split('~').slice(4), readDepartment);
      departmentsOf.set(this, departments);
    }
    return departments;
  },
};

function readCampus(text: string): UniversityCampus {
  // The limit of 4 leaves the departments out of the result.
  const [id, name, shortName, state] = text.split('~', 4);
  const campus = {
    id: Number(id),
    name,
    shortName: shortName || name,
    state: stateNames().get(Number(state))!,
  };
  departmentsOf.set(campus, text);
  return Object.defineProperty(campus, 'departments', lazyDepartments) as UniversityCampus;
}

function readUniversity(row: string): University {
  const [id, name, shortName, ...campuses] = row.split('|');
  return {
    id: Number(id),
    name,
    shortName,
    orderSeq: null,
    campuses: campuses.map(readCampus),
    campus: null,
  };
}

function readDepartmentMajors(): UniversityMajor[] {
  const majors: UniversityMajor[] = [];
  for (const row of universityRows.universities) {
    // Must agree with `readDepartment`: each department has one `=`, and its major id begins after
    // the nearest `~` before it. A major appears once per department, so duplicates stay in, and
    // departments without a known major are skipped.
    for (let end = row.indexOf('='); end > 0; end = row.indexOf('=', end + 1)) {
      const major = readMajors().get(readMajorId(row, row.lastIndexOf('~', end) + 1, end));
      if (major) majors.push(major);
    }
  }
  return majors;
}

export const readUniversities = once((): University[] => {
  const universities = universityRows.universities.map(readUniversity);
  // The key is this very array, so a copy of the list finds no majors.
  departmentMajors.set(universities, readDepartmentMajors);
  return universities;
});

export const readSubjectGroups = once((): SubjectGroup[] => {
  const subjects = new Map<string, Subject>();
  subjectRows.subjects.forEach((row, i) => {
    const [id, name] = row.split('|');
    subjects.set(id, { id, name, orderSeq: i + 1 });
  });
  // Groups name their subjects by id, which stays a string here. A subject in two groups is one
  // shared object.
  return subjectRows.groups.map((group) => ({
    ...group,
    subjects: group.subjects.split('|').map((id) => subjects.get(id)!),
  }));
});

export const readPasscaseCategories = once(() => readNamed(admissionRows.passcaseCategories));
export const readPasscaseTypes = once(() => readNamed(admissionRows.passcaseTypes));

/** The newest year of which this app knows for sure, should the clock be wrong. */
const LEAST_YEAR = 27;

/** The ids are the two digits of the year. 2000 has 100, as 0 means that none is chosen. */
export function universityGradesAt(now: Date): UniversityGrade[] {
  // Whoever begins in spring is admitted from December on.
  const newest = new Date(now.getFullYear(), now.getMonth() + 1).getFullYear() - 2000;
  // In December 2027 the month after is January 2028, so `newest` is 28 and the list runs from 28
  // down to 00.
  return Array.from({ length: Math.max(newest, LEAST_YEAR) + 1 }, (_, year) => ({
    id: year || 100,
    name: `${String(year).padStart(2, '0')}학번`,
  })).reverse();
}

/**
 * The clock is read at the first call only, so a page left open into December keeps its list.
 */
export const readUniversityGrades = once(() => universityGradesAt(new Date()));
