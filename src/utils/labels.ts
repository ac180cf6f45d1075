/*
 * Holds the labels and fixed choices for lessons, members, universities and tutors' careers.
 * Nearly all readers are made by `labelOf`, so they match a code exactly, including its case, and
 * return undefined for one they do not know. A few functions build on them where the role, a
 * default or the dates of a record also count.
 */
import type { ProgressAnswer } from '@/records/matching';
import type {
  ClassInfoVideo,
  ClassInfoVideoState,
  LessonCareerStudyGrade,
  LessonCareerType,
} from '@/records/tutor';

import { type Code, labelOf } from './labelOf';

export const GetLessonType = labelOf({
  normal: '정규과외',
  short_term: '단기과외',
  demo_class: '시범과외',
});

export const GetLessonTypeShort = labelOf({
  normal: '정규',
  short_term: '단기',
  demo_class: '시범',
});

/** A name may be missing in what a device kept of a choice, so its code tells the method. */
export const GetLessonMethod = labelOf({ offline: '대면과외', online: '화상과외' });

export const GetReputationType = labelOf({
  consulting_and_demo: '상담과 시범과외',
  class_and_finish: '수업과 마무리',
});

export const GetUserRole = labelOf({ parent: '학부모', tutee: '학생', tutor: '선생님' });

const genders = labelOf({ M: '남자', F: '여자' });
const tuteeGenders = labelOf({ M: '남학생', F: '여학생' });
const parentGenders = labelOf({ M: '아빠', F: '엄마' });

/**
 * The role picks the table and the gender the word: 'F' is 엄마 for a parent and 여학생 for a tutee.
 * Every other role, and none at all, gets the general words.
 */
export function GetGender(gender: Code, userRole?: Code): string | undefined {
  if (userRole === 'tutee') return tuteeGenders(gender);
  if (userRole === 'parent') return parentGenders(gender);
  return genders(gender);
}

export const GetAttendingState = labelOf({
  attending: '재학',
  rest: '휴학',
  graduate: '졸업',
  drop: '중퇴',
  certi: '수료',
  scheduled: '입학 예정자',
});

/**
 * For places that need a string: an unknown or missing code gives the empty text.
 */
export const getUnivStateName = (code: Code) => GetAttendingState(code) ?? '';

/**
 * The order of the checks is the rule. A rejection outranks a publication whichever date is later,
 * and the manager's name counts only while neither date is set.
 */
export function GetClassInfoVideoState(video: ClassInfoVideo): ClassInfoVideoState {
  if (video.rejectedAt) return 'reject';
  if (video.publishedAt) return 'publish';
  return video.managerName ? 'checking' : 'ready';
}

/**
 * `satisfies` checks the entries against the type yet keeps the literal tuple for those who derive
 * types from it.
 */
export const LessonCareerTypes = ['lesson', 'extra'] as const satisfies LessonCareerType[];

export const GetLessonCareerType = labelOf({ lesson: '과외 경력', extra: '그 외 기타 경력' });

/** From the best students down. */
export const LessonCareerStudyGrades: readonly LessonCareerStudyGrade[] = [
  'highest',
  'high',
  'middle_high',
  'middle',
  'middle_low',
  'low',
  'lowest',
];

/**
 * The keys repeat `LessonCareerStudyGrades`. `labelOf` accepts a table with gaps, so the compiler
 * will not notice a grade that is added there and forgotten here.
 */
export const GetLessonCareerStudyGrade = labelOf({
  highest: '최상위권',
  high: '상위권',
  middle_high: '중상위권',
  middle: '중위권',
  middle_low: '중하위권',
  low: '하위권',
  lowest: '최하위권',
});

export const GetSafeTutoringPlaceType = labelOf({
  study: '스터디카페',
  cafe: '카페',
  gathering: '모임장소',
});

export const LearningContentRankingSearchTabItems = [
  { code: 'week', name: '최근 7일' },
  { code: 'month', name: '최근 30일' },
  { code: 'all', name: '전체' },
] as const;

/** The points at which a member reaches each level. */
export class MembershipLevelPoint {
  static readonly lv1 = 50_000;
  static readonly lv2 = 100_000;
  static readonly lv3 = 200_000;
  static readonly lv4 = 500_000;
  static readonly lv5 = 2_000_000;
  static readonly lv6 = 10_000_000;
}

/** What a tutor can tell of a consultation. */
export const progressAnswers: { code: ProgressAnswer; name: string }[] = [
  { code: 'progress_will', name: '🎉 과외 또는 시범과외를 진행하기로 했어요!' },
  { code: 'progress_ing', name: '🥹 아직 상담 진행중이에요.' },
  { code: 'progress_willnot', name: '😭 과외를 진행하지 않기로 했어요.' },
];
