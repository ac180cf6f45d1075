import { View } from 'react-native';

import type { Member } from '@/records/member';
import { Color, Style } from '@/theme';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';

interface Props {
  user?: Member;
  notes: readonly string[];
}

/** Whom the form is about, and what its writer should know. */
export const Target = ({ user, notes }: Props) => (
  <>
    <Row style={styles.strip}>
      <CircleProfileImage user={user} size={24} />
      <Text style={styles.name}>{user?.nickname}</Text>
    </Row>
    <View style={styles.notes}>
      {notes.map((note) => (
        <DotText key={note}>{note}</DotText>
      ))}
    </View>
  </>
);

const styles = {
  strip: Style({
    g: 8,
    px: 16,
    py: 12,
    bb: 1,
    bColor: Color.Grayscale_2,
    bgColor: Color.Grayscale_1,
  }),
  name: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  notes: Style({ px: 12, pt: 16, g: 4 }),
};
