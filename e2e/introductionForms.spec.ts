/*
 * Drives a browser through the forms in which a tutor keeps a profile: university, admission
 * story, class videos and earlier lessons. The opening helpers build on each other, from the
 * member to the detail page to the university form, and the tests go on by the texts that a user
 * sees. Saved values are looked up on the page and in the state that control reads from the
 * servers. Replies set through control make a server slow, unwilling or silent just before the
 * press that meets them.
 */
import type { Page } from '@playwright/test';

import { button, heading } from './controls';
import { asMember, type Control, expect, expectToast, people, test } from './fixtures';

/**
 * A click on a text that occurs several times would fail in Playwright, so the last one in
 * document order is taken. For '년' in the career form that is the end of the period, not its
 * beginning.
 */
const press = (page: Page, name: string) => page.getByText(name, { exact: true }).last().click();

async function openTutorInformation(page: Page, control: Control) {
  await asMember(page, control, people.tutor);
  await page.goto('/MyLessonTutorDetailPage');
  await press(page, '선생님 정보');
}

async function openUniversity(page: Page, control: Control) {
  await openTutorInformation(page, control);
  await press(page, '대학명');
  await press(page, '대학정보 수정하기');
}

/**
 * Reads the stored record once, without waiting. Call it when the page shows that the save is
 * over, or poll it as the admission story test does.
 */
async function introduction(control: Control) {
  const tutors = await control.state('tutors');
  return tutors.find(({ id }) => id === '101')!;
}

test('a tutor moves to another university of the lists', async ({ page, control, errors }) => {
  await openUniversity(page, control);
  await button(page, '검색').first().click();
  await page.getByPlaceholder('대학명으로 검색').fill('한양');
  await press(page, '한양대학교');
  await press(page, 'ERICA');
  await expect(page.getByText('한양대학교 ERICA', { exact: true })).toBeVisible();
  // The department is still empty here. The forced click skips Playwright's wait for an enabled
  // button, and the toast has to name what is lacking.
  await button(page, '완료').click({ force: true });
  await expectToast(page, '학과를 입력해주세요');
  await button(page, '검색').last().click();
  await page.getByPlaceholder('학과명으로 검색').fill('건축');
  await page.getByText('건축학부').first().click();
  await button(page, '23학번').click();
  await press(page, '24학번');
  await button(page, '재학').click();
  await press(page, '휴학');
  await expect(button(page, '휴학')).toBeVisible();
  await button(page, '완료').click();

  await expect(page.getByText('완전인증을 진행해주세요')).toBeVisible();
  await press(page, '다음에');
  await expect(page.getByText('한양대학교 ERICA', { exact: true })).toBeVisible();
  expect(await introduction(control)).toMatchObject({
    univInfo: { name: '한양대학교', campus: { name: 'ERICA', department: { name: '건축학부' } } },
    univGrade: { name: '24학번' },
    attendingState: 'rest',
  });
  expect(errors).toEqual([]);
});

test('a late answer opens nothing over the next form', async ({ page, control }) => {
  await openUniversity(page, control);
  await button(page, '재학').click();
  await press(page, '휴학');
  const save = { role: 'lesson', method: 'PATCH', path: '/api/lesson/tutor' };
  await control.reply({ ...save, delayMs: 2000 });
  // The wait is set up before the click, since a response that came earlier would go unnoticed.
  const saved = page.waitForResponse('**/api/lesson/tutor');
  await button(page, '완료').click();
  // While the form closes it still lies over the row.
  await page.getByText('합격 전형', { exact: true }).dispatchEvent('click');
  await saved;
  await page.getByLabel('합격 수기').fill('매일 같은 시간에 기출을 풀었어요.');
  // A hidden element passes its check at once, so a prompt that opens late gets half a second to
  // show itself after the answer.
  await page.waitForTimeout(500);
  await expect(page.getByText('완전인증을 진행해주세요')).toBeHidden();
});

