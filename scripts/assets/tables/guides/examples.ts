/*
 * Draws three small example cards for tutor verification and lesson matching. Each is a sheet 285
 * wide holding one card, with a member row and the detail being explained below it. The last one
 * also extends the Drawing that sheet returns.
 */
import type { Drawing } from '../../draw';
import { member } from '../../mocks';
import { card, row, sheet, still, tick, title } from '../../text';
import { arts } from '../arts';

/**
 * One half of a two-part status switch; the lit half is teal and the other grey. Nothing here
 * makes the two exclusive, so the caller passes true for just one.
 */
const state = (text: string, isOn = false) =>
  `<div class="fill" style="padding:9px 0;text-align:center;font-size:13px;font-weight:700;border-radius:9px;${isOn ? 'background:#14DBBA;color:#fff' : 'background:#F0F0F0;color:#808080'}">${text}</div>`;

/**
 * In the last entry densities is written after the spread, so it wins over any value sheet may
 * have set. Its padding of 1 leaves room for the card's 1px outline, which CSS draws outside the
 * box without reserving space.
 */
export const examples: Record<string, Drawing> = {
  tutoring_auth_example: sheet(
    [285, 190],
    'mint',
    card(
      `${member('tutorWoman', '김하늘 선생님', '영어 · 과외경력 4년', [], 48)}<div class="line"></div>
      <div style="display:grid;grid-template-columns:1fr 1fr;gap:8px">${[
        '신원',
        '학력',
        '과외 경력',
        '어학 성적',
      ]
        .map(
          (name) =>
            `<div class="row" style="gap:5px">${still(arts.certified, 26)}<b style="font-size:12px">${name} 인증</b></div>`,
        )
        .join('')}</div>`,
      'flex:1;justify-content:space-between',
    ),
    { padding: 14 },
  ),
  tutoring_auth_example_2: sheet(
    [285, 158.3],
    'mint',
    card(
      `<div class="row gray" style="background:#EEFCFA;padding:8px 10px">${tick()}<b style="font-size:13px">현금영수증 발급가능 선생님만</b></div>
      ${member('tutorWoman', '김하늘 선생님', '영어 · 과외경력 4년', ['현금영수증 발급 가능'], 48)}`,
      'flex:1;justify-content:space-between',
    ),
    { padding: 14 },
  ),
  member_pass_popup_1: {
    ...sheet(
      [285, 180],
      'white',
      card(
        `${member('mom', '중2 학부모님', '영어 · 서울 강남구', [], 40)}${row(state('상담중') + state('과외성사', true), '')}
        <div class="line"></div>${row(still(arts.trophyUp, 34) + title('성사등록하면 *멤버십 점수*가 올라가요', 13))}`,
        'flex:1;justify-content:space-between;box-shadow:none;outline:1px solid #E0E0E0',
      ),
      { padding: 1 },
    ),
    densities: [1, 2, 3],
  },
};
