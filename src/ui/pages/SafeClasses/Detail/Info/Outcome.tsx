/*
 * Lays out a question about a lesson type: the type's label and a fixed phrase share the first
 * row, the caller's text follows, and the answers come last. It keeps no state and handles no
 * press, so what an answer does is settled wholly by the children passed in.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { LessonType } from '@/records/matching';
import { Color, Style } from '@/theme';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  lessonType: LessonType;
  text: string;
  /** The answers. */
  children: ReactNode;
}

/** Asks what has become of lessons that were not meant to last. */
export const Outcome = ({ lessonType, text, children }: Props) => (
  <View style={styles.box}>
    <Row style={styles.title}>
      <EscrowLessonTypeLabel lessonType={lessonType} labelStyle={atTheEdge} />
      <Text style={styles.strong}>를 진행하셨네요!</Text>
    </Row>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

const atTheEdge = {};
/**
 * Read only while rendering, which is why it can stand below the component.
 */
const styles = {
  box: Style({ mt: 12, pt: 16, g: 8, bt: 1, bColor: Color.Grayscale_2 }),
  title: Style({ g: 4 }),
  strong: Style({ t: 'b1-b', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', mb: 4, tColor: Color.Grayscale_7 }),
};
