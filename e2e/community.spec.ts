/*
 * Plays members through the community boards in a browser and compares what the pages show with
 * the posts that the servers hold. A test signs somebody in, opens an address and works through
 * the visible labels, while `control` reads the stored posts, arranges refused, lost or late
 * answers and pushes notices. An arranged answer has to stand before the press that is to meet it.
 * What happens elsewhere comes from a second signed-in page or from `page.request`, which goes
 * past the open form. Steps build on what earlier ones wrote, so their order within a test
 * matters.
 */
import type { Page } from '@playwright/test';

import {
  button,
  flickTo,
  heading,
  pickPicture,
  placeOf,
  press,
  pressUntil,
  tick,
} from './controls';
import { asMember, type Control, expect, expectToast, people, test } from './fixtures';

/**
 * The part of a stored post that the tests read. A post may lack `ment`, and so may a reply, so a
 * lookup by text passes over those without one.
 */
interface Post {
  id: number;
  userId: string;
  type: string;
  ment?: string;
  likedBy: string[];
  replies: { id: number; ment?: string; images?: object[] }[];
}

/**
 * Spread into the arranged answers, so that they concern the community's requests; method and path
 * narrow them further.
 */
const community = { role: 'community' };
/** Not what somebody is still writing. */
const shown = (page: Page, text: string | RegExp) =>
  page
    .getByText(text, { exact: true })
    .and(page.locator(':not(textarea, [aria-hidden])'))
    .filter({ visible: true });

/**
 * Signing in comes before the address is loaded, so the first load already belongs to that member.
 */
async function open(page: Page, control: Control, who: string, address: string) {
  await asMember(page, control, who);
  await page.goto(address);
}

/**
 * Compares the whole body text, not the title, and gives a list: empty when nothing matches,
 * longer than one when a post was stored twice. Callers that take the first entry need a body text
 * that no other post has.
 */
const postBy = async (control: Control, ment: string) =>
  (await control.state<Post>('posts')).filter((post) => post.ment === ment);

/**
 * The click needs exactly one visible button, hence the filter. Without a file, `undefined` passes
 * through and pickPicture takes its own default picture.
 */
async function addPicture(page: Page, file?: Parameters<typeof pickPicture>[1]) {
  await button(page, '사진 추가').filter({ visible: true }).click();
  await pickPicture(page, file);
}

/**
 * Replaces whatever the box held and returns after the press, without waiting for the server.
 * Callers wait for a toast or for the text itself before they rely on the reply.
 */
async function reply(page: Page, text: string) {
  await page.getByRole('textbox', { name: '댓글' }).fill(text);
  await press(page, '등록');
}

const question = '이차함수의 꼭짓점은 왜 그렇게 구하나요?';

test('a student asks with a picture, and the question stands once though its answer was lost', async ({
  page,
  control,
}) => {
  await open(page, control, people.student, '/CommunityGalleryMentoringPage');
  await press(page, '글쓰기');
  await page.getByRole('radio', { name: '문제질문' }).first().waitFor();
  // The wait before this makes sure that the form has opened; otherwise the reload could strike
  // the board instead of the form.
  await page.reload();
  await page.getByRole('radio', { name: '문제질문' }).last().click();
  const text = page.getByRole('textbox', { name: '내용' });
  await text.fill(question);
  await addPicture(page);
  await expect(page.getByText('1/10')).toBeVisible();

  // Refused, the words and the picture stay; cut off, the app finds the post among the member's own.
  const write = { ...community, method: 'POST', path: '/api/community' };
  await control.reply({ ...write, status: 500 });
  await press(page, '완료');
  await expectToast(page, /다시 시도/);
  await expect(text).toHaveValue(question);
  await expect(page.getByText('1/10')).toBeVisible();
  // Unlike the refusal above, this write is carried out and just its answer is lost. The next
  // press therefore meets a post that already exists.
  await control.reply({ ...write, status: 0, done: true });
  await pressUntil(button(page, '완료'), () =>
    expect(heading(page, '멘토링')).toBeVisible({ timeout: 2000 }),
  );
  await expectToast(page, '게시글이 등록되었습니다.');
  // The toast alone would not reveal a double: repeated presses after the lost answer must still
  // leave one stored post.
  expect(await postBy(control, question)).toHaveLength(1);

  // The board counts what was written on a page that was loaded anew, too.
  const answers = page.getByText(/^댓글 \d+$/);
  // Keeps the digits alone, so "댓글 12" becomes 12 and the board must later say "댓글 13". Reading
  // the text needs exactly one such label on the page.
  const before = Number((await answers.innerText()).replace(/\D/g, ''));
  await shown(page, question).first().click();
  await expect(shown(page, '좋아요')).toBeVisible();
  await page.reload();
  await reply(page, '풀었어요!');
  await expectToast(page, '댓글이 등록되었습니다.');
  await press(page, '뒤로가기');
  await expect(answers).toHaveText(`댓글 ${before + 1}`);

  const topic = page.getByRole('radio', { name: '공부법' });
  await topic.click();
  await expect(shown(page, question)).toHaveCount(0);
  await page.reload();
  await expect(topic).toBeChecked();
  // A count of zero also holds on a page that is still empty. Waiting for a post of this topic
  // first makes the next check mean that the list has come without the question.
  await expect(shown(page, /수학 43점/).first()).toBeVisible();
  await expect(shown(page, question)).toHaveCount(0);
});

