/*
 * Walks through whole signups as a student, a parent and a tutor, and compares the answers given
 * on screen with the request that carries them. Every test enters through agreeToTerms with a
 * phone number of its own, answers the questions in their order, and reads the result with
 * sentUser once the closing screen or the main page is there. Where a first request for lessons
 * was posted, tellMore leads on to its extra conditions, which are saved separately.
 */
import type { Page } from '@playwright/test';

import { pickPicture, tick } from './controls';
import { type Control, enterCode, expect, expectToast, test } from './fixtures';

/**
 * Clicks the last element with exactly this text, whatever its role, so that of several the one
 * furthest on in the document is taken.
 */
const press = (page: Page, name: string) => page.getByText(name, { exact: true }).last().click();

async function agreeToTerms(page: Page, control: Control, phoneNumber: string) {
  await page.goto('/');
  await enterCode(page, control, phoneNumber);
  // This covers the consent to marketing too, which is why the student's signup is sent with
  // agreeMarketing 'true'.
  await press(page, '약관에 모두 동의');
  await press(page, '동의하기');
}

/**
 * part is what gets typed, name the full line to take from the results: 미아 leads to 서울특별시 강북구 미아동.
 * It works while no town is chosen; afterwards the town's name stands where the search was opened,
 * and has to be tapped instead.
 */
async function chooseTown(page: Page, part: string, name: string) {
  await press(page, '읍/면/동으로 검색 / (예시 : 서초, 논현)');
  await page.getByPlaceholder('읍/면/동으로 검색').last().fill(part);
  // The second tap must not answer the next question, which stands there by then.
  await page.getByText(name).dblclick();
}

async function chooseSubject(page: Page, name: string) {
  await press(page, '과목 선택');
  await tick(page, name);
  await press(page, '선택 완료');
}

/** From the slides that follow a signup to the extra conditions of the first request. */
async function tellMore(page: Page) {
  // The number of slides is left open: each round taps 다음 unless the button is already there, and
  // toPass repeats the round until it is. The limits of one second let a tap that misses a
  // changing slide fail early and be tried again.
  const more = page.getByRole('button', { name: '상세조건 입력' });
  await expect(async () => {
    if (await more.isHidden()) await page.getByText('다음').click({ timeout: 1000 });
    await expect(more).toBeVisible({ timeout: 1000 });
  }).toPass();
  await more.click();
}

/**
 * Demands that exactly one signup was sent, so a repeated one fails the test. Call it after the
 * signup has visibly ended, for without any request it throws as it reads the query.
 */
const sentUser = async (control: Control) => {
  const [request, ...others] = await control.requests({ path: '/api/user/signup' });
  expect(others).toEqual([]);
  return { query: request.query, user: request.body.user as Record<string, unknown> };
};

