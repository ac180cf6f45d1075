/*
 * Holds the pieces that guides are put together from. They keep no state and only lay out what
 * they are given, apart from two that bring their own wording. Spacing is shared out between them,
 * so the order in which a guide stacks them matters.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { Box } from '@/ui/components/layout/Box';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { Parser } from '@/utils/Parser';

/** Texts and pictures below each other, with room at the sides. */
export const Part = ({ children }: { children: ReactNode }) => (
  <Column style={styles.part}>{children}</Column>
);

/** Parts a guide in two. */
export const Band = () => <View style={styles.band} />;

/**
 * Takes one string, so callers join their text first. The role and level let screen readers
 * announce it as a second-level heading.
 */
export const GuideTitle = ({ children }: { children: string }) => (
  <Text role="heading" aria-level={2} style={styles.headline}>
    {children}
  </Text>
);

export const Paragraph = ({ children }: { children: string }) => (
  <Text style={styles.paragraph}>{children}</Text>
);

/** Praises the tutors whom the two highest levels stand for. */
export const FewTutors = ({ level }: { level?: number }) => (
  <GuideTitle>
    {`벨모과외 전국 선생님 수 55만명,\n그중 상위 ${Number(level) === 6 ? '0.02' : '0.2'}%`}
  </GuideTitle>
);

/**
 * Each note serves as its own key, so the same note must not occur twice in one list.
 */
export const Notes = ({ children }: { children: string[] }) => (
  <Box title="안내">
    {children.map((note) => (
      <DotText key={note}>{note}</DotText>
    ))}
  </Box>
);

/** Against misuse of the printed cards. */
export const CardWarning = () => (
  <Box title="혹시나 해서 조심스럽게 드리는 말씀">
    {Parser.unbroken(
      '본 명함은 벨모과외에서 자격을 갖추신 선생님께만 제작해드립니다. 도용, 복제, 사칭 등 명함을 불법적으로 사용하는 행위는 금지되어 있으며, 적발 시 선처 없이 법적 조치가 이루어질 수 있습니다.',
    )}
  </Box>
);

/**
 * `band` has a margin only above it, because the `part` that follows brings its own 52 at the top;
 * the band thus has equal room on both sides.
 */
const styles = {
  part: Style({ px: 16, pt: 52, g: 16 }),
  band: Style({ h: 8, mt: 52, bgColor: Color.Grayscale_1 }),
  headline: Style({ t: 'h1-b', tColor: Color.Grayscale_9 }),
  paragraph: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
};
