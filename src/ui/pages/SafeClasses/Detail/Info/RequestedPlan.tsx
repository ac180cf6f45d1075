/*
 * Shows the terms of the coming period in a section that reads differently for the two sides. A
 * tutor can fold it and send the request again with changes, while a parent gets a button that
 * opens the payment. One flag from isRequestOpen steers both: as long as it holds, the tutor may
 * change the request and the parent sees the call to pay; afterwards the tutor gets a toast and
 * the parent a paler button for the payment details.
 */
import { useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { useEscrowClass } from '@/state/hooks/useEscrowClass';
import { Color, Style } from '@/theme';
import { outline, restingOutline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Section } from '@/ui/components/layout/Section';
import { FeeValue } from '@/ui/components/lessons/FeeValue';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { ExplainedTitle } from '@/ui/components/tooltip/ExplainedTitle';
import { openPayment } from '@/ui/pages/Payments';
import { Parser } from '@/utils/Parser';

import {
  isPeriodWritten,
  isRequestOpen,
  isRequestShown,
  scheduledRequestDate,
} from '../classDetail';
import type { ClassPart } from './types';

/**
 * The toast for a tutor who presses the change button once the request can no longer be changed.
 */
const PAID_ALREADY =
  '상대 학부모 회원님이 이미 결제를 진행중인 경우 수정이 불가능합니다. 벨모과외 고객센터로 연락해주세요.';

/**
 * The parent's view of the same flag: isPaying is the negation of the tutor's canChange.
 */
interface PayProps extends Pick<ClassPart, 'class_'> {
  isPaying: boolean;
}

/**
 * Rendered for a tutor only, and only while the payment state is 'scheduled'. The line breaks in
 * the explanation are set by hand, so rewording it means placing them anew.
 */
const ScheduledDate = ({ date }: { date: string }) => (
  <ExplainedTitle
    title="결제 요청 예정일"
    value={date}
    explanation={
      '미리 입력하신 결제 요청은\n다음 회차의 첫 수업일이\n시작되기 7일 전에 학부모님에게\n전달됩니다.'
    }
  />
);

/** Leads the parent to the payment, however far it has come. */
function PayButton({ class_: { id, nextPlan, offer }, isPaying }: PayProps) {
  const navigation = useAppNavigation();
  // Fetched here for reload alone, which is handed to openPayment as a callback so that the class
  // can be read again; its result is discarded.
  const { reload } = useEscrowClass(id);
  // Pairs the transaction's id with the class's id and the offer. The caller renders this button
  // only if nextPlan has a paymentTransaction; the optional chaining is there because the type
  // allows both to be absent.
  const request = { id: nextPlan?.paymentTransaction?.id, class_: { id }, offer };
  return (
    <TextButton
      title={isPaying ? '결제정보' : '수업료 결제'}
      buttonColor={isPaying ? Color.VelmosBlue_L25 : Color.VelmosBlue}
      textColor={isPaying ? Color.VelmosBlue_D1 : Color.White}
      isSmall
      onPress={() => openPayment(navigation, request, () => void reload())}
    />
  );
}

/** The next period as the tutor asks for it. */
export function RequestedPlan({ class_, journals, isTutor, counterpart, showToast }: ClassPart) {
  const navigation = useAppNavigation();
  // The initial value counts on the first render only. A parent starts open and has no toggle, so
  // the section stays open; a tutor starts open just if isPeriodWritten holds, and journals that
  // arrive later neither fold nor unfold it.
  const [isOpen, setOpen] = useState(!isTutor || isPeriodWritten(class_, journals));
  const { nextPlan, id } = class_;
  // Must stay below the hooks, since React needs the same hooks in the same order on each render.
  // It also narrows nextPlan for the handler and the markup below.
  if (!nextPlan || !isRequestShown(class_, { isTutor })) return null;

  const canChange = isRequestOpen(class_);
  const change = () => {
    // The button is not disabled when changes are closed, it only takes the resting look. The
    // press therefore has to be caught here, before any navigation.
    if (!canChange) return showToast?.(PAID_ALREADY);
    // The spread copies the transaction and adds the class's id to the copy, leaving the class's
    // own record untouched. Without a transaction the spread adds nothing, and the object holds
    // class_ alone.
    navigation.navigate('EscrowReRequestPaymentPage', {
      transaction: { ...nextPlan.paymentTransaction, class_: { id } },
      classItem: class_,
      targetUser: counterpart,
      isModifyRequest: true,
      isReRequestNextPlanPayment: true,
    });
  };
  return (
    <Section
      level={1}
      title={isTutor ? '결제 요청한 수업정보' : '결제 요청받은 수업정보'}
      mark={
        isTutor && (
          <TextButton
            {...outline}
            isSmall
            title={isOpen ? '접기' : '펼치기'}
            endIcon={isOpen ? 'chevron-up' : 'chevron-down'}
            aria-expanded={isOpen}
            style={styles.toggle}
            onPress={() => setOpen(!isOpen)}
          />
        )
      }
    >
      {isOpen && (
        <>
          <LabeledValueText label="과외 유형">
            <EscrowLessonTypeLabel lessonType={nextPlan.lessonType} />
          </LabeledValueText>
          <LabeledValueText label="수업 과목">{Parser.joinNames(class_.subjects)}</LabeledValueText>
          <LabeledValueText label="수업료">
            <FeeValue count={nextPlan.totalSessionCount} fee={nextPlan.lessonFee} />
          </LabeledValueText>
          <LabeledValueText label="수업 시작일">
            {Parser.dottedDate(nextPlan.firstLessonDate)}
          </LabeledValueText>
          {isTutor && nextPlan.paymentState === 'scheduled' && (
            <ScheduledDate date={scheduledRequestDate(nextPlan)} />
          )}
          {isTutor && (
            <TextButton
              title="수업정보 수정하고 다시 결제 요청하기"
              {...(canChange ? outline : restingOutline)}
              isSmall
              onPress={change}
            />
          )}
          {!isTutor && nextPlan.paymentTransaction && (
            <PayButton class_={class_} isPaying={!canChange} />
          )}
        </>
      )}
    </Section>
  );
}

const styles = { toggle: Style({ ml: 'auto' }) };
