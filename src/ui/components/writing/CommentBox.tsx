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

const DELAY_BEFORE_SCROLL = 500;

/** The text of a form, which grows with it. */
export function CommentBox({ label, placeholder, value = '', onChange, onFocus, page }: Props) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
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
        if (!page || !('current' in page)) return;
        timer.current = setTimeout(() => page.current?.scrollToEnd(), DELAY_BEFORE_SCROLL);
      }}
      onBlur={() => clearTimeout(timer.current)}
    />
  );
}

const styles = {
  box: Style({ layout: ['grow'], t: 'b1-r', minH: 120, mx: 16, my: 16, ty: 'top' }),
};
