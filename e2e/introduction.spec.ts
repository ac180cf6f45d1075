/*
 * Fills and changes the introduction of a tutor through its forms and compares the screen with
 * what the server has stored. The first test writes an empty introduction tab by tab with the
 * helpers above it, checks the stored record and then opens it as a parent. The others follow a
 * student who becomes a tutor, and a server whose answers are slow, refused or cut. Saving may lag
 * behind the screen, so stored values are polled where a change can still be on its way.
 */
import type { Page } from '@playwright/test';

import { button, choose, heading, pickPicture, press, tick } from './controls';
import { asMember, type Control, expect, people, test } from './fixtures';

/** The first of several buttons that say the same. */
const pressFirst = (page: Page, name: string) => button(page, name).first().click();

/**
 * Clicks the tab at once, so callers await the change itself and get no locator back.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).first();

interface Introduction extends Record<string, unknown> {
  id: string;
  classInfo: Record<string, unknown>;
}
/**
 * The ids used here are the last three digits of the phone numbers: 01000000105 is stored as 105.
 * The exclamation mark only quiets the type check; a member without an introduction still gives
 * undefined.
 */
const stored = async (control: Control, id: string) =>
  (await control.state<Introduction>('tutors')).find((tutor) => tutor.id === id)!;

async function openIntroduction(page: Page, tabIndex = 0) {
  await page.goto(`/MyLessonTutorDetailPage?initialTabIndex=${tabIndex}`);
  await expect(heading(page, '내 소개서 관리')).toBeVisible();
}

/**
 * The label names the edit button and the title names the text field. They are given apart where
 * the two differ, as in 과목별 수업 내용 and 과목별 수업내용, which differ by one blank. Returning only once the
 * text is shown keeps the next form from opening too early.
 */
async function write(page: Page, label: string, text: string, title = label) {
  await press(page, `${label} 수정`);
  // This form alone puts an explanation in front of the field, which has to be confirmed first.
  if (label === '과목별 수업 내용') await press(page, '이해했어요');
  await page.getByLabel(title, { exact: true }).fill(text);
  await press(page, '완료');
  await expect(shown(page, text)).toBeVisible();
}

/**
 * The order matters in places: a subject must be chosen before it can be marked as specialised,
 * and the districts are chosen before one of them is promoted. The page must already show the tab
 * with the class information.
 */
async function writeClassInformation(page: Page) {
  await write(page, '수업 한줄 소개', '그림책으로 여는 영어');
  await press(page, '사진 추가 0/6');
  await pickPicture(page);
  await expect(page.getByText('1/6')).toBeVisible();

  await tick(page, '대면과외');
  await tick(page, '화상과외');
  await press(page, '수업 과목 수정');
  await page.getByPlaceholder('과목명으로 검색').fill('영어');
  await tick(page, '영어');
  await press(page, '선택 완료');
  // The sheet of the specialised subjects opens by itself.
  await expect(page.getByText('전문과목을 최대 3개 선택해 주세요')).toBeVisible();
  // The same subject is ticked a second time, now as a specialised one; the stored record has
  // isSpecialized true for it.
  await tick(page, '영어');
  await press(page, '선택 완료');

  await press(page, '수업료 기준 수정');
  await press(page, '선택');
  await choose(page, '40만원');
  await expect(page.getByRole('button', { name: '40만원' })).toBeVisible();
  await page.getByLabel('자세한 기준').fill('주 2회, 회당 두 시간');
  await press(page, '완료');
  await expect(shown(page, '40만원')).toBeVisible();

  await press(page, '수업 가능 일정 수정');
  for (const day of ['토요일', '일요일']) await tick(page, day);
  await press(page, '완료');
  await choose(page, '무료');

  await press(page, '대면과외 가능 지역 수정');
  for (const city of ['강남구', '서초구']) await tick(page, city);
  await press(page, '선택 완료');
  // Of the two districts chosen before, only 서초구 is promoted, and it alone is expected among the
  // priority addresses.
  await press(page, '우선 홍보지역 설정하기');
  await tick(page, '서초구');
  await press(page, '선택 완료');
  await expect(shown(page, '서울특별시 서초구')).toBeVisible();

  await write(page, '과목별 수업 내용', '그림책을 소리 내어 읽어요.', '과목별 수업내용');
  await write(page, '대면과외 수업방식', '학생의 책상에서 함께 읽어요.');
  await write(page, '화상과외 수업방식', '태블릿 필기를 나눠요.');
  await write(page, '차별점', '매일 질문을 받아요.');
  await write(page, '어필', '첫 수업은 퍼즐로 시작해요.');

  await press(page, '영상 수정');
  await page.getByLabel('영상1 링크').fill('https://drive.example/hello');
  await pressFirst(page, '등록');
  // Refusing consent is what the stored isAgree false comes from.
  await choose(page, '미동의');
  await press(page, '확인');
  await expect(page.getByLabel('영상1 링크')).toBeHidden();
  await press(page, '닫기');
}

