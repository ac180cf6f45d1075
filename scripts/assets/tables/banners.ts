import { type Drawing, type Ground } from '../draw';
import { poster } from '../text';

const partner = (ground: Ground, title: string, lead: string, motif: string) =>
  poster(345, 241, { ground, title, lead, motifs: [`${motif} 64 60 58`] });
const detail = (ground: Ground, title: string, lead: string, motif: string) =>
  poster(375, 240, { ground, title, lead, motifs: [`${motif} 64 60 58`] });
const plain = (width: number, height: number, ground: Ground, title = '', motif?: string) =>
  poster(width, height, { ground, title, motifs: motif ? [`${motif} 60 56 60`] : [] });

export const banners: Record<string, Drawing> = {
  banner_2000: partner('orange', '국어 문제은행', '2000', 'scroll'),
  banner_vudu: partner('purple', '수학 문제은행', '부두', 'abacus'),
  banner_vocagarden: partner('mint', '영단어 시험지', '보카가든', 'seedling'),
  banner_labnote: partner('blue', '과학 문제은행', '랩노트', 'test-tube'),
  banner_mocking: partner('pink', '모의고사', '모킹', 'stopwatch'),
  banner_resume_help: partner('yellow', '자기소개서 컨설팅', '이력서 도우미', 'memo'),
  banner_voicecoach: partner('orange', '목소리 수업', '보이스코치', 'studio-microphone'),
  banner_timeplan: partner('gray', '수업 계획표', '타임플랜', 'spiral-calendar'),
  detail_2000: detail('orange', '국어 문제은행', '2000', 'scroll'),
  detail_vudu: detail('purple', '수학 문제은행', '부두', 'abacus'),
  detail_resume_help: detail('yellow', '자기소개서 컨설팅', '이력서 도우미', 'memo'),
  coupon_background: plain(168, 78, 'blue'),
  coupon_background_light_green: plain(168, 78, 'mint'),
  coupon_background_green: plain(168, 78, 'mint'),
  vudu_price: plain(345, 200, 'purple', '요금제'),
  vudu_img_2: plain(345, 200, 'purple', '캐시 할인', 'coin'),
  vudu_img_3: plain(345, 200, 'purple', '바로 이용', 'laptop'),
  vudu_img_4: plain(345, 200, 'purple', '맞춤 시험지', 'page-facing-up'),
  coupon: plain(168, 118, 'mint', '쿠폰', 'ticket'),
  lessonMatchingRegistration: plain(375, 300, 'mint', '성사등록', 'trophy'),
  lessonMatchingRegistrationBenefit: plain(375, 300, 'blue', '성사등록 혜택', 'wrapped-gift'),
  ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((n) => [`sample_blur${n}`, plain(160, 200, 'gray')])),
  korean_service: plain(345, 260, 'mint', '국문 서비스'),
  english_service: plain(345, 260, 'blue', '영문 서비스'),
  resume_help_step1: plain(345, 200, 'yellow', '1단계', 'memo'),
  resume_help_step2: plain(345, 200, 'yellow', '2단계', 'envelope'),
};
