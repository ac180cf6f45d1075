/*
 * Draws the step-by-step guide to safe payment, five pages for tutors on blue and four for parents
 * on mint. Each page is a numbered heading followed by mock app screens, and both sets tell the
 * same course of events: request, payment, lesson log, settlement. The small helpers draw the
 * parts that recur, such as payment choices and the list of settled lessons. The amounts are plain
 * text and are not calculated, so the figures on different pages have to be kept in agreement by
 * hand.
 */
import type { Drawing, Ground } from '../../draw';
import { bubble, member, screen, step } from '../../mocks';
import { button, note, pair, pill, sheet, still, tick, title } from '../../text';
import { arts } from '../arts';

/**
 * The tick, the tint and the outline all follow isOn, so a chosen row can't show only part of its
 * state. The screens list two options and mark just one.
 */
const option = (text: string, isOn: boolean) =>
  `<div class="row gray" style="${isOn ? 'background:#EEFCFA;outline:1.5px solid #14DBBA' : ''}">${tick(isOn)}<b style="font-size:13px">${text}</b></div>`;

/**
 * The price is fixed at 50,000, which matches the lesson used throughout: 400,000 for eight
 * lessons. Changing it also means changing the totals and notes on the pages below.
 */
const session = (count: number, state: string, ground: Ground) =>
  `<div class="row between gray" style="padding:8px 12px"><b style="font-size:13px">${count}회차 수업</b><span class="row"><span class="note">50,000원</span>${pill(state, ground)}</span></div>`;

/**
 * Lists four lessons and marks the first ones, up to done, as settled. With 2, lessons 1 and 2 are
 * mint and 3 and 4 grey, which fits the total of 100,000 written above the list on the tutors'
 * last page. The parents' last page passes 1. Zero leaves all four pending, and 4 or more settles
 * them all.
 */
const sessions = (done: number) =>
  [1, 2, 3, 4]
    .map((count) =>
      count <= done ? session(count, '정산 완료', 'mint') : session(count, '정산 예정', 'gray'),
    )
    .join('');

/**
 * Small blue heading between screens. Only the first tutor page needs it, as it stacks three
 * screens in one picture and is therefore 1281 high.
 */
const caption = (text: string) =>
  `<b style="margin:8px 2px 0;font-size:14px;color:#0082E0">${text}</b>`;

