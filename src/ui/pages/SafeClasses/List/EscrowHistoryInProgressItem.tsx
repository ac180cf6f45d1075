/*
 * Draws a class in progress on top of ClassCard and offers its viewer the next step.
 * runningClassOf decides what applies: ending, payment requested, a notice, or a step. The two
 * tables turn notice and step into text and button looks, and useSteps supplies a handler under
 * the same step name. The rules therefore stay in runningClass, while this code only maps their
 * results.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import { Color, Style } from '@/theme';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Label } from '@/ui/components/labels/Label';
import { Text } from '@/ui/components/native';
import type { WrittenJournal } from '@/ui/pages/Journals';
import { Parser } from '@/utils/Parser';
import { classTab } from '@/utils/tabs';

import {
  journalTargetOf,
  runningClassOf,
  type RunningStep,
  sessionCounts,
  type TutorNotice,
} from './runningClass';
import { ClassCard } from './ClassCard';

interface Props {
  item: EscrowClass;
  isTutor: boolean;
  /**
   * Handed to the journal page alone; the branch that opens the detail page does not use it. It
   * should keep its identity between renders, or memo on this card has no effect.
   */
  onWriteComplete?: (written: WrittenJournal) => void;
}

const notices: Record<TutorNotice, string> = {
  requestAfterTrial: '정규 수업으로 이어진 경우 결제를 요청해주세요',
  requestNextMonth: '다음 수업을 위해 수업료 결제를 요청해주세요',
};

/**
 * Every RunningStep needs a title and both colours, so the spread of lightGreen has to bring the
 * two colours itself.
 */
const buttons: Record<RunningStep, { title: string; buttonColor: string; textColor: string }> = {
  journal: {
    title: '수업일지 작성하고 수업료 정산받기',
    buttonColor: Color.VelmosBlue_L25,
    textColor: Color.VelmosBlue_D1,
  },
  makeUpJournal: {
    title: '보충수업 일지 작성하고 수업료 정산받기',
    buttonColor: Color.VelmosPurple_L02,
    textColor: Color.VelmosPurple,
  },
  continueTrial: {
    title: '선생님과 정식으로 수업하기로 했어요',
    ...lightGreen,
  },
};

/** Opens what the button of the card leads to. */
function useSteps({ item, onWriteComplete }: Pick<Props, 'item' | 'onWriteComplete'>) {
  const navigation = useAppNavigation();
  const { id: classId, offer, matching } = item;

  const writeJournal = () => {
    // Worked out at the press, from the item of the latest render. The target is either a tab of
    // the detail page or a session to write about.
    const { isInDetail, sessionId } = journalTargetOf(item);
    if (isInDetail) {
      navigation.navigate('EscrowMyLessonDetailPage', {
        classId: classId!,
        initialTabIndex: classTab.makeUps,
      });
      // Without this return the journal page would be opened on top of the detail page.
      return;
    }
    // The offer and its request are optional, so targetUser can be undefined here.
    navigation.navigate('WriteSessionReportPage', {
      targetUser: offer?.request?.user,
      classItem: item,
      sessionId,
      onWriteComplete,
    });
  };
  const continueTrial = () => {
    // The next page is given the offer, so without one the press has no effect.
    if (!offer) return;
    // class_ comes after the spread, so this item replaces any class that the matching already
    // carries. If matching is undefined, the spread adds nothing and the object holds class_
    // alone.
    navigation.navigate('AddEscrowMatchingByParentPage', {
      isChangeToNormal: true,
      classId,
      matching: { ...matching, class_: item },
      offer,
    });
  };
  // The keys are the names in RunningStep, which lets the card look up steps[step]. Both journal
  // steps share one handler, because journalTargetOf and not the button picks the destination;
  // only the looks differ.
  return { journal: writeJournal, makeUpJournal: writeJournal, continueTrial };
}

/** A running class, and what it asks of its viewer. */
export const EscrowHistoryInProgressItem = memo(function EscrowHistoryInProgressItem({
  item,
  isTutor,
  onWriteComplete,
}: Props) {
  const steps = useSteps({ item, onWriteComplete });
  const { subjects, lessonType, plan } = item;
  const { isEnding, isPaymentRequested, notice, step } = runningClassOf(item, isTutor);
  // A demo class shows no count. Otherwise regular 3 of total 8 reads "3/8 회차", and a plan without
  // sessions starts at 1, giving "1/8 회차".
  const { regular, total } = sessionCounts(plan);
  return (
    <ClassCard
      item={item}
      isTutor={isTutor}
      facts={[
        Parser.convertSubjectToString(subjects, { size: 1, noNeedCountText: true }),
        lessonType === 'demo_class' ? undefined : `${plan?.sessions ? regular : 1}/${total} 회차`,
        Parser.won(plan?.lessonFee),
      ]}
      tags={
        <>
          {isEnding ? (
            <Label
              title="해지요청"
              color={Color.ZidudiVov_L3}
              fontColor={Color.ZidudiVov}
              fontStyle={styles.tag}
              style={styles.ending}
            />
          ) : (
            <EscrowLessonTypeLabel shortLabel lessonType={lessonType} labelFontStyle={styles.tag} />
          )}
          {isPaymentRequested && (
            <Label
              title="결제 요청중"
              color={Color.Grayscale_7_80}
              fontStyle={styles.tag}
              style={styles.requested}
            />
          )}
        </>
      }
    >
      {notice && (
        <View style={styles.notice}>
          <Text style={styles.noticeText}>{notices[notice]}</Text>
        </View>
      )}
      {step && (
        <TextButton {...buttons[step]} style={styles.button} isSmall onPress={steps[step]} />
      )}
    </ClassCard>
  );
});

const styles = {
  tag: Style({ t: 'badge-m' }),
  ending: { marginLeft: 8 },
  requested: { marginLeft: 4 },
  notice: Style({ mt: 12, pt: 12, bt: 1, bColor: Color.Grayscale_2 }),
  noticeText: Style({ t: 'b2-m', tColor: Color.VelmosBlue }),
  button: { marginTop: 12 },
};
