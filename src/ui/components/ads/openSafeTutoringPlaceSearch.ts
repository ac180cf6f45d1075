import type { AppNavigation } from '@/platform/navigation';
import { ModalService } from '@/storage/ModalService';

/** The map of safe places, or its introduction while this device has not put that away. */
export async function openSafeTutoringPlaceSearch(navigation: AppNavigation) {
  const check = await ModalService.getModalCheck('SafeTutoringPlaceSearchPage');
  if (check?.isModalShown) return navigation.navigate('SafeTutoringPlaceSearchPage', {});
  setTimeout(() => {
    // By then the member may be elsewhere.
    if (navigation.isFocused()) navigation.navigate('SafeTutoringPlaceDescriptionPage');
  }, 500);
}
