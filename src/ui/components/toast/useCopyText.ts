import { Platform } from 'react-native';

import { copyText } from '@/platform/clipboard';
import { useCheckAndroid33ForToast } from '@/platform/device/systemVersion';

/** Copies a text, and says so where the system itself does not. */
export function useCopyText(showToast?: (message: string) => void) {
  const { checkAndroid33ForToast } = useCheckAndroid33ForToast();
  const isSilent = Platform.OS === 'android' && !checkAndroid33ForToast;
  return async (text: string, notice: string) => {
    if ((await copyText(text)) && !isSilent) showToast?.(notice);
  };
}
