/*
 * Tests how a page behaves while what it sends is still unanswered. The form's mutation waits on a
 * promise whose resolver goes into a shared list, and a test settles it by hand with true or
 * false. Each test starts with a new stack and an empty list, so nothing pending carries over.
 */
import { useEffect } from 'react';

import { type AppNavigation, useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { openStack } from '@/testing/stack';

import { TextButton } from '../buttons/TextButton';
import CommonDialogModal from '../dialogs/CommonDialogModal';
import { ShowAlertDialog, ShowConfirmDialog } from '../dialogs/ShowDialog';
import { useLeaveQuestion } from '../dialogs/useLeaveQuestion';
import { HeaderRight } from '../header/HeaderRight';
import { PageView } from './PageView';

/**
 * Resolvers in the order of sending; `answer` takes the oldest and fails if nothing was sent.
 */
let answers: ((isSuccess: boolean) => void)[];
/**
 * The navigation of the form whose effect ran last, for tests that act on the page from outside.
 */
let form: AppNavigation;

/** Stays after a refusal, and goes once it is sent. */
function Form() {
  const navigation = useAppNavigation();
  const { name } = useScreenParams() as { name?: string };
  useEffect(() => {
    form = navigation;
  }, [navigation]);
  // Stays pending until the test answers. Only true leads back; after false the form is still
  // there.
  const { mutate: send } = useSyncMutation('send', async () => {
    const isSuccess = await new Promise<boolean>((resolve) => answers.push(resolve));
    if (isSuccess) navigation.goBack();
  });
  useLeaveQuestion({ title: '나갈까요?', description: '글이 사라져요.' });
  return (
    <PageView>
      <HeaderRight>
        <TextButton title={`완료 ${name}`} />
      </HeaderRight>
      <TextButton title={`보내기 ${name}`} onPress={() => void send()} />
      <TextButton
        title="묻기"
        onPress={() => ShowAlertDialog(navigation, { title: '정말요?', buttonTitle: '네' })}
      />
    </PageView>
  );
}

let stack: Awaited<ReturnType<typeof openStack>>;
beforeEach(async () => {
  answers = [];
  jest.spyOn(console, 'log').mockImplementation(() => {});
  stack = await openStack({
    Start: { component: () => null },
    Form: { component: Form },
    Again: { component: Form },
    CommonDialogModal: { component: CommonDialogModal, header: 'hidden' },
  });
});
afterEach(() => stack.close());

/**
 * The button itself or an element around it may carry the busy mark.
 */
const isResting = (button: string) => !!stack.button(button).closest('[aria-busy=true]');
const answer = (isSuccess: boolean) => stack.run(() => answers.shift()!(isSuccess));
const texts = () => stack.page.textContent;

test('a form rests from the press to the answer, and can be sent again after a refusal', async () => {
  await stack.open('Form', { name: 'A', requestId: 1 });
  await stack.press('보내기 A', 2);
  // One waiting resolver means that the form was sent once.
  expect(answers).toHaveLength(1);
  // The button in the header rests along with the body, but the back button does not, so the page
  // can still be left.
  expect([isResting('보내기 A'), isResting('완료 A'), isResting('뒤로가기')]).toEqual([
    true,
    true,
    false,
  ]);
  await answer(false);
  expect(isResting('보내기 A')).toBe(false);
  await stack.press('보내기 A');
  await answer(true);
  expect(stack.routes()).toEqual(['Start']);
});

// The id 1 and the text "1" count as the same record; 2 does not.
test.each([
  ['the same record', '1', true],
  ['another record', 2, false],
])('a second form for %s rests meanwhile: %s', async (_, requestId, rests) => {
  await stack.open('Form', { name: 'A', requestId: 1 });
  await stack.press('보내기 A');
  await stack.open('Again', { name: 'B', requestId });
  expect(isResting('보내기 B')).toBe(rests);
  await answer(true);
  expect(isResting('보내기 B')).toBe(false);
  // The answered form is taken from beneath, and the one above it stays: going back removes the
  // page that asked for it, not the top one.
  expect(stack.routes()).toEqual(['Start', 'Again']);
});

test('who leaves while the form is sent is not told that the text is deleted', async () => {
  await stack.open('Form', { name: 'A' });
  await stack.press('뒤로가기');
  expect(texts()).toContain('글이 사라져요.');
  await stack.press('계속 작성하기');

  await stack.press('보내기 A');
  await stack.press('뒤로가기');
  expect(texts()).not.toContain('글이 사라져요.');
  expect(texts()).toContain('아직 전송하고 있어요');
  await answer(false);
  // The answer also closes the notice about sending, and after a refusal the form remains.
  expect(stack.routes()).toEqual(['Start', 'Form']);
});

test('a page goes with its question once the notice above them is read', async () => {
  await stack.open('Form', { name: 'A' });
  await stack.press('묻기');
  await stack.run(() => ShowConfirmDialog(form, { title: '고마워요' }));
  expect(stack.routes()).toEqual(['Start', 'Form', 'CommonDialogModal', 'CommonDialogModal']);
  // The form goes back while two dialogs lie above it. The notice stays until it is confirmed;
  // then the notice, the question and the form go together.
  await stack.run(form.goBack);
  expect(texts()).toContain('고마워요');
  await stack.press('확인');
  expect(stack.routes()).toEqual(['Start']);
});