async function writeTutorInformation(page: Page) {
  await press(page, '대학정보 수정');
  await page.getByText('대학명 검색').click();
  await page.getByPlaceholder('대학명으로 검색').fill('서울대학교');
  await page.getByText('서울대학교', { exact: true }).first().click();
  await choose(page, '본교');
  await page.getByText('학과명 검색').click();
  await page.getByRole('textbox').fill('수학교육');
  await page.getByText('수학교육과').first().click();
  await press(page, '학번');
  await choose(page, '23학번');
  await press(page, '학적상태');
  await choose(page, '재학');
  await press(page, '완료');
  // Saving the university leads to a further question, which is put off here so that the form
  // behind it can be read.
  await press(page, '다음에');
  await expect(shown(page, '서울대학교 본교')).toBeVisible();

  await press(page, '대학 합격수기 수정');
  await press(page, '모집구분');
  await choose(page, '수시');
  await press(page, '전형');
  await choose(page, '학생부종합');
  await page.getByLabel('고등학교 종류').fill('일반고');
  await page.getByLabel('성적').fill('내신 1.4');
  await page.getByLabel('합격 수기', { exact: true }).fill('수학 동아리 이야기를 썼어요.');
  await press(page, '완료');
  await expect(shown(page, '수학 동아리 이야기를 썼어요.')).toBeVisible();

  await press(page, '학교 정보 수정');
  await pressFirst(page, '학교검색');
  // Several text fields can be on the page at this point, and the one for the search comes last.
  await page.getByRole('textbox').last().fill('대치');
  await page
    .getByText(/대치중학교/)
    .first()
    .click();
  await press(page, '완료');
  await expect(page.getByText(/대치중학교/).first()).toBeVisible();

  await press(page, '성격 수정');
  for (const name of ['차분한', '상냥한']) await tick(page, name);
  await press(page, '선택 완료');
  await press(page, '요청시 제공가능 서류 수정');
  await tick(page, '수능 성적 증명서');
  await press(page, '완료');
  await expect(shown(page, '수능 성적 증명서')).toBeVisible();
}

async function writeCareer(page: Page) {
  await press(page, '경력 추가');
  await choose(page, '그 외 기타 경력');
  // Opens the first button with the name of the field and takes the entry that matches exactly, so
  // that 3월 can't be mistaken for another month.
  const pick = async (field: string, value: string) => {
    await pressFirst(page, field);
    await page.getByRole('menuitem', { name: value, exact: true }).click();
  };
  await pick('년', '2026년');
  await pick('월', '3월');
  // The field 년 is picked a second time, now with 진행중 in place of a year, for a career that still
  // goes on.
  await pick('년', '진행중');
  await page.getByLabel('경력 이름').fill('교육봉사');
  await page.getByLabel('내용 및 성과').fill('중학생 다섯 명과 매주 영어책을 읽어요.');
  await press(page, '완료');
  await page.getByText('경력이 등록되었습니다').waitFor();
  // Who doesn't wait for the form to close has nothing to lose.
  await press(page, '뒤로가기');
  // A dialog that asks about unsaved text would need a moment to appear; checking at once would
  // pass before it could.
  await page.waitForTimeout(200);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(shown(page, '중학생 다섯 명과 매주 영어책을 읽어요.')).toBeVisible();
}

