/*
 * Holds a single toast in state, draws it through the returned component, and clears it once its
 * duration has run out.
 */
import { useCallback, useEffect, useState } from 'react';

import { takeTurn } from '@/platform/toast';

import { Toast as ToastView, type ToastMessage, type ToastPosition } from './Toast';

export type ShowToast = (message: string, duration?: number, bgColor?: string) => void;

/** One toast at a time, drawn where the owner places `Toast`. */
export function useToast() {
  const [toast, setToast] = useState<ToastMessage>();

  const showToast: ShowToast = useCallback((message, duration = 2000, bgColor) => {
    takeTurn(() => setToast(undefined));
    setToast({ message, duration, bgColor });
  }, []);

  useEffect(() => {
    if (!toast) return;
    // Each call sets a new object, so repeated text also restarts the wait: the cleanup drops the
    // old timer before this one starts.
    const timer = setTimeout(() => setToast(undefined), toast.duration);
    return () => clearTimeout(timer);
  }, [toast]);

  const Toast = useCallback(
    (position: ToastPosition) => (toast ? <ToastView toast={toast} {...position} /> : null),
    [toast],
  );

  return { Toast, showToast };
}
