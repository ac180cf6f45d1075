/*
 * Opens a bottom sheet about safe payment when the caller says it is due, after a look at the
 * stored mark and a short wait. The mark is read and written through ModalService under one name,
 * so a later visit stays silent.
 */
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { ModalService } from '@/storage/ModalService';
import { AppAssets } from '@/theme/assets';
import { green } from '@/ui/components/buttons/looks';
import { OpenConfirmBottomSheet } from '@/ui/components/sheets/openers';
import { pause } from '@/platform/pause';

/**
 * Both the reading and the saving of the mark use this key; under a new one the notice would show
 * again to tutors who have seen it.
 */
const NOTICE = 'SafePaymentTempBottomSheetModal';
/**
 * In milliseconds. It runs beside the reading of the mark, so the slower of the two sets the wait.
 */
const DELAY = 500;

/** Tells tutors of safe payment, once on a device, when they have requests before them. */
export function useSafePaymentNotice(isDue: boolean) {
  const navigation = useAppNavigation();
  useEffect(() => {
    if (!isDue) return;
    // Each run of the effect has its own flag, which its cleanup turns off, so a wait that ends
    // after the page is gone opens nothing.
    let isHere = true;
    const show = async () => {
      // A notification may lead on to another page meanwhile.
      const [check] = await Promise.all([ModalService.getModalCheck(NOTICE), pause(DELAY)]);
      // Asked after the wait, as the focus may have moved during it. A mark that was never stored
      // counts as not shown.
      if (!isHere || check?.isModalShown || !navigation.isFocused()) return;
      // Saved as the sheet opens, not when it is answered, so closing it counts as seen too.
      void ModalService.saveModalCheck(NOTICE);
      OpenConfirmBottomSheet(navigation, {
        icon: AppAssets.images.illustration._100.safe_payment,
        title: '서울 강남구에서 안심결제 시범운영 중',
        description:
          '안심결제는 학부모님이 결제하신 수업료를 토스페이먼츠를 통해 보관했다가, 회차별 수업이 끝나면 선생님에게 수업료를 정산해 드리는 결제 방식이에요.',
        cancelButtonTitle: '닫기',
        buttonProps: {
          title: '자세히 알아보기',
          ...green,
        },
        onConfirm: () => navigation.navigate('EscrowPaymentDetailPage', {}),
      });
    };
    void show();
    return () => {
      isHere = false;
    };
  }, [isDue, navigation]);
}