test('a huge photo is made so small that ten of them arrive, and a file that is none stays out', async ({
  page,
  control,
}) => {
  await open(page, control, people.student, '/CommunityGalleryTuteePage');
  await press(page, '글쓰기');
  // Name and type say JPEG, but the bytes are plain text. The counter further down must read 1/10
  // after two picks, which shows that this file was not taken.
  await addPicture(page, { name: 'a.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('words') });
  // Draws the photo inside the browser, so no large file is needed. A data URL has its base64 part
  // behind the comma, and that part goes back to the test as a string.
  const photo = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 3000, height: 4000 });
    canvas.getContext('2d')!.fillRect(0, 0, 2000, 2000);
    return canvas.toDataURL('image/jpeg').split(',')[1];
  });
  const buffer = Buffer.from(photo, 'base64');
  await addPicture(page, { name: 'b.jpg', mimeType: 'image/jpeg', buffer });
  await expect(page.getByText('1/10')).toBeVisible();
  const sizes = page.locator('img[src^="data:image/jpeg"]');
  // The height falls from 4000 to 1920, a factor of 0.48; at the same proportions 3000 would
  // become 1440. The check also needs exactly one JPEG preview on the page.
  await expect(sizes).toHaveJSProperty('naturalHeight', 1920);
});

test('two who like and answer at the same moment see the same in the end', async ({
  page: student,
  control,
  signInBeside,
}) => {
  // Without an id it picks the first mentoring post; with one it reads that same post again, so
  // that both counts come from one post.
  const read = async (id?: number) =>
    (await control.state<Post>('posts')).find((post) =>
      id === undefined ? post.type === 'mentoring' : post.id === id,
    )!;
  const before = await read();
  const address = `/CommunityGalleryPageDetail?id=${before.id}`;
  await open(student, control, people.student, address);
  const tutor = await signInBeside(people.otherTutor);
  await tutor.goto(address);
  const both = [student, tutor];
  // Both pages must be ready first, or the slower load would pull the two presses apart.
  for (const page of both) await button(page, '좋아요').waitFor();
  await Promise.all(both.map((page) => press(page, '좋아요')));
  await Promise.all([reply(student, '저도 궁금했어요.'), reply(tutor, '그림을 그려보세요.')]);

  const numbers = ({ replies, likedBy }: Post) => [replies.length, likedBy.length];
  // Presses return before the servers have stored anything, hence the polling. Both counts rise by
  // two: one reply and three likes, [1, 3], must become [3, 5]. This presumes that neither member
  // liked the post before.
  await expect
    .poll(async () => numbers(await read(before.id)))
    .toEqual(numbers(before).map((count) => count + 2));
  // Neither page is reloaded, so each has to take in the other member's reply and like by itself.
  for (const page of both) {
    await expect(shown(page, '저도 궁금했어요.')).toBeVisible();
    await expect(shown(page, '그림을 그려보세요.')).toBeVisible();
    await expect(button(page, `좋아요 ${before.likedBy.length + 2}`).first()).toBeVisible();
  }
});

