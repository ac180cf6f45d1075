/*
 * Lists the screens that ask the member for a choice or a text, so they can be opened from the
 * gallery. Each entry gives `asked` a label and a function, which receives the navigation and a
 * callback for the answer. That function opens one screen with sample params and wires the
 * screen's `onComplete` to the callback. Where the screen's result has its own shape, a small
 * adapter picks out what is passed on as the answer.
 */
import { asked } from './asked';
import type { GallerySection } from './types';

const jeju = {
  id: '4da7f6ca-333c-5d3f-8f9f-4e55c5eb6aca',
  name: '제주특별자치도',
  shortName: '제주',
};

/**
 * `satisfies` checks the literal against `GallerySection`, and `as` then gives the export that
 * plain type.
 */
export default {
  title: '선택 화면',
  items: [
    asked('LessonScheduleFormPage', (navigation, onComplete) =>
      navigation.navigate('LessonScheduleFormPage', {
        initialValue: { weekSchedule: ['sun', 'mon'] },
        onComplete,
      }),
    ),
    asked('LongTextFormPage', (navigation, onComplete) =>
      navigation.navigate('LongTextFormPage', {
        title: '요청사항',
        placeholder: '자세히 작성해주세요.',
        recommendedTextLength: 10,
        isRequired: true,
        // No guide opens here: the first argument is ignored and a sample text goes straight into
        // the field through `setText`.
        OpenGuidePage: (_, setText) => setText('기초부터 탄탄히 알려주실 선생님이 필요합니다.'),
        onComplete,
      }),
    ),
    asked('SelectSingleTownAddressPage', (navigation, onAnswer) =>
      navigation.navigate('SelectSingleTownAddressPage', {
        // State and city are cut down to their names, while `town` is passed on as it comes.
        onComplete: ({ state, city, town }) => onAnswer([state.name, city.name, town]),
      }),
    ),
    asked('SelectSingleAddressPage', (navigation, onAnswer) =>
      navigation.navigate('SelectSingleAddressPage', {
        initialValue: { state: jeju },
        // This screen hands over a `close` function along with the choice, so the handler closes
        // it first and answers afterwards.
        onComplete(choice, close) {
          close();
          onAnswer(choice);
        },
      }),
    ),
    asked('SelectMultipleSubjectPage', (navigation, onAnswer) =>
      navigation.navigate('SelectMultipleSubjectPage', {
        userRole: 'tutee',
        lessonGradeId: 5,
        disabledSubjectIds: ['101'],
        initialValue: [{ id: '201', name: '수학' }],
        // The answer holds pairs of code and name, so the subject's other fields do not show up in
        // it.
        onComplete: (subjects) => onAnswer(subjects.map(({ code, name }) => [code, name])),
      }),
    ),
    asked('SelectMultipleCityAddressPage', (navigation, onComplete) =>
      navigation.navigate('SelectMultipleCityAddressPage', {
        title: '지역 선택',
        isRequired: true,
        onComplete,
      }),
    ),
    asked('SelectMultipleTownAddressPage', (navigation, onComplete) =>
      navigation.navigate('SelectMultipleTownAddressPage', { onComplete }),
    ),
    asked('SelectJobOfferSalaryTypeModal', (navigation, onComplete) =>
      navigation.navigate('SelectJobOfferSalaryTypeModal', { onComplete }),
    ),
    asked('SelectLessonRequestAuthModal', (navigation, onComplete) =>
      navigation.navigate('SelectLessonRequestAuthModal', { onComplete }),
    ),
    asked('BankListBottomSheetModal', (navigation, onComplete) =>
      navigation.navigate('BankListBottomSheetModal', { onComplete }),
    ),
    asked('BankListBottomSheetModal isEscorw', (navigation, onComplete) =>
      navigation.navigate('BankListBottomSheetModal', { isEscorw: true, onComplete }),
    ),
    asked('FormBottomSheetModal', (navigation, onComplete) =>
      navigation.navigate('FormBottomSheetModal', {
        title: '한마디 남기기',
        description: '선생님에게 보여요.',
        placeholder: '내용을 입력해주세요.',
        onComplete,
      }),
    ),
  ],
} satisfies GallerySection as GallerySection;
