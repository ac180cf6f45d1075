/*
 * Puts two or more browser pages into the same chat rooms and checks that messages, read marks and
 * typed text survive whatever happens to the connection. `meet` brings the tutor and the parent
 * into their shared room, `say` writes there, and `control` reads the rooms as the server stores
 * them or plans failures for calls of the live hub. Failures are planned before the message that
 * is to meet them. Screen and server are compared by polling, because messages travel on their own
 * time. The later tests use one page for the room's menu, its history steps and its unsent text.
 */
import type { Page, Route } from '@playwright/test';

import { button, heading, press, pressUntil } from './controls';
import {
  asMember,
  type Control,
  expect,
  expectToast,
  people,
  signIn,
  type SignInBeside,
  test,
} from './fixtures';

/**
 * Holds just the fields that these tests read. The job applications are read in this shape too,
 * for the sake of their messages.
 */
interface Room {
  id: string;
  seats: { userId: string }[];
  messages: { userId: string; message: string }[];
}

/**
 * Finds the first room where every given user has a seat; others may sit there as well. If there
 * is none, the result is undefined despite the `!`, and the test fails at the first use of it.
 */
const roomOf = async (control: Control, ...userIds: string[]) =>
  (await control.state<Room>('rooms')).find(({ seats }) =>
    userIds.every((id) => seats.some(({ userId }) => userId === id)),
  )!;

const input = (page: Page) => page.getByRole('textbox', { name: '메시지' });
/** Not the hidden text that gives the input its height. */
const bubble = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).and(page.locator(':not(textarea, [aria-hidden])'));

/**
 * Waits for a text with a digit and for an input that can be edited. Who types before that would
 * write into a room that is still loading.
 */
async function enter(page: Page, roomId: string) {
  await page.goto(`/ChatRoomPage?roomId=${roomId}`);
  await expect(page.getByText(/\d/).last()).toBeVisible();
  await expect(input(page)).toBeEditable();
}

/**
 * Done as soon as the input no longer holds the text, looked at for up to 500 ms at a time. That
 * tells that the message has left the input, not that the server has it, so callers check its
 * arrival themselves.
 */
async function say(page: Page, text: string) {
  await input(page).fill(text);
  await pressUntil(button(page, '전송'), () =>
    expect(input(page)).not.toHaveValue(text, { timeout: 500 }),
  );
}

/** The tutor and the parent whose child she teaches, both in their room. */
async function meet(page: Page, signInBeside: SignInBeside, control: Control) {
  // The id is looked up by the two seats instead of being written down, and both pages must be in
  // the room before this returns: the read marks depend on who has it open.
  const { id } = await roomOf(control, '101', '301');
  await signIn(page, control, people.tutor);
  const other = await signInBeside(people.parent);
  await Promise.all([enter(page, id), enter(other, id)]);
  return { id, tutor: page, parent: other };
}