test('a tutor writes for some topics, corrects the post and deletes it', async ({
  page,
  control,
}) => {
  // Where the topics have not come, the press that asks for them lists them, too.
  await control.reply({ ...community, path: '/api/community/category', status: 500 });
  await open(page, control, people.tutor, '/CommunityGalleryTutorPage');
  await press(page, '주제');
  await tick(page, '교재·자료');
  await press(page, '선택 완료');
  await press(page, '글쓰기');
  await tick(page, '교재·자료');
  await press(page, '선택 완료');
  await page.getByLabel('제목').fill('분수 카드 나눠드려요');
  await page.getByLabel('내용').fill('초4 수업에 써보세요.');
  await press(page, '완료');
  const post = shown(page, '분수 카드 나눠드려요');
  await post.first().click();
  await page.getByRole('button', { name: '더보기' }).last().click();
  await page.getByRole('menuitem', { name: '수정' }).click();
  await page.getByLabel('제목').fill('분수 카드, 자료실에 올렸어요');
  // A refusal that comes in the body rather than as a status; its message must reach the toast
  // word for word.
  const refused = { isSuccess: false, systemMessage: '쓸 수 없는 낱말이 있어요.' };
  await control.reply({ ...community, method: 'PATCH', path: '/api/community', body: refused });
  await press(page, '완료');
  await expectToast(page, refused.systemMessage);
  await press(page, '뒤로가기');
  await press(page, '계속 작성하기');
  // What another device rewrites stays, also where this form comes back after a reload.
  const [{ id, userId }] = await postBy(control, '초4 수업에 써보세요.');
  const user = { id: userId };
  const rewritten = { communityId: id, user, ment: '초5 수업에도 써보세요.' };
  const address = '/servers/community/api/community';
  // Goes past the open form with the page's own cookies, so the stored body changes while the form
  // still holds the older one.
  await page.request.patch(address, { data: { community: rewritten } });
  await page.reload();
  await expect(page.getByLabel('제목')).toHaveValue('분수 카드, 자료실에 올렸어요');
  await press(page, '완료');
  await expectToast(page, '게시글이 수정되었습니다.');
  await expect(heading(page, '분수 카드, 자료실에 올렸어요')).toBeVisible();
  // The form changed the title alone. Finding the post by the other device's body shows that
  // saving did not write the old body back.
  expect(await postBy(control, rewritten.ment)).toHaveLength(1);

  await reply(page, '필요하신 분!');
  await expectToast(page, '댓글이 등록되었습니다.');
  const menu = (name: string) => page.getByRole('menuitem', { name });
  // Counts the menus down the page: 0 is the post's own, 1 that of its first reply. Once the reply
  // is deleted, 0 alone remains in use.
  const openMenu = (index: number) => button(page, '더보기').nth(index).click();
  await openMenu(0);
  await menu('삭제').click();
  await expectToast(page, '댓글 또는 좋아요를 받은 글은 삭제할 수 없습니다.');
  await openMenu(1);
  await menu('수정').click();
  await expect(page.getByRole('textbox', { name: '댓글' })).toHaveValue('필요하신 분!');
  await page.getByRole('textbox', { name: '댓글' }).fill('필요하신 분 손!');
  await press(page, '뒤로가기');
  await shown(page, '분수 카드, 자료실에 올렸어요').click();
  await openMenu(1);
  await menu('수정').click();
  // The box must bring back the unsent wording, not the stored "필요하신 분!", after the member has
  // left the post and returned.
  await expect(page.getByRole('textbox', { name: '댓글' })).toHaveValue('필요하신 분 손!');
  const [{ replies }] = await postBy(control, rewritten.ment);
  // Gives the stored reply a picture that the open edit knows nothing of. Saving the new words
  // must leave it there, which the count of one image confirms afterwards.
  const illustrated = { replyId: replies[0].id, user, images: [{ fileUrl: '/photo/card.png' }] };
  await page.request.patch(`${address}/reply`, { data: { reply: illustrated } });
  await press(page, '수정');
  await expectToast(page, '댓글이 수정되었습니다.');
  await expect(shown(page, '필요하신 분 손!')).toBeVisible();
  expect((await postBy(control, rewritten.ment))[0].replies[0].images).toHaveLength(1);
  // The reply's own menu. Its deletion is carried out although the answer gets lost.
  await openMenu(1);
  await menu('삭제').click();
  const remove = { ...community, method: 'DELETE', path: '/api/community/reply' };
  await control.reply({ ...remove, status: 0, done: true });
  await press(page, '삭제');
  await expectToast(page, '댓글이 삭제되었습니다.');
  // The pattern covers the wording before and after the edit, so neither may remain on the page.
  await expect(page.getByText(/^필요하신 분( 손)?!/)).toHaveCount(0);
  // The same deletion was refused while the reply existed; with the reply gone it now gets as far
  // as the confirming press.
  await openMenu(0);
  await menu('삭제').click();
  await press(page, '삭제');
  await expectToast(page, '게시글이 삭제되었습니다.');
  await expect(heading(page, '선생님 광장')).toBeVisible();
  await expect(page.getByText(/^분수 카드/)).toHaveCount(0);
});

