import { View } from 'react-native';

import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { Color, Layout, Space, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

export default function LessonOfferCompleteModal() {
  const navigation = useAppNavigation();
  const { title, description = '답변이 오면 알림을 보내드릴게요.' } =
    useCheckedParams<'LessonOfferCompleteModal'>('title', 'description');
  return (
    <BottomSheet contentContainerStyle={styles.sheet}>
      <View style={Layout.itemCenter}>
        <SizedImage source={AppAssets.images.illustration._100.send} size={100} />
      </View>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.description}>{description}</Text>
      <TextButton
        title="확인"
        buttonColor={Color.Grayscale_2}
        textColor={Color.Grayscale_6}
        style={styles.button}
        onPress={() => navigation.goBack()}
      />
    </BottomSheet>
  );
}

const styles = {
  sheet: Style({ px: Space.xl, pt: Space.xxl }),
  title: Style({ t: 'h2-m', tx: 'center', mt: 16, tColor: Color.Grayscale_9 }),
  description: Style({ t: 'h3-r', tx: 'center', mt: 12, tColor: Color.Grayscale_6 }),
  button: Style({ mt: 30, mb: 16 }),
};