test('two members talk: texts, links and read marks arrive on both sides', async ({
  page,
  signInBeside,
  control,
  errors,
}) => {
  // Triples the time limit, since two pages load, talk and leave within one test.
  test.slow();
  const { id, tutor, parent } = await meet(page, signInBeside, control);
  await say(tutor, '수요일 7시에 뵐게요!');
  await expect(bubble(parent, '수요일 7시에 뵐게요!')).toBeVisible();
  await expect(input(tutor)).toHaveValue('');
  // The parent has the room open, so the message counts as read without any press.
  await expect(tutor.getByText('읽지않음')).toHaveCount(0);

  await say(parent, '네! 장소는 https://example.com/map 이에요.');
  await expect(tutor.getByRole('link', { name: 'https://example.com/map' })).toBeVisible();
  await expect(parent.getByText('읽지않음')).toHaveCount(0);

  // What is said while the server's answer is on its way to whoever opens the room.
  const answerLate = async (route: Route) => {
    // The order matters: the answer is fetched first, the parent speaks next, and the old answer
    // is handed over last. It cannot contain the new message, which therefore has to come over the
    // live line and survive the list that arrives after it.
    const response = await route.fetch();
    await say(parent, '도착하셨어요?');
    await expect
      .poll(async () => (await roomOf(control, '101', '301')).messages.at(-1)!.message)
      .toBe('도착하셨어요?');
    await route.fulfill({ response });
  };
  // Set before the room is opened again, and for one request, so that later loads go straight
  // through.
  await tutor.route('**/api/chat?*roomId=*', answerLate, { times: 1 });
  await enter(tutor, id);
  await expect(bubble(tutor, '도착하셨어요?')).toBeVisible();

  // What a member links to is no button of the service.
  await say(tutor, '수업료예요. <a href="https://example.com/pay">안심결제 결제하기</a>');
  // The address stands behind the words of the link, so the reader sees where it leads whatever
  // words the writer has chosen.
  const link = { name: '안심결제 결제하기 (https://example.com/pay)' };
  await expect(parent.getByRole('link', link)).toBeVisible();

  // A room beneath another page reads nothing, and does so once it is in front again.
  await press(parent, '이 선생님과의 수업');
  await expect(input(parent)).toBeHidden();
  await say(tutor, '교재 챙겨 주세요.');
  await expect(bubble(tutor, '교재 챙겨 주세요.')).toBeVisible();
  // The parent's room is open but covered by the lesson page, so the message stays unread until
  // `goBack` uncovers it.
  await expect(tutor.getByText('읽지않음')).toHaveCount(1);
  await parent.goBack();
  await expect(bubble(parent, '교재 챙겨 주세요.')).toBeVisible();
  await expect(tutor.getByText('읽지않음')).toHaveCount(0);

  // Who has left the room has not read what comes next.
  await parent.goto('/');
  await say(tutor, '좋아요.');
  await expect(tutor.getByText('읽지않음')).toHaveCount(1);
  expect(errors).toEqual([]);
});

/** What can go wrong on the way of a message, each with the calls of the hub that it hits. */
const mishaps: Record<string, object[]> = {
  refused: [{ path: 'SendMessage', status: 500 }],
  'answered late': [{ path: 'SendMessage', delayMs: 1500 }],
  'cut before the hub has it': [{ path: 'SendMessage', status: 0 }],
  'cut once the hub has it': [{ path: 'SendMessage', status: 0, done: true }],
  'late, and then cut': [{ path: 'SendMessage', status: 0, done: true, delayMs: 1500 }],
  'cut while it is read': [{ path: 'ReadMessages', status: 0 }],
  'cut, and the next connection refused': [
    { path: 'SendMessage', status: 0 },
    { path: 'ConnectUser', status: 500 },
  ],
  'cut, and the room refused': [
    { path: 'SendMessage', status: 0, done: true },
    { path: 'ConnectRooms', status: 500 },
  ],
  'cut, and cut again on the way back': [
    { path: 'SendMessage', status: 0 },
    { path: 'JoinRoom', status: 0 },
  ],
  'cut, and the room heard late': [
    { path: 'SendMessage', status: 0, done: true },
    { path: 'ConnectRooms', delayMs: 1500 },
  ],
};

