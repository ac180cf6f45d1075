import { useCallback, useState } from 'react';

import type { ToastMessage } from './Toast';
import type { ShowToast } from './useToast';

export interface PageToast extends ToastMessage {
  /** The time of the call: the same text shown twice is two toasts. */
  key: number;
}

/** The toast of a screen: `toast` goes to its `PageView` or sheet, which shows it. */
export function usePageToast() {
  const [toast, setToast] = useState<PageToast>();
  const showToast: ShowToast = useCallback((message, duration = 2000, bgColor) => {
    setToast({ key: Date.now(), message, duration, bgColor });
  }, []);
  return { toast, showToast };
}
