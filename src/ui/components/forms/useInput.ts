/*
 * Bundles the text, focus and flags of an input, with `props` to spread on the field and setters
 * for the screen. Focus runs both ways: events of the field update `isFocused`, and setting it
 * moves the real focus.
 */
import { useEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';

import { useWritten } from '@/platform/navigation';

interface InputOptions {
  /** Under this name the text outlives a reload of the browser. */
  writtenAs?: string;
  /**
   * This and the next two are starting values; later changes to them are ignored.
   */
  focused?: boolean;
  editable?: boolean;
  scrollEnable?: boolean;
  onChangeText?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
}

/** The state of a text input, which takes the `props`. */
export function useInput(
  initialText = '',
  { writtenAs, onChangeText, onFocus, onBlur, ...initial }: InputOptions = {},
) {
  const ref = useRef<TextInputInstance>(null);
  const [value, setValue] = useWritten(writtenAs, () => initialText);
  const [isFocused, setFocused] = useState(initial.focused ?? false);
  const [editable, setEditable] = useState(initial.editable ?? true);
  const [scrollEnable, setScrollEnabled] = useState(initial.scrollEnable ?? false);

  // Also runs on mount, so `focused: true` focuses the field when it first appears.
  useEffect(() => {
    if (isFocused) ref.current?.focus();
    else ref.current?.blur();
  }, [isFocused]);

  return {
    value,
    setValue,
    isFocused,
    setFocused,
    editable,
    setEditable,
    scrollEnable,
    setScrollEnabled,
    props: {
      ref,
      value,
      editable,
      // Only typing gets here: a screen that calls `setValue` itself doesn't trigger the caller's
      // `onChangeText`.
      onChangeText: (text: string) => {
        setValue(text);
        onChangeText?.(text);
      },
      onFocus: () => {
        setFocused(true);
        onFocus?.();
      },
      onBlur: () => {
        setFocused(false);
        onBlur?.();
      },
    },
  };
}
