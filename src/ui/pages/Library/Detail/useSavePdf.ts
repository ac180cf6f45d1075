/*
 * Saves a PDF under a cleaned file name, and keeps the progress and busy state for the page to
 * show.
 */
import { useRef, useState } from 'react';

import { savePdf } from '@/platform/download';
import { useAppNavigation } from '@/platform/navigation';
import { sayOn } from '@/ui/components/toast/sayDone';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { fileNameOf } from './fileName';

const texts = {
  saved: '파일을 다운로드 했습니다.',
  shared: '파일을 공유했습니다.',
  dismissed: '파일 공유가 취소되었습니다.',
};

/** Saves a file, one at a time. `share` tells how far it is, `isSaving` that it is on its way. */
export function useSavePdf(showToast: ShowToast) {
  const say = sayOn(useAppNavigation(), showToast);
  // A ref changes at once, while state waits for the next render, so two quick presses could both
  // get past a check of isSaving.
  const isBusy = useRef(false);
  const [isSaving, setSaving] = useState(false);
  const [share, setShare] = useState<number>();

  async function downloadPdf(url: string, title: string) {
    if (isBusy.current) return;
    isBusy.current = true;
    setShare(undefined);
    setSaving(true);
    try {
      const wanted = { url, title, fileName: fileNameOf(title), description: '학습자료 다운로드' };
      const taken = await savePdf(wanted, { onProgress: setShare });
      // Without a result nothing is said; otherwise the result is the key of its text.
      if (taken) say(texts[taken]);
    } catch (error) {
      console.log('a file was not saved', error);
      say('파일을 다운로드하지 못했어요. 다시 시도해주세요.');
    }
    // Reached after a failure too, as the catch ends the error; left true, it would block later
    // downloads.
    isBusy.current = false;
    setSaving(false);
  }
  return { downloadPdf, isSaving, share };
}