test('a student signs up, posts a first request and tells more about it', async ({
  page,
  control,
  errors,
}) => {
  // Triples the time limit, as this test goes through the signup and then the six steps of extra
  // conditions.
  test.slow();
  await agreeToTerms(page, control, '01055550001');
  await press(page, '학생');
  await expect(page.getByText('초3')).toBeHidden();
  await press(page, '고2');
  await press(page, '이과');
  await chooseTown(page, '미아', '서울특별시 강북구 미아동');
  await press(page, '여자');
  await press(page, '네, 빠른 매칭을 원해요');
  await press(page, '화상과외');
  await press(page, '다음');
  await chooseSubject(page, '수학');
  await press(page, '40만원');
  await press(page, '다음');
  await expectToast(page, '요일을 선택해주세요.');
  await press(page, '월요일');
  // Going back must not lose the Monday just chosen: after the new budget 다음 passes without asking
  // for a day again. The request then holds 50, not the 40 chosen first.
  await page.getByRole('button', { name: '뒤로' }).click();
  await expect(page.getByText('1개월 기준의 수업료 최대예산을 알려주세요')).toBeVisible();
  await press(page, '50만원');
  await press(page, '다음');
  // The question has to put the focus into its field by itself, because the text is typed without
  // a click.
  await expect(page.getByLabel('선생님께 바라는 점')).toBeFocused();
  await page.keyboard.type('기초부터 알려주세요');
  await press(page, '다음');
  await expect(page.getByText('가입완료')).toBeVisible();

  const { query, user } = await sentUser(control);
  expect(query).toMatchObject({ agreeMarketing: 'true', newToken: expect.any(String) });
  expect(user).toMatchObject({
    phoneNumber: '01055550001',
    gender: 'F',
    userRole: 'tutee',
    requests: [
      {
        lessonGradeId: 4,
        lessonGradeDepartmentId: 2,
        requirementState: 'needed',
        canOnlineClass: true,
        canOfflineClass: false,
        subjects: [{ name: '수학' }],
        budgetPrice: 50,
        monSchedule: true,
        tueSchedule: false,
        requestComment: '기초부터 알려주세요',
      },
    ],
  });
  expect(user).not.toHaveProperty('beforeUserId');

  await tellMore(page);
  // This answer, that any place will do, must give way to the places named after it: the stored
  // list holds just 카페 and 기타 공간, the latter with 도서관 as its etcPlace.
  await tick(page, '어떤 곳이든 상관없음');
  await page.getByLabel('원하는 장소').fill('도서관');
  await tick(page, '카페');
  await page.getByLabel('원하는 장소').click();
  await press(page, '다음');
  await page.getByLabel('학교명').fill('대치고등학교');
  // A school's name is not accepted without its region: the step stays and asks, until 서울 is
  // chosen.
  await press(page, '다음');
  await expectToast(page, '학교가 위치한 지역을 선택해주세요.');
  await press(page, '지역 선택');
  await press(page, '서울');
  await expect(page.getByText('다니는 학교 인증')).toBeVisible();
  await press(page, '다음');
  await page.getByLabel('내신 성적').fill('2등급');
  await press(page, '다음');
  // Two traits are the limit, so the third tap is refused and its box stays empty. The stored list
  // names 상냥한 first although 차분한 was ticked first, so its order is not that of the taps.
  for (const name of ['차분한', '상냥한', '지적인']) await tick(page, name);
  await expectToast(page, '2개 이하로 선택해주세요.');
  await expect(page.getByRole('checkbox', { name: '지적인' })).not.toBeChecked();
  await press(page, '다음');
  await page.getByLabel('과외를 찾는 이유').fill('기말 1등급');
  await press(page, '다음');
  await expect(page.getByText('6/6')).toBeVisible();
  await press(page, '입력 완료');
  await page.getByText('내 공고 보기').click();
  await expect(page.getByText('카페, 도서관')).toBeAttached();
  expect((await control.state('requests')).at(-1)).toMatchObject({
    extraProfile: {
      listPlace: [{ name: '카페' }, { name: '기타 공간', etcPlace: '도서관' }],
      schoolStateName: '서울',
      schoolName: '대치고등학교',
      schoolGrade: '2등급',
      listPersonality: [{ name: '상냥한' }, { name: '차분한' }],
      reason: '기말 1등급',
    },
  });
  expect(errors).toEqual([]);
});

