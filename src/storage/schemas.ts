/*
 * Describes what the device keeps. Each schema gives a record type its name, its fields and, where
 * it has one, its key; `files` then groups the schemas into named and versioned files. A caller
 * hands an entry of `files` to `deviceDatabase.open` and reads or writes with a schema from that
 * same entry. Towns nest in cities and cities in states, so an address is stored inside the filter
 * that uses it.
 */
import { recordType, type FileSchema } from '@/platform/database';

import { filterFileNames } from './sessionFiles';

export const LessonSchema = recordType(
  'Lesson',
  { id: 'text', lessonReviewGuideAgreed: 'boolean?' },
  'id',
);

/**
 * `date` has no single format: the tests store both `24.05.01` and a full ISO time. Whoever reads
 * a date has to know how it was written under that id.
 */
export const DateSchema = recordType('Date', { id: 'text', date: 'text' }, 'id');

export const TimerSchema = recordType(
  'Timer',
  { id: 'text', time: 'text', expiredTime: 'integer' },
  'id',
);

/**
 * Without a key field, nothing here makes `modalName` unique, so the writer has to deal with an
 * earlier record of the same name.
 */
export const ModalCheckSchema = recordType('ModalCheck', {
  modalName: 'text',
  isModalShown: 'boolean',
});

export const FollowedNoticesSchema = recordType('FollowedNotices', { ids: 'text[]' });

/**
 * `value` is text, while `CodeService` takes and returns objects, so they have to be converted on
 * the way in and out.
 */
export const SystemCodeSchema = recordType('SystemCode', { key: 'text', value: 'text' }, 'key');

const TownSchema = recordType(
  'Town',
  { id: 'integer?', name: 'text?', orderSeq: 'integer?' },
  'id',
);

const CitySchema = recordType(
  'City',
  { id: 'integer?', name: 'text?', orderSeq: 'integer?', towns: { listOf: TownSchema } },
  'id',
);

/**
 * A state's id is text, but those of cities and towns are integers. The safe place filter keeps
 * the same split in `stateId`, `cityId` and `townId`.
 */
const StateSchema = recordType(
  'State',
  {
    id: 'text?',
    name: 'text?',
    shortName: 'text?',
    orderSeq: 'integer?',
    cities: { listOf: CitySchema },
  },
  'id',
);

/**
 * The quoted name, not that of the constant, ties stored records to a schema. The key is the user,
 * so each user has one filter at most.
 */
export const LessonTutorSearchFilterDataSchema = recordType(
  'SearchLessonTutorFilterData',
  {
    userId: 'text',
    keyword: 'text?',
    gender: 'text?',
    payPrice: 'integer?',
    onlyFreeDemoClass: 'boolean?',
    minAge: 'integer?',
    maxAge: 'integer?',
    subjectIds: 'text[]',
    onlyAllSubject: 'boolean?',
    specializedSubject: 'text?',
    lessonMethod: 'text?',
    universityId: 'integer?',
    campusId: 'integer?',
    address: { listOf: StateSchema },
    universityMajorId: 'integer?',
    passcaseCategoryId: 'integer?',
    passCaseTypeId: 'integer?',
    onlyGraduated: 'boolean?',
    onlyEducationRelated: 'boolean?',
    onlyCashReceipt: 'boolean?',
    onlyMedicalSchool: 'boolean?',
    universityGradeIds: 'integer[]',
    highSchoolId: 'integer?',
    middleSchoolId: 'integer?',
  },
  'userId',
);

/**
 * Its file is named in `filterFileNames`, so a logout takes it away. Nothing that must outlive a
 * session belongs here.
 */
export const LessonRequestSearchFilterDataSchema = recordType(
  'SearchLessonRequestFilterData',
  {
    userId: 'text',
    keyword: 'text?',
    gender: 'text?',
    budgetPrice: 'integer?',
    requirementStateCode: 'text?',
    lessonGradeIds: 'integer[]',
    subjectIds: 'text[]',
    lessonMethod: 'text?',
    address: { listOf: StateSchema },
    searchOrder: 'text?',
    listPlaceIds: 'text[]',
    authChild: 'boolean?',
    authSchool: 'boolean?',
    gridView: 'boolean?',
    temperatureChat: 'text?',
    temperatureLesson: 'text?',
  },
  'userId',
);

