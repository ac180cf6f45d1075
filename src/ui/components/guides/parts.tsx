/*
 * Holds the blocks that guide pages are put together from: texts with marked phrases, lists of
 * points, and sections that hold cards and pictures. `Words` does the work for running text,
 * splitting it into runs and giving the marked ones their own style; `Headline` and `Note` are the
 * same paragraph in another style. The blocks keep no state and draw only what they are given.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { Color, Radius, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { Divider } from '@/ui/components/labels/Divider';
import { Column } from '@/ui/components/layout/Column';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { StyledDotText } from '@/ui/components/text/StyledDotText';
import { textRuns } from '@/ui/components/text/textRuns';
import { Parser } from '@/utils/Parser';

type Source = SizedImageProps['source'];

interface WordsProps {
  /**
   * A plain string and not nodes, because it is searched for the marked phrases. Text and phrases
   * both go through `Parser.unbroken`, so that they still match each other afterwards.
   */
  children: string;
  /** Phrases of the text that stand out, in their order. */
  marked?: string[];
  markColor?: string;
  style?: StyleProp<TextStyle>;
}

/** A paragraph of a guide. */
export const Words = ({
  children,
  marked = [],
  markColor = Color.VelmosBlue,
  style,
}: WordsProps) => (
  <Text style={[styles.words, style]}>
    {textRuns(Parser.unbroken(children), marked.map(Parser.unbroken), [
      [styles.marked, { color: markColor }],
    ]).map((run, index) => (
      <Text key={index} style={run.style}>
        {run.text}
      </Text>
    ))}
  </Text>
);

/**
 * The fixed style comes after the spread, so a `style` from the caller has no effect here or in
 * `Note`, while `marked` and `markColor` still work.
 */
export const Headline = (props: WordsProps) => <Words {...props} style={styles.headline} />;
export const Note = (props: WordsProps) => <Words {...props} style={styles.note} />;

/** A point, or one with the phrases that stand out in it. */
export type Point = string | [text: string, ...marked: string[]];

/**
 * The text of a point is its key, so the points of one list must differ in their texts.
 */
export const Points = ({ children }: { children: readonly Point[] }) => (
  <Column style={styles.points}>
    {children.map((point) => {
      // Brings both forms of a point to one list: 'A' becomes ['A'] with nothing marked, and ['A
      // b', 'b'] stays as it is, giving the text 'A b' and the marked phrase 'b'.
      const [text, ...marked] = [point].flat();
      return (
        <StyledDotText key={text} partialText={marked} partialStyle={[styles.markedPoint]}>
          {text}
        </StyledDotText>
      );
    })}
  </Column>
);

interface GuideSectionProps {
  title: string;
  glyph?: GlyphName;
  glyphColor?: string;
  picture?: Source;
  /** Width and height of the picture. */
  pictureSize?: [number, number];
  color?: string;
  children?: ReactNode;
}

/**
 * The glyph and the picture don't exclude each other: given both, the glyph stands above the
 * picture. A picture without a size is drawn 40 by 40, as large as the glyph. Without `color` the
 * section keeps its usual background.
 */
export const GuideSection = ({
  title,
  glyph,
  glyphColor = Color.VelmosBlue,
  picture,
  pictureSize: [width, height] = [40, 40],
  color,
  children,
}: GuideSectionProps) => (
  <Section style={[styles.section, !!color && { backgroundColor: color }]}>
    {glyph && <VectorIcon name={glyph} size={40} color={glyphColor} />}
    {!!picture && <SizedImage source={picture} width={width} height={height} />}
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {children}
  </Section>
);

/**
 * The keys are the values that `Card` accepts as `tint`, so a new entry here is enough to offer
 * another one.
 */
const tints = {
  blue: Color.VelmosBlue_L4,
  green: Color.ZuzodiRizuz_L3,
  purple: Color.VelmosPurple_L3,
  grey: Color.Grayscale_1,
};

export const Card = ({ tint, children }: { tint: keyof typeof tints; children: ReactNode }) => (
  <Column style={[styles.card, { backgroundColor: tints[tint] }]}>{children}</Column>
);

export const CardLine = () => <Divider width="100%" height={1} color={Color.Grayscale_7_80} />;

/** A picture as wide as what holds it. */
export const WidePicture = ({ source, ratio }: { source: Source; ratio: number }) => (
  <SizedImage source={source} style={{ width: '100%', aspectRatio: ratio }} />
);

/**
 * `card` stretches itself because `section` centres its items, which would otherwise shrink a card
 * to its content. `marked` sets no colour, as `Words` adds `markColor` to it; `markedPoint` has to
 * bring its own.
 */
const styles = {
  points: Style({ g: 6 }),
  section: Style({ item: 'center', py: 40, g: 16 }),
  title: Style({ t: 'h1-b', tx: 'center', mb: 8, tColor: Color.Grayscale_9 }),
  card: Style({ self: 'stretch', p: 20, g: 12, r: Radius.lg }),
  words: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  marked: Style({ tw: 'm' }),
  markedPoint: Style({ tw: 'm', tColor: Color.Grayscale_9 }),
  headline: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  note: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
