import type { AppNavigation } from '@/platform/navigation';
import { AppAssets } from '@/theme/assets';
import { ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';
import { OpenShortCashDialog } from '@/ui/components/payment/cashDialogs';
import { sayDone } from '@/ui/components/toast/sayDone';

const BOUGHT = '자료를 구매했어요';

export const OpenShortForFilesDialog = (navigation: AppNavigation) =>
  OpenShortCashDialog(navigation, {
    picture: AppAssets.images.illustration._100.noReceipt,
    headline: '캐시가 부족해 자료를 구매할 수 없어요!\n캐시를 충전할까요?',
    buttonTitle: '충전하기',
  });

export const OpenBoughtDialog = (navigation: AppNavigation, onButtonPress?: () => void) =>
  sayDone(navigation, BOUGHT, () =>
    ShowConfirmDialog(navigation, {
      title: BOUGHT,
      description: '구매한 자료는 내 자료실 > 구매 자료에서 영구적으로 열람할 수 있어요.',
      onButtonPress,
    }),
  );
