/*
 * Reports a press on a call to action and opens the place its landing names. The role of the user
 * picks one of two tables, the landing picks a handler in it, and the handler gets the data, the
 * context and the call itself. Handlers keep no state; they act through the navigation and the
 * callbacks of the context. A landing that isn't in the table, or one whose handler misses an id
 * it insists on, opens nothing and raises no error.
 */
import type { AppNavigation } from '@/platform/navigation';
import type { CallToAction, CallToActionData } from '@/records/cta';
import type { LoginUser } from '@/records/user';
import { CTAApiService } from '@/services/CTAApiService';
import { goMyLessonListPage } from '@/ui/hooks/goMyLessonListPage';
import { openPayment } from '@/ui/pages/Payments';
import { classTab } from '@/utils/tabs';

export interface LandingContext {
  navigation: AppNavigation;
  user: LoginUser | undefined;
  goSearchRequest: () => void;
  checkIdentity: () => void;
  /** Takes the card away. */
  onRemove: () => void;
}

type Landing = (data: CallToActionData, context: LandingContext, cta: CallToAction) => void;

/**
 * Makes a handler for the chat room. Without an argument the open key is left out entirely, since
 * spreading undefined adds nothing, and the page gets just { roomId }.
 */
const openRoom =
  (open?: 'matching'): Landing =>
  ({ roomId }, { navigation, user }) => {
    if (roomId && user?.id) navigation.navigate('ChatRoomPage', { roomId, ...(open && { open }) });
  };

const openLessons = (
  { navigation }: LandingContext,
  subTab: 'in_progress' | 'wait_payment',
  { userId }: CallToActionData,
) => goMyLessonListPage(navigation, { mainTab: 'escrow', subTab, targetUserId: userId });

const tutorLandings: Record<string, Landing> = {
  lesson_matching_register_check: openRoom('matching'),
  user_auth: (_, { navigation }) => navigation.navigate('AuthenticationPage', {}),
  lesson_request_list: (_, { goSearchRequest }) => goSearchRequest(),
  chat_room_list: (_, { navigation }) => navigation.navigate('ChatTab'),
  // The card isn't removed on the press: onRemove travels along for the page to call once the
  // document has been submitted.
  tutor_auth_business_doc_business_license: (_, { navigation, onRemove }) =>
    navigation.navigate('TutoringAuthenticationDetailPage', {
      documentItem: { docType: 'BUSINESS_LICENSE' },
      onSubmitDocumentDone: onRemove,
    }),
  chat_room: openRoom(),
  lesson_class_info(data, context) {
    const { classId, lessonType, paymentCount } = data;
    if (!classId || !context.user?.id) return;
    // A paymentCount of 2 opens the list of lessons in progress, while 1 or none opens the lesson
    // itself. Make-up sessions skip the list whatever the count, and open the lesson on the tab
    // for make-ups.
    if (lessonType !== 'make_up_session' && (paymentCount ?? 0) > 1)
      return openLessons(context, 'in_progress', data);
    context.navigation.navigate('EscrowMyLessonDetailPage', {
      classId,
      ...(lessonType === 'make_up_session' && { initialTabIndex: classTab.makeUps }),
    });
  },
  lesson_class_info_wait_payment(data, context) {
    if (context.user?.id) openLessons(context, 'wait_payment', data);
  },
  business_license_popup: (_, { navigation }) => navigation.navigate('CashReceiptTutorGuidePage'),
};

const tuteeParentLandings: Record<string, Landing> = {
  lesson_matching_register_check: openRoom('matching'),
  lesson_request_register: (_, { navigation }) => navigation.navigate('LessonRequestFormPage', {}),
  user_auth_self: (_, { checkIdentity }) => checkIdentity(),
  lesson_matching_register_tutor_first: openRoom('matching'),
  escrow_info_parent: (_, { navigation }) => navigation.navigate('EscrowPaymentDetailPage', {}),
  // For a first payment the transaction and class ids are held back even when the data has them,
  // so just the offer is passed. The offer is tested against undefined, not for truth, because an
  // object with an undefined id would still look like an offer.
  lesson_escrow_payment_request: (
    { roomId, transactionId, classId, offerId, isFirst },
    { navigation },
  ) =>
    openPayment(navigation, {
      offer: offerId === undefined ? undefined : { id: offerId, chatRoomId: roomId },
      ...(!isFirst && { id: transactionId, class_: { id: classId } }),
    }),
  // Names the other party of the report. The role comes from the call, not from the context: a
  // call for a parent or tutee yields a tutor as the target, and one for a tutor yields a parent.
  lesson_escrow_session_report(
    { sessionId, classId, nickname, primaryProfileImage },
    { navigation },
    { userRole },
  ) {
    if (!sessionId || !classId) return;
    navigation.navigate('SessionReportDetailPage', {
      classId,
      sessionId,
      targetUser: {
        nickname,
        primaryProfileImage,
        userRole: userRole === 'tutor' ? 'parent' : 'tutor',
      },
    });
  },
};

/** Reports the press and opens what the call to action leads to. */
export function goLandingPage(cta: CallToAction, context: LandingContext) {
  const { id: userId, userRole } = context.user ?? {};
  // Not awaited, so the page opens without waiting for the log. Without a signed-in user or a name
  // nothing is reported, yet the landing is still tried.
  if (userId && userRole && cta.name) void CTAApiService.Log({ userId, userRole, name: cta.name });
  // Whoever isn't a tutor falls to the second table, and that includes a missing user.
  const landings = userRole === 'tutor' ? tutorLandings : tuteeParentLandings;
  const landing = cta.landing ?? '';
  // The own-key test keeps a landing such as "constructor" from calling an inherited function.
  if (Object.hasOwn(landings, landing)) landings[landing](cta.data ?? {}, context, cta);
}
