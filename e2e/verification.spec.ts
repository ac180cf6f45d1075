/*
 * Takes members through their proofs: the phone of a parent and of her child, a student's phone on
 * the way from a request, and the papers of tutors. A phone is checked inside the provider's
 * frame, so those steps change between the frame and the page around it. Papers are picked, partly
 * covered, saved and then sent. Through control the tests bring about refusals and an approval,
 * and read what the servers have received.
 */
import { pickPicture, untilAnswered } from './controls';
import { asMember, expect, expectToast, people, signIn, test } from './fixtures';

/**
 * The part of a member's proofs that is read from the servers' state: type tells which proof it
 * is, authPhotos where its pictures lie.
 */
interface Proof {
  type: string;
  authPhotos: { fileUrl: string }[];
}

test('a parent proves who she is, and then her child', async ({ page, control }) => {
  await asMember(page, control, people.newParent);
  await page.goto('/AuthenticationPage');
  // A frame locator looks for its frame at each use, so this one also serves the checks begun
  // later, after an earlier frame has gone.
  const provider = page.frameLocator('iframe');

  // One that is refused says why.
  const path = '/api/user/authentication/nice';
  const systemMessage = '오늘은 더 인증할 수 없어요.';
  // The servers supply the words of the refusal, and the page must show them unchanged.
  await control.reply({ path, body: { isSuccess: false, systemMessage } });
  await page.getByText('휴대폰 본인인증').click();
  await expect(page.getByText(systemMessage)).toBeVisible();
  await page.getByRole('button', { name: '닫기' }).click();
  // A check that could not begin can be begun again.
  await control.reply({ path, status: 500, times: 1 });
  await page.getByText('휴대폰 본인인증').click();
  await page.getByRole('button', { name: '다시 시도' }).click();
  // With another phone it fails, says why, and can be tried again.
  await provider.getByRole('button', { name: '다른 번호로 인증' }).click();
  // A check that failed offers 재시도, while one that could not begin offered 다시 시도. Both buttons
  // belong to the page and not to the frame.
  await page.getByRole('button', { name: '재시도' }).click();
  await provider.getByRole('button', { name: '인증하기' }).click();
  await page.getByRole('button', { name: '확인', exact: true }).click();
  // The marks are counted: one for the parent, two once the child is proven, and still two after
  // the reload.
  await expect(page.getByText('인증완료', { exact: true })).toHaveCount(1);

  await page.getByText('자녀 휴대폰 번호로 신원인증').click();
  await page.getByRole('button', { name: '인증하기' }).click();
  await provider.getByRole('button', { name: '인증하기' }).click();
  // This consent is asked on the child's way; the parent's own check went from the frame straight
  // to 확인.
  await page.getByRole('button', { name: '동의', exact: true }).click();
  await page.getByRole('button', { name: '확인', exact: true }).click();
  await expect(page.getByText('인증완료', { exact: true })).toHaveCount(2);
  await page.reload();
  await expect(page.getByText('인증완료', { exact: true })).toHaveCount(2);
});

test('a request tells of its owner what she has just proven', async ({ page, control }) => {
  await asMember(page, control, people.newStudent);
  await page.goto('/MyLessonRequestListPage');
  await page.getByText('N수생 국어 비문학 잡아주실 분').click();
  await page.getByText('본인인증 바로가기').click();
  await page.getByText('휴대폰 본인인증').click();
  await page.frameLocator('iframe').getByRole('button', { name: '인증하기' }).click();
  await page.getByRole('button', { name: '확인', exact: true }).click();
  await page.getByRole('button', { name: '뒤로가기' }).click();
  // The request was opened before the proof and is not reloaded, so it has to take up the new
  // state on the way back.
  await expect(page.getByText('인증정보', { exact: true })).toBeVisible();
  await expect(page.getByText('본인인증 바로가기')).toHaveCount(0);
});