/** How a lesson with safe payment goes, step by step, for tutors and for parents. */
export const paymentSteps: Record<string, Drawing> = {
  escrow_payment_guide1: sheet(
    [327, 1281],
    'blue',
    [
      step(1, '안심결제로 수업을 구해요', '안심결제도 가능한 선생님이 되어주세요'),
      caption('결제방식을 바꿔요'),
      screen(
        '수업료 결제방식',
        `${still(arts.safePayment, 110, 'align-self:center')}${option('직접결제만 가능', false)}${option('안심결제도 가능', true)}${note('직접결제 수업도 그대로 구할 수 있어요')}`,
      ),
      caption('안심결제 공고에 제안해요'),
      screen(
        '과외 모집공고',
        `${member('mom', '중2 학부모님', '영어 · 서울 강남구', [], 52)}${pair('수업 방식', '대면과외')}${pair('요일', '화, 목')}${pair('수업료', '월 8회 400,000원')}${pair('결제방식', '벨모과외로 안심결제')}<div class="gray">${note('주 2회, 내신을 차근차근 봐주실 선생님을 찾아요.', 13)}</div><div class="fill"></div>${button('과외 제안하기')}`,
      ),
      caption('상담하며 첫 수업일을 정해요'),
      screen(
        '중2 학부모님',
        `${bubble('안녕하세요, 제안 보고 연락드려요.\n다음 주부터 가능할까요?')}${bubble('네! 화요일과 목요일 저녁 7시가 좋아요.', true)}${bubble('좋아요. 첫 수업은 화요일에 만나요.')}${bubble('안심결제로 수업료 요청드릴게요.', true)}`,
      ),
    ].join(''),
  ),
  escrow_payment_guide2: sheet(
    [327, 683],
    'blue',
    step(2, '정산계좌를 등록해요', '수업료를 받을 계좌를 한 번만 등록하면 돼요') +
      screen(
        '정산계좌 등록',
        `${still(arts.checkDeposit, 120, 'align-self:center;margin:12px')}${pair('예금주', '김하늘')}<div class="line"></div>${pair('은행', '카카오뱅크')}<div class="line"></div>${pair('계좌번호', '3333-00-1234567')}
        <div class="gray">${note('처음 한 번, 토스페이먼츠 본인인증이 필요해요. 알림톡을 받으면 인증을 진행해주세요.', 13)}</div><div class="fill"></div>${button('계좌 등록하기')}`,
      ),
  ),
  escrow_payment_guide3: sheet(
    [327, 693],
    'blue',
    step(3, '수업료 결제를 요청해요', '수업정보를 적으면 학부모님께 요청이 전달돼요') +
      screen(
        '결제 요청',
        `${still(arts.send, 110, 'align-self:center;margin:10px')}${pair('과외 유형', '정규과외')}<div class="line"></div>${pair('수업 과목', '중등 영어')}<div class="line"></div>${pair('수업료', '8회 | 400,000원')}<div class="line"></div>${pair('수업 시작일', '첫 수업일')}
        <div class="gray">${note('학부모님이 결제하면 수업료는 안전하게 보관되고, 선생님께 알려드려요.', 13)}</div><div class="fill"></div>${button('결제 요청하기')}`,
      ),
  ),
  escrow_payment_guide4: sheet(
    [327, 733],
    'blue',
    step(4, '수업 후 수업일지를 써요', '학부모님이 수업일지를 확인하면 정산이 시작돼요') +
      screen(
        '수업일지',
        `${still(arts.requestWrite, 110, 'align-self:center;margin:10px')}<b style="font-size:13px">오늘 배운 내용</b><div class="gray">${note('관계대명사 that과 what의 차이를 정리하고 예문 열 개를 함께 만들었어요.', 13)}</div><b style="font-size:13px">숙제</b><div class="gray">${note('교재 42쪽부터 45쪽까지', 13)}</div>
        <div class="row">${tick()}${note('24시간 동안 답이 없으면 자동으로 확인돼요', 12)}</div><div class="fill"></div>${button('수업일지 보내기')}`,
      ),
  ),
  escrow_payment_guide5: sheet(
    [327, 768],
    'blue',
    step(5, '회차마다 수업료를 받아요', '확인된 수업의 수업료가 등록한 계좌로 들어와요') +
      screen(
        '정산내역',
        `${still(arts.wallet, 120, 'align-self:center;margin:10px')}<div class="col centre tight">${note('정산받은 총 수업료', 13)}${title('*100,000원*', 26, 'blue')}</div>${sessions(2)}<div class="fill"></div><div class="gray">${note('월 8회 400,000원 수업이라면 수업마다 50,000원씩 정산돼요.', 13)}</div>`,
      ),
  ),

  escrow_payment_guide_for_parent1: sheet(
    [327, 628],
    'mint',
    step(1, '안심결제로 상담을 요청해요', '마음에 드는 선생님께 안심결제로 요청해주세요', 'mint') +
      screen(
        '선생님 소개서',
        `${member('tutorWoman', '김하늘 선생님', '영어 · 과외경력 4년', ['안심결제 가능'], 60)}<div class="gray">${note('문법은 이해하기 쉽게, 단어는 매일 조금씩 함께해요.', 13)}</div><b style="font-size:13px">수업료 결제방식</b>${option('선생님에게 직접결제', false)}${option('벨모과외로 안심결제', true)}${still(arts.safePayment, 100, 'align-self:center;margin:auto')}${button('상담 요청하기')}`,
      ),
  ),
  escrow_payment_guide_for_parent2: sheet(
    [327, 540],
    'mint',
    step(2, '수업료를 입금해요', '선생님의 결제 요청을 확인하고 입금해주세요', 'mint') +
      screen(
        '가상계좌 입금',
        `${pair('수업', '중등 영어 8회')}${pair('입금할 금액', '400,000원')}<div class="gray col tight">${note('입금계좌')}<b style="font-size:15px">국민은행 0000-00-000000</b></div><div class="col centre" style="margin:auto">${still(arts.freeSafe, 92)}${note('수업료는 수업 전까지 안전하게 보관돼요.', 13)}</div>${button('입금 완료')}`,
      ),
  ),
  escrow_payment_guide_for_parent3: sheet(
    [327, 639],
    'mint',
    step(3, '수업 후 수업일지를 확인해요', '무엇을 배웠는지 보고 수업 완료를 눌러주세요', 'mint') +
      screen(
        '수업일지',
        `${member('tutorWoman', '김하늘 선생님', '1회차 수업')}<b style="font-size:13px">오늘 배운 내용</b><div class="gray">${note('관계대명사 that과 what의 차이를 정리하고 예문 열 개를 함께 만들었어요.', 13)}</div><b style="font-size:13px">숙제</b><div class="gray">${note('교재 42쪽부터 45쪽까지', 13)}</div>${still(arts.paperCheck, 96, 'align-self:center;margin:auto')}${note('수업이 진행되지 않았다면 바로 알려주세요')}${button('수업일지 확인 완료')}`,
      ),
  ),
  escrow_payment_guide_for_parent4: sheet(
    [327, 667],
    'mint',
    step(4, '수업한 만큼만 정산돼요', '남은 수업료는 벨모과외가 계속 지켜드려요', 'mint') +
      screen(
        '안심결제 수업',
        `${still(arts.safePayment, 120, 'align-self:center;margin:10px')}${sessions(1)}<div class="fill"></div><div class="gray">${note('수업이 중단되면 표준규정에 따라 환불 과정을 도와드려요.', 13)}</div>`,
      ),
  ),
};
