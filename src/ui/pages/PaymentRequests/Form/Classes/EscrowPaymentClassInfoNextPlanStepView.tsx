/*
 * Asks for the fee of the month that follows. A local plan starts as a copy of the class's plan
 * without its first lesson date; type and subjects are shown but locked, while count, fee and date
 * can be changed. The submit button is given the message of ValidateRequestNextPlan for that plan,
 * and a press handler that passes the plan on through complete.
 */
import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { EscrowPlan } from '@/records/escrow';
import { getEscrowPlanRoundCount, getEscrowSubjects } from '@/rules/class';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { LabeledPickerButtonBox } from '@/ui/components/forms/LabeledPickerButtonBox';
import { LabeledTextInputBox } from '@/ui/components/forms/LabeledTextInputBox';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { GetLessonType } from '@/utils/labels';

import { numberOf } from '../requestForm';
import { RequestStep, type RequestStepProps } from '../RequestStep';
import { SubmitButton } from '../SubmitButton';
import { ValidateRequestNextPlan } from '../validation';

/** The month that follows: as the one before it, from another day on. */
export function EscrowPaymentClassInfoNextPlanStepView({
  step,
  completeStep,
  complete,
  showToast,
  classItem,
}: RequestStepProps) {
  const navigation = useAppNavigation();
  const page = useRef<ScrollViewInstance>(null);
  // Count and fee carry over, say 8 lessons for 480,000, so a month on the same terms needs only a
  // date. The old date belongs to the earlier month and is cleared, which leaves the field empty.
  // Other fields of the plan travel along unchanged.
  const [plan, setPlan] = useState<EscrowPlan>(() => ({
    ...classItem.plan,
    firstLessonDate: undefined,
  }));
  // Merges into the newest plan rather than the one of this render. The calendar calls back later,
  // and a copy from the time it was opened could undo edits made since.
  const change = (changes: EscrowPlan) => setPlan((held) => ({ ...held, ...changes }));
  const chooseDate = () =>
    navigation.navigate('CalendarBottomSheetModal', {
      prevSelected: plan.firstLessonDate,
      onSelected: (firstLessonDate: string) => change({ firstLessonDate }),
    });

  // Each link of this chain may be missing; the title then simply has no name in it.
  const nickname = classItem.offer?.request?.user?.nickname ?? '';
  // A round count of 2 puts month 3 in the title. The number is for display and is not written
  // into the plan.
  const month = getEscrowPlanRoundCount(classItem) + 1;
  // What complete receives is a list with one entry that holds nothing but the plan. Type and
  // subjects are left out, as they cannot be changed here, whereas the step for the first classes
  // passes whole entries.
  return (
    <RequestStep
      ref={page}
      step={step}
      completeStep={completeStep}
      picture={AppAssets.images.illustration._100.complete}
      title={`${nickname} 학부모님과\n수업을 계속 진행할 예정이시라면\n${month}개월 차 수업료 결제를 요청해주세요`}
      notes={<Text style={styles.note}>아래 입력한 내용의 수업정보로 수업료가 요청됩니다.</Text>}
      footer={
        <SubmitButton
          failure={ValidateRequestNextPlan(plan).systemMessage}
          showToast={(failure) => {
            // What is to be filled in stands at the end, on small phones out of sight.
            page.current?.scrollToEnd();
            showToast(failure);
          }}
          onPress={() => complete([{ plan }])}
        />
      }
    >
      <Column style={styles.rows}>
        <LabeledPickerButtonBox
          disabled
          labelText="과외 유형"
          labelStyle={styles.label}
          value={GetLessonType(classItem.lessonType)}
        />
        <LabeledPickerButtonBox
          disabled
          labelText="수업 과목"
          labelStyle={styles.label}
          value={getEscrowSubjects(classItem)}
        />
        <LabeledTextInputBox
          labelText="수업 횟수"
          labelStyle={styles.label}
          unitLabel="회"
          needNumFormat
          value={plan.totalSessionCount}
          onChangeText={(text) => change({ totalSessionCount: numberOf(text) })}
        />
        <LabeledTextInputBox
          labelText="수업료"
          labelStyle={styles.label}
          unitLabel="원"
          needNumFormat
          value={plan.lessonFee}
          onChangeText={(text) => change({ lessonFee: numberOf(text) })}
        />
        <LabeledPickerButtonBox
          labelText="첫 수업일"
          labelStyle={styles.label}
          value={plan.firstLessonDate}
          onPress={chooseDate}
        />
      </Column>
    </RequestStep>
  );
}

const styles = {
  note: Style({ t: 'b2-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  rows: Style({ px: 16, py: 24, g: 12 }),
  label: { width: 64 },
};