test('a reload in the middle of a signup keeps its answers', async ({ page, control, errors }) => {
  await agreeToTerms(page, control, '01055550005');
  const news = page.getByText('마케팅 정보수신에 동의했어요.');
  await expect(news).toBeVisible();
  await page.reload();
  await expect(page.getByText('어떤 유형으로 가입하시겠어요?')).toBeVisible();
  // isVisible answers at once and does not wait. The pause gives the toast time to appear a second
  // time, which it must not do after a reload.
  await page.waitForTimeout(300);
  expect(await news.isVisible()).toBe(false);
  await press(page, '학생');
  await press(page, '고2');
  await press(page, '이과');
  await chooseTown(page, '미아', '서울특별시 강북구 미아동');
  await expect(page.getByText('학생의 성별을 선택해주세요')).toBeVisible();
  // One reload comes before the gender is given and one after it. The first must return to that
  // same question, the second to the one that follows.
  await page.reload();
  await press(page, '여자');
  await page.reload();
  await expect(page.getByText('과외 선생님을 찾고계신가요?')).toBeVisible();
  // Two steps back, past the gender, lie the town and its earlier answer, which must still be
  // shown after both reloads.
  await page.getByRole('button', { name: '뒤로' }).click();
  await page.getByRole('button', { name: '뒤로' }).click();
  await expect(page.getByText('서울특별시 강북구 미아동')).toBeVisible();
  // The spread turns the entries of the session storage into a plain object, so '{}' means that
  // nothing is left there once the answers are back.
  expect(await page.evaluate(() => JSON.stringify({ ...sessionStorage }))).toBe('{}');
  await page.getByText('서울특별시 강북구 미아동').click();
  await page.getByPlaceholder('읍/면/동으로 검색').last().fill('역삼');
  await page.getByText('서울특별시 강남구 역삼동').click();
  await press(page, '여자');
  await press(page, '과외를 구하지 않아요');
  await expect(page).toHaveURL(/MainPage/);
  // The grade and department were answered before the reloads and arrive with the ids 4 and 2, as
  // in the first test. The town is the one chosen last, 역삼동.
  const { user } = await sentUser(control);
  expect(user).toMatchObject({
    phoneNumber: '01055550005',
    gender: 'F',
    address: { town: { name: '역삼동' } },
    requests: [{ lessonGradeId: 4, lessonGradeDepartmentId: 2 }],
  });
  expect(errors).toEqual([]);
});

test('a parent of the city chooses safe payment for a child without a school', async ({
  page,
  control,
}) => {
  await agreeToTerms(page, control, '01055550002');
  await press(page, '학부모');
  await press(page, '엄마');
  await press(page, '영/유아');
  await chooseTown(page, '역삼', '서울특별시 강남구 역삼동');
  await press(page, '남자');
  await press(page, '네, 과외를 생각중이에요');
  await press(page, '대면과외');
  await press(page, '다음');
  await chooseSubject(page, '유아영어');
  await press(page, '제한없이 협의가능');
  // The pale button says what is missing.
  await page.getByText('선생님에게 수업료 직접결제').click({ trial: true });
  // The trial click before this only waits until the choice of payment is there and steady.
  // Without it the forced click, which skips such checks, could still hit the previous question.
  await page.getByText('다음', { exact: true }).click({ force: true });
  await expectToast(page, '결제 방식을 선택해주세요.');
  await press(page, '벨모과외로 안심결제');
  await press(page, '다음');
  await press(page, '요일 무관');
  await press(page, '다음');
  await page.getByLabel('선생님께 바라는 점').fill('책을 좋아하게 해주세요');
  await press(page, '다음');
  await expect(page.getByText('가입완료')).toBeVisible();

  const { user } = await sentUser(control);
  // Two genders are sent: F at the top for the mother who signs up, M in the request for the
  // child. 요일 무관 sets the days, Sunday among them.
  expect(user).toMatchObject({
    gender: 'F',
    userRole: 'parent',
    requests: [{ gender: 'M', lessonGradeId: 15, paymentMethod: 'escrow', sunSchedule: true }],
  });

  await tellMore(page);
  await expect(page.getByText('1/6')).toBeVisible();
  await press(page, '다음');
  // The count jumps from 1 to 3, as the second step asks for the school, which a child of 영/유아
  // does not have.
  await expect(page.getByText('3/6')).toBeVisible();
  await expect(page.getByLabel('학생의 레벨')).toBeFocused();
  await page.getByRole('button', { name: '닫기' }).click();
  await press(page, '저장하고 닫기');
  await expectToast(page, '과외 모집공고에 상세조건을 추가했어요');
  const [saved] = await control.requests({ method: 'POST', path: '/api/lesson/request/extra' });
  // Nothing was filled in, so the profile must be sent as an empty object and not with blank
  // fields.
  expect(saved.body).toEqual({ extraProfile: {} });
});

