/*
 * Presses the buttons of the role conversion sheet in a stack with a plain page beneath it. The
 * service call is mocked, so a case is judged by the request sent, the value given to onComplete
 * and the screens left open. The two tests share the stack and both mocks, which are set up again
 * before each case.
 */
import { UserApiService } from '@/services/UserApiService';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { openStack } from '@/testing/stack';

import ConfirmActiveTutorModal from './ConfirmActiveTutorModal';

const HomePage = () => null;

const convert = jest.spyOn(UserApiService, 'ConvertUserRole');
const onComplete = jest.fn();
let stack: Awaited<ReturnType<typeof openStack>>;

beforeEach(async () => {
  // Clears recorded calls, which the exact call lists below would otherwise count from earlier
  // cases.
  jest.clearAllMocks();
  // The user has to be in the store before a press, since the sheet sends no request without one.
  store.set(LoginUserIDState, '201');
  store.set(LoginUserState, { id: '201', userRole: 'tutee' });
  stack = await openStack({
    HomePage: { component: HomePage },
    ConfirmActiveTutorModal: { component: ConfirmActiveTutorModal, header: 'none' },
  });
  await stack.open('ConfirmActiveTutorModal', { onComplete });
});
afterEach(() => stack.close());

test.each([
  ['the new introduction', { isSuccess: true, id: '77' }, '77'],
  ['nothing after a refusal', { isSuccess: false, id: '77' }, ''],
  ['nothing where no introduction was made', { isSuccess: true }, ''],
])('hands over %s, for one request however often it is pressed', async (_name, reply, id) => {
  convert.mockResolvedValue(reply);
  await stack.press('선생님으로 활동', 3);
  expect(convert.mock.calls).toEqual([[{ userId: '201', userRole: 'tutor' }]]);
  expect(onComplete.mock.calls).toEqual([[id]]);
  expect(stack.routes()).toEqual(['HomePage']);
});

test('changes nothing when it is closed', async () => {
  await stack.press('닫기');
  expect(stack.routes()).toEqual(['HomePage']);
  expect(convert).not.toHaveBeenCalled();
  expect(onComplete).not.toHaveBeenCalled();
});
