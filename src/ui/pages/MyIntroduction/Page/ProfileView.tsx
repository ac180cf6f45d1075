/*
 * Lays out a tutor's nickname, verification flag, school line and round picture. The record may be
 * partial: a missing nickname gets a placeholder, and missing school parts drop out.
 */
import { View } from 'react-native';

import type { LessonTutor } from '@/records/tutor';
import { Color, Layout, Style } from '@/theme';
import { CircleProfileImageWithPopUp } from '@/ui/components/images/CircleProfileImageWithPopUp';
import { AuthFlag } from '@/ui/components/labels/AuthFlag';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

export function ProfileView({ lessonTutor }: { lessonTutor: Partial<LessonTutor> }) {
  const { user, univInfo, univGrade, univAuthStatus } = lessonTutor;
  // Absent parts are undefined here and are filtered out before the join. A tutor with a
  // university and a grade but no department thus gets the two with a single space between them.
  const school = [univInfo?.name, univInfo?.campus?.department?.name, univGrade?.name];
  return (
    <Row>
      <View style={[Layout.fit, styles.texts]}>
        <Row>
          <Text style={styles.name}>{user?.nickname || '닉네임'}</Text>
          <AuthFlag isAuth={user?.isAuth === true && univAuthStatus === 'accept'} />
        </Row>
        <Text style={styles.school}>{school.filter(Boolean).join(' ')}</Text>
      </View>
      <CircleProfileImageWithPopUp user={user} size={72} />
    </Row>
  );
}

/**
 * `shrink` on the name lets a long nickname give way to the flag beside it.
 */
const styles = {
  texts: Style({ g: 4, mr: 16 }),
  name: Style({ t: 'h1-b', mr: 6, shrink: 1, tColor: Color.Grayscale_9 }),
  school: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
};
