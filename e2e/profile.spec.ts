/*
 * Changes a member's own details and checks that the rest of the app follows. The first test takes
 * a nickname through the refusals for length, characters and a name in use, then saves it with a
 * new town despite a lost answer and compares what was sent. The second obtains a number that
 * stands in for the tutor's own and finds that it can't be changed at once.
 */
import { press } from './controls';
import { expect, expectToast, people, signIn, test } from './fixtures';

test('a new nickname and town show wherever the member stands', async ({ page, control }) => {
  await signIn(page, control, people.parent);
  await page.goto('/MainPage/MenuTab');
  await press(page, '서준맘');
  await press(page, '정보수정');
  const nickname = page.getByRole('textbox', { name: '닉네임' });
  // Thirteen characters, one more than the limit of twelve. The field refuses the whole text and
  // keeps the old name instead of cutting it.
  await nickname.fill('1234567890123');
  await expectToast(page, '닉네임은 12자 이내로 입력해주세요.');
  await expect(nickname).toHaveValue('서준맘');
  await nickname.fill('서준#');
  await expect(page.getByText('&?=/+,#%를 제외한 특수문자만 사용 가능합니다.')).toBeVisible();
  await press(page, '저장');
  await expectToast(page, '사용할 수 없는 닉네임입니다.');

  // Somebody else is called so.
  await nickname.fill('고래밥');
  await press(page, '저장');
  await expectToast(page, '이미 사용 중인 닉네임이에요.');
  // The outer spaces are dropped and the three in the middle become one, as the body compared
  // below shows.
  await nickname.fill('  서준이   엄마 ');
  await press(page, '수정');
  await page.getByRole('textbox').fill('서초');
  await page
    .getByRole('button', { name: /서초동/ })
    .first()
    .click();
  await expect(page.getByText(/서초동/)).toBeVisible();
  await page.reload();
  // The change is made although the answer fails, so the saving still has to end with the message
  // of success.
  await control.reply({ path: '/api/user/update', status: 504, done: true });
  await page.getByRole('button', { name: '저장' }).dblclick();
  await expectToast(page, '내 정보가 수정되었습니다.');

  await page.waitForURL(/\/MyProfilePage/);
  await expect(page.getByText('서준이 엄마').last()).toBeVisible();
  const sent = await control.requests({ path: '/api/user/update' });
  // The ids of the place come from the search, so only their types are checked, while nickname and
  // gender must match exactly.
  expect(sent.at(-1)!.body).toEqual({
    user: {
      nickname: '서준이 엄마',
      gender: 'F',
      address: {
        stateId: expect.any(String),
        cityId: expect.any(Number),
        townId: expect.any(Number),
      },
    },
  });
  expect(sent).toHaveLength(2);
  await page.goBack();
  await expect(page.getByRole('button', { name: '서준이 엄마' })).toBeVisible();
});

test('a tutor gets a number that hides the own one', async ({ page, control }) => {
  await signIn(page, control, people.tutor);
  await page.goto('/MyProfilePage');
  await press(page, '무료로 발급받기');
  await press(page, '무료로 안심번호 발급받기');
  await expect(page.getByText('안심번호를 발급받았어요!')).toBeVisible();
  await press(page, '확인');
  await expect(page.getByText(/^0507-/)).toBeVisible();
  await expect(page.getByText('D-7')).toBeVisible();
  // The button can be pressed from the start, but while the days shown as D-7 are running it
  // answers with a refusal.
  await press(page, '변경');
  await expect(page.getByText('아직 안심번호를 변경할 수 없어요!')).toBeVisible();
});