// Each mishap runs as a step of its own in the same room, with the same two allowed ends: the
// message is everywhere once, or nowhere and back in the input. The step's name is part of the
// text, so messages of different steps are not counted together.
test('a message arrives once or is back in the input, whatever happens on its way', async ({
  page,
  signInBeside,
  control,
  errors,
}) => {
  // Three minutes, because all mishaps run one after another, some with delays of 1.5 seconds and
  // new connections.
  test.setTimeout(180_000);
  const { id, tutor, parent } = await meet(page, signInBeside, control);
  // Counts equal texts in the stored room, so a message that was sent twice shows up as 2.
  const stored = async (text: string) =>
    (await control.state<Room>('rooms'))
      .find((room) => room.id === id)!
      .messages.filter(({ message }) => message === text).length;
  /** How often the message is with the server, on both screens and in the input. */
  const whereabouts = async (text: string) => [
    await stored(text),
    await bubble(tutor, text).count(),
    await bubble(parent, text).count(),
    Number((await input(tutor).inputValue()) === text),
  ];

  for (const [name, plans] of Object.entries(mishaps)) {
    await test.step(name, async () => {
      // All plans of a mishap are in place before the message goes out; a second plan, such as the
      // refused `ConnectUser`, waits for the reconnection that the first one causes.
      for (const plan of plans) await control.reply({ role: 'livechat', method: 'HUB', ...plan });
      const text = `보낸 말: ${name}`;
      await say(tutor, text);
      // 1,1,1,0 is a message that arrived: stored, on both screens, input empty. 0,0,0,1 is one
      // that came back. 1,1,1,1 would offer a sent message for sending again, and 1,1,0,0 is one
      // that the reader still lacks, so polling goes on.
      await expect
        .poll(async () => (await whereabouts(text)).join())
        .toMatch(/^(1,1,1,0|0,0,0,1)$/);
      if (await input(tutor).inputValue()) {
        await expect(tutor.getByRole('alert')).toContainText('보내지 못했어요');
        // The block is repeated until it holds. It presses again just while the input has text,
        // because the press before may have worked and its result may still be on the way.
        await expect(async () => {
          if (await input(tutor).inputValue()) await press(tutor, '전송');
          expect(await whereabouts(text)).toEqual([1, 1, 1, 0]);
        }).toPass();
      }
      // An answer from the other side shows that the tutor's line works again. Counting once more
      // after it catches a copy that comes in late.
      await say(parent, `들은 말: ${name}`);
      await expect(bubble(tutor, `들은 말: ${name}`)).toBeVisible();
      expect(await whereabouts(text)).toEqual([1, 1, 1, 0]);
    });
    // A page that opens anew does not wait for a line that was bad before.
    await enter(tutor, id);
  }
  expect(errors).toEqual([]);
});

test('what was said while the line was down comes in order, and what was typed is not lost', async ({
  page,
  signInBeside,
  control,
  errors,
}) => {
  test.slow();
  const { tutor, parent } = await meet(page, signInBeside, control);
  const hub = { role: 'livechat', method: 'HUB', status: 0 };
  // Four tries to connect are cut, which keeps the tutor away long enough to miss the parent's
  // three messages.
  await control.reply({ ...hub, path: 'ConnectUser', times: 4 });
  // Cut at once, the text would be back before it is seen to have gone, and be sent again.
  await control.reply({ ...hub, path: 'SendMessage', delayMs: 500 });
  await say(tutor, '지금 지하철이에요.');
  // Typed after the first text has left the input and before it comes back, so the two have to be
  // joined later on.
  await input(tutor).fill('곧 내려요.');
  const missed = ['첫 번째 소식', '두 번째 소식', '세 번째 소식'];
  for (const text of missed) {
    await say(parent, text);
    await expect(bubble(parent, text)).toBeVisible();
  }
  // The list uses its rows again, so only their places tell the order.
  const fromTheTop = () =>
    tutor
      .getByText(/번째 소식$/)
      .evaluateAll((rows) =>
        rows
          .sort((a, b) => a.getBoundingClientRect().y - b.getBoundingClientRect().y)
          .map((row) => row.textContent),
      );
  // Four failed connections and the pauses between them take time, hence the 30 seconds. Comparing
  // whole lists also finds a message that is missing or shown twice.
  await expect.poll(fromTheTop, { timeout: 30_000 }).toEqual(missed);
  // The text that came back goes before the newer one, on a line of its own, and overwrites
  // nothing.
  await expect(input(tutor)).toHaveValue('지금 지하철이에요.\n곧 내려요.');
  await press(tutor, '전송');
  await expect(parent.getByText(/지하철이에요.\s곧 내려요/).first()).toBeVisible();
  await expect(input(tutor)).toHaveValue('');
  expect(errors).toEqual([]);
});

