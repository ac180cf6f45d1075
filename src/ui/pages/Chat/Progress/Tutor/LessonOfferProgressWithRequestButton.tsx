/*
 * Turns the offer into the tutor's buttons: `tutorDealButtons` chooses names and their order, the
 * table here gives each name its look and its step. The steps come from the parent, so this
 * component holds no state.
 */
import type { LessonOffer } from '@/records/offer';
import { Color } from '@/theme';

import { type TutorDealButton, tutorDealButtons } from '../roomProgress';
import { looks, type ProgressButton, ProgressButtons } from '../ProgressButtons';
import type { useTutorDealSteps } from './useTutorDealSteps';

interface Props {
  offer: LessonOffer;
  steps: ReturnType<typeof useTutorDealSteps>;
  /** A question is open that comes first. */
  disabled: boolean;
}

/** How far a deal has come that is paid directly, and the tutor's next step. */
export function LessonOfferProgressWithRequestButton({ offer, steps, disabled }: Props) {
  const goOn = { ...looks.warning, onPress: steps.ContinueMatching };
  // Being a `Record` over the names, the table must have an entry for each; a name added to
  // `TutorDealButton` doesn't compile until it gets one here.
  const all: Record<TutorDealButton, ProgressButton> = {
    finish: { ...goOn, title: '성사등록을 마무리해주세요' },
    finishTrial: { ...goOn, title: '성사등록 마무리' },
    convert: {
      title: '정규수업으로 전환',
      icon: 'refresh',
      color: Color.ZuzodiRizuz_D1,
      fill: Color.White,
      isOutline: true,
      onPress: steps.convertTrial,
    },
    info: { ...looks.tutorsLessons, title: '수업정보', onPress: steps.openInfo },
    noDeal: { ...looks.ended, title: '과외 미성사', isChoice: true, onPress: steps.openStates },
    talking: {
      ...looks.next,
      title: '과외 상담 진행중',
      isChoice: true,
      onPress: steps.openStates,
    },
  };
  const buttons = tutorDealButtons(offer).map((name) => ({
    ...all[name],
    // Stands after the spread to replace the plain handler. While `disabled` holds, a press does
    // nothing, though the button looks the same.
    onPress: () => !disabled && all[name].onPress(),
  }));
  return <ProgressButtons buttons={buttons} />;
}