test('a post that somebody answers meanwhile stays, and who writes on during an answer keeps the rest', async ({
  page: author,
  control,
  signInBeside,
}) => {
  await open(author, control, people.student, '/CommunityGalleryTuteePage');
  await press(author, '글쓰기');
  await author.getByLabel('제목').fill('지울까 말까');
  await author.getByLabel('내용').fill('한 줄');
  await press(author, '완료');
  await shown(author, '지울까 말까').click();
  // The author's page must have drawn the post before the reader answers, so that the deletion
  // starts from a view without the reply.
  await button(author, '더보기').waitFor();
  const [{ id }] = await postBy(control, '한 줄');
  const reader = await signInBeside(people.newStudent);
  await reader.goto(`/CommunityGalleryPageDetail?id=${id}`);

  await control.reply({
    ...community,
    method: 'POST',
    path: '/api/community/reply',
    delayMs: 1500,
  });
  await reply(reader, '지우지 마요');
  // Typing key by key adds to the box, where `fill` would replace it. The delay of 1.5 seconds
  // leaves time for this while the first reply is under way: "지우지 마요 제발" must end as "제발".
  await reader.getByRole('textbox', { name: '댓글' }).pressSequentially(' 제발');
  await expect(shown(reader, '지우지 마요')).toBeVisible();
  await expect(reader.getByRole('textbox', { name: '댓글' })).toHaveValue('제발');

  await button(author, '더보기').click();
  await author.getByRole('menuitem', { name: '삭제' }).click();
  await press(author, '삭제');
  await expectToast(author, '댓글 또는 좋아요를 받은 글은 삭제할 수 없습니다.');
  await expect(shown(author, '지우지 마요')).toBeVisible();
});

test('what somebody has begun to write survives a way back, a notice and a deletion elsewhere', async ({
  page,
  control,
}) => {
  await open(page, control, people.student, '/CommunityGalleryTuteePage');
  const place = shown(page, '독서실 자리 고를 때 꿀팁');
  const answer = page.getByRole('textbox', { name: '댓글' });
  await place.click();
  await answer.fill('창가 자리는');
  await addPicture(page);
  await expect(button(page, '삭제')).toBeVisible();
  await press(page, '뒤로가기');
  await place.click();
  await expect(answer).toHaveValue('창가 자리는');
  await expect(button(page, '삭제')).toBeVisible();
  await press(page, '뒤로가기');

  await press(page, '글쓰기');
  await page.getByLabel('제목').fill('플래너 추천');
  await page.goBack();
  await press(page, '계속 작성하기');
  const [{ id }] = (await control.state<Post>('posts')).filter(({ type }) => type === 'tutee');
  const data = { landing: 'community_board', type: 'tutee', communityId: String(id) };
  // Stands for a notice that was tapped while the form holds a title. It must ask before leaving,
  // so the next press answers that question.
  await control.push({ title: '새 댓글', body: '댓글이 달렸어요', data, opened: true });
  await expect(page.getByText('게시글 작성 화면을 나갈까요?')).toBeVisible();
  await press(page, '계속 작성하기');
  await page.getByLabel('내용').fill('다들 뭐 쓰세요?');
  await press(page, '완료');

  await shown(page, '플래너 추천').click();
  await button(page, '더보기').click();
  await page.getByRole('menuitem', { name: '수정' }).click();
  await page.getByLabel('내용').fill('한 달 써 본 플래너 세 권을 비교했어요.');
  const [own] = await postBy(control, '다들 뭐 쓰세요?');
  // Deletes the post behind the open edit form. Saving must then report the loss and still leave
  // the written text in the field.
  await page.request.delete(`/servers/community/api/community?id=${own.id}&userId=201`);
  await press(page, '완료');
  await expectToast(page, '삭제되거나 없는 게시물입니다.');
  await expect(page.getByLabel('내용')).toHaveValue('한 달 써 본 플래너 세 권을 비교했어요.');
});

