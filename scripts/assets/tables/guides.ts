/*
 * Makes simple poster pictures for the guides and examples: a ground, a short title and one motif.
 * Each entry gives only its size and words, and card fills in the rest. Many keys and sizes are
 * the same as in the detailed drawings of the guides folder, so a size changed in one place should
 * be compared with the other.
 */
import { type Drawing, type Ground } from '../draw';
import { poster } from '../text';

/**
 * The motif always gets the same placement numbers, so entries choose only its name; leaving it
 * out gives the shield.
 */
const card = (width: number, height: number, ground: Ground, title: string, motif = 'shield') =>
  poster(width, height, { ground, title, motifs: [`${motif} 64 62 50`] });

/**
 * The last entry names no motif and so shows the shield.
 */
export const examples: Record<string, Drawing> = {
  tutoring_auth_example: card(285, 190, 'mint', '인증마크', 'rosette'),
  tutoring_auth_example_2: card(285, 158, 'mint', '현금영수증', 'receipt'),
  member_pass_popup_1: card(285, 180, 'mint', '과외성사'),
};

const S = 'shield';
/**
 * The numbered series take their heights from arrays, and the position gives both the key and the
 * caption: 683 is second, so it becomes escrow_payment_guide2. Append new heights at the end,
 * because inserting one in the middle renumbers every later picture.
 */
export const guides: Record<string, Drawing> = {
  std_rule_popup_01: card(375, 186, 'mint', '표준규정', 'scroll'),
  std_rule_popup_02: card(375, 182, 'blue', '다섯 가지', 'card-index-dividers'),
  std_rule_popup_03: card(375, 392, 'mint', '균형점', 'balance-scale'),
  std_rule_popup_04: card(375, 86, 'gray', '모든 회원', 'busts-in-silhouette'),
  std_rule_popup_05: card(375, 160, 'yellow', '합의 우선', 'handshake'),
  escrow_payment_detail_main_for_parent: card(375, 506, 'blue', '안심결제', S),
  escrow_payment_detail_main: card(375, 406, 'blue', '안심결제', S),
  escrow_payment_detail_main2: card(375, 406, 'mint', '안심결제', S),
  escrow_payment_detail_main3: card(375, 406, 'purple', '안심결제', S),
  escrow_payment_review_card: card(279, 218, 'gray', '장기 지속 후기', 'star'),
  long_lesson_level_sample: card(304, 108, 'gray', '장기지속경향', 'star'),
  escrow_payment_detail_graph: card(327, 240, 'gray', '회차별 정산', 'bar-chart'),
  ...Object.fromEntries([1281, 683, 693, 733, 768].map((h, i) => [`escrow_payment_guide${i + 1}`, card(327, h, 'blue', `${i + 1}단계`, S)])),
  ...Object.fromEntries([628, 540, 639, 667].map((h, i) => [`escrow_payment_guide_for_parent${i + 1}`, card(327, h, 'mint', `${i + 1}단계`, S)])),
  escrow_payment_detail_tutor_profile: card(279, 271, 'gray', '선생님 소개서', 'identification-card'),
  safe_gradient: card(300, 300, 'blue', ''),
  cash_receipt_to_tutor: card(345, 240, 'gray', '현금영수증', 'receipt'),
  cash_receipt_tutor_to_tutee: card(345, 240, 'gray', '현금영수증', 'receipt'),
  ...Object.fromEntries([390, 516, 542, 239, 560, 560].map((h, i) => [`cashReceiptTutorGuide${i + 1}`, card(345, h, 'purple', `현금영수증 ${i + 1}`, 'receipt')])),
  escrow_payment_toss_auth_guide: card(345, 350, 'blue', '본인인증', 'mobile-phone'),
  secure_tutoring_place_main: card(375, 375, 'mint', '안전한 과외장소', 'world-map'),
};
