/*
 * Plays one review from both ends in a single test: a parent rewrites an existing review, whose
 * save fails once and then succeeds, and a tutor signed in beside the parent finds it and answers.
 * The control fixture makes the server fail and shows what it stored, so the screen and the record
 * are both checked. The order is fixed: the tutor looks for the text the parent saved, and the
 * parent's reload looks for the tutor's answer.
 */
import { asMember, expect, people, test } from './fixtures';
import { openTutor } from './tutors';

const review = '설명이 귀에 쏙쏙 들어와요.';
const answer = '함께 공부할 수 있어 즐거웠어요.';

test('a parent reviews the tutor, who answers; both see it at once', async ({
  page: parent,
  control,
  signInBeside,
}) => {
  await asMember(parent, control, people.parent);
  await openTutor(parent, '민지쌤');
  await parent.getByRole('tab', { name: '후기/평판' }).click();
  // Of the lessons with this tutor all that can be reviewed have been.
  await parent.getByText('후기 수정', { exact: true }).click();
  await parent.getByRole('button', { name: '위 내용을 확인했어요' }).click();

  // A failed save leaves everything as it was written.
  const comment = parent.getByRole('textbox', { name: '후기' });
  // Meanwhile the parent gives fewer stars for something else on another device.
  const own = (await control.state('reviews')).find(({ userId }) => userId === '301');
  // The stored review is sent back whole with one score altered, so nothing else differs when the
  // form is saved later.
  const data = { review: { ...own, preparationScore: 2 } };
  await parent.request.post('/servers/lesson/api/lesson/review', { data });
  await comment.fill(review);
  const score = parent.getByRole('group', { name: '전문성' });
  await score.getByRole('button', { name: '별 4개' }).click();
  // The failure is spent on one request: the first press of 완료 meets it, the second saves the same
  // text and stars.
  await control.reply({ path: '/api/lesson/review', method: 'POST', status: 500, times: 1 });
  await parent.getByText('완료', { exact: true }).click();
  await expect(comment).toHaveValue(review);
  await expect(score).toContainText('4');
  await parent.getByText('완료', { exact: true }).click();
  await parent.getByRole('button', { name: '확인', exact: true }).click();
  await expect(parent.getByText(review)).toBeVisible();
  // A star counts two points, so four stars become 8. The 2 came from the other device and must
  // survive this save.
  const stored = { comment: review, preparationScore: 2, expertiseScore: 8 };
  expect(await control.state('reviews')).toContainEqual(expect.objectContaining(stored));

  const tutor = await signInBeside(people.tutor);
  await tutor.goto('/MyLessonTutorDetailPage');
  await tutor.getByRole('tab', { name: '후기/평판' }).click();
  await expect(tutor.getByText(review)).toBeAttached();
  await tutor.getByText('댓글 달기').click();
  await tutor.getByRole('textbox', { name: '댓글' }).fill(answer);
  await tutor.getByText('완료', { exact: true }).click();
  await expect(tutor.getByText(answer)).toBeVisible();
  await expect(tutor.getByText('댓글 달기')).toHaveCount(0);

  await tutor.goto('about:blank');

  await parent.reload();
  await parent.getByRole('tab', { name: '후기/평판' }).click();
  await expect(parent.getByText(answer)).toBeAttached();
});
