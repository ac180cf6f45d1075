/*
 * Stacks the profile, the tutor's figures and up to two notices above the tabs. The tutor comes
 * from the ShownTutor context, while isLoading is merely passed on to ProfileView. The notices
 * depend on the tutor alone: one for a popular tutor, one for a limited number of places.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { Color, Layout, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';

import { ProfileView } from './ProfileView';
import { useShownTutor } from './shownTutor';
import { TutorFigures } from './TutorFigures';

/** Above the tabs. */
export function ProfileHeaderView({ isLoading }: { isLoading?: boolean }) {
  const navigation = useAppNavigation();
  const tutor = useShownTutor();
  // Without a count the default 0 hides the closing notice, and a count of 3 reads "3명의 학생만
  // 모집중입니다." Comparing with 0 also yields a boolean, so no bare number is rendered outside a Text.
  const { isPopular, lessonRecruitmentCount = 0 } = tutor;
  // With box-none the header itself takes no touches but its children do, so the link stays
  // pressable. The closing notice has nothing to press and uses none.
  return (
    <View pointerEvents="box-none" style={styles.header}>
      <ProfileView lessonTutor={tutor} isLoading={isLoading} />
      {isPopular && (
        <Row pointerEvents="box-none" style={[styles.notice, styles.popular]}>
          <Text style={styles.popularText}>벨모과외에서 특별추천하는 선생님이에요!</Text>
          <Text
            role="link"
            style={styles.link}
            onPress={() => OpenCommonWebviewPage(navigation, { uri: settings.guides.specialTutor })}
          >
            기준보기
          </Text>
        </Row>
      )}
      <TutorFigures tutor={tutor} payLabel="이 선생님의 평균 수업료" />
      {lessonRecruitmentCount > 0 && (
        <Row pointerEvents="none" style={[styles.notice, styles.closing]}>
          <Text style={styles.closingTitle}>마감임박</Text>
          <Text style={styles.closingText}>
            {`${lessonRecruitmentCount}명의 학생만 모집중입니다.`}
          </Text>
        </Row>
      )}
    </View>
  );
}

const styles = {
  header: Style({ px: 16, pt: 18, pb: 20, g: 12 }),
  notice: Style({ minH: 44, px: 12, py: 8, r: 8, g: 8 }),
  popular: Style({ bgColor: Color.VelmosYellow_L3 }),
  popularText: [Layout.fit, Style({ t: 'b2-m', tColor: Color.VelmosYellow_D2 })],
  link: Style({ t: 'b2-r', tLine: 'underline', tColor: Color.VelmosYellow_D2 }),
  closing: Style({ bgColor: Color.VelmosPink_L2 }),
  closingTitle: Style({ t: 'b2-b', tColor: Color.VelmosPink }),
  closingText: [Layout.fit, Style({ t: 'b2-r', tColor: Color.Grayscale_8 })],
};
