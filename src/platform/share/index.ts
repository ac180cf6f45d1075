import { copyText } from '../clipboard';
import { toast } from '../toast';
import type { ShareText } from './types';

/** Browsers without a share sheet get the text on the clipboard. */
export const shareText: ShareText = async (text) => {
  if (!navigator.share) {
    await copyText(text);
    toast.show({ text: '클립보드에 복사했어요.' });
    return;
  }
  try {
    await navigator.share({ text });
  } catch (error) {
    if ((error as Error).name !== 'AbortError') throw error;
  }
};