test('the menu pins, silences and leaves a room', async ({ page, control, errors }) => {
  await signIn(page, control, people.parent);
  await page.getByRole('tab', { name: /채팅/ }).click();
  await page.getByRole('button').filter({ hasText: '민지쌤' }).click();
  await press(page, '더보기');
  const menu = page.getByRole('dialog');
  await expect(menu).toBeVisible();
  // The browser's back step closes the menu and stays in the room; the next press on 더보기 would
  // fail otherwise.
  await page.goBack();
  await expect(menu).toHaveCount(0);
  await press(page, '더보기');
  const toggle = (name: string) => menu.getByRole('switch', { name });
  await toggle('즐겨찾기').click();
  await expect(toggle('즐겨찾기')).toBeChecked();
  // The server answers, but refuses the change. The switch was on, so it has to return to on and
  // not show a state that was not saved.
  await control.reply({ role: 'chat', path: '/api/chat/alarm', body: { isSuccess: false } });
  await toggle('채팅방 알림 받기').click();
  await expect(toggle('채팅방 알림 받기')).toBeChecked();
  const { seats } = await roomOf(control, '101', '301');
  // Both settings belong to the parent's seat, not to the room. The bookmark is stored, while the
  // alarm is still on because its change was refused.
  expect(seats[1]).toMatchObject({ userId: '301', isBookmarked: true, isAlarm: true });

  await menu.getByText('채팅방 나가기').click();
  await page.getByRole('dialog').getByRole('button', { name: '나가기' }).click();
  await expect(page.getByRole('tab', { name: /채팅/ })).toBeVisible();
  await expect(page.getByText('민지쌤', { exact: true })).toHaveCount(0);
  expect(errors).toEqual([]);
});

test('a tutor takes the job that an academy offers, and writes to it', async ({
  page,
  control,
  errors,
}) => {
  await asMember(page, control, people.tutor);
  await page.goto('/ChatRoomPage?roomId=8201&jobOfferId=8101');
  await page.getByRole('button', { name: '채용제안 수락하기' }).click();
  await expect(page.getByRole('button', { name: '공고 보기' })).toBeVisible();
  await say(page, '다음 주부터 갈 수 있어요.');
  // An application keeps its messages under `jobApplies`, not under `rooms`. There may be none yet
  // while the message is on its way, which is what `?.` allows for.
  await expect
    .poll(async () => (await control.state<Room>('jobApplies'))[0].messages.at(-1)?.message)
    .toBe('다음 주부터 갈 수 있어요.');
  await page.reload();
  await expect(bubble(page, '다음 주부터 갈 수 있어요.')).toBeVisible();
  await expect(page.getByRole('button', { name: '공고 보기' })).toBeVisible();
  expect(errors).toEqual([]);
});

test('who has not proven an identity reads, but does not write', async ({ page, control }) => {
  await signIn(page, control, people.newStudent);
  await page.getByRole('tab', { name: /채팅/ }).click();
  await page.getByRole('button').filter({ hasText: '태오쌤' }).click();
  await expect(page.getByText('헉 어떻게요...?', { exact: true }).last()).toBeVisible();
  // For this member a click into the input opens a dialog instead of letting her write. Putting it
  // off with 다음에 leads out of the room and back to the list.
  await input(page).click();
  await page.getByRole('dialog').getByRole('button', { name: '다음에' }).click();
  await expect(page.getByRole('tab', { name: /채팅/ })).toBeVisible();
  await expect(input(page)).toHaveCount(0);
});

test('a message of the service leads to another room, which takes its place', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.student);
  await page.getByRole('tab', { name: /채팅/ }).click();
  await page.getByRole('button').filter({ hasText: '선생님과 이야기를' }).click();
  await press(page, '해당 채팅방으로 이동');
  await say(page, '선생님, 안녕하세요!');
  await expect(bubble(page, '선생님, 안녕하세요!').last()).toBeVisible();
  // One step back ends at the list. Had the second room been put on top of the first, the step
  // would end in the service's room.
  await press(page, '뒤로가기');
  await expect(page.getByRole('tab', { name: /채팅/ })).toBeVisible();
});

const LAST_WORD = '다음 주 화요일은 학교 행사라고 해서 수요일로 옮겨도 괜찮을까요?';

