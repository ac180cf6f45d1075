/*
 * Collects the first lesson date and the first month's fee in a form and hands them to
 * useTellDecision, which sends them and leaves the page. Both inputs are kept as text and turned
 * into one decision on each render. That same object is validated and sent, so what is checked is
 * what goes out. While something is wrong the button looks disabled but can still be pressed, to
 * show the reason in a toast.
 */
import { useState } from 'react';

import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { useLeaveQuestion } from '@/ui/components/dialogs/useLeaveQuestion';
import { PickerButton } from '@/ui/components/dropdown/PickerButton';
import { FeeInput } from '@/ui/components/forms/FeeInput';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { Parser } from '@/utils/Parser';

import { useTellDecision } from './useTellDecision';
import { ValidateParentDecision } from './decision';

/** A parent tells date and fee of lessons that were agreed, before the tutor asks for money. */
export default function AddEscrowMatchingByParentPage() {
  const navigation = useAppNavigation();
  const params = useCheckedParams<'AddEscrowMatchingByParentPage'>('classId');
  const { offer, matching, fromChat } = params;
  const tell = useTellDecision(params);
  const { toast, showToast } = usePageToast();
  // Keeps only the day of a longer timestamp: '2027-01-15T09:00:00' becomes '2027-01-15'.
  const [date, setDate] = useState(matching?.firstLessonDate?.slice(0, 10) ?? '');
  // A fee of 0 leaves the field empty just as a missing one does; the page that shows the decision
  // passes 0 when it knows no fee. Typed digits later go through Number, so '0450' is kept as
  // '450', while an emptied field stays empty.
  const [fee, setFee] = useState(String(matching?.lessonFee || ''));

  useLeaveQuestion({
    title: '선생님과 수업을 진행하지 않으시나요?',
    description: '시범과외 후 정식으로 수업을 진행하기로 하셨다면 협의하신 수업 정보를 알려주세요',
    stayTitle: '계속 진행하기',
    // Without an offer there is only the missing page, and leaving that needs no question.
    isNeeded: () => !!offer,
  });

  // An empty fee becomes 0 here, which is falsy and so falls under the message that asks for a
  // fee.
  const decision = { firstLessonDate: date, lessonFee: Number(fee) };
  if (!offer) return <MissingPage />;
  const { systemMessage } = ValidateParentDecision(decision);
  return (
    <PageView withKeyboard toast={toast} toastPosition={{ b: 72 }} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={1} style={styles.title}>
          {'이 선생님과 과외를 진행하기로 하셨나요?\n수업정보를 알려주세요!'}
        </Text>
        {fromChat && (
          <Text style={styles.text}>
            입력을 완료하시면 선생님과의 채팅방에 수업 진행이 결정되었다는 메시지가 전송돼요.
          </Text>
        )}
        <Text style={styles.label}>첫 수업일</Text>
        <PickerButton
          placeholder="날짜 선택"
          value={date && Parser.formatDate(date)}
          onPress={() =>
            navigation.navigate('CalendarBottomSheetModal', {
              prevSelected: date.replaceAll('.', '-'),
              onSelected: setDate,
            })
          }
        />
        <Text style={styles.label}>1개월 기준의 첫 달 수업료</Text>
        <FeeInput
          label="첫 달 수업료"
          value={fee}
          onChangeText={(digits) => setFee(digits && String(Number(digits)))}
        />
      </ScrollView>
      <TextButton
        title="입력 완료"
        disabled={!!systemMessage}
        disabledButtonPressable
        style={styles.footer}
        onPress={() => (systemMessage ? showToast(systemMessage) : void tell(decision))}
      />
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  content: Style({ px: 16, pt: 16, pb: 32 }),
  title: Style({ t: 'h1-b', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', mt: 8, tColor: Color.Grayscale_6 }),
  label: Style({ t: 'b1-m', mt: 32, mb: 8, tColor: Color.Grayscale_8 }),
  footer: Style({ px: 16, pt: 8, pb: 16 }),
};
