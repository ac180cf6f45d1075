/*
 * Draws the pictures that explain cash receipts: who issues one to whom, what a tutor gains by
 * offering them, and how to get certified. The first two show a receipt passing between two
 * people, and the six guide pages put a heading above a mock app screen or a card. Shared strings
 * keep the same filter row and badge text on the pages that repeat them. All helpers return HTML
 * strings, and only sheet turns these into a Drawing.
 */
import type { Drawing } from '../../draw';
import { bubble, face, member, screen, step } from '../../mocks';
import { button, card, col, note, pair, pill, row, sheet, still, tick, title } from '../../text';
import { arts } from '../arts';
import { appIcon } from '../logo';

/**
 * Heading block for the first three guide pages, which present benefits. The last three use step
 * instead and count from 1 again, so cashReceiptTutorGuide4 shows step 1.
 */
const chance = (count: number, heading: string, lead: string) =>
  `<div class="col tight">${row(pill(`기회 ${count}`, 'purple'))}${title(heading, 19, 'purple')}${note(lead, 13)}</div>`;

/**
 * A finished string rather than a function, because it looks the same on the search page and on
 * the final page, where the tutor is shown to appear under this very filter.
 */
const filter = `<div class="row gray" style="background:#EEFCFA">${tick()}<b style="font-size:13px">현금영수증 발급가능 선생님만</b></div>`;
/**
 * Used both as a badge on the member rows and as the bold line in the profile on the second page,
 * so the wording is changed here once.
 */
const mark = '현금영수증 발급 가능';

/**
 * Reads from left to right: giver, receipt with the arrow, receiver. Both ends are markup that is
 * already drawn, and swapping the arguments reverses who issues the receipt. The first picture
 * goes from the service to the tutor for the usage fee, the second from the tutor to the parent
 * for the lesson fee.
 */
const issued = (from: string, to: string, what: string) =>
  row(
    from +
      col(
        still('receipt', 54) +
          `<b style="font-size:13px">${what}</b><b style="color:#5431E4;line-height:14px">→</b>`,
        'centre fill tight',
      ) +
      to,
    'fill',
  );
/**
 * Takes drawn art instead of a name, so that an app icon and a face can stand in the same place.
 * Callers draw both at 56 to keep the two sides level.
 */
const person = (art: string, name: string) =>
  col(`${art}<b style="font-size:13px">${name}</b>`, 'centre');

/**
 * All sheets are 345 wide and only the heights differ, each chosen for its content: 239 for a
 * single card, 560 for a full screen. Longer text therefore needs a look at the height as well. In
 * the chat on the third page, the bubbles given true are the tutor's replies, and the parent's
 * come in a row with a face.
 */