test('a room that was never opened shows what its list knows, and lets the talk be used under a question', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.tutor);
  await page.getByRole('tab', { name: /채팅/ }).click();
  const row = page.getByRole('button').filter({ hasText: '서준맘' });
  await expect(row).toBeVisible();
  // A Promise runs its function at once, so `answer` already holds the real `resolve` when it is
  // called further down.
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => (answer = resolve));
  // Holds back the load of the room until `answer` is called. What is visible before that can come
  // just from the list.
  await page.route('**/api/chat?*roomId=*', async (route) => {
    await isAnswered;
    await route.continue();
  });
  await row.click();
  await expect(bubble(page, LAST_WORD).last()).toBeInViewport();
  answer();
  await page.goBack();

  // The tutor is asked how the consultation goes, and looks at the request before the answer.
  await page.getByRole('button').filter({ hasText: '고래밥' }).click();
  const question = page.getByRole('dialog', { name: '과외 진행상황을 알려주세요!' });
  await expect(question).toBeVisible();
  await press(page, '과외 모집공고 보기');
  await expect(page).toHaveURL(/LessonRequestDetailPage/);
});

test('the last words stay in view when a keyboard takes half of a room that one has come back to', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  const { messages } = await roomOf(control, '101', '301');
  const last = bubble(page, messages.at(-1)!.message).last();
  await page.goto('/MainPage/ChatTab');
  await page.getByText('서준맘', { exact: true }).click();
  // A ratio of 1 asks for the whole bubble, so one that is cut off at the edge fails.
  await expect(last).toBeInViewport({ ratio: 1 });
  await press(page, '이 학생과의 수업');
  await heading(page, '2개월 차 정산현황').waitFor();
  await press(page, '뒤로가기');
  await expect(last).toBeInViewport({ ratio: 1 });
  await press(page, '추가 메뉴');
  await input(page).click();
  // The smaller window takes the place of a keyboard that opens over the lower part of the screen.
  await page.setViewportSize({ width: 390, height: 500 });
  await expect(last).toBeInViewport({ ratio: 1 });
});

test('a message refused after its writer has left is told at once, and waits in the input', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.parent);
  await page.getByRole('tab', { name: /채팅/ }).click();
  const row = page.getByRole('button').filter({ hasText: '민지쌤' });
  await row.click();
  const hub = { role: 'livechat', method: 'HUB', path: 'SendMessage' };
  // The refusal is delayed by 1.5 seconds so that the writer is back in the list when it comes.
  // The check for 전송 중 makes sure that she leaves while the message is still on its way.
  await control.reply({ ...hub, status: 500, delayMs: 1500 });
  await say(page, '잠시만요!');
  await expect(page.getByText('전송 중')).toBeVisible();
  await page.goBack();
  await expectToast(page, '민지쌤님에게 메시지를 보내지 못했어요.');
  await row.click();
  await expect(input(page)).toHaveValue('잠시만요!');

  // So does what was not sent at all.
  await input(page).fill('아, 그리고');
  await page.goBack();
  await row.click();
  await expect(input(page)).toHaveValue('아, 그리고');
});

test('the network’s return ends the pause between two tries to connect', async ({
  page,
  signInBeside,
  control,
}) => {
  test.slow();
  const { tutor, parent } = await meet(page, signInBeside, control);
  // This stops new connections to the hub and leaves the open one alone; the planned replies below
  // are what cuts it.
  await tutor.route('**/liveChat/**', (route) => route.abort());
  // Both lines are cut once the message is read; the tutor's stays so, and is tried ever more rarely.
  const read = { role: 'livechat', method: 'HUB', path: 'ReadMessages' };
  await control.reply({ ...read, status: 0, times: 2 });
  await say(parent, '여보세요?');
  // Ten seconds let the pauses between tries grow long. Only then does an arrival within 5 seconds
  // speak for the network's return and not for the next regular try.
  await tutor.waitForTimeout(10_000);
  await say(parent, '들리세요?');
  // The hub has to be reachable before the network comes back, or the try that this sets off would
  // fail as well. Going offline and online again gives the browser the event that the page waits
  // for.
  await tutor.unroute('**/liveChat/**');
  await tutor.context().setOffline(true);
  await tutor.context().setOffline(false);
  await expect(bubble(tutor, '들리세요?')).toBeVisible({ timeout: 5000 });
});
