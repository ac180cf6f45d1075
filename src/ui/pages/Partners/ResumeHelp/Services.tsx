/*
 * Describes a résumé-writing partner in three sections: what the service is, which texts it covers
 * with sample pictures, and what it costs. The samples come from a fixed list and are laid out two
 * to a row, with widths computed from the screen width on each render. A row below them opens the
 * partner's sample page in a web view, at the address held in the settings. The price section
 * shows two wide pictures and then a note box, which takes its notes as an array of strings in
 * place of elements. Nothing here is loaded or kept in state.
 */
import { useAppNavigation } from '@/platform/navigation';
import { useScreenSize } from '@/platform/screen';
import { settings } from '@/settings';
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { WidePicture, Words } from '@/ui/components/guides/parts';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';

import { NoteBox } from '../shared/NoteBox';

const { banner } = AppAssets.images.illustration;

/**
 * Shown in this order, left to right and then down. The title doubles as the React key, so two
 * samples must not share one.
 */
const samples = [
  { title: '국문 대학교 학업계획서 샘플', picture: banner.sample_blur1 },
  { title: '국문 대학원 학업계획서 샘플', picture: banner.sample_blur2 },
  { title: '국문 자기소개서 샘플', picture: banner.sample_blur3 },
  { title: '영문 커버레터 샘플', picture: banner.sample_blur4 },
  { title: '영문 이력서 샘플', picture: banner.sample_blur5 },
  { title: '영문 학업계획서 샘플', picture: banner.sample_blur6 },
];

/** The margins of the page, and what lies between two samples. */
const BESIDE = 55;

/** What the partner writes, and for how much. */
export function Services() {
  const navigation = useAppNavigation();
  // Half of what the margins and the gap leave, so that exactly two samples fit a row before it
  // wraps. On a screen 375 wide this is (375 - 55) / 2 = 160, and each picture is 160 * 1.25 = 200
  // high. If the page padding or the gap grows, BESIDE has to grow with it, or the second sample
  // drops to the next row.
  const width = (useScreenSize().width - BESIDE) / 2;
  return (
    <>
      <Section title="레쥬메는 어떤 서비스인가요?">
        <Words>
          글쓰기가 막막한 취업 준비생과 대학원 지원자를 위한 자기소개서 종합 컨설팅 서비스예요.
          공공기관, 기업, 대학교에 꼭 맞춘 글을 함께 완성해드려요.
        </Words>
      </Section>
      <Section title="어떤 글을 도와주나요?">
        <Words>
          학업계획서, 자기소개서, 커버레터, 이력서를 국문과 영문으로 작성하고 첨삭해드려요.
        </Words>
        <Row style={styles.samples}>
          {samples.map(({ title, picture }) => (
            <Column key={title} style={{ width }}>
              <SizedImage source={picture} width={width} height={width * 1.25} />
              <Text style={styles.sample}>{title}</Text>
            </Column>
          ))}
        </Row>
        <Row
          style={styles.more}
          onPress={() =>
            OpenCommonWebviewPage(navigation, { uri: settings.partners.resumeHelp.samples })
          }
        >
          <Text style={styles.moreText}>샘플 보러가기</Text>
          <VectorIcon name="chevron-forward" size={18} />
        </Row>
      </Section>
      <Section title="서비스 가격 안내">
        <WidePicture source={banner.korean_service} ratio={1035 / 780} />
        <WidePicture source={banner.english_service} ratio={1035 / 780} />
        <NoteBox title="유의사항">
          {[
            '1장은 국문 1,200자, 영문 350단어를 기준으로 합니다.',
            '1장이 추가될 때마다 국문은 20,000원, 영문은 30,000원이 추가됩니다.',
            '2건 이상 신청하시거나 다시 신청하시는 경우 10,000원을 할인해드려요. (80,000원 이상 신청 시) 벨모과외 쿠폰과 함께 사용하실 수 있어요.',
          ]}
        </NoteBox>
      </Section>
    </>
  );
}

const styles = {
  samples: Style({ wrap: true, flex: 'between', item: 'start', gy: 20 }),
  sample: Style({ t: 'b2-m', tx: 'center', mt: 8, tColor: Color.ZuzodiRizuz_D1 }),
  more: Style({ flex: 'between', p: 16, b: 1, r: Radius.md, bColor: Color.Grayscale_3 }),
  moreText: Style({ t: 'b1-m' }),
};
