import type { Page } from '@playwright/test';

import { button, heading, press } from './controls';
import { asMember, type Control, expect, expectToast, people, test } from './fixtures';

interface Post {
  id: number;
  userId: string;
  type: string;
  ment?: string;
  likedBy: string[];
  replies: { ment?: string; images?: object[] }[];
}

const community = { role: 'community' };
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });

async function open(page: Page, control: Control, who: string, address: string) {
  await asMember(page, control, who);
  await page.goto(address);
}

const postBy = async (control: Control, ment: string) =>
  (await control.state<Post>('posts')).filter((post) => post.ment === ment);

async function addPicture(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, '사진 추가').filter({ visible: true }).click();
  await page.getByText('사진첩', { exact: true }).click();
  await (await chooser).setFiles('server/files/note.png');
}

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
  await control.reply({ ...write, status: 0, done: true });
  await expect(async () => {
    await press(page, '완료');
    await expect(heading(page, '멘토링')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expectToast(page, '게시글이 등록되었습니다.');
  await expect(shown(page, question).first()).toBeVisible();
  expect(await postBy(control, question)).toHaveLength(1);
});

test('two who like and answer at the same moment see the same in the end', async ({
  page: student,
  control,
  signInBeside,
}) => {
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
  for (const page of both) await button(page, '좋아요').waitFor();
  await Promise.all(both.map((page) => press(page, '좋아요')));
  await Promise.all([reply(student, '저도 궁금했어요.'), reply(tutor, '그림을 그려보세요.')]);

  await expect
    .poll(async () => (await read(before.id)).replies.length)
    .toBe(before.replies.length + 2);
  const { likedBy } = await read(before.id);
  for (const page of both) {
    await expect(shown(page, '저도 궁금했어요.')).toBeVisible();
    await expect(shown(page, '그림을 그려보세요.')).toBeVisible();
    await expect(button(page, '좋아요 한 사람들').first()).toHaveText(String(likedBy.length));
  }
});
