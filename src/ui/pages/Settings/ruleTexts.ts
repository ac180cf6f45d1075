/*
 * Holds the text of the standard rules page as data: sections with an optional title, each with
 * paragraphs that may carry a picture or a link. RuleSections draws them in the order of the
 * array, so wording and order can change here without touching the layout.
 */
import { AppAssets } from '@/theme/assets';

const {
  std_rule_popup_01,
  std_rule_popup_02,
  std_rule_popup_03,
  std_rule_popup_04,
  std_rule_popup_05,
} = AppAssets.images.large_images;

interface Paragraph {
  /**
   * Also serves as the React key, so it must differ from the other texts of its section.
   */
  text: string;
  /** The part of the text that counts. */
  strong: string;
  /**
   * The ratio is width over height and sets the height of a picture drawn at full width: with 375
   * / 186, a width of 375 gives a height of 186, and 750 gives 372. It has to follow the
   * proportions of the image.
   */
  picture?: { source: typeof std_rule_popup_01; ratio: number };
  /** The rules themselves are a press away. */
  hasLink?: boolean;
}

interface RuleSection {
  /**
   * Left out for the introduction, which then starts without a heading.
   */
  title?: string;
  paragraphs: Paragraph[];
}

export const ruleSections: RuleSection[] = [
  {
    paragraphs: [
      {
        text: '2023년 10월부터 벨모과외 표준규정이 과외에 대한 더 명확한 기준과 안내를 드리고 있어요. 모든 회원님의 필수 동의가 필요합니다.',
        strong: '모든 회원님의 필수 동의',
      },
    ],
  },
  {
    title: '1) 벨모과외 표준규정은 무엇인가요?',
    paragraphs: [
      {
        text: '수업을 시작하기 전에 미리 정해두지 않은 일로 생기는 분쟁을 예방하고, 생긴 분쟁은 해결을 돕는 가이드예요.',
        strong: '해결을 돕는 가이드',
        picture: { source: std_rule_popup_01, ratio: 375 / 186 },
      },
    ],
  },
  {
    title: '2) 어떻게 만들어졌나요?',
    paragraphs: [
      {
        text: '수많은 분쟁 사례를 모으고, 활동 중인 선생님과 학부모님의 자문을 받아 5가지 항목으로 나누었어요.',
        strong: '5가지 항목',
        picture: { source: std_rule_popup_02, ratio: 375 / 182 },
      },
      {
        text: '사례마다 선생님과 학생/학부모님 모두에게 가장 균형 잡힌 지점을 찾았고, 관련 법률과 기관의 기준에 맞는지 확인했어요.',
        strong: '모두에게 가장 균형 잡힌 지점',
        picture: { source: std_rule_popup_03, ratio: 375 / 392 },
      },
      {
        text: '새로 가입한 회원님과 기존 회원님 모두 동의가 필요하고, 동의한 뒤에 연결되는 모든 과외에서 지켜야 해요.',
        strong: '동의한 뒤에 연결되는 모든 과외',
        picture: { source: std_rule_popup_04, ratio: 375 / 86 },
      },
    ],
  },
  {
    title: '3) 회원 간 합의가 더 중요해요',
    paragraphs: [
      {
        text: '표준규정은 5가지 항목과 분쟁 해결 방법까지 모두 6개 부분으로 이루어져 있어요. 자세한 내용은 아래에서 확인하실 수 있어요.',
        strong: '6개 부분',
        hasLink: true,
      },
      {
        text: '두 분이 따로 쓴 계약서나 그에 준하는 합의가 있다면 표준규정보다 먼저 적용돼요.',
        strong: '표준규정보다 먼저 적용',
        picture: { source: std_rule_popup_05, ratio: 375 / 160 },
      },
    ],
  },
  {
    title: '4) 과외 서비스 이용을 위해 꼭 필요해요',
    paragraphs: [
      {
        text: '표준규정은 이용약관의 필수 항목이에요. 동의를 원하지 않으시면 서비스를 탈퇴하실 수 있어요.',
        strong: '이용약관의 필수 항목',
      },
    ],
  },
];
