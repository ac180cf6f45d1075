/*
 * Lays out the page that presents a level's card: picture, introduction, preview, conditions and
 * delivery time. Two lookups by level feed it, `cardLooks` for pictures, ratios and the delivery
 * time, and `getTextWithSection` for the words. It fetches nothing and keeps no state, so the same
 * level gives the same page.
 */
import { Color, Layout, Style } from '@/theme';
import { WidePicture, Words } from '@/ui/components/guides/parts';
import { Divider } from '@/ui/components/labels/Divider';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { Parser } from '@/utils/Parser';

import { Band, CardWarning, GuideTitle, Notes, Part } from '../Guides/parts';
import { cardLooks } from './cardLooks';
import { getTextWithSection } from './cardTexts';

/**
 * The heading sits one level below the page's larger titles for screen readers, and the short
 * upright divider before it is decoration in the same row.
 */
const Heading = ({ children }: { children: string }) => (
  <Row style={styles.heading}>
    <Divider width={3} height={16} />
    <Text role="heading" aria-level={3} style={styles.headingText}>
      {children}
    </Text>
  </Row>
);

/** What the card of a level looks like, who gets it and when. */
export function CardIntroduction({ level }: { level?: number }) {
  // These values are used without a check, so each level that gets here, undefined included, needs
  // a full set of looks.
  const { hero, heroRatio, details, detailRatio, delivery } = cardLooks(level);
  // May give nothing for a level. Each use below is guarded for that, so the pictures, headings,
  // delivery time and warning still show, and only the sentences about the level drop out. A new
  // text needs the same guard.
  const texts = getTextWithSection(level);
  return (
    <Column style={styles.page}>
      <WidePicture source={hero} ratio={heroRatio} />
      {texts && (
        <Part>
          <Text style={styles.above}>{texts.section1_subTitle}</Text>
          <GuideTitle>{texts.section1_title}</GuideTitle>
          <Words>{texts.section1_description}</Words>
        </Part>
      )}
      <Band />
      <Part>
        <Text style={styles.above}>Preview</Text>
        <GuideTitle>디자인 미리보기</GuideTitle>
        {texts && (
          <>
            <Words>{texts.designPreviewDescription}</Words>
            <Words>{texts.designPreviewDescription2}</Words>
          </>
        )}
      </Part>
      <Column style={styles.details}>
        {details.map((source, index) => (
          <WidePicture key={index} source={source} ratio={detailRatio} />
        ))}
      </Column>
      <Part>
        <Heading>신청 자격</Heading>
        {texts && (
          <>
            <DotText>{texts.section2_description}</DotText>
            <DotText>{texts.section2_description2}</DotText>
            <Notes>{[Parser.unbroken(texts.section2_description3)]}</Notes>
          </>
        )}
        <Divider width="100%" color={Color.Grayscale_2} />
        <Heading>명함 배송 소요 시간</Heading>
        <DotText>{delivery}</DotText>
        {texts && <Notes>{[texts.section3_description]}</Notes>}
        <Divider width="100%" color={Color.Grayscale_2} />
        <CardWarning />
      </Part>
    </Column>
  );
}

/**
 * `above` pulls the title below it 8 closer, so the small line reads as belonging to it.
 * `headingText` adds the fit layout to its own style, to share the row with the divider.
 */
const styles = {
  page: Style({ pb: 32 }),
  above: Style({ t: 'b2-b', mb: -8, tColor: Color.Grayscale_6 }),
  details: Style({ mt: 52 }),
  heading: Style({ g: 8, mt: 8 }),
  headingText: [Layout.fit, Style({ t: 'h3-b', tColor: Color.Grayscale_9 })],
};
