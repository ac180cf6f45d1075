/*
 * Opens a sheet that explains what priority regions bring and offers to set them now or later.
 */
import type { AppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { green } from '@/ui/components/buttons/looks';
import { Text } from '@/ui/components/native';
import { SheetText } from '@/ui/components/sheets/confirmBodies';
import { OpenConfirmBottomSheet } from '@/ui/components/sheets/openers';

/**
 * Saves and navigates nowhere by itself. What follows a yes is up to onConfirm, so the caller
 * settles beforehand which regions are offered; the cancel button has no callback here.
 */
export const inviteToPromotion = (navigation: AppNavigation, onConfirm: () => void) =>
  OpenConfirmBottomSheet(navigation, {
    icon: AppAssets.images.illustration.map,
    title: '우선 홍보지역이 맞게 설정되어 있는지\n꼭 확인해보세요',
    body: (
      <SheetText style={styles.text}>
        대면과외 가능지역 중 <Text style={styles.strong}>우선 홍보지역</Text>을 설정하면, 해당
        지역의 선생님 목록에서 우선 홍보지역을 설정하지 않은 선생님보다 더 상위에 노출됩니다.
      </SheetText>
    ),
    cancelButtonTitle: '다음에',
    buttonProps: {
      title: '우선 홍보지역 설정하기',
      ...green,
    },
    onConfirm,
  });

const styles = {
  text: { marginTop: 12 },
  strong: Style({ t: 'h3-m', tColor: Color.Grayscale_6 }),
};