test('a class video whose answer is lost is registered once', async ({ page, control }) => {
  await asMember(page, control, people.tutor);
  await page.goto('/ManageClassInformationVideoPage');
  await page.getByLabel('영상1 링크').fill('https://drive.example/hello');
  const add = '/api/lesson/tutor/classInformation/video';
  // With done the server carries the request out and the page still gets a 500. The link field has
  // to go as after a plain success.
  await control.reply({ role: 'lesson', method: 'POST', path: add, status: 500, done: true });
  await page.getByRole('button', { name: '등록', exact: true }).first().click();
  await page.getByRole('radio', { name: '미동의' }).click();
  await press(page, '확인');
  await expect(page.getByLabel('영상1 링크')).toBeHidden();

  // The same link is refused in the next slot, which then shows no other video.
  await control.reply({ role: 'lesson', method: 'POST', path: add, body: { isSuccess: false } });
  await page.getByLabel('영상2 링크').fill('https://drive.example/hello');
  await button(page, '등록').first().click();
  await page.getByRole('radio', { name: '미동의' }).click();
  await press(page, '확인');
  await expectToast(page, '잠시 후 다시 시도 부탁드립니다.');
  await expect(page.getByLabel('영상2 링크')).toHaveValue('https://drive.example/hello');
  // An array in toMatchObject must have the same length, so [{}] means exactly one video, whatever
  // it contains: neither the lost answer nor the refusal added a second.
  expect(await introduction(control)).toMatchObject({ classInfo: { videos: [{}] } });
});

test('a tutor types in a university that the lists lack', async ({ page, control, errors }) => {
  await openUniversity(page, control);
  await button(page, '검색').first().click();
  // The & would cut the name short if it went into an address unescaped; the next form has to
  // receive it whole.
  await page.getByPlaceholder('대학명으로 검색').fill('별 & 바다');
  await press(page, '직접입력');
  await expect(page.getByLabel('대학교 이름을 직접 입력해주세요')).toHaveValue('별 & 바다');
  await page.getByLabel('대학교 이름을 직접 입력해주세요').fill('별 & 바다 대학');
  await press(page, '다음');
  await page.getByLabel('캠퍼스를 알려주세요').fill('본교');

  // Who goes back and on again has still typed in one university.
  await button(page, '닫기').last().click();
  await expect(page.getByLabel('대학교 이름을 직접 입력해주세요')).toHaveValue('별 & 바다 대학');
  await press(page, '다음');
  await page.getByLabel('캠퍼스를 알려주세요').fill('본교');
  await press(page, '다음');
  await page.getByLabel('학과명을 직접 입력해주세요').fill('천문학과');
  await press(page, '완료');

  await expect(page.getByText('별 & 바다 대학 본교', { exact: true })).toBeVisible();
  await button(page, '완료').click();
  await press(page, '다음에');
  await expect(page.getByText('별 & 바다 대학 본교', { exact: true })).toBeVisible();
  expect((await introduction(control)).univInfo).toMatchObject({
    name: '별 & 바다 대학',
    campus: { name: '본교', department: { name: '천문학과' } },
  });
  expect(await control.requests({ path: '/api/admin/university/addUniversity' })).toHaveLength(1);
  expect(errors).toEqual([]);
});

test('a tutor rewrites the admission story, and keeps it private', async ({ page, control }) => {
  await openTutorInformation(page, control);
  await press(page, '합격 전형');
  await button(page, '수시').click();
  await press(page, '정시');
  // No key reaches the form before it has the answer.
  await expect(button(page, '수시')).toHaveCount(0);
  // Both texts are emptied, but the toast asks for the story alone; the empty 스펙 is stored as ''.
  await page.getByLabel('스펙').fill('');
  await page.getByLabel('합격 수기').fill('');
  await button(page, '완료').click();
  await expectToast(page, '합격 수기를 입력해주세요.');
  await page.getByLabel('합격 수기').fill('재수하는 동안 매일 같은 시간에 기출을 풀었어요.');
  // One step back takes none of it away.
  await button(page, '뒤로가기').last().click();
  await expect(page.getByText('작성 화면을 나갈까요?')).toBeVisible();
  await press(page, '계속 작성하기');
  // The switch says private while the record says open, so turning it on stores openPassSugi as
  // false.
  await page.getByRole('switch', { name: '비공개로 설정하기' }).click();
  await button(page, '완료').click();
  await expect(page.getByText('비공개', { exact: true })).toBeVisible();
  await expect
    .poll(async () => (await introduction(control)).passNote)
    .toMatchObject({
      passCategory: { name: '정시' },
      spec: '',
      ment: '재수하는 동안 매일 같은 시간에 기출을 풀었어요.',
      openPassSugi: false,
    });
});

