import { useLayoutEffect } from 'react';

import { useAnswer, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { Color, Layout, Space, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { ScrollView, Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

import { SettlementGuide } from './SettlementGuide';

/** Says that something was sent. Its button alone closes it. */
export default function EscrowSimpleBottomSheetModal() {
  const navigation = useAppNavigation();
  const { title, description, showGuide, onComplete } =
    useCheckedParams<'EscrowSimpleBottomSheetModal'>('title', 'description');
  const { closeAndAnswerLater } = useAnswer();
  useLayoutEffect(() => navigation.setOptions({ onGoBack: () => false }), [navigation]);

  return (
    <BottomSheet backButtonEnabled={false} contentContainerStyle={styles.sheet}>
      <ScrollView style={styles.content}>
        <Column style={styles.message}>
          <SizedImage source={AppAssets.images.illustration._100.send} size={100} />
          <Text role="heading" aria-level={1} style={styles.title}>
            {title}
          </Text>
          {!!description && <Text style={styles.description}>{description}</Text>}
        </Column>
        {showGuide && <SettlementGuide />}
      </ScrollView>
      <TextButton
        title="확인"
        {...quiet}
        style={styles.button}
        onPress={() => closeAndAnswerLater(onComplete)}
      />
    </BottomSheet>
  );
}

const styles = {
  sheet: Style({ px: Space.xl, pt: Space.md }),
  content: { flexGrow: 0 },
  message: { ...Layout.itemCenter, ...Style({ py: 16 }) },
  title: Style({ t: 'h2-m', tx: 'center', mt: 18, tColor: Color.Grayscale_9 }),
  description: Style({ t: 'h3-r', tx: 'center', mt: 12, tColor: Color.Grayscale_6 }),
  button: Style({ mt: 16, mb: 16 }),
};
