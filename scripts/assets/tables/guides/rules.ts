/*
 * Draws the pictures that stand between the paragraphs on the standard rules: the agreement
 * between tutor and parent, the five kinds of dispute, how the rules were made, who must accept
 * them, and that a private agreement comes first. Helpers return HTML fragments for a person, a
 * topic or a stage, and each entry arranges them in a sheet 375 wide.
 */
import type { Drawing } from '../../draw';
import { face } from '../../mocks';
import { card, col, note, pill, row, sheet, still, title } from '../../text';

/**
 * The text is broken by hand with "\n", which shows as a line break only because of
 * white-space:pre-line. Five of these share one row, so the labels have to stay very short.
 */
const issue = (motif: string, text: string) =>
  col(
    still(motif, 40) +
      `<b style="font-size:12px;line-height:16px;white-space:pre-line">${text}</b>`,
    'centre fill',
  );

/**
 * Placed between two stages as an item of its own, so a third stage would need another arrow.
 */
const arrow =
  '<div style="text-align:center;font-size:18px;line-height:18px;color:#11B69A;font-weight:800">↓</div>';

/**
 * A card with the motif on the left and the words beside it. The tighter padding helps two stages
 * and an arrow fit under the heading within the height of 392.
 */
const stage = (motif: string, heading: string, text: string) =>
  card(
    row(still(motif, 42) + col(title(heading, 15) + note(text), 'fill tight')),
    'padding:12px 14px',
  );

/**
 * Face with a caption, limited by its type to the two sides of the agreement. The fourth picture
 * calls face directly, because it shows three people without captions.
 */
const party = (who: 'tutorWoman' | 'mom', name: string) =>
  col(face(who, 64) + `<b style="font-size:13px">${name}</b>`, 'centre');

/** The pictures between the paragraphs that introduce the standard rules. */
export const rules: Record<string, Drawing> = {
  std_rule_popup_01: sheet(
    [375, 186],
    'mint',
    row(
      party('tutorWoman', '선생님') +
        col(still('scroll', 72) + pill('벨모과외 표준규정'), 'centre fill') +
        party('mom', '학부모님'),
      'fill',
    ) +
      `<div style="text-align:center">${title('*미리 정해두면* 다툼을 막을 수 있어요', 15)}</div>`,
  ),
  std_rule_popup_02: sheet(
    [375, 182],
    'blue',
    `<div style="text-align:center">${title('자주 생기는 분쟁을 *다섯 가지*로 나눴어요', 15, 'blue')}</div>` +
      card(
        `<div class="row" style="gap:2px;align-items:flex-start">${[
          issue('spiral-calendar', '수업\n일정'),
          issue('stopwatch', '지각\n결석'),
          issue('money-bag', '수업료\n환불'),
          issue('raised-hand-light', '수업\n중단'),
          issue('speech-balloon', '약속과\n예의'),
        ].join('')}</div>`,
        'padding:14px 6px;flex:1;justify-content:center',
      ),
  ),
  std_rule_popup_03: sheet(
    [375, 392],
    'mint',
    `<div class="col centre tight">${still('balance-scale', 84)}${title('선생님과 학부모님 사이,\n*가장 균형 잡힌 기준*을 찾았어요', 17)}</div>
     <div class="fill col middle" style="gap:6px">${[
       stage('card-index-dividers', '실제 분쟁 사례 분석', '양쪽의 입장을 하나하나 살폈어요'),
       arrow,
       stage('bank', '법령과 기관 지침 검토', '규정이 지침에 맞는지 확인했어요'),
     ].join('')}</div>`,
  ),
  std_rule_popup_04: sheet(
    [375, 86],
    'gray',
    row(
      `${(['mom', 'tutorMan', 'dad'] as const).map((who) => face(who, 34)).join('')}${title('신규 회원도, 기존 회원도\n*모두 동의*가 필요해요', 15)}`,
      'fill middle',
    ),
    { padding: 12 },
  ),
  std_rule_popup_05: sheet(
    [375, 160],
    'yellow',
    row(
      [
        card(
          still('handshake', 44) + title('회원 간 합의', 15),
          'flex:1;align-items:center;padding:14px 8px',
        ),
        '<b style="font-size:24px;color:#E06000">›</b>',
        card(
          still('scroll', 44) + title('표준규정', 15),
          'flex:1;align-items:center;padding:14px 8px',
        ),
      ].join(''),
      'fill',
    ) +
      `<div style="text-align:center">${note('두 분이 따로 약속하셨다면 그 약속이 먼저예요')}</div>`,
  ),
};
