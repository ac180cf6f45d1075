/*
 * Draws one row of a ranking: the place, the member's name and studies, and the points. What a
 * press does is left to the caller.
 */
import { View } from 'react-native';

import type { RankedTutor } from '@/services/LessonTutorApiService';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

const { trophy_1, trophy_2, trophy_3 } = AppAssets.images.illustration._30;
/**
 * In order of place: place 1 reads index 0 and place 3 index 2. Place 4 reads index 3, which is
 * undefined, so the row shows the number instead.
 */
const trophies = [trophy_1, trophy_2, trophy_3];

interface Props {
  ranked: RankedTutor;
  /** Counted from 1. */
  place: number;
  onPress: () => void;
}

/**
 * A missing point is shown as 0.
 */
export function RankedTutorItem({ ranked: { user, point }, place, onPress }: Props) {
  // Only the first tutor record of the user counts, the same one that TutorRankingTab opens.
  const tutor = user?.tutors?.[0];
  // An empty entry keeps its place.
  if (!tutor) return null;
  // Without a university these are undefined. Empty parts are filtered out before the join, so a
  // missing campus name leaves no double space.
  const { name, campus } = tutor.univInfo ?? {};
  return (
    <Row style={styles.row} onPress={onPress}>
      <View style={styles.place}>
        {trophies[place - 1] ? (
          <SizedImage source={trophies[place - 1]} size={30} accessibilityLabel={`${place}위`} />
        ) : (
          <Text style={styles.number}>{place}</Text>
        )}
      </View>
      <MemberLine
        user={user}
        name={user.nickname}
        hasBoldName
        facts={[name, campus?.name, campus?.department?.name].filter(Boolean).join(' ')}
        style={Layout.fit}
      >
        <Text style={styles.points}>{Parser.numberWithCommas(point ?? 0)}</Text>
      </MemberLine>
    </Row>
  );
}

const styles = {
  row: Style({ pr: 16, py: 10, g: 10, bt: 1, bColor: Color.Grayscale_1, bgColor: Color.White }),
  place: Style({ layout: ['center'], w: 44, h: 44 }),
  number: Style({ t: 'c1-l', tColor: Color.Grayscale_7 }),
  points: Style({ t: 'b2-m', tColor: Color.Grayscale_8 }),
};
