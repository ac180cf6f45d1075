/*
 * Plays through a make-up request whose answer gets lost, with the form on a real stack and the
 * service mocked. Pressing again must not ask for the same lessons twice: first it has to be known
 * whether the server already has them. The form stays open until then, and closes with the
 * transaction handed over once.
 */
import { useScreenParams } from '@/platform/navigation';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { openStack } from '@/testing/stack';

import { useRequestPayment } from './useRequestPayment';

// Without a factory Jest replaces the service's methods by mocks, so each answer has to be set in
// the test.
jest.mock('@/services/EscrowLessonClassApiService');
const { requestMakeUpSessionPayment, getNeedPaymentMakeUpSessions } = jest.mocked(
  EscrowLessonClassApiService,
);

const sessions = [{ makeUpSessionLessonDate: '2027-01-15', makeUpSessionLessonFee: 77_000 }];
/**
 * Holds the very date and fee that the form sends, so it can be recognised as the lost request.
 * The earlier one differs by its date alone and must not be taken for it.
 */
const transaction = { id: 9, sessions: [{ id: 1, ...sessions[0] }] };
const earlier = { id: 8, sessions: [{ ...sessions[0], makeUpSessionLessonDate: '2027-01-08' }] };

const Start = () => null;

function Form() {
  const send = useRequestPayment(useScreenParams<'EscrowPaymentInfoPage'>());
  return (
    <button role="button" onClick={() => send([{ plan: { sessions } }])}>
      결제 요청
    </button>
  );
}

// The last value is how often the request is sent in total: once if the lessons are found among
// the waiting ones, twice if only the earlier transaction is there.
test.each([
  ['after the server had them', [earlier, transaction], 1],
  ['before the server had them', [earlier], 2],
])('make-up lessons whose answer got lost %s are asked for once', async (_, waiting, times) => {
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'tutor' });
  // The reset clears the calls of the case before, so that the counts below start from zero.
  requestMakeUpSessionPayment
    .mockReset()
    .mockResolvedValueOnce({ isSuccess: false, isUnanswered: true })
    .mockResolvedValue({ isSuccess: true, transaction });
  // The first lookup goes unanswered too, which leaves open whether the request had arrived.
  getNeedPaymentMakeUpSessions
    .mockResolvedValueOnce({ isSuccess: false, isUnanswered: true })
    .mockResolvedValue({ isSuccess: true, transactions: waiting });
  const onCompleteInput = jest.fn();
  const stack = await openStack({
    Start: { component: Start },
    Form: { component: Form },
  });
  await stack.open('Form', { class_: { id: 5 }, isMakeupSession: true, onCompleteInput });

  await stack.press('결제 요청', 2);
  await stack.press('결제 요청');
  // Still a single request and still on the form, as nothing is settled yet.
  expect(requestMakeUpSessionPayment).toHaveBeenCalledTimes(1);
  expect(stack.routes()).toEqual(['Start', 'Form']);

  // Now the lookup answers. A match ends the matter with the transaction found; without one the
  // request is sent again and accepted.
  await stack.press('결제 요청');
  expect(requestMakeUpSessionPayment).toHaveBeenCalledTimes(times);
  expect(onCompleteInput.mock.calls).toEqual([[transaction]]);
  expect(stack.routes()).toEqual(['Start']);
  await stack.close();
});
