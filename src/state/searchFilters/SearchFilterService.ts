import {
  deviceDatabase,
  type FileSchema,
  type InputOf,
  type RecordType,
} from '@/platform/database';
import type { CodeTables } from '@/records/codes';
import type { SafePlaceCoordinates } from '@/records/searchFilters';
import {
  files,
  LessonRequestSearchFilterDataSchema,
  LessonTutorSearchFilterDataSchema,
  SafePlaceCoordinatesSchema,
  SafePlaceSearchFilterDataSchema,
} from '@/storage/schemas';
import { readRecords, saveRecords } from '@/storage/store';
import type { Id } from '@/utils/ids';

import type { FilterCopy } from './fields';
import { requestFilterCopy } from './requests';
import { safePlaceFilterCopy } from './safePlaces';
import { tutorFilterCopy } from './tutors';

/** A file keeps one record, that of the last member who searched; the others read nothing. */
function fileOf<Type extends RecordType>(schema: FileSchema, type: Type) {
  const open = () => deviceDatabase.open(schema);
  return {
    open,
    find: (userId: Id) => readRecords(open, (records) => records.find(type, userId)),
    replace: (userId: Id, value: object): Promise<void> =>
      saveRecords(open, async (records) => {
        await records.delete(type);
        await records.create(type, { ...value, userId: String(userId) } as object as InputOf<Type>);
      }),
    clear: (): Promise<void> => saveRecords(open, (records) => records.delete(type)),
  };
}

function filterFile<Filter, Type extends RecordType, Codes>(
  schema: FileSchema,
  type: Type,
  copy: FilterCopy<Filter, Type, Codes>,
) {
  const { find, replace, ...file } = fileOf(schema, type);
  return {
    ...file,
    async read(userId: Id, codes: Codes) {
      const record = await find(userId);
      return record && copy.read(record, codes);
    },
    save: (userId: Id, filter: Filter) => replace(userId, copy.write(filter)),
  };
}

const tutors = filterFile(files.tutorFilter, LessonTutorSearchFilterDataSchema, tutorFilterCopy);
const requests = filterFile(
  files.requestFilter,
  LessonRequestSearchFilterDataSchema,
  requestFilterCopy,
);
const places = filterFile(
  files.safePlaceFilter,
  SafePlaceSearchFilterDataSchema,
  safePlaceFilterCopy,
);
const centres = fileOf(files.safePlaceCoordinates, SafePlaceCoordinatesSchema);

/** The last search filter of each search, which it has again after a restart. */
export const SearchFilterService = {
  getDatabaseInstanceSearchLessonTutorFilter: tutors.open,
  getLessonSearchFilter: async (userId: Id, codes?: CodeTables) =>
    codes && tutors.read(userId, codes),
  saveLessonSearchFilter: tutors.save,
  deleteLessonSearchFilter: tutors.clear,

  getDatabaseInstanceSearchRequestFilter: requests.open,
  getRequestSearchFilter: async (userId: Id, codes?: CodeTables) =>
    codes && requests.read(userId, codes),
  saveRequestSearchFilter: requests.save,
  deleteRquestSearchFilter: requests.clear,

  getDatabaseInstancePlaceFilter: places.open,
  getPlaceSearchFilter: (userId: Id) => places.read(userId),
  savePlaceSearchFilter: places.save,

  getDatabaseInstancePlaceCoordinates: centres.open,
  getPlaceCoordinates: centres.find,
  savePlaceCoordinates: (userId: Id, { avgX, avgY }: Omit<SafePlaceCoordinates, 'userId'>) =>
    centres.replace(userId, { avgX, avgY }),
};