test('whom a parent blocks is hidden on every board at once', async ({ page, control }) => {
  await open(page, control, people.parent, '/CommunitySalonPage');
  await page.getByText('강남·서초 살롱').click();
  await page.getByText('살롱에 오신 것을 환영해요').first().click();
  await expect(shown(page, /^같은 동네 부모님들이/)).toBeVisible();
  await press(page, '뒤로가기');
  await shown(page, '중학교 배정 첫 주, 미리 알면 좋은 것').click();
  await button(page, '더보기').first().click();
  await page.getByRole('menuitem', { name: '차단' }).click();
  await press(page, '차단');
  await expectToast(page, '윤서맘님을 차단했습니다.');
  await expect(shown(page, '내가 차단한 회원이 작성한 글이에요')).toBeVisible();
  await press(page, '뒤로가기');
  // Waits for the board before counting, since a zero found during the change of pages would prove
  // nothing.
  await expect(heading(page, '강남·서초 살롱')).toBeVisible();
  await expect(page.getByText('중학교 배정 첫 주')).toHaveCount(0);
  await button(page, '더보기').click();
  await page.getByRole('menuitem', { name: '알림 끄기' }).click();
  await expectToast(page, '강남·서초 살롱의 새글 알림을 받지 않습니다.');

  const best = page.getByRole('tab', { name: '베스트' });
  await best.click();
  await page.reload();
  await expect(best).toHaveAttribute('aria-selected', 'true');
});

test('what a student keeps is found by a word, and among what was kept', async ({
  page,
  control,
}) => {
  await open(page, control, people.student, '/CommunityGalleryTuteePage');
  await press(page, '검색');
  const field = page.getByPlaceholder('검색어를 입력하세요');
  await field.fill('독서실');
  await field.press('Enter');
  await shown(page, /독서실 자리/)
    .first()
    .click();
  await press(page, '스크랩');
  await expectToast(page, '스크랩 목록에 추가되었습니다.');
  await press(page, '뒤로가기');
  await expect(field).toHaveValue('독서실');
  await press(page, '뒤로가기');
  await page.getByRole('button', { name: /작성글/ }).click();
  await page.getByRole('tab', { name: '스크랩' }).click();
  await shown(page, '독서실 자리 고를 때 꿀팁').click();
  // The same button that added the post now takes it out, so the kept list must no longer show it
  // on return.
  await press(page, '스크랩');
  await press(page, '뒤로가기');
  await expect(shown(page, '독서실 자리 고를 때 꿀팁')).toHaveCount(0);
});

test('an author leads to what the other side may see', async ({
  page: tutor,
  control,
  signInBeside,
}) => {
  await open(tutor, control, people.tutor, '/CommunityGalleryTutorParentPage');
  await tutor.getByRole('button', { name: /^서준맘/ }).click();
  await expect(tutor.getByText('과외 모집공고 목록')).toBeVisible();
  const student = await signInBeside(people.student);
  await student.goto('/CommunityGalleryMentoringPage');
  await shown(student, /이등변삼각형 문제인데요/).click();
  await student.getByRole('button', { name: /^민지쌤/ }).click();
  await expect(heading(student, '선생님 소개서')).toBeVisible();
});

