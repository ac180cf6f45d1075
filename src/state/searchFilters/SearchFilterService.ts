import { deviceDatabase, type InputOf, type RecordType } from '@/platform/database';
import type {
  LessonRequestSearchFilter,
  LessonTutorSearchFilter,
  SafePlaceCoordinates,
  SafePlaceSearchFilter,
} from '@/records/searchFilters';
import {
  files,
  LessonRequestSearchFilterDataSchema,
  LessonTutorSearchFilterDataSchema,
  SafePlaceCoordinatesSchema,
  SafePlaceSearchFilterDataSchema,
} from '@/storage/schemas';
import { readRecords, saveRecords } from '@/storage/store';
import type { Id } from '@/utils/ids';

import { requestFilterOf, requestFilterRecord, type RequestFilterCodes } from './requestFilter';
import { safePlaceFilterOf, safePlaceFilterRecord } from './safePlaceFilter';
import { tutorFilterOf, tutorFilterRecord, type TutorFilterCodes } from './tutorFilter';

const openTutorFilter = () => deviceDatabase.open(files.tutorFilter);
const openRequestFilter = () => deviceDatabase.open(files.requestFilter);
const openPlaceFilter = () => deviceDatabase.open(files.safePlaceFilter);
const openPlaceCoordinates = () => deviceDatabase.open(files.safePlaceCoordinates);

/** A file keeps the filter of the last member who searched; the others read nothing. */
async function replace<T extends RecordType>(
  open: typeof openTutorFilter,
  type: T,
  value: InputOf<T>,
): Promise<void> {
  await saveRecords(open, async (records) => {
    await records.delete(type);
    await records.create(type, value);
  });
}

async function clear(open: typeof openTutorFilter, type: RecordType): Promise<void> {
  await saveRecords(open, (records) => records.delete(type));
}

/** The last search filter of each search, which it has again after a restart. */
export const SearchFilterService = {
  getDatabaseInstanceSearchLessonTutorFilter: openTutorFilter,

  async getLessonSearchFilter(userId: Id, codes?: TutorFilterCodes) {
    const stored = await readRecords(openTutorFilter, (records) =>
      records.find(LessonTutorSearchFilterDataSchema, userId),
    );
    return stored && codes && tutorFilterOf(stored, codes);
  },

  saveLessonSearchFilter: (userId: Id, filter: LessonTutorSearchFilter) =>
    replace(
      openTutorFilter,
      LessonTutorSearchFilterDataSchema,
      tutorFilterRecord(String(userId), filter),
    ),

  deleteLessonSearchFilter: () => clear(openTutorFilter, LessonTutorSearchFilterDataSchema),

  getDatabaseInstanceSearchRequestFilter: openRequestFilter,

  async getRequestSearchFilter(userId: Id, codes?: RequestFilterCodes) {
    const stored = await readRecords(openRequestFilter, (records) =>
      records.find(LessonRequestSearchFilterDataSchema, userId),
    );
    return stored && codes && requestFilterOf(stored, codes);
  },

  saveRequestSearchFilter: (userId: Id, filter: LessonRequestSearchFilter) =>
    replace(
      openRequestFilter,
      LessonRequestSearchFilterDataSchema,
      requestFilterRecord(String(userId), filter),
    ),

  deleteRquestSearchFilter: () => clear(openRequestFilter, LessonRequestSearchFilterDataSchema),

  getDatabaseInstancePlaceFilter: openPlaceFilter,

  async getPlaceSearchFilter(userId: Id) {
    const stored = await readRecords(openPlaceFilter, (records) =>
      records.find(SafePlaceSearchFilterDataSchema, userId),
    );
    return stored && safePlaceFilterOf(stored);
  },

  savePlaceSearchFilter: (userId: Id, filter: SafePlaceSearchFilter) =>
    replace(
      openPlaceFilter,
      SafePlaceSearchFilterDataSchema,
      safePlaceFilterRecord(String(userId), filter),
    ),

  getDatabaseInstancePlaceCoordinates: openPlaceCoordinates,

  getPlaceCoordinates: (userId: Id): Promise<SafePlaceCoordinates | undefined> =>
    readRecords(openPlaceCoordinates, (records) =>
      records.find(SafePlaceCoordinatesSchema, userId),
    ),

  savePlaceCoordinates: (userId: Id, { avgX, avgY }: Omit<SafePlaceCoordinates, 'userId'>) =>
    replace(openPlaceCoordinates, SafePlaceCoordinatesSchema, {
      userId: String(userId),
      avgX,
      avgY,
    }),
};
