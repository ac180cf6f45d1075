/*
 * Writes a record under a hand-written type into a fake IndexedDB and expects the search filter
 * service to read it. The types are spelled out as strings and parsed by typeOf, independent of
 * the schemas that the application uses now. Each test row ties a database name and version to its
 * type and to the service method that must still understand it.
 */
import 'fake-indexeddb/auto';
import { deviceDatabase, type Property, type RecordType } from '@/platform/database';
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';

import { createCodeTables } from '../codes/codeTables';
import { SearchFilterService } from './SearchFilterService';

const codes = createCodeTables(DefaultCommonCode);

/** "name:text? …": a type as an earlier release has left it on the device. */
function typeOf(name: string, key: string, properties: string, lists: Record<string, RecordType>) {
  // Any whitespace separates properties, so long lists may wrap over lines. The string must not
  // begin with whitespace, or a property with an empty name appears.
  const pairs = properties.split(/\s+/).map((property) => property.split(':'));
  // A kind that is a key of lists becomes a nested list, any other stays as text: 'towns:Town'
  // gives { listOf: Town }, 'id:integer?' gives 'integer?'.
  return {
    name,
    key,
    properties: Object.fromEntries(
      pairs.map(([name, kind]) => [name, lists[kind] ? { listOf: lists[kind] } : kind]),
    ) as Record<string, Property>,
  };
}

/**
 * Towns, cities and states are built from the inside out, since each type needs the finished one
 * below it.
 */
const Town = typeOf('Town', 'id', 'id:integer? name:text? orderSeq:integer?', {});
const City = typeOf('City', 'id', 'id:integer? name:text? orderSeq:integer? towns:Town', { Town });
const State = typeOf(
  'State',
  'id',
  'id:text? name:text? shortName:text? orderSeq:integer? cities:City',
  { City },
);

/**
 * These strings describe data already on devices, so they must not follow later changes of the
 * schema.
 */
const tutorFilter = typeOf(
  'SearchLessonTutorFilterData',
  'userId',
  `userId:text keyword:text? gender:text? payPrice:integer? onlyFreeDemoClass:boolean?
  minAge:integer? maxAge:integer? subjectIds:text[] onlyAllSubject:boolean? specializedSubject:text?
  lessonMethod:text? universityId:integer? campusId:integer? address:State
  universityMajorId:integer? passcaseCategoryId:integer? passCaseTypeId:integer?
  onlyGraduated:boolean? onlyEducationRelated:boolean? onlyCashReceipt:boolean?
  onlyMedicalSchool:boolean? universityGradeIds:integer[] highSchoolId:integer?
  middleSchoolId:integer?`,
  { State },
);
const requestFilter = typeOf(
  'SearchLessonRequestFilterData',
  'userId',
  `userId:text keyword:text? gender:text? budgetPrice:integer? requirementStateCode:text?
  lessonGradeIds:integer[] subjectIds:text[] lessonMethod:text? address:State searchOrder:text?
  listPlaceIds:text[] authChild:boolean? authSchool:boolean? gridView:boolean?
  temperatureChat:text? temperatureLesson:text?`,
  { State },
);

/** A type that changes needs another version of its file; else its records are gone. */
test.each([
  ['search_lesson_tutor_filter_data', 2, tutorFilter, SearchFilterService.getLessonSearchFilter],
  ['search_request_filter_data', 3, requestFilter, SearchFilterService.getRequestSearchFilter],
])('what %s held in version %i is read', async (name, version, type, read) => {
  // Only the outer type is listed here; the region types hang on it through listOf.
  const file = await deviceDatabase.open({ name, version, types: [type] });
  // The user id is the key of the record, and the same '7' is used to read it back.
  await file.write((records) => records.create(type, { userId: '7', gender: 'F' }));
  // The reader is called detached from its service, so it can't rely on being called as a method.
  // Only the gender is compared; whatever else the filter holds is left open.
  expect(await read('7', codes)).toMatchObject({ gender: 'F' });
});
