/*
 * Explains the search for places and the two ways in which members can add to it. The text is
 * fixed: the page loads nothing and holds no state. The two ways come from a list and are drawn as
 * cards, while the rest is written out in the page between headings and lines.
 */
import type { ReactNode } from 'react';

import { Color, Layout, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Divider } from '@/ui/components/labels/Divider';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';

interface CardProps {
  /**
   * A ready element rather than a name, because one card uses a vector icon and the other a
   * picture.
   */
  icon: ReactNode;
  title: string;
  text: string;
  /**
   * The steps that lead to the feature, set apart in a box of their own below the text.
   */
  way: string;
}

/**
 * Built once when the module loads and shared by each render, which works because the elements
 * depend on no state or props. The title is the key of the card and must stay unique. The steps
 * name tabs and buttons of other pages, so they need a change when those are renamed.
 */
const ways: CardProps[] = [
  {
    icon: <VectorIcon name="chatbubble-ellipses" size={40} color={Color.VelmosOrange} />,
    title: '리뷰 남기기',
    text: '만약 다녀오신 과외 장소가 있다면, 리뷰를 남겨주세요!',
    way: '경로 : 과외장소 클릭 > 리뷰 탭 > 리뷰 작성 버튼 클릭',
  },
  {
    icon: <SizedImage source={AppAssets.images.illustration.Loudspeaker_Purple} size={40} />,
    title: '제보 하기',
    text: '만약 장소 정보를 추가하고 싶으시거나, 수정이 필요한 정보가 있다면 벨모과외에 제보해주세요!',
    way: '경로 : 과외장소 클릭 > 우측 상단 더보기 버튼 >\n제보하기 버튼 클릭',
  },
];

/**
 * The icon and the two texts share a row; the steps lie outside it and so take the full width of
 * the card.
 */
const WayCard = ({ icon, title, text, way }: CardProps) => (
  <Column style={styles.card}>
    <Row style={styles.head}>
      {icon}
      <Column style={styles.texts}>
        <Text style={styles.name}>{title}</Text>
        <Text style={styles.text}>{text}</Text>
      </Column>
    </Row>
    <Text style={styles.way}>{way}</Text>
  </Column>
);

/**
 * Takes plain text alone, as children is typed as a string. The role and level let a screen reader
 * announce it as a second-level heading, which the text style by itself would not do.
 */
const Heading = ({ icon, children }: { icon: GlyphName; children: string }) => (
  <Column style={styles.heading}>
    <VectorIcon name={icon} size={40} color={Color.ZuzodiRizuz} />
    <Text role="heading" aria-level={2} style={styles.title}>
      {children}
    </Text>
  </Column>
);

const Line = () => <Divider width="100%" color={Color.Grayscale_2} />;

/** What the map of safe places is, and how members make it better. */
export default function SafeTutoringPlaceGuidePage() {
  // The sentence with "<" and ">" is a string in braces, since JSX would read a bare "<" as the
  // start of a tag.
  return (
    <PageView title="안전한 과외장소 찾기" style={Layout.noPadding}>
      <ScrollView contentContainerStyle={styles.content}>
        <Heading icon="help-circle-outline">안전한 과외장소 찾기란</Heading>
        <Text style={styles.text}>
          벨모과외는 2023년 6월 안전한 과외 로드맵을 발표한 뒤 본인인증을 강화하고, 무료 안심번호를
          제공하고, 과외 장소에 관한 헌법소원을 진행하고 있습니다. 안전한 과외장소 찾기는 그 노력을
          잇는 새로운 기능입니다.
        </Text>
        <Text style={styles.text}>
          스터디카페, 카페, 모임 공간처럼 수업하기 좋은 전국의 안전한 공공장소와 자세한 정보를
          한눈에 확인하실 수 있으며, 벨모과외 팀이 장소와 정보를 계속 더해가고 있습니다.
        </Text>
        <Line />
        <Heading icon="map">안전한 과외 장소 찾기 기능은 여러분과 함께 더 좋아집니다!</Heading>
        <Text style={styles.text}>
          {'회원분들께서도 아래 방법을 통해 <안전한 과외 장소 찾기> 기능에 기여하실 수 있습니다.'}
        </Text>
        {ways.map((way) => (
          <WayCard key={way.title} {...way} />
        ))}
        <Text style={styles.text}>
          많은 리뷰와 제보가 모두가 믿을 수 있는 과외 환경을 만드는 데 도움이 됩니다. 많은 참여
          부탁드립니다.
        </Text>
        <Line />
        <Text style={styles.text}>
          벨모과외는 앞으로도 더 나은 교육 환경을 만들기 위해 노력하겠습니다. 감사합니다.
        </Text>
      </ScrollView>
    </PageView>
  );
}

/**
 * The larger bottom padding leaves room below the last text when scrolled to the end.
 */
const styles = {
  content: Style({ px: 16, pt: 24, pb: 50, g: 20 }),
  heading: Style({ item: 'start', g: 8 }),
  title: Style({ t: 'h2-b', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  card: Style({ p: 16, g: 12, r: Radius.lg, bgColor: Color.Grayscale_1 }),
  head: Style({ item: 'start', g: 12 }),
  texts: [Layout.fit, Style({ g: 4 })],
  name: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  way: Style({
    t: 'c1-r',
    p: 10,
    r: Radius.md,
    tx: 'center',
    bgColor: Color.White,
    tColor: Color.Grayscale_6,
  }),
};
