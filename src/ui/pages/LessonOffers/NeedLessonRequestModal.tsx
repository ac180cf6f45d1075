import { View } from 'react-native';

import { useAnswer, useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Space, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

/** Invites a student or parent without a request to post one. */
export default function NeedLessonRequestModal() {
  const navigation = useAppNavigation();
  const { closeAndAnswerLater } = useAnswer();
  return (
    <BottomSheet contentContainerStyle={styles.sheet}>
      <View style={Layout.itemCenter}>
        <SizedImage source={AppAssets.images.illustration._100.request_write} size={100} />
      </View>
      <Text style={styles.text}>
        {'과외 요청서를 작성하면 선생님들에게\n과외 제안을 받을 수 있어요'}
      </Text>
      <Row style={styles.buttons}>
        <TextButton
          title="다음에"
          buttonColor={Color.Grayscale_2}
          textColor={Color.Grayscale_6}
          style={styles.cancel}
          onPress={() => navigation.goBack()}
        />
        <TextButton
          title="과외 요청서 작성"
          style={Layout.fit}
          onPress={() =>
            closeAndAnswerLater(() => navigation.navigate('LessonRequestFormPage', {}))
          }
        />
      </Row>
    </BottomSheet>
  );
}

const styles = {
  sheet: Style({ px: Space.xl, pt: Space.xxl }),
  text: Style({ t: 'h2-m', tx: 'center', mt: 16, tColor: Color.Grayscale_9 }),
  buttons: Style({ g: 8, mt: 30, mb: 16 }),
  cancel: Style({ w: 100 }),
};
