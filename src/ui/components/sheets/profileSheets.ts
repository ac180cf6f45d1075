/*
 * Offers single choices about a person's profile, such as gender, enrolment, university year and
 * career. Three helpers cover the kinds of source: `useRadioSheet` takes finished entries,
 * `useCodeSheet` takes bare codes with a function that finds their labels, and `useRowSheet` takes
 * rows of the system codes. The type given to `Choice` shows what the callback receives: an entry,
 * a code, or an `id` with a name.
 */
import type { ReputationType } from '@/records/review';
import type { SelectorItem } from '@/records/selection';
import type { AttendingState, LessonCareerStudyGrade } from '@/records/tutor';
import type { Gender } from '@/records/user';
import { useSystemCode } from '@/state/codes';
import {
  GetAttendingState,
  GetLessonCareerStudyGrade,
  GetLessonCareerType,
  GetReputationType,
  LessonCareerStudyGrades,
  LessonCareerTypes,
} from '@/utils/labels';

import {
  type Choice,
  type NamedChoice,
  useCodeSheet,
  useRadioSheet,
  useRowSheet,
} from './useRadioSheet';

const genders: SelectorItem<Gender>[] = [
  { code: 'M', name: '남자' },
  { code: 'F', name: '여자' },
];
/**
 * "전체" has no code, so a filter that gets this entry back finds `code` undefined and must read
 * that as no restriction.
 */
const gendersAndAll: SelectorItem<Gender>[] = [{ name: '전체' }, ...genders];

export const useGenderBottomSheet = (choice: Choice<SelectorItem<Gender>>) =>
  useRadioSheet({ title: '성별', items: gendersAndAll, ...choice });

/** Without "전체": for the gender of one person. */
export const useGenderBottomSheetForSelection = (choice: Choice<SelectorItem<Gender>>) =>
  useRadioSheet({ title: '성별', items: genders, ...choice });

/**
 * Lists the codes alone; the words come from `GetAttendingState`, so a code added here needs a
 * label there.
 */
const attendingStates: AttendingState[] = [
  'attending',
  'rest',
  'graduate',
  'drop',
  'certi',
  'scheduled',
];

export const useAttendingStateBottomSheet = (choice: Choice<AttendingState>) =>
  useCodeSheet('학적상태', attendingStates, GetAttendingState, choice);

export const useSingleUniversityGradeBottomSheet = (choice: Choice<NamedChoice>) =>
  useRowSheet('학번 선택', useSystemCode().universityGrades, choice);

export const usePasscaseCategoryBottomSheet = (choice: Choice<NamedChoice>) =>
  useRowSheet('모집구분', useSystemCode().passcaseCategories, choice);

export const usePasscaseTypeBottomSheet = (choice: Choice<NamedChoice>) =>
  useRowSheet('전형', useSystemCode().passcaseTypes, choice);

const reputationTypes: ReputationType[] = ['consulting_and_demo', 'class_and_finish'];

export const useReputationTypeBottomSheet = (choice: Choice<ReputationType>) =>
  useCodeSheet('평판 유형 선택', reputationTypes, GetReputationType, choice);

/**
 * The type is read off `LessonCareerTypes` itself, so a type added to that list shows up in the
 * sheet and in the callback's type together.
 */
export const useLessonCareerTypeBottomSheet = (
  choice: Choice<(typeof LessonCareerTypes)[number]>,
) =>
  useCodeSheet('어떤 유형의 경력을 등록하시나요?', LessonCareerTypes, GetLessonCareerType, choice);

export const useLessonCareerStudyGradeBottomSheet = (choice: Choice<LessonCareerStudyGrade>) =>
  useCodeSheet('학생 성적', LessonCareerStudyGrades, GetLessonCareerStudyGrade, choice);
