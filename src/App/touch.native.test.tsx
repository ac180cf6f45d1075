/*
 * Plays whole errands on one test phone by touch, typing and the back button, and checks what can
 * be seen afterwards. The app is opened once and shared by the tests, so each one signs in for
 * itself and the step after it clears up. Several tests end without an expectation: they pass when
 * each awaited touch succeeds.
 */
import { screen } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';

import { finger } from '@/testing/phone/finger';
import { writtenField } from '@/testing/phone/keyboard';
import { openPhone } from '@/testing/phone/openPhone';
import { openWebPage } from '@/testing/phone/webView';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';

// A first run compiles the whole app.
jest.setTimeout(300_000);

let app: Awaited<ReturnType<typeof openPhone>>;
beforeAll(async () => {
  // React warns of what changes between two touches. What really breaks, no touch finds.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  app = await openPhone();
});
// Signing out and resetting to the default scenario keep one test's member, prepared replies and
// payments from reaching the next.
afterEach(async () => {
  await app.signOut();
  await app.control('POST', 'reset', { body: { scenario: 'default' } });
  // Splice empties the list while reading it, so a fault is charged to the test that caused it and
  // not to the next one as well.
  expect(app.stackFaults.splice(0)).toEqual([]);
});
afterAll(() => app.close());

const tutor = '01000000101';
const parent = '01000000301';

test('a dialog that opens while somebody writes is answered', async () => {
  await finger.type('휴대폰 번호', '0100000');
  await finger.tap('인증에 어려움이 있으신가요?');
  await finger.tap('닫기');
  // After the dialog has closed, no field may still be held as the one being written in.
  expect(writtenField()).toBeUndefined();
});

test('a code that could not be sent is told above the keyboard', async () => {
  const code = { role: 'user', method: 'POST', path: '/api/user/certification' };
  // The reply is prepared before the button is touched, so the request for a code meets status
  // 500.
  await app.control('POST', 'reply', { body: { ...code, status: 500, body: {} } });
  await finger.type('휴대폰 번호', tutor);
  await finger.tap('인증번호 전송');
  await finger.sees(API_CALL_NOT_SUCCESS_MESSAGE);
});

test('a parent proves who she is', async () => {
  await app.signIn('01000000305');
  await app.open('AuthenticationPage');
  await finger.tap('휴대폰 본인인증');
  const page = await openWebPage();
  await page.press('인증하기');
  await finger.tap('확인');
  await finger.sees('인증완료');
  await finger.leave('뒤로가기');
  await finger.sees('홈');
});

test('a tutor writes in a chat, and leaves it', async () => {
  await app.signIn(tutor);
  await finger.tap('채팅');
  await finger.tap('서준맘');
  await finger.type('메시지', '시험지는 사진으로 보내주세요');
  await finger.tap('전송');
  await finger.sees('시험지는 사진으로 보내주세요');
  await finger.leave('뒤로가기');
  await finger.sees('홈');
});

test('whoever waits for a post to be sent, with the question about it open, keeps the app', async () => {
  await app.signIn(tutor);
  await app.open('CommunityGalleryWrite', { communityType: 'tutor' });
  await finger.tap('수업노하우');
  await finger.tap('선택 완료');
  await finger.type('제목', '오답노트');
  await finger.type('내용', '같은 문제를 일주일 뒤에 다시 풀어요.');
  // The real fetch is kept before the spy takes its place, because calling it by its global name
  // inside the spy would lead back into the spy.
  const { fetch: send } = globalThis;
  let arrive = () => {};
  const way = new Promise<void>((resolve) => (arrive = resolve));
  const line = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    // A POST waits here until arrive is called, while other requests pass at once. The post is
    // thus surely still on its way when the back button is touched.
    if (request?.method === 'POST') await way;
    return send(address, request);
  });
  await finger.tap('완료');
  await finger.leave('뒤로가기');
  await finger.sees('아직 전송하고 있어요');
  // Only now does the post go out, and the page that was asked to close gives way to the home
  // page.
  arrive();
  await finger.sees('홈');
  line.mockRestore();
});

