/*
 * Counts quick taps in a ref and logs out once the row is long enough.
 */
import { useRef } from 'react';

import { logout } from '@/state/session/logout';
import type { ShowToast } from '@/ui/components/toast/useToast';

const QUICK = 1000;
const TAPS = 10;
const TIME_TO_READ = 1000;

/** Ends the session after ten quick taps that follow a first one. */
export function useHiddenLogout(showToast: ShowToast) {
  const taps = useRef({ count: 0, last: 0 });
  return () => {
    const now = Date.now();
    const { count, last } = taps.current;
    // A first tap counts 0, so the eleventh finds count 9 and ends the session; a gap above 1000
    // ms starts again at 0.
    const isLast = now - last <= QUICK && count + 1 === TAPS;
    taps.current = { count: now - last <= QUICK && !isLast ? count + 1 : 0, last: now };
    if (!isLast) return;
    showToast('10번 연속으로 터치하여 로그아웃 합니다.');
    setTimeout(() => void logout(), TIME_TO_READ);
  };
}
