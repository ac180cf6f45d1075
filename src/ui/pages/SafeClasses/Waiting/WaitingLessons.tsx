/*
 * Picks, by the kind of request, which part of the entry describes the lessons, and passes it to
 * the matching info component. The branches return early, and whatever none of them takes is shown
 * as a single class with its matching.
 */
import { View } from 'react-native';

import type { EscrowTransaction } from '@/records/escrow';
import { decisionOf } from '@/rules/class';
import { Color, Style } from '@/theme';
import { LessonClassInfoItem } from '@/ui/components/lessons/LessonClassInfoItem';
import { LessonMakeUpSessionInfoItem } from '@/ui/components/lessons/LessonMakeUpSessionInfoItem';
import { Text } from '@/ui/components/native';

import type { EscrowRequestKind } from './waitingPayment';

interface Props {
  entry: EscrowTransaction;
  kind?: EscrowRequestKind;
}

/** The lessons that a request for money is for. */
export function WaitingLessons({ entry, kind }: Props) {
  const { classes = [], class_, sessions, session, offer } = entry;
  const matching = offer?.matching;
  if (kind === 'makeup') {
    // A filled list wins. An empty or missing one falls back to the single session wrapped in an
    // array, or to undefined without one.
    const lessons = sessions?.length ? sessions : session && [session];
    return <LessonMakeUpSessionInfoItem class_={class_} sessions={lessons} />;
  }
  if (kind === 'initial') {
    // Two classes are numbered '수업 1' and '수업 2' with a line between them; a single one gets
    // neither, and an empty list draws nothing. The index serves as key where an id is missing.
    return classes.map((one, index) => (
      <View key={one.id ?? index} style={index > 0 && styles.next}>
        {classes.length > 1 && <Text style={styles.number}>{`수업 ${index + 1}`}</Text>}
        <LessonClassInfoItem class_={one} />
      </View>
    ));
  }
  if (kind === 'decision') {
    return <LessonClassInfoItem matching={matching} />;
  }
  if (kind === 'changeToNormal') {
    // The trial's own subjects and fee are not what the parent has told.
    return <LessonClassInfoItem class_={{ nextPlan: decisionOf(class_) }} matching={matching} />;
  }
  return <LessonClassInfoItem class_={class_} matching={matching} />;
}

const styles = {
  next: Style({ mt: 16, pt: 16, bt: 1, bColor: Color.Grayscale_2 }),
  number: Style({ t: 'b1-b', mb: 12, tColor: Color.Grayscale_9 }),
};
