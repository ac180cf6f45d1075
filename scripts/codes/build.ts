/**
 * Writes the long code lists in the form that the app reads: one text for each row.
 *
 *   npx tsx scripts/codes/build.ts <folder with the source lists>
 *
 * `src/utils/codes/data/README.md` tells what the rows hold and where the lists come from.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * These tuples mirror the arrays in the source lists, so the position of a field is its meaning; a
 * change of order there must be made here too.
 */
type Named = [id: number | string, name: string];
type Town = [id: number, name: string];
type City = [id: number, name: string, towns: Town[]];
type State = [id: string, name: string, shortName: string, orderSeq: number, cities: City[]];
type School = [id: number, name: string, state: number, city: number, town: number];
type Department = [id: number, name: string, isEducationRelated: 0 | 1, major: number | null];
type Campus = [id: number, name: string, short: string, state: number, departments: Department[]];
type University = [id: number, name: string, shortName: string, campuses: Campus[]];

const [source] = process.argv.slice(2);
// Stops before anything is read or written.
if (!source) throw new Error('Name the folder that holds the source lists.');
/**
 * The target hangs on the place of this script, while a relative source folder is taken from the
 * working directory.
 */
const target = join(__dirname, '../../src/utils/codes/data');

const read = <T>(list: string): T => JSON.parse(readFileSync(join(source, `${list}.json`), 'utf8'));
const write = (list: string, value: unknown) =>
  writeFileSync(join(target, `${list}.json`), `${JSON.stringify(value, null, 2)}\n`);

/**
 * Refuses a field that holds the separator, since a reader could not split the row again. Nested
 * rows are checked once more at each outer level: a town named "a|b" passes the "~" join but stops
 * at the "|" one.
 */
function joined(separator: string, fields: (string | number)[]): string {
  const broken = fields.find((field) => String(field).includes(separator));
  if (broken !== undefined) throw new Error(`"${separator}" separates fields: ${broken}`);
  return fields.join(separator);
}

/** An id that follows the one before it is left out. */
function withIds<T extends [number, ...unknown[]]>(rows: T[], text: (row: T) => string): string[] {
  // Ids 101, 102 and 105 for A, B and C give "A:101", "B", "C:105". A reader has to count on from
  // the last written id, so the order of the rows must be kept.
  return rows.map((row, i) =>
    i > 0 && row[0] === rows[i - 1][0] + 1 ? text(row) : joined(':', [text(row), row[0]]),
  );
}

const named = ([id, name]: Named) => joined('|', [id, name]);

const city = ([id, name, towns]: City) =>
  joined('~', [id, name, ...withIds(towns, ([, town]) => town)]);

/**
 * A short name equal to the name is left empty. A department puts its major first and marks an
 * educational one with "*": major 12 gives "12*=Name", and no major and no mark gives "=Name".
 */
const campus = ([id, name, shortName, state, departments]: Campus) =>
  joined('~', [
    id,
    name,
    shortName === name ? '' : shortName,
    state,
    ...withIds(departments, ([, department, isEducationRelated, major]) =>
      joined('=', [`${major ?? ''}${isEducationRelated ? '*' : ''}`, department]),
    ),
  ]);

/**
 * State and city are skipped, and only the town's id stays in the row.
 */
const schools = (list: string) =>
  read<{ schools: School[] }>(list).schools.map(([id, name, , , town]) =>
    joined('|', [id, name, town]),
  );

/**
 * These four lists are read before the first write, so if one of them is missing or malformed, no
 * output has changed yet.
 */
const { states } = read<{ states: State[] }>('regions');
const { majors, universities } = read<{ majors: Named[]; universities: University[] }>(
  'universities',
);
const { subjects, groups } = read<{ subjects: Named[]; groups: { subjects: string[] }[] }>(
  'subjects',
);
const admission = read<Record<'passcaseCategories' | 'passcaseTypes', Named[]>>('admission');

write(
  'regions',
  states.map(([id, name, shortName, orderSeq, cities]) =>
    joined('|', [id, name, shortName, orderSeq, ...cities.map(city)]),
  ),
);
write('universities', {
  majors: majors.map(named),
  universities: universities.map(([id, name, shortName, campuses]) =>
    joined('|', [id, name, shortName, ...campuses.map(campus)]),
  ),
});
write('highschools', schools('highschools'));
write('middleschools', schools('middleschools'));
// The other fields of a group pass through as they are; only its subjects become one text.
write('subjects', {
  subjects: subjects.map(named),
  groups: groups.map((group) => ({ ...group, subjects: joined('|', group.subjects) })),
});
write('admission', {
  passcaseCategories: admission.passcaseCategories.map(named),
  passcaseTypes: admission.passcaseTypes.map(named),
});