export const cashReceipt: Record<string, Drawing> = {
  cash_receipt_to_tutor: sheet(
    [345, 240],
    'purple',
    title('벨모과외 이용요금,\n*선생님께 현금영수증*을 드려요', 17, 'purple') +
      card(
        issued(
          person(still(appIcon, 56), '벨모과외'),
          person(face('tutorMan', 56), '선생님'),
          '이용요금',
        ),
        'flex:1',
      ),
  ),
  cash_receipt_tutor_to_tutee: sheet(
    [345, 240],
    'purple',
    title('수업료 현금영수증은\n*선생님이 학부모님께* 발급해요', 17, 'purple') +
      card(
        issued(
          person(face('tutorMan', 56), '선생님'),
          person(face('mom', 56), '학부모님'),
          '수업료',
        ),
        'flex:1',
      ),
  ),
  cashReceiptTutorGuide1: sheet(
    [345, 390],
    'purple',
    chance(1, '*필터 검색*에 내가 나와요', '현금영수증을 원하는 학부모님이 바로 찾을 수 있어요') +
      screen(
        '선생님 찾기',
        `${filter}${member('tutorWoman', '김하늘 선생님', '영어 · 과외경력 4년', [mark])}<div class="line"></div>${member('tutorMan', '이도윤 선생님', '수학 · 과외경력 6년', [mark])}`,
      ),
  ),
  cashReceiptTutorGuide2: sheet(
    [345, 516],
    'purple',
    chance(2, '소개서에 *인증마크*가 붙어요', '확인된 선생님이라는 믿음을 줄 수 있어요') +
      screen(
        '선생님 소개서',
        `<div class="col centre" style="padding:6px 0">${face('tutorWoman', 88)}<b style="font-size:17px">김하늘 선생님</b>${note('영어 · 과외경력 4년', 13)}</div>
        <div class="row" style="padding:12px;border-radius:12px;background:#F8F1FF;outline:1.5px solid #BA9AFF">${still(arts.tax, 44)}${col(`<b style="font-size:14px">${mark}</b>${note('사업자등록증 인증 완료')}`, 'tight')}</div><div class="gray">${note('문법은 이해하기 쉽게, 단어는 매일 조금씩 함께해요.', 13)}</div>`,
      ),
  ),
  cashReceiptTutorGuide3: sheet(
    [345, 542],
    'purple',
    chance(3, '*더 많은 문의*를 받아요', '소득공제를 챙기는 학부모님께 먼저 선택받아요') +
      screen(
        '중2 학부모님',
        `${row(face('mom', 40) + bubble('선생님, 현금영수증도 발급되나요?'))}${bubble('네, 수업료를 받는 날 바로 발급해드려요!', true)}${row(face('mom', 40) + bubble('그럼 다음 주부터 시작하고 싶어요.'))}${bubble('좋아요. 첫 수업 시간을 정해볼까요?', true)}<div class="fill"></div>${still(arts.highfive, 110, 'align-self:center')}`,
      ),
  ),
  cashReceiptTutorGuide4: sheet(
    [345, 239],
    'purple',
    step(1, '사업자등록을 해주세요', '홈택스나 가까운 세무서에서 신청할 수 있어요', 'purple') +
      card(
        row(
          still('office-building', 72) +
            col(
              `<b style="font-size:14px">준비물</b>${note('신분증과 사업장 주소\n업종은 교육 서비스업에서 골라주세요', 13)}`,
              'fill tight',
            ),
        ),
        'flex:1;justify-content:center',
      ),
  ),
  cashReceiptTutorGuide5: sheet(
    [345, 560],
    'purple',
    step(2, '사업자등록증을 올려주세요', '인증 관리에서 사진 한 장이면 끝나요', 'purple') +
      screen(
        '사업자등록증 인증',
        `<div class="card col centre" style="align-self:center;width:190px;padding:18px;gap:9px;border-radius:6px"><b style="font-size:15px">사업자등록증</b><div style="width:100%" class="col">${pair('상호', '하늘영어')}${pair('성명', '김하늘')}${pair('업태', '교육 서비스')}</div><div class="round row middle" style="align-self:flex-end;width:40px;height:40px;border:2.5px solid #FF3A1E;color:#FF3A1E;font-weight:800;font-size:11px;transform:rotate(-12deg)">확인</div></div>
        <div class="row gray">${tick()}${note('글자가 모두 보이게 찍어주세요', 13)}</div><div class="row gray">${tick()}${note('주민등록번호 뒷자리는 가려주세요', 13)}</div><div class="fill"></div>${button('서류 제출하기')}`,
      ),
  ),
  cashReceiptTutorGuide6: sheet(
    [345, 560],
    'purple',
    step(3, '확인이 끝나면 바로 노출돼요', '승인되면 알림으로 알려드려요', 'purple') +
      screen(
        '인증 관리',
        `<div class="col centre" style="padding:14px 0">${still(arts.certified, 130)}${title('현금영수증 발급 가능한\n*선생님이 되었어요!*', 18, 'purple')}</div>${filter}${member('tutorWoman', '김하늘 선생님', '영어 · 과외경력 4년', [mark])}<div class="fill"></div>`,
      ),
  ),
};
