/*
 * Keeps the last filter of the tutor, request and safe-place searches on the device, and the last
 * map centre. `kept` joins a file, which finds and replaces records, with a copy, which turns a
 * filter into a record and back. The centre needs no such copy and goes to its file directly.
 */
import type { RecordType } from '@/platform/database';
import type { CodeTables } from '@/records/codes';
import type { SafePlaceCoordinates } from '@/records/searchFilters';
import type { Id } from '@/utils/ids';

import type { FilterCopy } from './fields';
import { type FilterFile, filterFiles } from './filterFiles';
import { requestFilterCopy } from './requests';
import { safePlaceFilterCopy } from './safePlaces';
import { tutorFilterCopy } from './tutors';

/**
 * `find` and `replace` are held back from the result, so callers get filters and never raw
 * records; `open` and `clear` pass through.
 */
const kept = <Filter, Type extends RecordType, Codes>(
  { find, replace, ...file }: FilterFile<Type>,
  copy: FilterCopy<Filter, Type, Codes>,
) => ({
  ...file,
  async read(userId: Id, codes: Codes) {
    const record = await find(userId);
    // Another member's id finds no record, and undefined is passed on without calling the copy.
    return record && copy.read(record, codes);
  },
  save: (userId: Id, filter: Filter) => replace(userId, copy.write(filter)),
});

const tutors = kept(filterFiles.tutors, tutorFilterCopy);
const requests = kept(filterFiles.requests, requestFilterCopy);
const places = kept(filterFiles.places, safePlaceFilterCopy);
const { centres } = filterFiles;

/** The last search filter of each search, which it has again after a restart. */
export const SearchFilterService = {
  getDatabaseInstanceSearchLessonTutorFilter: tutors.open,
  // Until the code tables are there this resolves to undefined without reading the file.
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
  // Picks the two members, so that others on the object passed in are not stored.
  savePlaceCoordinates: (userId: Id, { avgX, avgY }: Omit<SafePlaceCoordinates, 'userId'>) =>
    centres.replace(userId, { avgX, avgY }),
};
