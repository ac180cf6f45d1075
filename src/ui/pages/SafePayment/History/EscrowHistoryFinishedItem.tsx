/*
 * Draws the card of an ended class in the history and opens the class's detail page when pressed.
 * The name and subjects come from the escrow rules and the layout from ClassHead, to which the
 * card adds the lesson type and a tag for the end.
 */
import { memo } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import { classNameOf, getEscrowSubjects } from '@/rules/escrow';
import { Color, Radius, Style } from '@/theme';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';

import { ClassHead } from './ClassHead';

/** A class that has ended. */
export const EscrowHistoryFinishedItem = memo(function EscrowHistoryFinishedItem({
  item,
  isTutor,
}: {
  /**
   * Compared by reference because of memo, so a class changed in place would not be drawn again; a
   * new object is needed.
   */
  item: EscrowClass;
  isTutor: boolean;
}) {
  const navigation = useAppNavigation();
  // The id is optional in the record. Without one the card still shows, but a press does nothing.
  const { id: classId, lessonType } = item;
  // Serves as the visible title and as the label for screen readers, so both say the same.
  const title = classNameOf(item, { isTutor });
  return (
    <Column
      style={styles.card}
      aria-label={title}
      onPress={() => classId && navigation.navigate('EscrowMyLessonDetailPage', { classId })}
    >
      <ClassHead
        title={title}
        tags={
          <>
            <EscrowLessonTypeLabel shortLabel lessonType={lessonType} labelFontStyle={styles.tag} />
            <Label
              title="종료"
              color={Color.Grayscale_3}
              fontStyle={styles.tag}
              style={styles.end}
            />
          </>
        }
        facts={[getEscrowSubjects(item)]}
      />
    </Column>
  );
});

const styles = {
  card: Style({
    p: 16,
    b: 1,
    r: Radius.md,
    bColor: Color.Grayscale_3,
    bgColor: Color.White,
  }),
  tag: Style({ t: 'badge-m' }),
  end: { marginLeft: 4 },
};
