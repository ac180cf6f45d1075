/*
 * Gives each kind of saved search its own database file with the same four operations. Reading and
 * writing both hand `open` to the storage helpers, which run the given step on the records.
 */
import {
  deviceDatabase,
  type FileSchema,
  type InputOf,
  type RecordType,
} from '@/platform/database';
import {
  files,
  LessonRequestSearchFilterDataSchema,
  LessonTutorSearchFilterDataSchema,
  SafePlaceCoordinatesSchema,
  SafePlaceSearchFilterDataSchema,
} from '@/storage/schemas';
import { readRecords, saveRecords } from '@/storage/store';
import type { Id } from '@/utils/ids';

/** A file keeps one record, that of the last member who searched; the others read nothing. */
function fileOf<Type extends RecordType>(schema: FileSchema, type: Type) {
  // A function, so that building `filterFiles` on import opens no database.
  const open = () => deviceDatabase.open(schema);
  return {
    open,
    find: (userId: Id) => readRecords(open, (records) => records.find(type, userId)),
    replace: (userId: Id, value: object): Promise<void> =>
      saveRecords(open, async (records) => {
        // The delete names no member, so the previous member's record goes as well; this keeps the
        // file at one record.
        await records.delete(type);
        // `userId` comes after the spread and wins over one inside `value`. It is stored as text:
        // 7 becomes '7'.
        await records.create(type, { ...value, userId: String(userId) } as object as InputOf<Type>);
      }),
    clear: (): Promise<void> => saveRecords(open, (records) => records.delete(type)),
  };
}

export const filterFiles = {
  tutors: fileOf(files.tutorFilter, LessonTutorSearchFilterDataSchema),
  requests: fileOf(files.requestFilter, LessonRequestSearchFilterDataSchema),
  places: fileOf(files.safePlaceFilter, SafePlaceSearchFilterDataSchema),
  centres: fileOf(files.safePlaceCoordinates, SafePlaceCoordinatesSchema),
};

export type FilterFile<Type extends RecordType> = ReturnType<typeof fileOf<Type>>;