/**
 * The four edges are text and must become numbers before they are compared: as texts, `9.5` sorts
 * after `127.1`.
 */
export const SafePlaceSearchFilterDataSchema = recordType(
  'SafeTutoringPlaceSearchFilterData',
  {
    userId: 'text',
    keyword: 'text?',
    businessType: 'text[]',
    operatingDays: 'text[]',
    openHour: 'integer?',
    closeHour: 'integer?',
    isOpen24hour: 'boolean?',
    amenities: 'text[]',
    searchOrder: 'text?',
    stateId: 'text?',
    cityId: 'integer?',
    townId: 'integer?',
    xLeft: 'text?',
    xRight: 'text?',
    yTop: 'text?',
    yBottom: 'text?',
  },
  'userId',
);

export const SafePlaceCoordinatesSchema = recordType(
  'SafePlaceCoordinates',
  { userId: 'text', avgX: 'text?', avgY: 'text?' },
  'userId',
);

export const TooltipSchema = recordType(
  'Tooltip',
  { userId: 'text', screen: 'text', isSeen: 'boolean' },
  'screen',
);

/**
 * Text, because an id can be a number followed by letters, which an integer field could not hold.
 */
export const AdvertisingLastShownIDSchema = recordType(
  'AdvertisingLastShownID',
  { id: 'text' },
  'id',
);

export const AcademyAdvertisingHistorySchema = recordType(
  'AcademyAdvertisingHistory',
  { advertising_id: 'integer', count: 'integer' },
  'advertising_id',
);

export const TutorCategorySchema = recordType(
  'tutorCategories',
  { id: 'integer', name: 'text' },
  'id',
);

/**
 * Shares one file with the tutor categories. The type name keeps the two apart, so the same id may
 * stand in both.
 */
export const MentoringCategorySchema = recordType(
  'mentoringCategories',
  { id: 'integer', name: 'text', placeholder: 'text' },
  'id',
);

export const PurchaseSchema = recordType(
  'Purchase',
  {
    id: 'text',
    userId: 'text',
    shop: 'text',
    kind: 'text',
    heldIds: 'text[]',
    sentAt: 'integer',
  },
  'id',
);

/**
 * Takes any number of types, since one file may hold several. The result is a plain object, which
 * lets an entry spread it and add an `upgrade`.
 */
const file = (name: string, version: number, ...types: FileSchema['types']): FileSchema => ({
  name,
  version,
  types,
});

/** The files on this device; each belongs to one store. */
export const files = {
  lesson: file('lesson', 0, LessonSchema),
  date: file('date', 0, DateSchema),
  timer: file('timer', 0, TimerSchema),
  auth: file('auth', 0, ModalCheckSchema),
  followedNotices: file('followed_notices', 0, FollowedNoticesSchema),
  systemCode: file('system_code', 0, SystemCodeSchema),
  tutorFilter: file(filterFileNames.tutors, 2, LessonTutorSearchFilterDataSchema),
  requestFilter: file(filterFileNames.requests, 3, LessonRequestSearchFilterDataSchema),
  safePlaceFilter: file('search_safe_place_filter_data', 5, SafePlaceSearchFilterDataSchema),
  safePlaceCoordinates: file('search_safe_place_coordinates', 2, SafePlaceCoordinatesSchema),
  tooltip: file('tooltip', 0, TooltipSchema),
  advertisingLastShownId: {
    ...file('advertising_last_shown_id', 6, AdvertisingLastShownIDSchema),
    // Older versions stored a number.
    upgrade: (_type: string, record: Record<string, unknown>, storedVersion: number) =>
      storedVersion < 6 ? { ...record, id: String(record.id) } : record,
  },
  academyAdvertising: file('academy_advertising', 0, AcademyAdvertisingHistorySchema),
  purchase: file('purchase', 0, PurchaseSchema),
  communityCode: file('community_system_code', 0, TutorCategorySchema, MentoringCategorySchema),
} satisfies Record<string, FileSchema>;