test('a tutor sends masked papers anew, of the studies and of the business', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.rejectedTutor);
  await page.goto('/AuthenticationPage');
  await expect(page.getByText(/학생증의 학과 이름이/)).toBeVisible();
  // By touches, which a browser might also take for a swipe.
  const session = await page.context().newCDPSession(page);
  // Draws one stroke: the first point, with index 0, puts the finger down and the others move it.
  // Four points thus make a start, three moves and an end, and a single point makes a dot. The
  // protocol wants an empty list of points at the end of a touch.
  const draw = async (...points: { x: number; y: number }[]) => {
    for (const [index, point] of points.entries()) {
      const type = index ? 'touchMove' : 'touchStart';
      await session.send('Input.dispatchTouchEvent', { type, touchPoints: [point] });
    }
    await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  const attach = async () => {
    await page.getByLabel('사진 추가').click();
    await pickPicture(page);
    await page.getByText('가리기', { exact: true }).click();
    const { x, y } = (await page.getByLabel('사진', { exact: true }).boundingBox())!;
    await draw(...[20, 120, 220, 320].map((along) => ({ x: x + along, y: y + 20 })));
    await draw({ x: x + 100, y: y + 100 });
    // What is covered stays so on a phone that is unfolded.
    const folded = page.viewportSize()!;
    await page.setViewportSize({ ...folded, width: 480 });
    // Waits until the picture has taken on the new width, so that it is saved in that state.
    await expect(page.getByLabel('사진', { exact: true })).toHaveCSS('width', '480px');
    await page.getByText('저장', { exact: true }).click();
    await expect(page.getByLabel('사진', { exact: true })).toBeHidden();
    // The old width comes back after the editor has closed. The next strokes and the reckoning
    // with innerWidth below count on it.
    await page.setViewportSize(folded);
  };

  await page.getByText('서류 제출').click();
  await page.getByText('다음', { exact: true }).click();
  await expect(page.getByRole('button', { name: '서류 제출' })).toBeDisabled();
  await attach();
  await page.getByLabel('전달사항').fill('학과 이름은 뒷면에 있어요.');
  // Whoever looks up which papers are taken comes back to them, and loses none by leaving.
  const back = page.getByRole('button', { name: '뒤로가기' }).last();
  await back.click();
  await expect(page.getByText('내 학적정보', { exact: true })).toBeVisible();
  // A second step back would leave the papers, so the app asks first. The note found again after
  // 계속 등록 shows that nothing was lost.
  await back.click();
  await page.getByRole('button', { name: '계속 등록' }).click();
  await page.getByText('다음', { exact: true }).click();
  await expect(page.getByLabel('전달사항')).toHaveValue('학과 이름은 뒷면에 있어요.');
  await control.reply({ path: '/api/user/authentication/university', status: 500, times: 1 });
  await page.getByRole('button', { name: '서류 제출' }).click();
  // Any words will do. What counts is that the failure is told and the same form can be sent
  // again.
  await expectToast(page, /./);
  await page.getByRole('button', { name: '서류 제출' }).click();
  await page.getByRole('button', { name: '확인', exact: true }).click();
  await expect(page.getByText('심사중', { exact: true })).toBeVisible();

  // What was covered is covered in the picture itself.
  const members = await control.state<{ id: string; authentications: Proof[] }>('members');
  const proofs = members.find(({ id }) => id === '103')!.authentications;
  const [sent] = proofs.find(({ type }) => type === 'auth_academic')!.authPhotos;
  // Runs in the page, which fetches the sent picture and reads its pixels. The strokes were
  // measured on the screen, so scale turns them into places in the picture: if it is twice as wide
  // as the window, 170, 20 is read at 340, 40.
  const covered = await page.evaluate(async (address) => {
    const bitmap = await createImageBitmap(await (await fetch(address)).blob());
    const canvas = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d')!;
    canvas.drawImage(bitmap, 0, 0);
    const scale = bitmap.width / innerWidth;
    const colorAt = (x: number, y: number) =>
      [...canvas.getImageData(x * scale, y * scale, 1, 1).data].slice(0, 3);
    // The first point lies between the touches at 120 and 220, so the line must be joined there.
    // The second lies 9 pixels below its middle and tests its thickness, the third is the dot.
    return [colorAt(170, 20), colorAt(170, 29), colorAt(100, 100)].flat();
  }, sent.fileUrl);
  // Three points with red, green and blue give nine values. If the largest is below 80, all three
  // places are dark.
  expect(Math.max(...covered)).toBeLessThan(80);

  await page.getByRole('tab', { name: '과외 영업인증' }).click();
  await page.getByText('통신판매업 신고증').click();
  await expect(page.getByText('구청 날인이 보이지 않아요.')).toBeVisible();
  await page.getByRole('button', { name: '삭제' }).click();
  await attach();
  await page.getByRole('button', { name: '서류 제출' }).click();
  await expect(page.getByRole('tab', { name: '과외 영업인증' })).toBeVisible();
  await expect(page.getByText('심사중', { exact: true })).toHaveCount(2);

  // Accepted while a request stands open, the tutor may offer at once.
  await page.goto('/MainPage/LessonTab?_notification=1&landing=lesson_request&requestId=2011');
  const offer = page.getByRole('button', { name: '과외 제안하기' });
  await offer.click();
  const member = /\/user\/init/;
  // The lookup of the member has to be answered before the approval. Otherwise it could already
  // bring the acceptance, and the step back below would prove nothing.
  await untilAnswered(page, member, () => page.getByRole('button', { name: '다음에' }).click());
  await control.approve('103');
  await page.getByRole('button', { name: '더보기' }).last().click();
  await page.getByText('신고', { exact: true }).click();
  // The form asks for the kind by itself.
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  // The first step back closed the dialog and this one leaves the form. The lookup that follows
  // tells the page of the approval, so the offer is pressed after its answer.
  await untilAnswered(page, member, () => page.goBack());
  await offer.click();
  await expect(page.getByText('제안할 과목을 선택해주세요')).toBeVisible();
});

test('a certificate that has run out is renewed with the papers of the studies', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.tutor);
  const licence = { docType: 'BUSINESS_LICENSE', state: 'approved' };
  // The state is that of a refusal, yet with isExpired the page is expected to speak of a period
  // that has run out.
  const expired = {
    docType: 'IN_SCHOOL_CERTIFICATE',
    state: 'rejected',
    isRequired: true,
    isExpired: true,
    canSubstitutionDoc: true,
  };
  // Set before the page is opened, and often enough for repeated lookups. The counts fit the list:
  // the certificate is the one required paper and is not accepted, while the licence is not marked
  // as required.
  await control.reply({
    path: '/api/user/authentication/businessDoc/my',
    times: 9,
    body: {
      isSuccess: true,
      listAuthDoc: [expired, licence],
      docCount: { countRequired: 1, countAuth: 0 },
    },
  });
  await page.goto('/AuthenticationPage?initialTabIndex=1');
  await expect(page.getByRole('button', { name: /^사업자등록증\s*인증완료/ })).toBeVisible();
  await expect(page.getByText(/기간이 만료됐어요/)).toBeVisible();
  await page.getByText('기간만료').click();
  await page.getByRole('button', { name: '완전인증 서류로 인증' }).click();
  // The first press opens a layer with a button of the same name; the last one is the button in
  // that layer.
  await page.getByRole('button', { name: '완전인증 서류로 인증' }).last().click();
  await expect(page.getByText('심사중', { exact: true })).toBeVisible();
  await expect(page.getByText(/기간이 만료됐어요/)).toBeHidden();
});
