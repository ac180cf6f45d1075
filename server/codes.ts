/*
 * Turns the ids that records carry into named entries from `DefaultCommonCode`. Rows are found
 * with `byId` and trimmed with `bare`, so that their nested lists do not travel along. Subjects
 * and departments are looked up in maps, built on first use and kept from then on, so later
 * changes to those lists would go unseen. An unknown id is no error: depending on the function it
 * gives undefined, an empty list or a fixed name.
 */
import type { NamedGrade, NamedGradeDepartment, NamedSubject } from '@/records/request';
import type { UniversityDepartment } from '@/records/codes';
import type { TutorPassNote, TutorSchool, UniversityInfo } from '@/records/tutor';
import type { UserAddress } from '@/records/user';
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';
import { sameId, type Id } from '@/utils/ids';

export interface AddressIds {
  stateId: string;
  cityId: number;
  townId: number;
}

interface Row {
  id: Id;
  name: string;
  shortName?: string;
}

/**
 * Accepts missing rows, so lookups can be chained: an unknown parent makes its children undefined
 * too.
 */
const byId = <T extends Row>(rows: T[] | undefined, id: Id) =>
  rows?.find((row) => sameId(row.id, id));

/**
 * An undefined row passes through. A row without a `shortName` still gets the key, with the value
 * undefined.
 */
const bare = <T extends Row>(row: T | undefined) =>
  row && ({ id: row.id, name: row.name, shortName: row.shortName } as Pick<T, keyof Row & keyof T>);

let subjects: Map<string, string> | undefined;
const subjectName = (id: Id) => {
  subjects ??= new Map(
    DefaultCommonCode.subjectsByGroup.flatMap((group) =>
      group.subjects.map((subject) => [subject.id, subject.name]),
    ),
  );
  return subjects.get(String(id)) ?? '';
};

/** Whole region records come with all their towns: only id and names are kept. */
export function namedAddress(address: UserAddress | AddressIds): UserAddress {
  // Only the id form has `stateId`, so its presence tells the two shapes apart.
  if (!('stateId' in address)) {
    return { state: bare(address.state), city: bare(address.city), town: bare(address.town) };
  }
  const state = byId(DefaultCommonCode.addresses, address.stateId);
  // Each level is sought within the one above, so a city id that belongs to another state is not
  // found, and its town is not either.
  const city = byId(state?.cities, address.cityId);
  const town = byId(city?.towns, address.townId);
  return { state: bare(state), city: bare(city), town: bare(town) };
}

/**
 * A track is sought only among the departments of this grade; without `trackId` the department
 * stays undefined.
 */
export function namedGrade(id: Id, trackId?: Id) {
  const grade = byId(DefaultCommonCode.lessonGrades, id);
  return {
    lessonGrade: bare(grade) as NamedGrade | undefined,
    lessonGradeDepartment:
      trackId === undefined
        ? undefined
        : (bare(byId(grade?.departments, trackId)) as NamedGradeDepartment | undefined),
  };
}

/**
 * Keeps order and length: an id that the list lacks stays in, with an empty name.
 */
export const namedSubjects = (ids: Id[]): NamedSubject[] =>
  ids.map((id) => ({ id: String(id), name: subjectName(id) }));

export const namedUniversityGrade = (id: Id) => bare(byId(DefaultCommonCode.universityGrades, id));

export const namedPassCodes = ({ passCategory, passType }: TutorPassNote) => ({
  passCategory: passCategory && bare(byId(DefaultCommonCode.passcaseCategories, passCategory.id)),
  passType: passType && bare(byId(DefaultCommonCode.passcaseTypes, passType.id)),
});

/**
 * `department` is the whole row of the list, while the copy inside `univInfo` has only id and
 * names.
 */
interface Studies {
  department: UniversityDepartment;
  univInfo: UniversityInfo;
}

let studies: Map<string, Studies> | undefined;
/** A department, with the university and the campus to which it belongs. */
export function studiesOf(departmentId: Id | undefined): Studies | undefined {
  // Flattens university, campus and department into one entry per department id; if an id occurred
  // twice, the later one would win.
  studies ??= new Map(
    DefaultCommonCode.universities.flatMap(({ campuses, ...university }) =>
      campuses.flatMap(({ departments, ...campus }) =>
        departments.map((department) => {
          const named = { ...bare(campus), department: bare(department) };
          return [
            String(department.id),
            { department, univInfo: { ...bare(university), campus: named } },
          ];
        }),
      ),
    ),
  );
  // A missing id becomes the key `undefined`, which matches no department, so it needs no check of
  // its own.
  return studies.get(String(departmentId));
}

export const listedUniversity = (id: Id | undefined): UniversityInfo | undefined =>
  id === undefined ? undefined : bare(byId(DefaultCommonCode.universities, id));

/** A campus, with the university to which it belongs. */
export function listedCampus(id: Id | undefined): UniversityInfo | undefined {
  if (id === undefined) return undefined;
  // A campus does not name its university, so the universities are searched in turn and the first
  // hit decides.
  for (const { campuses, ...university } of DefaultCommonCode.universities) {
    const campus = byId(campuses, id);
    if (campus) return { ...bare(university), campus: bare(campus) };
  }
  return undefined;
}

export const cityIdsOf = (stateId: Id): string[] =>
  byId(DefaultCommonCode.addresses, stateId)?.cities.map(({ id }) => String(id)) ?? [];

/** -1 is a school that the tutor took away, 0 one that the list lacks. */
export function namedSchool(kind: 'highschools' | 'middleschools', id: Id): TutorSchool {
  const school = byId(DefaultCommonCode[kind], id);
  // The sign decides, not the exact number: '-1' gives `{ id: -1, name: '' }`, and an id from 0 up
  // that is not found, say 999999, is named `목록에 없음`. Neither gets an address, so readers must
  // allow for its absence.
  if (!school) return { id: Number(id), name: Number(id) < 0 ? '' : '목록에 없음' };
  const { name, shortName } = school.address.state;
  return { id: school.id, name: school.name, address: { state: { name, shortName } } };
}
