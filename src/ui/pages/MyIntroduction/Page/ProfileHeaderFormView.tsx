/*
 * Draws the block above the tabs: a call to verify while that is unfinished, the profile, a link
 * to the criteria if the tutor is popular, and the figures. It takes no props, as the tutor comes
 * from `useIntroduction` and the viewer from the login state.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';
import { ProfileView, TutorFigures } from '@/ui/pages/TutorDetail';

import { useIntroduction } from '../shared/introduction';
import { TutorAuthView } from './TutorAuthView';

/** Above the tabs: who the tutor is, and how the tutor stands. */
export function ProfileHeaderFormView() {
  const navigation = useAppNavigation();
  const { user: viewer } = useLoginUser({ required: false });
  const tutor = useIntroduction();
  // Both sources must agree: `isAuth` of the logged-in user and the status on the record. A
  // missing viewer counts as not verified, and so does `isAuth` true with the status 'reject', for
  // which `TutorAuthView` has its own text.
  const isVerified = viewer?.isAuth === true && tutor.univAuthStatus === 'accept';

  // With `box-none` the views take no touches themselves, so a drag on a bare area reaches what
  // lies behind, while children such as the popular row can still be pressed.
  return (
    <View pointerEvents="box-none" style={Style({ bgColor: Color.White })}>
      {!isVerified && <TutorAuthView {...tutor} />}
      <View pointerEvents="box-none" style={styles.body}>
        <ProfileView lessonTutor={tutor} />
        {tutor.isPopular && (
          <Row
            style={styles.popular}
            onPress={() => OpenCommonWebviewPage(navigation, { uri: settings.guides.specialTutor })}
          >
            <Text style={styles.popularText}>벨모과외 특별추천 선생님 기준 확인하기</Text>
            <VectorIcon name="chevron-forward" size={16} color={Color.VelmosYellow_D2} />
          </Row>
        )}
        <TutorFigures tutor={tutor} payLabel="이 선생님의 벨모과외 평균 수업료" />
      </View>
    </View>
  );
}

const styles = {
  body: Style({ px: 16, py: 20, g: 16 }),
  popular: Style({ px: 16, py: 11, r: 8, bgColor: Color.VelmosYellow_L3 }),
  popularText: [Layout.fit, Style({ t: 'b2-m', tColor: Color.VelmosYellow_D2 })],
};
