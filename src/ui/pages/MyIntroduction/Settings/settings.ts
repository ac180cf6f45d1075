/*
 * Holds the table behind the settings tab. Each entry ties a list of choices to fields of the
 * tutor record, in both directions: from the record to the code shown, and from a chosen code to a
 * patch. `ProfileSettingTab` builds row and sheet from an entry alone, so a further choice of this
 * kind needs no new component.
 */
import type { SelectorItem } from '@/records/selection';
import type { LessonTutor } from '@/records/tutor';
import { Color } from '@/theme';

/** The colour of the chosen value. */
export type Choice = SelectorItem<string | number, string>;

export interface Setting {
  title: string;
  items: readonly Choice[];
  /** What shows for the record. */
  codeOf: (tutor: Partial<LessonTutor>) => string | number;
  /** What is sent for a choice. */
  patchOf: (code: never) => Partial<LessonTutor>;
  /** How the record reads then, where more changes than is sent. */
  shownOf?: (code: never) => Partial<LessonTutor>;
  /**
   * Left out, the setting stays open to presses.
   */
  isOff?: (tutor: Partial<LessonTutor>) => boolean;
}

/**
 * Uses the same default as `codeOf` of the search state. The two must stay alike, or a record
 * without a state could read as closed while its count is still open.
 */
const isClosed = ({ lessonRequirementState }: Partial<LessonTutor>) =>
  (lessonRequirementState ?? 'not_needed') === 'not_needed';

export const tutorSettings: Setting[] = [
  {
    title: '과외 구함 상태',
    items: [
      { code: 'needed', name: '과외 구함', data: Color.VelmosBlue },
      { code: 'not_needed', name: '구하지 않음', data: Color.Grayscale_5 },
    ],
    codeOf: ({ lessonRequirementState = 'not_needed' }) => lessonRequirementState,
    patchOf: (lessonRequirementState: LessonTutor['lessonRequirementState']) => ({
      lessonRequirementState,
    }),
    // Spreading `false` adds nothing, so 'needed' gives the state alone and leaves the count
    // untouched.
    shownOf: (lessonRequirementState: LessonTutor['lessonRequirementState']) => ({
      lessonRequirementState,
      ...(lessonRequirementState === 'not_needed' && { lessonRecruitmentCount: 0 }),
    }),
  },
  {
    title: '마감임박 인원',
    items: [
      { code: 0, name: '미설정', data: Color.Grayscale_5 },
      { code: 1, name: '1명', data: Color.VelmosBlue },
      { code: 2, name: '2명', data: Color.VelmosBlue },
    ],
    // The state is sent without the count, so a record may still carry an old number. 'not_needed'
    // with a count of 2 therefore reads 0, and 'needed' with 2 reads 2.
    codeOf: (tutor) => (isClosed(tutor) ? 0 : (tutor.lessonRecruitmentCount ?? 0)),
    patchOf: (lessonRecruitmentCount: number) => ({ lessonRecruitmentCount }),
    isOff: isClosed,
  },
  {
    title: '강사 채용제안',
    items: [
      { code: 'want', name: '적극 구직중', data: Color.VelmosOrange },
      { code: 'get', name: '제안시 고려', data: Color.VelmosBlue },
      { code: 'no', name: '생각 없음', data: Color.Grayscale_5 },
    ],
    codeOf: ({ academyRequirementState = 'no' }) => academyRequirementState,
    patchOf: (academyRequirementState: LessonTutor['academyRequirementState']) => ({
      academyRequirementState,
    }),
  },
];