test('who looks for nobody is signed up after four questions', async ({ page, control }) => {
  await agreeToTerms(page, control, '01055550003');
  await press(page, '학생');
  await press(page, '사회인');
  await chooseTown(page, '미아', '서울특별시 강북구 미아동');
  await press(page, '남자');
  await press(page, '과외를 구하지 않아요');
  await expect(page).toHaveURL(/MainPage/);
  const { user } = await sentUser(control);
  // A request is sent even so, but marked as not needed. The length of the list is compared as
  // well, so there is exactly one.
  expect(user.requests).toMatchObject([{ requirementState: 'not_needed' }]);
});

test('a tutor signs up with an introduction', async ({ page, control, errors }) => {
  await agreeToTerms(page, control, '01055550004');
  await press(page, '과외 선생님');
  await press(page, '화상과외');
  await press(page, '다음');
  // Lessons on screen need no regions.
  await expect(page.getByText('3/9')).toBeVisible();
  await chooseSubject(page, '물리학');
  // A second choice follows that of the subjects: which of them are special ones. Confirming it
  // with none is refused; tapping 물리학 then makes it isSpecialized in the request.
  await press(page, '선택 완료');
  await expectToast(page, '전문과목을 3개 이하로 선택해주세요.');
  await press(page, '물리학');
  await press(page, '선택 완료');
  await page.getByLabel('과목별 수업내용').fill('개념부터 함께 풀어요.');
  await press(page, '다음');
  await press(page, '40만원');
  await press(page, '다음');
  await press(page, '대학명으로 검색');
  await page.getByPlaceholder('대학명으로 검색').fill('서울대');
  await press(page, '서울대학교');
  await press(page, '본교');
  await page.getByPlaceholder('학과명으로 검색').fill('간호');
  await press(page, '간호대학');
  await press(page, '27학번');
  await press(page, '재학');
  await press(page, '건너뛰기');
  await page.getByLabel('닉네임').fill('새 쌤');
  // A nickname alone is not enough: 다음 stays away until a picture has been added.
  await expect(page.getByText('다음', { exact: true })).toBeHidden();
  await page.getByRole('button', { name: '사진 추가' }).click();
  await pickPicture(page);
  await expect(page.getByText('다음', { exact: true })).toBeVisible();
  // Nickname and picture must both outlast this reload, as the request checked below has to
  // contain them, the picture as file data.
  await page.reload();
  await press(page, '다음');
  await expect(page.getByText('가입완료')).toBeVisible();

  const { query, user } = await sentUser(control);
  expect(query).not.toHaveProperty('newToken');
  // Unlike the student's signup, this one carries no newToken, and a separate request follows. It
  // is polled for because it may come later than the closing screen.
  await expect.poll(() => control.requests({ path: '/api/user/fcmToken' })).toHaveLength(1);
  expect(user).toMatchObject({
    nickname: '새 쌤',
    userRole: 'tutor',
    primaryProfileImage: { fileData: expect.stringMatching(/^iVBOR/) },
    tutors: [
      {
        univInfo: { name: '서울대학교', campus: { department: { name: '간호대학' } } },
        univGradeId: 27,
        attendingState: 'attending',
        classInfo: {
          minPayPrice: 40,
          canOnlineClass: true,
          canOfflineClass: false,
          subjects: [{ name: '물리학', isSpecialized: true }],
        },
      },
    ],
  });

  // The introduction is whole enough for what comes next.
  await page.goto('/AuthenticationPage');
  await press(page, '휴대폰 본인인증');
  // The button lies in an iframe, where locators of the page itself do not look.
  await expect(page.frameLocator('iframe').getByRole('button', { name: '인증하기' })).toBeVisible();
  expect(errors).toEqual([]);
});
