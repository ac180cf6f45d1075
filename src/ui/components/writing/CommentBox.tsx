/*
 * A text field without scrolling of its own in mind: it grows, and the form around it is scrolled
 * to keep the end in view. That happens a while after the field gets the focus, and again whenever
 * its content changes size while the cursor is at the end. Refs hold the timer and the cursor's
 * state, since neither changes what is drawn.
 */
import { type Ref, useEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { Color, Style } from '@/theme';

import { CTextInput } from '../text/CTextInput';

interface Props {
  label: string;
  placeholder: string;
  value?: string;
  onChange: (text: string) => void;
  onFocus?: () => void;
  /** The form around the text, which makes room for it. */
  page: Ref<ScrollViewInstance>;
}

/**
 * In milliseconds, counted from the focus.
 */
const DELAY_BEFORE_SCROLL = 500;

/** The text of a form, which grows with it. */
export function CommentBox({ label, placeholder, value = '', onChange, onFocus, page }: Props) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isAtEnd = useRef(false);
  // A form that closes within the delay must not be scrolled afterwards.
  useEffect(() => () => clearTimeout(timer.current), []);
  const showEnd = () => {
    // A `Ref` may also be a function or null, and only an object has a `current` to scroll.
    if (page && 'current' in page) page.current?.scrollToEnd();
  };
  return (
    <CTextInput
      multiline
      aria-label={label}
      placeholder={placeholder}
      placeholderTextColor={Color.Grayscale_4}
      value={value}
      onChangeText={onChange}
      style={styles.box}
      onFocus={() => {
        onFocus?.();
        timer.current = setTimeout(showEnd, DELAY_BEFORE_SCROLL);
      }}
      onBlur={() => {
        // Leaving the field early cancels the scroll, and later changes of size leave the page
        // where it is.
        clearTimeout(timer.current);
        isAtEnd.current = false;
      }}
      onSelectionChange={({ nativeEvent }) => {
        // `value` may still be the text before the last letter: with "abc" held and a fourth
        // letter typed, the end is 4 against a length of 3, hence not a test for equality.
        isAtEnd.current = nativeEvent.selection.end >= value.length;
      }}
      // iOS would show a new line only with its first letter.
      onContentSizeChange={() => isAtEnd.current && showEnd()}
    />
  );
}

const styles = {
  box: Style({ layout: ['grow'], t: 'b1-r', minH: 120, mx: 16, my: 16, ty: 'top' }),
};
