/*
 * Explains the long-term grade with four star badges and a link to a fuller guide. One flag,
 * `isMyGrade`, adapts the texts to a tutor looking at their own grade or to somebody looking at a
 * tutor's.
 */
import { View } from 'react-native';

import { useCheckedParams } from '@/platform/navigation';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

import { GuidePageButtons } from './GuidePageButtons';

const { star1, star2, star3, star4 } = AppAssets.images.illustration._60;
/**
 * Listed from the highest grade down, which is also the order on screen. `stars` serves as both
 * key and caption.
 */
const grades = [
  { stars: 4, picture: star4, color: Color.ZuzodiRizuz_L3 },
  { stars: 3, picture: star3, color: Color.VelmosYellow_L3 },
  { stars: 2, picture: star2, color: Color.Grayscale_1 },
  { stars: 1, picture: star1, color: Color.VelmosOrange_L3 },
];

export default function LongTermGradeAnnounceBottomSheetModal() {
  const { isMyGrade } = useCheckedParams<'LongTermGradeAnnounceBottomSheetModal'>();
  // Holds the extra sentence on how to read the stars, left out for one's own grade. Its leading
  // line break belongs to it, so that the description does not end in an empty line without it.
  const whatItSays = isMyGrade
    ? ''
    : '\n등급은 1~4스타로 구분되어, 별이 많은 선생님일수록 수업을 오래 지속할 확률이 높습니다.';
  return (
    <BottomSheet
      title="장기지속경향 등급"
      description={`벨모과외에서 안심결제로 장기간 진행한 수업이 많은 선생님들에게 부여하는 등급입니다.${whatItSays}`}
      backButtonEnabled={false}
    >
      <View style={styles.grades}>
        {grades.map(({ stars, picture, color }) => (
          <View key={stars} style={styles.grade}>
            <View style={[styles.badge, { backgroundColor: color }]}>
              <SizedImage source={picture} size={60} />
            </View>
            <Text style={styles.caption}>{`장기지속경향\n${stars}스타`}</Text>
          </View>
        ))}
      </View>
      <GuidePageButtons
        title={isMyGrade ? '자세히 알아보기' : '자세한 설명보기'}
        page={settings.guides.longTermGrade}
      />
    </BottomSheet>
  );
}

/**
 * The width makes two columns: two grades of 116 leave 16 of the 248 between them, and a third no
 * longer fits, so four grades form two rows. A badge is round because its radius of 41 is half of
 * its 82.
 */
const styles = {
  grades: Style({
    layout: ['row'],
    wrap: true,
    flex: 'between',
    self: 'center',
    w: 248,
    mt: 24,
    gy: 24,
  }),
  grade: Style({ item: 'center', g: 8, w: 116 }),
  badge: Style({ layout: ['center'], w: 82, h: 82, r: 41 }),
  caption: Style({ t: 'c1-m', tx: 'center', tColor: Color.Grayscale_7 }),
};
