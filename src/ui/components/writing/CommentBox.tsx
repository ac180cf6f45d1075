import { type Ref, useEffect, useRef, useState } from 'react';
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

const DELAY_BEFORE_SCROLL = 500;
/** Until then a finger on the text scrolls the form around it. */
const REST = 800;

/** The text of a form, which grows with it. */
export function CommentBox({ label, placeholder, value = '', onChange, onFocus, page }: Props) {
  const [isScrolling, setScrolling] = useState(false);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => () => timers.current.forEach(clearTimeout), []);
  const later = (run: () => void, delay: number) => timers.current.push(setTimeout(run, delay));
  return (
    <CTextInput
      multiline
      aria-label={label}
      placeholder={placeholder}
      placeholderTextColor={Color.Grayscale_4}
      value={value}
      onChangeText={onChange}
      scrollEnabled={isScrolling}
      style={styles.box}
      onTouchStart={() => later(() => setScrolling(true), REST)}
      onFocus={() => {
        onFocus?.();
        if (page && 'current' in page) {
          later(() => page.current?.scrollToEnd(), DELAY_BEFORE_SCROLL);
        }
      }}
      onBlur={() => {
        timers.current.forEach(clearTimeout);
        setScrolling(false);
      }}
    />
  );
}

const styles = {
  box: Style({ layout: ['grow'], t: 'b1-r', minH: 120, mx: 16, my: 16, ty: 'top' }),
};
