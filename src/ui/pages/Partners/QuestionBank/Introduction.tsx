/*
 * Presents the Korean question bank: first what it can do, then samples of the material it
 * produces. Both parts are drawn from fixed lists in this module, so adding a feature or a sample
 * means adding an entry there. Pressing a sample opens its document in a web view, by way of a
 * document viewer whose address comes from the settings.
 */
import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Words } from '@/ui/components/guides/parts';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';

/**
 * The blurred picture stands in for each sample's paper; the small ones illustrate the features.
 */
const { img_blur, _80 } = AppAssets.images.illustration;

/**
 * Titles double as React keys and so must differ. The line breaks in the descriptions are part of
 * the layout.
 */
const features = [
  {
    title: '출제 마법사',
    description: '원하는 형식의 시험지를\n클릭 몇 번으로 만들 수 있어요.',
    image: _80.magic,
  },
  {
    title: '학습 리포트 서비스',
    description: '시험지를 만들 때마다\n학습 리포트가 함께 제공돼요.',
    image: _80.report,
  },
  {
    title: 'AI 맞춤 문제 자동 부여',
    description: '문제를 풀고 나면 부족한 부분의\n문제를 자동으로 내드려요.',
    image: _80.ai,
  },
  {
    title: '오답 노트',
    description: '틀린 문제를 온라인에서\n깔끔하게 정리해드려요.',
    image: _80.pc_check,
  },
];

/**
 * Read once, when the module is loaded: a later change to these settings would not reach the list
 * below.
 */
const { samples, documentViewer } = settings.partners.questionBank;
/**
 * The title is the key, the caption and the title of the opened page. The url is appended to the
 * viewer's address as it stands, so that address has to end where a document's address may follow.
 */
const documents = [
  { title: '문법 연습문제 샘플', url: samples.grammar },
  { title: '작품별 문제 샘플', url: samples.works },
  { title: '학교별 기출 샘플', url: samples.schools },
  { title: '출판사별 기출 샘플', url: samples.publishers },
];

/** What the question bank is, and what comes out of it. */
export function Introduction() {
  const navigation = useAppNavigation();
  return (
    <>
      <Section title="국어 문제은행 2000은 무엇인가요?">
        <Words>
          국어 교육 브랜드 2000이 운영하는 문제은행이에요. 학습지에 넣을 문제를 선생님이 직접
          고르고, 학생별 어휘 테스트와 학습 리포트, 숙제 관리까지 한 곳에서 할 수 있어요.
        </Words>
        {features.map(({ title, description, image }) => (
          <PictureRow key={title} picture={image} size={80} title={title} text={description} />
        ))}
      </Section>
      <Section title="이런 자료를 만들 수 있어요">
        <Words>
          학년, 출판사, 단원, 작품별로 문제를 골라 나만의 학습지로 엮고 바로 인쇄해서 사용해보세요.
        </Words>
        <Row style={styles.samples}>
          {documents.map(({ title, url }) => (
            <Column
              key={title}
              style={styles.sample}
              onPress={() =>
                OpenCommonWebviewPage(navigation, { title, uri: `${documentViewer}${url}` })
              }
            >
              <SizedImage source={img_blur} style={styles.paper} />
              <Text style={styles.sampleTitle}>{title}</Text>
            </Column>
          ))}
        </Row>
      </Section>
    </>
  );
}

/**
 * At 45% two samples fit side by side with the gap between them, and a third wraps. The paper is
 * taller than wide: 100 across gives 125 down. Without as const, '100%' would widen to a plain
 * string and lose its literal type.
 */
const styles = {
  samples: Style({ wrap: true, g: 12 }),
  sample: Style({ layout: ['grow'], w: '45%', g: 8 }),
  paper: { width: '100%', aspectRatio: 4 / 5, borderRadius: Radius.md },
  sampleTitle: Style({ t: 'b2-m', tx: 'center' }),
} as const;
