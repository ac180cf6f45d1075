/*
 * Draws the bar of a student or parent under safe payment. `parentBarOf` picks one set of buttons
 * by the state of the payment side, and a press asks a step function where to go and hands the
 * answer to `openStep`. Only the button for deciding skips this and opens the form for a new
 * class.
 */
import { parentBarOf, type ParentBar } from '../safePaymentRoom';
import { parentClassesStep, parentContinuedStep, parentPayStep } from '../safePaymentRoomSteps';
import { looks, type ProgressButton, ProgressButtons } from '../ProgressButtons';
import { useEscrowChatRoomWithTutorViewController } from './useEscrowChatRoomWithTutorViewController';

/** The next step of the student or parent under safe payment. */
export function LessonOfferProgressWithTutorEscrowButton() {
  const { side, offer, openStep, openAddEscrowClassForm } =
    useEscrowChatRoomWithTutorViewController();
  // Built without a title, because the wording differs between standing alone and standing beside
  // the lessons.
  const pay = { ...looks.warning, onPress: () => openStep(parentPayStep(side)) };
  const lessons = {
    ...looks.parentsLessons,
    title: '선생님과의 수업',
    // The step is worked out at the press, from the side and classes of the latest render.
    onPress: () => openStep(parentClassesStep(side, offer?.classes)),
  };
  // One entry for each possible bar, which the type enforces. `payAndClasses`, for example, yields
  // two buttons, payment first and lessons second.
  const buttons: Record<ParentBar, ProgressButton[]> = {
    pay: [{ ...pay, title: '수업료를 결제해주세요' }],
    decided: [
      {
        ...looks.decidedSafe,
        title: '이 선생님으로 결정 완료',
        onPress: () => openStep({ to: 'decision' }),
      },
    ],
    continuedAndClasses: [
      {
        ...looks.decidedSafe,
        title: '정규수업 결정 완료',
        onPress: () => openStep(parentContinuedStep(side)),
      },
      lessons,
    ],
    classes: [{ ...lessons, title: '이 선생님과의 수업' }],
    payAndClasses: [{ ...pay, title: '수업료 결제' }, lessons],
    decide: [
      {
        ...looks.nextSafe,
        icon: 'checkmark',
        title: '이 선생님으로 결정',
        onPress: openAddEscrowClassForm,
      },
    ],
  };
  return <ProgressButtons buttons={buttons[parentBarOf(side)]} />;
}
