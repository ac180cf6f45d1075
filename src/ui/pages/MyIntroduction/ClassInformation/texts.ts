/*
 * Maps each long text of the class information to its label, its placeholder and the function that
 * opens its form. A component can thus draw and edit any of them by field name. To add a text, one
 * entry here is enough for the type of field names to follow.
 */
import type { AppNavigation } from '@/platform/navigation';
import type { ClassInfo } from '@/records/tutor';
import {
  OpenAppealFormPage,
  OpenClassDescriptionFormPage,
  OpenDifferentiationFormPage,
  OpenOnlineClassDescriptionFormPage,
  OpenSimpleIntroductionFormPage,
  OpenSubjectDescriptionFormPage,
} from '@/ui/pages/Pickers';

interface LongText {
  label: string;
  placeholder: string;
  isRequired?: boolean;
  /**
   * Opens the form with the text so far, if there is one, and hands the new text to onComplete.
   * Saving is left to the caller.
   */
  open: (
    navigation: AppNavigation,
    answer: { initialValue?: string; onComplete: (text: string) => void },
  ) => void;
}

/** The texts of the class information, each written on a page of its own. */
export const longTexts = {
  simpleIntroduction: {
    label: '수업 한줄 소개',
    placeholder: '특징이 잘 드러나는 간결한 문장으로 작성해주세요.',
    open: OpenSimpleIntroductionFormPage,
  },
  subjectDescription: {
    label: '과목별 수업 내용',
    isRequired: true,
    placeholder:
      '어떤 내용을 수업하시는지 자세한 설명을 작성해주세요. 진행하시는 교재를 알려주셔도 좋습니다.',
    open: OpenSubjectDescriptionFormPage,
  },
  classDescription: {
    label: '대면과외 수업방식',
    placeholder: '수업하는 장소, 수업 규칙, 숙제 여부 등 선생님의 수업 방식을 알려주세요.',
    open: OpenClassDescriptionFormPage,
  },
  onlineClassDescription: {
    label: '화상과외 수업방식',
    placeholder: '어떤 방식으로 수업을 진행하는지 신뢰도 향상을 위해 자세한 설명을 작성해주세요.',
    open: OpenOnlineClassDescriptionFormPage,
  },
  differentiation: {
    label: '차별점',
    placeholder: '선생님의 수업이 어떤 점이 특별한지, 선생님을 선택해야 하는 이유를 알려주세요',
    open: OpenDifferentiationFormPage,
  },
  appeal: {
    label: '어필',
    placeholder: '학생들이 관심을 가질만한 내용으로 선생님의 수업을 어필해주세요',
    open: OpenAppealFormPage,
  },
} satisfies { [Field in keyof ClassInfo]: LongText };

/**
 * Comes from the entries themselves: satisfies checks them against the class information but keeps
 * their exact keys, so this is the union of the listed fields and not of all its keys.
 */
export type LongTextField = keyof typeof longTexts;
