import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonTutor } from '@/records/tutor';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { goAuthenticationPage } from '@/ui/pages/Authentication';

const REJECTED = '학력인증 제출 서류가 반려되었어요. 반려 사유를 확인해보세요.';
const DUE = '완전인증을 완료하시면 바로 과외 제안을 할 수 있어요. 최대 24시간 이내에 처리됩니다.';

/** Leads a tutor who is not fully verified to the verification. */
export function TutorAuthView({ user, univAuthStatus }: Partial<LessonTutor>) {
  const navigation = useAppNavigation();
  const isRejected = user?.isAuth === true && univAuthStatus === 'reject';
  return (
    <Row style={styles.row} onPress={() => goAuthenticationPage(navigation, {})}>
      <SizedImage source={AppAssets.images.illustration.uncertificated} size={60} />
      <View style={styles.texts}>
        <Text style={styles.message}>{isRejected ? REJECTED : DUE}</Text>
        <Row style={styles.link}>
          <Text style={styles.linkText}>완전인증 바로가기</Text>
          <VectorIcon name="chevron-forward" size={14} color={Color.Grayscale_7} />
        </Row>
      </View>
    </Row>
  );
}

const styles = {
  row: Style({ g: 12, px: 16, py: 16, bgColor: Color.Grayscale_1 }),
  texts: [Layout.fit, Style({ g: 8, item: 'start' })],
  message: Style({ t: 'c1-r', tColor: Color.ZidudiVov }),
  link: Style({ g: 2, px: 10, py: 4, b: 1, r: 6, bgColor: Color.White }),
  linkText: Style({ t: 'c1-r', tColor: Color.Grayscale_7 }),
};
