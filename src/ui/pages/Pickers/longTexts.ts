/*
 * Makes the functions that open the long text form, one for each kind of text. `opener` fixes the
 * title, the placeholder and the other settings; the function it returns adds the caller's start
 * value and callback and navigates. The written text comes back through `onComplete`, not as a
 * return value.
 */
import type { AppNavigation } from '@/platform/navigation';
import {
  OpenAppealGuidePage,
  OpenClassDescriptionGuidePage,
  OpenDifferentiationGuidePage,
  OpenOnlineClassDescriptionGuidePage,
  OpenSimpleIntroductionGuidePage,
  OpenSubjectDescriptionGuidePage,
} from '@/ui/pages/WritingGuides';

import type { LongTextFormParams } from './params';

/**
 * What differs from call to call; the rest is settled when the opener is made.
 */
type Answer = Pick<LongTextFormParams, 'initialValue' | 'onComplete'>;

/**
 * Both answers are picked by name, so nothing else in the caller's object reaches the page or
 * replaces a fixed setting.
 */
const opener =
  (text: Omit<LongTextFormParams, keyof Answer>) =>
  (navigation: AppNavigation, { initialValue, onComplete }: Answer): void =>
    navigation.navigate('LongTextFormPage', { ...text, initialValue, onComplete });

/**
 * The only one without a guide. An empty request cannot be completed.
 */
export const OpenRequestCommentFormPage = opener({
  title: '요청사항',
  recommendedTextLength: 10,
  isRequired: true,
  placeholder:
    '학생 본인의 등급이나 성적, 또는 해결하고 싶은 문제점 등을 자세히 작성할수록 좋은 선생님에게 연락올 확률이 높아집니다.\n예시) 기초부터 탄탄히 알려주실 선생님이 필요합니다. 숙제를 많이 내주시는 스타일이 좋습니다. 등등',
});

export const OpenAppealFormPage = opener({
  title: '어필',
  recommendedTextLength: 100,
  OpenGuidePage: OpenAppealGuidePage,
  placeholder: '학생들이 관심을 가질만한 내용으로 선생님의 수업을 어필해주세요.',
});

export const OpenClassDescriptionFormPage = opener({
  title: '대면과외 수업방식',
  recommendedTextLength: 100,
  OpenGuidePage: OpenClassDescriptionGuidePage,
  placeholder: '수업하는 장소, 수업 규칙, 숙제 여부 등 선생님의 수업 방식을 알려주세요.',
});

export const OpenDifferentiationFormPage = opener({
  title: '차별점',
  recommendedTextLength: 100,
  OpenGuidePage: OpenDifferentiationGuidePage,
  placeholder: '선생님의 수업이 어떤 점이 특별한지, 선생님을 선택해야 하는 이유를 알려주세요.',
});

export const OpenOnlineClassDescriptionFormPage = opener({
  title: '화상과외 수업방식',
  recommendedTextLength: 100,
  OpenGuidePage: OpenOnlineClassDescriptionGuidePage,
  placeholder: '어떤 방식으로 수업을 진행하는지 신뢰도 향상을 위해 자세히 작성해주세요.',
});

export const OpenSimpleIntroductionFormPage = opener({
  title: '수업 한줄 소개',
  recommendedTextLength: 100,
  OpenGuidePage: OpenSimpleIntroductionGuidePage,
  placeholder: '특징이 잘 드러나는 간결한 문장으로 작성해주세요.',
});

/**
 * Must be filled in like the request, but comes with a guide.
 */
export const OpenSubjectDescriptionFormPage = opener({
  title: '과목별 수업내용',
  recommendedTextLength: 100,
  OpenGuidePage: OpenSubjectDescriptionGuidePage,
  isRequired: true,
  placeholder:
    '과외를 할 때 중요하게 여기는 부분이나 가치관 등 수업 특성이 잘 드러나도록 적으시면 좋아요.\n\n작성가이드를 확인하고 나에게 맞는 템플릿을 사용하시면 더욱 쉽게 작성할 수 있어요.',
});