test('a tutor enters lessons that were found elsewhere', async ({ page, control, errors }) => {
  await asMember(page, control, people.tutor);
  await page.goto('/MyLessonTutorDetailPage');
  await press(page, '기타 경력');
  await press(page, '경력 추가');
  await press(page, '과외 경력');
  const choose = async (field: string, name: string) => {
    await press(page, field);
    await press(page, name);
  };
  // Start and end carry the same labels: first() is the start, and the press inside choose, which
  // takes the last match, sets the end. 진행중 is stored as endYear 0.
  await page.getByText('년', { exact: true }).first().click();
  await press(page, '2024년');
  await page.getByText('월', { exact: true }).first().click();
  await press(page, '3월');
  await choose('년', '진행중');
  await press(page, '여학생');
  await choose('학년', '고2');
  await choose('계열', '이과');
  await press(page, '과목');
  await page.getByPlaceholder('과목명으로 검색').fill('미적');
  await press(page, '미적분');
  await choose('학생 성적', '중위권');
  // The answer comes once the sheet has gone.
  await expect(page.getByText('학생 성적', { exact: true }).first()).toBeHidden();
  await page.getByLabel('지도 내용 및 성과').fill('4등급에서 2등급으로 올랐어요.');

  // The server refuses once: what was written stays, and can be sent again.
  const save = { method: 'POST', path: '/api/lesson/tutor/etccareer' };
  await control.reply({ ...save, body: { isSuccess: false } });
  await button(page, '완료').click();
  await expect.poll(() => control.requests(save)).toHaveLength(1);
  // Typing goes on once nothing is busy any more; End then puts the caret behind the kept text, so
  // that the new sentence is added to it.
  await expect(page.locator('[aria-busy=true]')).toHaveCount(0);
  await page.getByLabel('지도 내용 및 성과').press('End');
  await page.keyboard.type(' 지금도 함께해요.');
  // One career in the list below proves that the second press of the double click saved nothing
  // more.
  await button(page, '완료').dblclick();
  await expect(heading(page, '내 소개서 관리')).toBeVisible();

  expect((await introduction(control)).etcCareers).toMatchObject([
    {
      careerType: 'lesson',
      startYear: 2024,
      startMonth: 3,
      endYear: 0,
      gender: 'F',
      lessonGrade: { name: '고2' },
      lessonGradeDepartment: { name: '이과' },
      subject: { name: '미적분' },
      studyGrade: 'middle',
      ment: '4등급에서 2등급으로 올랐어요. 지금도 함께해요.',
    },
  ]);

  // A correction leaves what another device has changed since its form was opened.
  await button(page, '더보기').last().click();
  await page.getByRole('menuitem', { name: '수정' }).click();
  const ment = page.getByLabel('지도 내용 및 성과');
  await expect(ment).toHaveValue(/지금도 함께해요/);
  // The form was filled while studyGrade was 'middle'. The request below sets 'high' behind its
  // back, and saving the new text must not write 'middle' over it, so both changes are expected at
  // the end.
  const [held] = (await introduction(control)).etcCareers as { id: string }[];
  const data = { id: held.id, userId: '101', career: { ...held, studyGrade: 'high' } };
  await page.request.patch('/servers/lesson/api/lesson/tutor/etccareer', { data });
  await ment.fill('1등급이 되었어요.');
  await button(page, '완료').click();
  await expect(heading(page, '내 소개서 관리')).toBeVisible();
  expect((await introduction(control)).etcCareers).toMatchObject([
    { gender: 'F', studyGrade: 'high', ment: '1등급이 되었어요.' },
  ]);
  expect(errors).toEqual([]);
});
