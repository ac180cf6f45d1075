/*
 * Draws rows of the request form whose answers are picked on another page or in a bottom sheet. A
 * press opens the picker with the form's current value, and the picker's callback turns the answer
 * back into form fields and hands them to `change`. No row keeps an answer itself: the new value
 * returns through the `form` prop and is made into display text on the next render.
 */
import { useAppNavigation } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { EditableText } from '@/ui/components/forms/EditableText';
import { Section } from '@/ui/components/layout/Section';
import { useLessonBudgetBottomSheet } from '@/ui/components/sheets/lessonSheets';
import { OpenRequestCommentFormPage } from '@/ui/pages/Pickers';
import { Parser } from '@/utils/Parser';

import type { BlockProps } from './RequestFormView';
import { budgetLabel } from './requestForm';

/**
 * The form holds subjects as id and name, the picker as code and name, so they are mapped on the
 * way in and back again on the way out.
 */
export function SubjectBlock({ form, change }: BlockProps) {
  const navigation = useAppNavigation();
  const pick = () =>
    navigation.navigate('SelectMultipleSubjectPage', {
      // Parents choose from what their child may learn.
      userRole: 'tutee',
      excludeSubjectGroupNames: ['추천 과목', '주요과목'],
      lessonGradeId: form.lessonGradeId,
      initialValue: form.subjects?.map(({ id, name }) => ({ code: id, name })),
      // This builds a new array even when the same subjects are picked. `writtenForm` compares
      // arrays by identity, so finishing the picker is enough for `subjectIds` to be sent.
      onComplete: (items) =>
        change({ subjects: items.map(({ code, name }) => ({ id: code!, name })) }),
    });
  return (
    <Section>
      <EditableText
        label="과외 과목"
        isRequired
        placeholder="과외 과목을 선택해주세요"
        value={Parser.joinNames(form.subjects)}
        onEditPress={pick}
      />
    </Section>
  );
}

export function RegionBlock({ form, change }: BlockProps) {
  const navigation = useAppNavigation();
  const pick = () =>
    navigation.navigate('SelectSingleTownAddressPage', {
      initialValue: form.address,
      // For a new request, `changeForm` may also drop the chosen payment method here, because
      // whether one is offered depends on the city.
      onComplete: (address) => change({ address }),
    });
  return (
    <Section>
      <EditableText
        label="수업 지역"
        isRequired
        placeholder="수업지역을 입력해주세요"
        value={Parser.townText(form.address)}
        onEditPress={pick}
      />
    </Section>
  );
}

export function ScheduleBlock({ form, change }: BlockProps) {
  const navigation = useAppNavigation();
  const pick = () =>
    navigation.navigate('LessonScheduleFormPage', {
      initialValue: {
        weekSchedule: Parser.convertWeekToLessonSchedule(form),
        extraSchedule: form.extraSchedule ?? '',
      },
      // The weekday fields lie flat in the form, so the converted week is spread beside the note.
      // `checkForm` is content with either a day or a note.
      onComplete: ({ weekSchedule, extraSchedule }) =>
        change({ ...Parser.convertWeekCodeToWeekSchedule(weekSchedule), extraSchedule }),
    });
  return (
    <Section>
      <EditableText
        label="수업 가능 일정"
        isRequired
        placeholder="수업 가능한 일정을 알려주세요"
        value={Parser.convertWeekScheduleToString(form, true)}
        subValue={form.extraSchedule}
        onEditPress={pick}
      />
    </Section>
  );
}

export function BudgetBlock({ form, change }: BlockProps) {
  const { lessonBudgetPrices } = useSystemCode();
  // The form holds just the id. An id that is not among the loaded prices leaves `budget`
  // undefined, and no label is made.
  const budget = lessonBudgetPrices.find(({ id }) => id === form.budgetPrice);
  const openBudgets = useLessonBudgetBottomSheet({
    title: '수업료 최대 예산',
    selectedItemCode: form.budgetPrice,
    onItemSelected: ({ id }) => change({ budgetPrice: id }),
  });
  return (
    <Section>
      <EditableText
        label="수업료 최대 예산"
        isRequired
        placeholder="수업료 최대 예산을 선택해주세요"
        value={budget && budgetLabel(budget)}
        onEditPress={openBudgets}
      />
    </Section>
  );
}

export function CommentBlock({ form, change }: BlockProps) {
  const navigation = useAppNavigation();
  return (
    <Section>
      <EditableText
        label="요청사항"
        isRequired
        placeholder="선생님께 바라는 점을 작성해주세요"
        value={form.requestComment}
        onEditPress={() =>
          OpenRequestCommentFormPage(navigation, {
            initialValue: form.requestComment,
            // The text is kept as written; `checkForm` trims it, so a comment of spaces alone
            // still counts as unanswered.
            onComplete: (requestComment) => change({ requestComment }),
          })
        }
      />
    </Section>
  );
}