test('what opens beside a field lies on no keyboard', async () => {
  await app.signIn(parent);
  await app.open('LessonRequestFormPage');
  await finger.type('공고 제목', '수학');
  await finger.tap('학년 선택');
  await finger.tap('고3');
});

test('a parent pays, also after she has left the page of her bank', async () => {
  await app.control('POST', 'reset', { body: { scenario: 'safepayment' } });
  await app.signIn(parent);
  const payments: { isFirst?: boolean; offerId: number }[] = await app.control(
    'GET',
    'state/payments',
  );
  // The payment to make is read from the server's state, so the test depends on the isFirst mark
  // and not on a fixed id.
  const { offerId } = payments.find(({ isFirst }) => isFirst)!;
  // Used twice, since the second attempt has to pass the same steps as the first.
  const choose = async () => {
    await app.open('EscrowRequestPaymentPage', { offerId });
    await finger.tap('이 수업을 결제할게요');
    await finger.tap('선택한 수업 결제');
    await finger.tap('선택한 수업만 결제');
    return openWebPage();
  };
  // The first attempt wanders off to another web page and is closed there, without a payment.
  const first = await choose();
  await first.go(`${app.origin}/servers/web/faq`);
  await finger.leave('닫기');

  const page = await choose();
  // The amount is taken from the page itself, so that the success address repeats what was asked:
  // "value: 50000" gives amount=50000.
  const [, amount] = /value: (\d+)/.exec(page.html())!;
  // The page reports its order before the success address is opened, and both carry the same
  // orderId.
  page.say(JSON.stringify({ type: 'paymentStarted', orderId: 'MC41' }));
  await page.go(`https://301success.invalid/?paymentKey=account&orderId=MC41&amount=${amount}`);
  await finger.sees('아래 가상계좌로 수업료를 입금해주세요');
  await finger.leave('닫기');
  await finger.sees('홈');
});

test('a tutor files a paper', async () => {
  await app.signIn('01000000103');
  await app.open('AuthenticationPage');
  await finger.tap('서류 제출');
  await finger.tap('다음');
  await finger.tap(/^사진 추가/);
  await finger.tap('사진첩');
  await finger.tap('저장');
  await finger.type('전달사항', '학과 이름은 뒷면에 있어요.');
  // On Android the app is started again after the camera was chosen. The photo and the note typed
  // before must both still be in the form.
  if (Platform.OS === 'android') {
    const { photos } = await import('@/platform/photos');
    const found = { fileData: 'AA==', fileUrl: 'data:image/jpeg;base64,AA==' };
    // Only the next call gets this photo; later ones reach the real method again.
    jest.spyOn(photos, 'findPhoto').mockResolvedValueOnce(found);
    await finger.tap(/^사진 추가/);
    await finger.tap('카메라');
    await app.startAgain();
    await finger.tap('저장');
    await finger.sees('3/4');
    screen.getByDisplayValue('학과 이름은 뒷면에 있어요.');
  }
  await finger.tap('서류 제출');
  await finger.tap('확인');
  await finger.sees('심사중');
  await finger.leave('뒤로가기');
  await finger.sees('홈');
});

test('a study file is saved whatever its title', async () => {
  await app.signIn(tutor);
  await app.open('LearningContentDetailPage', { content: { id: 9 } });
  await finger.tap('파일 다운로드');
  await finger.sees('파일을 다운로드 했습니다.');
});

test('the map of safe places opens', async () => {
  await app.signIn(tutor);
  await finger.tap('안전한 과외장소 찾기');
  await finger.tap('안전한 과외장소 바로 찾기');
  await finger.sees('스터디룸');
  // The map must also have opened without a recorded fault, which the visible text alone would not
  // show.
  expect(app.faults()).toEqual([]);
  await finger.leave('뒤로가기');
  await finger.sees('홈');
});

test('a box to tick has its words', async () => {
  await app.signIn(parent);
  await finger.tap('과외찾기');
  await finger.tap('필터');
  await finger.tap('과목');
  await finger.tap('한 과목씩 전문 선생님 보기');
});

test('an introduction scrolls from its header, too', async () => {
  await app.signIn(tutor);
  await app.open('MyLessonTutorDetailPage');
  await finger.push('민지쌤');
});
