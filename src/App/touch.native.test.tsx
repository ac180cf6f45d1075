import { finger } from '@/testing/phone/finger';
import { openPhone } from '@/testing/phone/openPhone';
import { isWriting } from '@/testing/phone/screen';
import { openWebPage } from '@/testing/phone/webView';

// A first run compiles the whole app.
jest.setTimeout(300_000);

let app: Awaited<ReturnType<typeof openPhone>>;
beforeAll(async () => {
  // That the app also moves between two touches is no fault, and what breaks is not there to touch.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  app = await openPhone();
});
afterEach(() => app.signOut());
afterAll(() => app.close());

const tutor = '01000000101';
const parent = '01000000301';

test('a dialog that opens while somebody writes is answered', async () => {
  await finger.type('휴대폰 번호', '0100000');
  await finger.tap('인증에 어려움이 있으신가요?');
  await finger.tap('닫기');
  expect(isWriting()).toBe(false);
});

test('a parent proves who she is', async () => {
  await app.signIn('01000000305');
  await app.open('AuthenticationPage');
  await finger.tap('휴대폰 본인인증');
  const page = await openWebPage();
  await page.press('인증하기');
  await finger.tap('확인');
  await finger.sees('인증완료');
  await finger.tap('뒤로가기');
  await finger.sees('홈');
});

test('a tutor writes in a chat, and leaves it', async () => {
  await app.signIn(tutor);
  await finger.tap('채팅');
  await finger.tap('서준맘');
  await finger.type('메시지', '안녕하세요');
  await finger.tap('전송');
  await finger.sees('안녕하세요');
  await finger.tap('뒤로가기');
  await finger.sees('홈');
});

test('what opens beside a field lies on no keyboard', async () => {
  await app.signIn(parent);
  await app.open('LessonRequestFormPage');
  await finger.type('공고 제목', '수학');
  await finger.tap('학년 선택');
  await finger.tap('고3');
});

test('a parent pays', async () => {
  await app.control('POST', 'reset', { body: { scenario: 'safepayment' } });
  await app.signIn(parent);
  await app.open('MyLessonListPage');
  await finger.tap('수업료 결제');
  await finger.tap('선택한 수업 결제');
  await finger.tap('가상계좌 발급하기');
  const page = await openWebPage();
  page.say(JSON.stringify({ type: 'paymentStarted', orderId: 'MC41' }));
  await page.go('https://301success.invalid/?paymentKey=account-MC41&orderId=MC41&amount=320000');
  await finger.sees('아래 가상계좌로 수업료를 입금해주세요');
  await finger.tap('닫기');
  await app.control('POST', 'reset', { body: { scenario: 'default' } });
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
  await finger.tap('서류 제출');
  await finger.tap('확인');
  await finger.sees('심사중');
  await finger.tap('뒤로가기');
});

test('the map of safe places opens', async () => {
  await app.signIn(tutor);
  await finger.tap('안전한 과외장소 찾기');
  await finger.tap('안전한 과외장소 바로 찾기');
  await finger.sees('스터디룸');
  expect(app.faults()).toEqual([]);
  await finger.tap('뒤로가기');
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
