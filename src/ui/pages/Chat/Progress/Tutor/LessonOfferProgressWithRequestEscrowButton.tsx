/*
 * Shows the tutor's buttons for a safe payment room. `tutorBarOf` reduces the tutor's side of the
 * deal to one bar name, the table turns that into buttons, and each press asks the matching step
 * function where to go and passes the result to `openStep`.
 */
import { tutorBarOf, type TutorBar } from '../safePaymentRoom';
import { tutorClassesStep, tutorRequestStep, tutorWaitingStep } from '../safePaymentRoomSteps';
import { looks, type ProgressButton, ProgressButtons } from '../ProgressButtons';
import { useEscrowChatRoomWithLessonRequestViewController } from './useEscrowChatRoomWithLessonRequestViewController';

interface Props {
  /** Without the tutor's consent to safe payment nobody asks for money. */
  askForConsent?: () => void;
  /** The tutor has found the way to ask for money. */
  onRequestPress: () => void;
}

/** The tutor's next step under safe payment. */
export function LessonOfferProgressWithRequestEscrowButton(props: Props) {
  const { side, isTargetGone, openStep } = useEscrowChatRoomWithLessonRequestViewController();
  const request = () => {
    // Missing consent ends the press here: the reminder stays and no page opens. The 'agree' bar
    // relies on this, as it shares the handler with the payment buttons.
    if (props.askForConsent) return props.askForConsent();
    props.onRequestPress();
    openStep(tutorRequestStep(side));
  };
  // The step is worked out at the press and not at render, as are the others.
  const wait = () => openStep(tutorWaitingStep(side));
  const classes = {
    ...looks.studentsClass,
    title: '이 학생과의 수업',
    onPress: () => openStep(tutorClassesStep(side)),
  };
  const buttons: Record<TutorBar, ProgressButton[]> = {
    none: [],
    classes: [classes],
    agree: [{ ...looks.ended, title: '안심결제 동의하고 상담하기', onPress: request }],
    waiting: [{ ...looks.waiting, title: '학부모님의 결제 기다리는 중', onPress: wait }],
    requestAndClasses: [{ ...looks.warning, title: '수업료 결제 요청', onPress: request }, classes],
    waitingAndClasses: [{ ...looks.waiting, title: '결제 기다리는 중', onPress: wait }, classes],
    requestUrgently: [{ ...looks.warning, title: '수업료 결제를 요청해주세요', onPress: request }],
    request: [{ ...looks.nextSafe, title: '수업료 결제 요청하기', onPress: request }],
  };
  // The table is built anew on each render, so its handlers hold the current `side`.
  const shown = buttons[tutorBarOf(side, isTargetGone)];
  // For 'none' nothing is rendered, as an empty row would still show its padding and background.
  return shown.length > 0 && <ProgressButtons buttons={shown} />;
}
