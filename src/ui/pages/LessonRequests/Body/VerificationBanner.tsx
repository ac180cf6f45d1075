import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { goAuthenticationPage } from '@/ui/pages/Authentication';

import { Chip } from './Chip';

/** Tells requesters that nobody can consult with them before they have proven who they are. */
export function VerificationBanner() {
  const navigation = useAppNavigation();
  return (
    <View style={styles.section}>
      <Row style={styles.box}>
        <SizedImage source={AppAssets.images.illustration.uncertificated} size={60} />
        <ThrottledPressable
          style={Layout.fit}
          onPress={() => goAuthenticationPage(navigation, { initialTabIndex: 0 })}
        >
          <Text style={styles.text}>본인인증을 완료하고 선생님과 과외 상담을 시작해보세요.</Text>
          <Chip title="본인인증 바로가기" color={Color.ZidudiVov} />
        </ThrottledPressable>
      </Row>
    </View>
  );
}

const styles = {
  section: Style({ p: 16, bgColor: Color.White }),
  box: Style({ g: 12, p: 16, r: Radius.md, bgColor: Color.ZidudiVov_L3 }),
  text: Style({ t: 'b2-m', mb: 8, tColor: Color.Grayscale_9 }),
};
