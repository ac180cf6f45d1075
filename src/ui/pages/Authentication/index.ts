/*
 * Leads to the authentication page, either directly or by way of a confirm sheet. The sheet does
 * not move the tutor by itself: only its confirm callback navigates, through the same function
 * that other callers use.
 */
import type { AppNavigation } from '@/platform/navigation';
import { AppAssets } from '@/theme/assets';
import { green } from '@/ui/components/buttons/looks';
import { OpenConfirmBottomSheet } from '@/ui/components/sheets/openers';
import { authenticationTab } from '@/utils/tabs';

export const goAuthenticationPage = (
  navigation: AppNavigation,
  params: { initialTabIndex?: number },
) => navigation.navigate('AuthenticationPage', params);

/** Stops a tutor who has not proven identity and studies yet, and shows the way. */
export function NeedCertificationModal({ navigation }: { navigation: AppNavigation }) {
  // Opens the sheet as a side effect and returns nothing to render, so it is called as a function.
  OpenConfirmBottomSheet(navigation, {
    icon: AppAssets.images.illustration._100.certified,
    title: '완전인증이 필요해요',
    description:
      '본인인증과 학력인증을 완료한 완전인증 상태에서만\n원하는 모집공고에 과외를 제안할 수 있어요!',
    cancelButtonTitle: '다음에',
    buttonProps: {
      title: '완전인증 바로가기',
      ...green,
    },
    onConfirm: () =>
      goAuthenticationPage(navigation, { initialTabIndex: authenticationTab.checks }),
  });
}
