/*
 * Heads a form with the member it is about, followed by the notes as dotted lines. It holds no
 * state, and a missing user is passed on as it is.
 */
import { View } from 'react-native';

import type { Member } from '@/records/member';
import { Color, Style } from '@/theme';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { DotText } from '@/ui/components/text/DotText';

interface Props {
  user?: Member;
  /**
   * Each text is also its React key, so the notes must differ from one another.
   */
  notes: readonly string[];
}

/** Whom the form is about, and what its writer should know. */
export const Target = ({ user, notes }: Props) => (
  <>
    <MemberLine user={user} name={user?.nickname} size={24} style={styles.strip} />
    <View style={styles.notes}>
      {notes.map((note) => (
        <DotText key={note}>{note}</DotText>
      ))}
    </View>
  </>
);

const styles = {
  strip: Style({
    px: 16,
    py: 12,
    bb: 1,
    bColor: Color.Grayscale_2,
    bgColor: Color.Grayscale_1,
  }),
  notes: Style({ px: 12, pt: 16, g: 4 }),
};
