/*
 * Fills ClassCard for an ended class: subjects as the single fact, and the lesson type plus a
 * fixed "종료" label as tags.
 */
import { memo } from 'react';

import type { EscrowClass } from '@/records/escrow';
import { getEscrowSubjects } from '@/rules/class';
import { Color, Style } from '@/theme';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Label } from '@/ui/components/labels/Label';

import { ClassCard } from './ClassCard';

interface Props {
  item: EscrowClass;
  isTutor: boolean;
}

/** A class that has ended. */
export const EscrowHistoryFinishedItem = memo(function EscrowHistoryFinishedItem(props: Props) {
  // The props are passed on whole, so item and isTutor reach ClassCard by the spread. memo
  // compares them shallowly: a changed class must arrive as a new object to be drawn again.
  const { item } = props;
  return (
    <ClassCard
      {...props}
      style={styles.card}
      facts={[getEscrowSubjects(item)]}
      tags={
        <>
          <EscrowLessonTypeLabel
            shortLabel
            lessonType={item.lessonType}
            labelFontStyle={styles.tag}
          />
          <Label title="종료" color={Color.Grayscale_3} fontStyle={styles.tag} style={styles.end} />
        </>
      }
    />
  );
});

const styles = {
  card: Style({ b: 1, bColor: Color.Grayscale_3 }),
  tag: Style({ t: 'badge-m' }),
  end: { marginLeft: 4 },
};
