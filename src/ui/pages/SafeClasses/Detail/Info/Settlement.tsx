/*
 * Shows how far the current period's fee has been settled: a count of lessons, a progress bar and
 * the amounts settled and still to come. The figures come from settlementOf and the possible steps
 * from periodStepsOf, so nothing is summed here. A parent gets explanations beside the amounts; a
 * tutor gets the journal button, a help link and the early request for the next period instead,
 * each under its own condition. A finished class shows nothing.
 */
import { device } from '@/platform/device';
import { useAppNavigation } from '@/platform/navigation';
import { isFinished } from '@/rules/class';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Radius, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { UnderlineTextButton } from '@/ui/components/buttons/UnderlineTextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { ProgressBar } from '@/ui/components/labels/ProgressBar';
import { Box } from '@/ui/components/layout/Box';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { ExplainedTitle } from '@/ui/components/tooltip/ExplainedTitle';
import { OpenControlledWebviewPage } from '@/ui/components/web/openers';
import { tellAfterJournal } from '@/ui/pages/Journals';
import { Parser } from '@/utils/Parser';
import { FAQ_WEB_URL } from '@/utils/webAddresses';

import { nextPeriodLabel, periodLabel, periodStepsOf, settlementOf } from '../classDetail';
import type { ClassPart } from './types';

/**
 * The amount is a plain number; Amount formats it as won.
 */
interface AmountProps {
  label: string;
  amount: number;
  /** For those who pay. */
  explanation?: string;
}

/**
 * The explanation decides the form: with one, the label becomes a title with a tooltip, without
 * one it is a plain labelled row. Settlement passes undefined for a tutor, who therefore gets the
 * plain row.
 */
const Amount = ({ label, amount, explanation }: AmountProps) =>
  explanation ? (
    <ExplainedTitle title={label} value={Parser.won(amount)} explanation={explanation} />
  ) : (
    <LabeledValueText label={label}>{Parser.won(amount)}</LabeledValueText>
  );

/** The tutor writes journals here, from which the fee follows. */
function TutorSteps({ class_, journals, counterpart, showToast }: ClassPart) {
  const navigation = useAppNavigation();
  // A login is not required here, so user may be absent and is read with optional chaining in the
  // link below.
  const { user } = useLoginUser({ required: false });
  // This and isOpen below are independent: the journal button and the help link can appear
  // together, singly or not at all.
  const { canWriteJournal } = periodStepsOf(class_, journals);
  // The role is fixed to true because Settlement mounts this component for tutors only.
  const { isOpen } = settlementOf(class_, { isTutor: true });
  // Hands the class and the other side to the report page. tellAfterJournal is called at the
  // press, and what it returns becomes the page's completion callback.
  const write = () =>
    navigation.navigate('WriteSessionReportPage', {
      targetUser: counterpart,
      classItem: class_,
      onWriteComplete: tellAfterJournal(showToast),
    });
  return (
    <>
      {canWriteJournal && (
        <TextButton title="수업일지 작성하고 수업료 정산받기" isOutline isSmall onPress={write} />
      )}
      {isOpen && (
        <UnderlineTextButton
          title="아직 수업료를 정산받지 못하셨나요?"
          color={Color.Grayscale_6}
          style={styles.link}
          onPress={() =>
            OpenControlledWebviewPage(navigation, {
              title: '',
              headerShown: false,
              uri: `${FAQ_WEB_URL}id=1033&userRole=${user?.userRole}&device=${device.systemName}`,
            })
          }
        />
      )}
    </>
  );
}

/** How much of the period's fee has come to the tutor. */
export function Settlement(part: ClassPart) {
  // The props are kept whole as part so that they can be passed on to TutorSteps unchanged.
  const { class_, journals, isTutor } = part;
  const navigation = useAppNavigation();
  // The bar's rate is count / total: 3 of 8 lessons give 0.375. A total of 0 would make that
  // division NaN, so the rate is then set to 0. The amounts are shown as settlementOf returns
  // them.
  const { count, total, amount, rest, isOpen } = settlementOf(class_, { isTutor });
  // A class may have no plan, hence the empty fallback. seq only decides whether the tutor's
  // tooltip starts out open: it does for a 'demo_class', and for the plan with seq 1 as long as
  // isOpen holds.
  const { seq } = class_.plan ?? {};
  // lessonType comes after the spread, so the class's own type wins over one the plan might carry.
  // The title also serves as the progress bar's accessible name.
  const title = `${periodLabel({ ...class_.plan, lessonType: class_.lessonType })} 정산현황`;
  // Stands after useAppNavigation, as an early return above a hook would change the hook order
  // between renders.
  if (isFinished(class_)) return null;
  return (
    <Section title={isTutor ? undefined : title}>
      {isTutor && (
        <ExplainedTitle
          title={title}
          explanation={
            '첫 달 수업료는 매 회차별\n수업료에서 벨모과외 이용요금이\n제외된 후 정산됩니다.'
          }
          isOpen={class_.lessonType === 'demo_class' || (seq === 1 && isOpen)}
        />
      )}
      <Row style={styles.progress}>
        <Text style={styles.count}>{`${count}/${total}회차 정산완료`}</Text>
        <VectorIcon name="checkmark" size={16} color={Color.ZuzodiRizuz_D1} />
      </Row>
      <ProgressBar rate={total ? count / total : 0} aria-label={title} />
      <Box>
        <Amount
          label="정산 완료"
          amount={amount}
          explanation={
            isTutor
              ? undefined
              : '결제하신 현 회차의 수업료 중, 수업이 완료되어\n선생님에게 정산된 금액'
          }
        />
        <Amount
          label="정산 예정"
          amount={rest}
          explanation={
            isTutor
              ? undefined
              : '결제하신 현 회차의 수업료 중, 아직 수업이 진행\n되지 않아 선생님에게 정산되지 않은 금액'
          }
        />
        {isTutor && <TutorSteps {...part} />}
      </Box>
      {isTutor && periodStepsOf(class_, journals).canRequestEarly && (
        <Row style={styles.early}>
          <Text style={[Layout.fit, styles.earlyText]}>
            {`${nextPeriodLabel(class_)} 수업료 결제를 미리 요청하고 싶으신가요?`}
          </Text>
          <TextButton
            title="결제 미리 요청"
            buttonColor={Color.Grayscale_2}
            textColor={Color.Grayscale_7}
            isSmall
            onPress={() =>
              navigation.navigate('EscrowPaymentInfoPage', {
                isRequestPaymentNextPlan: true,
                class_,
              })
            }
          />
        </Row>
      )}
    </Section>
  );
}

const styles = {
  progress: Style({ flex: 'center', g: 4 }),
  count: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  link: Style({ self: 'center' }),
  early: Style({ p: 12, g: 8, b: 1, r: Radius.md }),
  earlyText: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
};
