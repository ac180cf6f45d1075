/** What a name card is for tutors of its level. */
interface CardTexts {
  /**
   * The key for `getTextWithSection`, which takes the first match, so each level may stand in the
   * list once.
   */
  level: number;
  section1_subTitle: string;
  section1_title: string;
  section1_description: string;
  designPreviewDescription: string;
  designPreviewDescription2: string;
  section2_description: string;
  section2_description2: string;
  section2_description3: string;
  section3_description: string;
}

/** Why not everybody may order, and who may. */
export const reasons =
  '명함을 신청하신 선생님이 많아 배송까지 오래 기다리시거나, 더 이상 벨모과외를 이용하지 않는 선생님께 명함이 전달되는 문제가 있었습니다.';
/**
 * Kept apart because `tellCondition` marks this phrase inside `condition`. Both use the same
 * constant, so the phrase to mark and the text around it cannot drift apart.
 */
export const activeTutors = '10만점 이상의 누적 멤버십 점수를 적립한 선생님';
export const condition = `그래서 [멤버십 레벨4 이상이면서 최근 3개월 내 ${activeTutors}]께만 명함을 제작해드리고 있습니다.`;
/**
 * Joined only to the section text below; the dialog in `tellCondition` has its own wording of
 * this, so a changed rule has to be written in both.
 */
const later =
  '현재 신청이 어려우신 선생님도, 추후 명함 신청 시점을 기준으로 최근 3개월 간 10만점을 적립하시면 바로 신청하실 수 있습니다.';

/**
 * Ends without a closing promise, because level 4 puts its remark on the six months in between.
 */
const making =
  '모든 명함은 한 장 한 장 직접 디자인하고 검수하기 때문에 제작에 시간이 걸리며, 한 번에 많은 수량을 만들 수 없습니다.';

/**
 * Spread first in each entry, so that a field written after it wins: level 4 replaces
 * `section3_description` in this way.
 */
const common = {
  designPreviewDescription2: '또한, 명함의 가독성을 높이기 위해 레이아웃을 세심하게 구성했어요.',
  section2_description2:
    '그러면서 명함 신청 시점을 기준으로 최근 3개월 내 최소 10만점 이상의 누적 멤버십 점수를 적립하신 선생님',
  section2_description3: `${reasons} ${condition}\n\n${later}`,
  section3_description: `${making} 최대한 빠르게 보내드릴게요.`,
};

/**
 * `next` follows the last sentence directly, so it has to bring its own leading space. It is empty
 * for level 6, which has no later card to announce.
 */
const introduce = (name: string, points: string, next: string) =>
  `‘벨모과외 ${name} 선생님 명함’은 멤버십 점수 ${points}을 달성하신 선생님만 받으실 수 있는 특별한 명함이에요. 명함 200장을 제작하여 선생님의 댁으로 보내드려요.${next}`;

/**
 * `colour` stands right before the word for colour, so it must be a Korean phrase that can modify
 * a noun.
 */
const preview = (name: string, share: string, colour: string) =>
  `선생님의 정보와 함께 ‘벨모과외 상위 ${share} 선생님’, ‘${name}’ 문구가 들어가요. ‘${name}’ 문구는 ${colour} 색으로 인쇄해요.`;

const texts: CardTexts[] = [
  {
    ...common,
    level: 4,
    section1_subTitle: 'Premium Class 선생님 명함',
    section1_title: '멤버십 레벨4 선생님께 드립니다',
    section1_description: introduce(
      'Premium Class',
      '50만점',
      ' 레벨5를 달성하시면, 그리고 레벨6을 달성하시면 그 레벨의 새 명함을 다시 신청하실 수 있어요.',
    ),
    designPreviewDescription: preview(
      'Premium Class',
      '2%',
      '선물 상자만 보아도 설레는 명품 주얼리 브랜드를 떠올리게 하는',
    ),
    section2_description: '멤버십 점수 50만점 이상(멤버십 레벨4)',
    section3_description: `${making} 6개월은 가장 오래 걸리는 경우이며, 최대한 빠르게 보내드릴게요.`,
  },
  {
    ...common,
    level: 5,
    section1_subTitle: 'Prestige Class 선생님 명함',
    section1_title: '멤버십 레벨5 선생님께 드립니다',
    section1_description: introduce(
      'Prestige Class',
      '200만점',
      ' 레벨6을 달성하시면 레벨6의 새 명함을 다시 신청하실 수 있어요.',
    ),
    designPreviewDescription: preview(
      'Prestige Class',
      '0.2%',
      '오랜 역사를 지닌 명품 주얼리 브랜드의 상징과도 같은',
    ),
    section2_description: '멤버십 점수 200만점 이상(멤버십 레벨5)',
  },
  {
    ...common,
    level: 6,
    section1_subTitle: 'Supreme Class 선생님 명함',
    section1_title: '멤버십 레벨6 선생님께 드립니다',
    section1_description: introduce('Supreme Class', '1,000만점', ''),
    designPreviewDescription: preview(
      'Supreme Class',
      '0.02%',
      '누구나 선망하는 명품 패션 하우스를 떠올리게 하는',
    ),
    section2_description: '멤버십 점수 1,000만점 이상(멤버십 레벨6)',
  },
];

/**
 * Matches the level exactly: 3 or `undefined` gives `undefined`, and callers have to cope with
 * that. `cardLooks` differs, as it falls back to the pictures of the highest level.
 */
export const getTextWithSection = (level: number | undefined) =>
  texts.find((one) => one.level === level);
