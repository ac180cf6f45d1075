/*
 * Builds the body of the guide to interview articles, which BenefitItemView hands to the detail
 * page as a finished element. The member's level reaches only the headline with the percentage;
 * the sample articles, pictures and notes are the same for everyone. The longer texts go through
 * unbrokenOnAndroid on their way to the shared parts, which draw the strings as they get them.
 */
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { WidePicture } from '@/ui/components/guides/parts';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';

import { Band, FewTutors, GuideTitle, Notes, Paragraph, Part } from './parts';
import { unbrokenOnAndroid } from './unbrokenOnAndroid';

const { interview1, interview2 } = AppAssets.images.membership;

/**
 * Both samples set this question between their opening and their answer, so it stands here once.
 */
const question = 'Q. 수업을 준비할 때 가장 중요하게 생각하는 것은 무엇인가요?';
/**
 * Each `opening` begins with a space because it follows the underlined `tutor` in the same run of
 * text; without it the name and the sentence would stick together. The titles are used as keys, so
 * no two may be equal.
 */
const samples = [
  {
    title: '“학생이 스스로 묻는 수업을 만듭니다”',
    writer: '정다은 기자',
    tutor: '벨모과외 인기 선생님 ‘하늘쌤’ 김하늘',
    opening: ' 선생님의 영어 수업은 늘 학생의 질문으로 시작한다.',
    answer: 'A. 답을 알려주기 전에 학생이 무엇을 궁금해하는지부터 적어봅니다.',
  },
  {
    title: '“틀린 문제가 가장 좋은 교과서예요”',
    writer: '한지우 기자',
    tutor: '벨모과외 인기 선생님 ‘바다쌤’ 이바다',
    opening: ' 선생님의 가방에는 교재보다 오답 노트가 더 많다.',
    answer: 'A. 지난 시간에 틀린 문제를 제가 먼저 다시 풀어보는 일입니다.',
  },
];

interface SampleProps {
  /**
   * Counted from 1, as the caller adds one to the array position: the first sample is marked 기사
   * 예시1.
   */
  index: number;
  /**
   * Derived from the array, so a field added to the samples is known here at once.
   */
  sample: (typeof samples)[number];
}

/**
 * The tutor's name is a Text inside a Text, so it flows on into the article while only the name is
 * underlined. The double line breaks leave an empty line before and after the question.
 */
const NewsSample = ({ index, sample }: SampleProps) => (
  <Column style={styles.sample}>
    <Label
      title={`기사 예시${index}`}
      color={Color.Grayscale_6}
      fontColor={Color.White}
      style={styles.badge}
    />
    <Text style={styles.title}>{unbrokenOnAndroid(sample.title)}</Text>
    <Text style={styles.writer}>{sample.writer}</Text>
    <Text style={styles.text}>
      <Text style={styles.tutor}>{unbrokenOnAndroid(sample.tutor)}</Text>
      {unbrokenOnAndroid(`${sample.opening}\n\n${question}\n\n${sample.answer}`)}
    </Text>
  </Column>
);

/** How the best tutors are made known by articles about them. */
export const BenefitNewsInterviewContents = ({ level }: { level: number }) => (
  <Column style={styles.page}>
    <WidePicture source={interview1} ratio={1.041} />
    <Part>
      <FewTutors level={level} />
      <Paragraph>
        {unbrokenOnAndroid(
          '지난 10년 동안 벨모과외는 대한민국을 대표하는 과외 플랫폼으로 성장했습니다. 그 안에서 가장 높은 레벨에 오르신 선생님은 전국구 스타강사로 불리시기에 충분합니다. 스타강사 브랜딩 캠페인은 그런 선생님을 더욱 빛나게 해드리기 위해 시작되었습니다.',
        )}
      </Paragraph>
    </Part>
    <Band />
    <Part>
      <GuideTitle>
        {unbrokenOnAndroid('대형 포털에서 선생님의 심층 인터뷰 기사를 읽을 수 있어요')}
      </GuideTitle>
      <WidePicture source={interview2} ratio={1.502} />
      <Paragraph>
        {unbrokenOnAndroid(
          '선생님과 심층 인터뷰를 진행한 뒤, 선생님의 강의력과 전문성을 알리는 기획 기사를 발행해드려요. 발행된 기사는 포털에서 선생님의 닉네임을 검색하면 찾아볼 수 있습니다.',
        )}
      </Paragraph>
      {samples.map((sample, index) => (
        <NewsSample key={sample.title} index={index + 1} sample={sample} />
      ))}
      <Notes>
        {[
          '캠페인에 함께하실 선생님은 별도의 신청 없이, 담당부서에서 멤버십 레벨 등을 종합적으로 검토하여 선정합니다.',
          '매월 레벨6 선생님 한 분을 선정하여 개별적으로 연락드립니다.',
          '기사의 형식은 언론사에 따라 매월 달라질 수 있습니다.',
        ].map(unbrokenOnAndroid)}
      </Notes>
    </Part>
  </Column>
);

/**
 * `as const` keeps 'underline' a literal type; widened to a plain string, it would not fit the
 * type of a text style.
 */
const styles = {
  page: Style({ pb: 52 }),
  sample: Style({ p: 16, g: 8, r: Radius.md, bgColor: Color.Grayscale_1 }),
  badge: Style({ self: 'start' }),
  title: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  writer: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
  tutor: { color: Color.Grayscale_9, textDecorationLine: 'underline' },
} as const;