test('a new tutor fills the empty introduction, and parents can read it', async ({
  page,
  signInBeside,
  control,
  errors,
}) => {
  // Triples the time limit, as one test walks through all the forms and then through the view of a
  // parent.
  test.slow();
  await asMember(page, control, people.newTutor);
  await openIntroduction(page, 1);
  await writeClassInformation(page);
  await tab(page, '선생님 정보');
  await writeTutorInformation(page);
  await tab(page, '기타 경력');
  await writeCareer(page);
  await tab(page, '소개서 설정');
  await press(page, '과외 구함 상태 구하지 않음');
  await choose(page, '과외 구함');
  await expect(page.getByRole('button', { name: '과외 구함 상태 과외 구함' })).toBeVisible();

  // The state is the last thing changed, and the screen can show it before the server has it. Once
  // it has arrived, the rest is read a single time.
  await expect
    .poll(async () => (await stored(control, '105')).lessonRequirementState)
    .toBe('needed');
  // Objects may hold more fields than listed, but lists must agree in length and order: one video,
  // one photo with any content, and the personalities as stored, 상냥한 first although 차분한 was ticked
  // first. The price of 40만원 is kept as 40.
  expect(await stored(control, '105')).toMatchObject({
    univInfo: { name: '서울대학교', campus: { department: { name: '수학교육과' } } },
    passNote: { passCategory: { name: '수시' }, openPassSugi: true },
    middleschool: { name: '대치중학교' },
    listPersonality: [{ name: '상냥한' }, { name: '차분한' }],
    canCsatGradeDocument: true,
    // An empty answer is one: nothing asks for it any more.
    availableDocument: '',
    classInfo: {
      simpleIntroduction: '그림책으로 여는 영어',
      canOfflineClass: true,
      canOnlineClass: true,
      subjects: [{ name: '영어', isSpecialized: true }],
      minPayPrice: 40,
      satSchedule: true,
      monSchedule: false,
      demoClassState: 'free',
      priorityAddresses: [{ cities: [{ name: '서초구' }] }],
      appeal: '첫 수업은 퍼즐로 시작해요.',
      videos: [{ storageUrl: 'https://drive.example/hello', isAgree: false }],
      photos: [{}],
    },
  });

  // The parent has a browser context of her own, so the tutor stays signed in on the first page.
  const parent = await signInBeside(people.parent);
  // The parent's request asks for English in Gangnam.
  await tab(parent, '과외찾기');
  await shown(parent, '새봄쌤').click();
  for (const text of ['첫 수업은 퍼즐로 시작해요.', '40만원 이상']) {
    // The texts need only be in the page, as a long introduction reaches below the visible part.
    await expect(shown(parent, text)).toBeAttached();
  }
  // A video shows once it has been reviewed.
  await expect(parent.getByText('심사대기중')).toHaveCount(0);
  await tab(parent, '기타 경력');
  await expect(shown(parent, '중학생 다섯 명과 매주 영어책을 읽어요.')).toBeVisible();
  await parent.close();
  expect(errors).toEqual([]);
});

test('a student becomes a tutor and starts with an empty introduction', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.student);
  await openIntroduction(page);
  const start = '선생님 소개서 작성';

  // The first attempt is refused, and the button to start must still be there. The same two
  // presses then go through without another prepared answer.
  await control.reply({ path: '/api/user/change', body: { isSuccess: false } });
  await press(page, start);
  await press(page, '선생님으로 활동');
  await expect(page.getByRole('button', { name: start })).toBeVisible();

  await press(page, start);
  await press(page, '선생님으로 활동');
  // Three pages of explanation are turned before the last button, so the same name is pressed
  // three times in a row.
  for (const name of ['다음', '다음', '다음', '확인했어요!']) await press(page, name);
  await tab(page, '수업 안내');
  await tick(page, '화상과외');
  await write(page, '어필', '작년의 저를 가르치는 마음으로 가르쳐요.');
  // The student may have no stored introduction yet while this is polled, hence the question mark:
  // undefined fails the match and is tried again instead of throwing.
  await expect
    .poll(async () => (await stored(control, '201'))?.classInfo)
    .toMatchObject({ canOnlineClass: true, appeal: '작년의 저를 가르치는 마음으로 가르쳐요.' });
});

test('changes show at once, wait for a slow server, and leave the screen when it refuses', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  await openIntroduction(page, 1);
  const chosen = (name: string) => page.getByRole('radio', { name, exact: true, checked: true });
  const save = { method: 'PATCH', path: '/api/lesson/tutor' };
  await expect(chosen('무료')).toBeVisible();

  // The delay opens a gap of 1.5 seconds in which screen and server differ. The second change is
  // made within it, so it has to survive the first answer.
  await control.reply({ ...save, delayMs: 1500 });
  await choose(page, '유료');
  await tick(page, '대면과외');
  await expect(chosen('유료')).toBeVisible();
  // Read once and without polling, since it must hold now: the screen says 유료 while the server
  // still has free.
  expect((await stored(control, '101')).classInfo.demoClassState).toBe('free');
  await expect
    .poll(async () => (await stored(control, '101')).classInfo)
    .toMatchObject({ demoClassState: 'pay', canOfflineClass: false });

  const systemMessage = '연락처는 소개서에 쓸 수 없어요.';
  // The spread save limits the prepared answer to the PATCH of the introduction, so loading it
  // goes on as usual.
  await control.reply({ ...save, body: { isSuccess: false, systemMessage } });
  await press(page, '어필 수정');
  await page.getByLabel('어필', { exact: true }).fill('전화 주세요');
  await press(page, '완료');
  await expect(page.getByText(systemMessage)).toBeVisible();
  await expect(page.getByText('전화 주세요')).toBeHidden();
  // What was typed is not lost.
  await press(page, '어필 수정');
  await expect(page.getByLabel('어필', { exact: true })).toHaveValue('전화 주세요');
  await page.getByLabel('어필', { exact: true }).fill('메시지 주세요');

  // A browser tries a cut line again by itself.
  await control.reply({ ...save, status: 0, times: 9 });
  // Nine cut answers are prepared so that repeated tries fail as well. The new text must then give
  // way to the one stored before, which the last line looks for.
  await press(page, '완료');
  await expect(page.getByText('메시지 주세요')).toBeHidden();
  await expect(page.getByText(/네 명 중 세 명이/)).toBeVisible();
});
