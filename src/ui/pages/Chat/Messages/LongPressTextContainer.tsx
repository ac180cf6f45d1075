/*
 * Wraps its children in a pressable whose long press copies a text and reports through the given
 * toast.
 */
import type { ReactNode } from 'react';

import { Pressable } from '@/platform/pressable';
import { useCopyText } from '@/ui/components/toast/useCopyText';

interface Props {
  /**
   * This is copied, whatever the children draw; when empty, no long press handler is set.
   */
  text: string;
  showToast?: (message: string) => void;
  children?: ReactNode;
}

/** A long press copies the text. */
export function LongPressTextContainer({ text, showToast, children }: Props) {
  const copy = useCopyText(showToast);
  return (
    <Pressable
      keepsFocus
      onLongPress={text ? () => void copy(text, '텍스트를 복사했어요.') : undefined}
    >
      {children}
    </Pressable>
  );
}