test('a notice about a reply leads to its post, or brings the reply', async ({ page, control }) => {
  // Needs a post in the student's name, because the notice speaks of a reply to it.
  const [{ id }] = (await control.state<Post>('posts')).filter(
    ({ type, userId }) => type === 'tutee' && userId === '201',
  );
  await open(page, control, people.student, '/');
  // The app has to be up before the notice is pushed.
  await page.getByRole('tab', { name: '홈' }).waitFor();
  const data = { landing: 'community_board', type: 'tutee', communityId: String(id) };
  await control.push({ title: '새 댓글', body: '댓글이 달렸어요', data, opened: true });
  await expect(heading(page, '기말까지 같이 플래너 인증할 사람?')).toBeVisible();
  await expect(shown(page, '참가합니다')).toBeVisible();

  // Whoever reads the post already sees the next one there.
  const reply = { user: { id: '202' }, communityId: id, ment: '내일부터 할게요' };
  await page.request.post('/servers/community/api/community/reply', { data: { reply } });
  // Without `opened` nobody taps this notice; its arrival alone must bring the new reply into the
  // open post.
  await control.push({ title: '새 댓글', body: '댓글이 달렸어요', data });
  await expect(shown(page, '내일부터 할게요')).toBeVisible();
  await press(page, '뒤로가기');
  await expect(heading(page, '학생 광장')).toBeVisible();

  // Nothing tells of the one after it, and the post has just been read.
  const next = { ...reply, ment: '저도 낄래요' };
  await page.request.post('/servers/community/api/community/reply', { data: { reply: next } });
  await shown(page, '기말까지 같이 플래너 인증할 사람?').click();
  await expect(shown(page, '저도 낄래요')).toBeVisible();
});

test('a post that can’t be drawn leaves the board to the others', async ({ page, control }) => {
  // Alters just the first page of this board. The real answer is fetched and passed on with its
  // status, and the second entry gets a text for its categories.
  await page.route(/api\/community\?type=tutee&.*page=1$/, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.list[1].categories = 'none';
    await route.fulfill({ response, json });
  });
  await open(page, control, people.student, '/CommunityGalleryTuteePage');
  await expect(shown(page, '학교 옥상에서 본 노을')).toBeVisible();
  await expect(shown(page, '기말까지 같이 플래너 인증할 사람?')).toHaveCount(0);
});

test('who has read a thousand posts comes back to the same place, and to the top with a new one', async ({
  page,
  control,
}) => {
  test.slow();
  await control.reset('large');
  await open(page, control, people.tutor, '/CommunityGalleryTutorPage');
  // Wheel turns go to whatever lies under the mouse, so it must rest on the list before the
  // flicking starts.
  await shown(page, '전체보기').first().hover();
  // At 4000 pixels a turn this takes at least 88 turns. The place where the list comes to rest may
  // lie beyond the distance asked for, so that value is what counts later.
  const before = await flickTo(page, 350_000);
  const like = { ...community, method: 'POST', path: '/api/community/like', status: 500 };
  await control.reply(like);
  // Presses by position, since which post lies there depends on where the list came to rest.
  await page.mouse.click(195, 420);
  await press(page, '좋아요');
  await expectToast(page, /다시 시도/);
  await press(page, '뒤로가기');
  await expect(heading(page, '선생님 광장')).toBeVisible();
  // A precision of -1 allows a difference of less than 5 pixels. Polling gives the list time to
  // return to its place.
  await expect.poll(() => placeOf(page)).toBeCloseTo(before, -1);

  await press(page, '글쓰기');
  await tick(page, '자유수다');
  await press(page, '선택 완료');
  await page.getByLabel('제목').fill('천 번째 글을 읽고');
  await page.getByLabel('내용').fill('오늘은 여기까지.');
  await press(page, '완료');
  // Being visible would not be enough, as a row scrolled out of sight still counts as that; the
  // new post must lie within the window.
  await expect(shown(page, '천 번째 글을 읽고')).toBeInViewport();
});
