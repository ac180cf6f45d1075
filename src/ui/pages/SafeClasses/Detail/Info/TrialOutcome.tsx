/*
 * Asks both sides how a trial ended and offers two answers: leave it at the trial, or go on to
 * regular lessons. The first goes through useFinishTrial. The second differs by role: a tutor goes
 * straight to the payment request, while a parent confirms in a sheet before the matching page
 * opens.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { green } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { OpenConfirmBottomSheet } from '@/ui/components/sheets/openers';

import { isTrialOver } from '../classDetail';
import { Outcome } from './Outcome';
import type { ClassPart } from './types';
import { useFinishTrial } from './useFinishTrial';

/** Opens the way from a trial to regular lessons: the tutor's request, or the parent's decision. */
function useGoOn({ class_, isTutor, counterpart }: ClassPart) {
  // Called before the branch on the role, so the hook order is the same for both sides.
  const navigation = useAppNavigation();
  if (isTutor) {
    // The class is copied with lessonType 'normal', so the page starts from regular lessons while
    // the class held here stays a trial.
    return () =>
      navigation.navigate('EscrowPaymentInfoPage', {
        class_: { ...class_, lessonType: 'normal' },
        isChangeToNormal: true,
      });
  }
  const { id: classId, offer, matching = {} } = class_;
  const decide = () => {
    // The matching page is opened with an offer, so without one confirming navigates nowhere.
    if (!offer) return;
    navigation.navigate('AddEscrowMatchingByParentPage', {
      isChangeToNormal: true,
      offer,
      classId,
      matching,
    });
  };
  // Returns a handler that only opens the sheet; decide runs on confirmation. A missing nickname
  // leaves just the title's fixed words.
  return () =>
    OpenConfirmBottomSheet(navigation, {
      icon: AppAssets.images.illustration._100.complete,
      title: `${counterpart?.nickname ?? ''} 선생님과\n정규수업을 진행하시나요?`,
      description:
        '선생님과 정규수업에 대한 이야기가 진행되지 않았다면 선생님에게 정규수업 진행 의사를 꼭 전달해주세요!',
      cancelButtonTitle: '취소',
      buttonProps: {
        title: '정규수업 진행',
        ...green,
      },
      onConfirm: decide,
    });
}

/** The trial is over: do the two go on? */
export function TrialOutcome(part: ClassPart) {
  const { class_, isTutor, showToast } = part;
  const finish = useFinishTrial(part);
  const goOn = useGoOn(part);
  // Once over, the first button turns grey yet stays pressable: it then shows a toast instead of
  // calling finish again. The way to regular lessons remains open.
  const isOver = isTrialOver(class_, { isTutor });
  return (
    <Outcome
      lessonType="demo_class"
      text={
        isTutor
          ? '학부모님과 협의 후 정규수업 전환 여부를 알려주세요.'
          : '정규수업으로 전환되었는지 시범과외 결과를 알려주세요.'
      }
    >
      <ButtonRow>
        <TextButton
          title={isOver ? '시범과외로 종료됨' : '시범과외로 종료'}
          buttonColor={Color.Grayscale_2}
          textColor={isOver ? Color.Grayscale_4 : Color.Grayscale_7}
          {...button}
          style={isTutor && Layout.fit}
          onPress={isOver ? () => showToast?.('시범과외로 종료된 수업입니다.') : finish}
        />
        <TextButton
          title={isTutor ? '정규수업으로 전환' : '정규수업 진행'}
          {...button}
          style={Layout.fit}
          onPress={goOn}
        />
      </ButtonRow>
    </Outcome>
  );
}

const button = { isSmall: true };
